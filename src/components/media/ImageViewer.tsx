import { use, useState } from 'react'
import { StyleSheet } from 'react-native'
import { bottomInset } from '@/platform/insets'
import { Pressable } from '@/platform/Pressable'
import { Transition } from '@/platform/Transition'
import { color } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { IsLeaving, Overlay } from '../dialogs/Overlay'
import { Carousel } from './Carousel'
import { PageCounter } from './PageCounter'
import { Photo } from './Picture'
import { Zoom } from './Zoom'

interface Props {
  images: string[]
  index: number
  closeViewer(): void
}

/** Pictures on black, to be zoomed and swiped; a press closes them. Screens open it by `showPictures`. */
export default function ImageViewer(props: Props) {
  return (
    <Overlay lingers onBack={props.closeViewer}>
      <Pictures {...props} />
    </Overlay>
  )
}

const NONE = [undefined]

const Pictures = ({ images, index, closeViewer }: Props) => (
  <Transition way="fade" isLeaving={use(IsLeaving)} style={styles.black}>
    <Carousel<string | undefined>
      items={images.length ? images : NONE}
      first={index}
      style={styles.whole}
      renderPage={(uri) => (
        <Zoom>
          <Pressable role="button" aria-label="关闭" style={styles.whole} onPress={() => closeViewer()}>
            {images.length > 0 && <Picture uri={uri} />}
          </Pressable>
        </Zoom>
      )}
      renderMark={(shown) =>
        images.length > 1 && <PageCounter index={shown} count={images.length} style={styles.counter} />
      }
    />
  </Transition>
)

function Picture({ uri }: { uri?: string }) {
  const [hasFailed, setHasFailed] = useState(!uri)
  return (
    <Photo
      uri={hasFailed ? '/Phase2/common/loadErr.jpg' : uri}
      resizeMode="contain"
      style={styles.black}
      onError={hasFailed ? undefined : () => setHasFailed(true)}
    />
  )
}

const styles = StyleSheet.create({
  whole: { flex: 1, outlineWidth: 0 },
  black: { flex: 1, backgroundColor: color.black },
  counter: { alignSelf: 'center', bottom: bottomInset + SH(80) },
})
