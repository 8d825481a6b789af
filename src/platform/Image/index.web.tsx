import { Image as ToolkitImage, StyleSheet, unstable_createElement as create, type StyleProp } from 'react-native'
import type { ImageProps } from './types'

declare module 'react-native' {
  /** An element of the page with the toolkit's styles. */
  function unstable_createElement(
    tag: string,
    props: { style: StyleProp<object>; [attribute: string]: unknown },
  ): React.ReactElement
}

/** The toolkit's is drawn three times until it shows, and measured each time. It stays for what is tinted. */
export function Image({ uri, resizeMode = 'cover', tintColor, style, onError, onLoadEnd, ...named }: ImageProps) {
  if (tintColor)
    return (
      <ToolkitImage
        {...named}
        {...{ resizeMode, tintColor, style, onError, onLoadEnd }}
        source={uri ? { uri } : undefined}
      />
    )
  const picture = create('img', {
    ...named,
    key: uri, // or the last picture would stay until the next has come
    alt: '',
    draggable: false,
    loading: 'lazy', // only after the page is drawn
    fetchPriority: 'low', // browsers load only a few things at a time, and would let scripts and answers wait
    ref: loadSoon,
    src: uri,
    onLoad: onLoadEnd,
    onError({ currentTarget }: { currentTarget: HTMLElement }) {
      currentTarget.hidden = true // or browsers draw their own sign for a lost picture
      onError?.()
      onLoadEnd?.()
    },
    style: [styles.picture, styles[resizeMode]],
  })
  return create('div', { style: [styles.box, style], children: uri && picture })
}

/** Until it is in view a lazy picture doesn't load: each turn of a carousel and each scroll would show grey boxes. */
function loadSoon(picture: HTMLImageElement) {
  const timer = setTimeout(() => (picture.loading = 'eager'), 500)
  return () => clearTimeout(timer)
}

const styles = StyleSheet.create({
  // As the toolkit's boxes are, so that it stands among them in the order of the page, and a border shows.
  box: {
    display: 'inline-flex', // counts only within a text
    position: 'relative',
    zIndex: 0,
    flexShrink: 0,
    boxSizing: 'border-box',
    borderWidth: 0,
    borderStyle: 'solid',
    overflow: 'hidden',
  } as object,
  // It gives the box no size, and fills its padding, too.
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' } as object,
  cover: { objectFit: 'cover' } as object,
  contain: { objectFit: 'contain' } as object,
  stretch: { objectFit: 'fill' } as object,
})
