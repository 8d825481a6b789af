import { createContext, use, type ReactNode } from 'react'
import { StyleSheet, Text as ToolkitText, unstable_createElement as create, type TextProps } from 'react-native'

/** Within a text another one goes on in the same line, and looks like it. */
const IsWithin = createContext(false)

const isWords = (children: ReactNode) => [children].flat().every((child) => Object(child) !== child)

/**
 * The toolkit's listens to touches and measures itself, which holds each page up by a tenth. It stays for texts that are
 * pressed or measured, and for those with more in them than words.
 */
export function Text(props: TextProps) {
  const isWithin = use(IsWithin)
  const { numberOfLines = 0, ellipsizeMode, selectable, style, ...named } = props
  if (!isWords(props.children) || props.onPress || props.onLayout)
    return (
      <IsWithin value>
        <ToolkitText {...props} />
      </IsWithin>
    )
  return create(isWithin ? 'span' : 'div', {
    ...named,
    style: [
      isWithin ? styles.within$raw : styles.text$raw,
      numberOfLines === 1 && styles.oneLine,
      numberOfLines > 1 && [styles.lines, { WebkitLineClamp: numberOfLines }],
      style,
      selectable && styles.selectable,
    ],
  })
}

// As the toolkit's are.
const text = {
  position: 'relative',
  display: 'inline',
  boxSizing: 'border-box',
  margin: 0,
  padding: 0,
  border: '0 solid black',
  backgroundColor: 'transparent',
  color: 'black',
  font: '14px System',
  listStyle: 'none',
  textAlign: 'start',
  textDecoration: 'none',
  whiteSpace: 'pre-wrap',
  wordWrap: 'break-word',
}
const styles = StyleSheet.create({
  text$raw: { ...text, unicodeBidi: 'plaintext' } as object,
  within$raw: { ...text, color: 'inherit', font: 'inherit', textAlign: 'inherit', whiteSpace: 'inherit' } as object,
  oneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  } as object,
  lines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  } as object,
  selectable: { userSelect: 'text' },
})
