import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { color, look } from '@/styles'
import { ST } from '@/utils/ScreenUtils'
import { SmallButton } from '../buttons/small'
import { Text } from './Text'

interface Props {
  /** How many lines show while it is folded. */
  numLines?: number
  style?: StyleProp<TextStyle>
  children: ReactNode
}

/** A text folded to a few lines, with a toggle where that hides some of it. */
export function ExpandableText({ numLines = 3, style, children }: Props) {
  const [isOpen, setOpen] = useState(false)
  const [fullHeight, setFullHeight] = useState(0)
  const [shownHeight, setShownHeight] = useState(Infinity)
  const text = { style: [look.body, styles.text, style], children }
  return (
    <View>
      <View style={styles.window}>
        {/* An unseen copy tells the full height, so the text never shows unfolded first. */}
        <View aria-hidden style={styles.copy} onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}>
          <Text {...text} />
        </View>
        <Text
          {...text}
          numberOfLines={isOpen ? undefined : numLines}
          ellipsizeMode="clip"
          onLayout={({ nativeEvent }) => !isOpen && setShownHeight(nativeEvent.layout.height)}
        />
      </View>
      {(isOpen || fullHeight > shownHeight + 1) && (
        <SmallButton style={styles.toggle} onPress={() => setOpen(!isOpen)}>
          <Text style={[look.hint, styles.label]}>{isOpen ? '收起' : '展开'}</Text>
        </SmallButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  copy: { position: 'absolute', width: '100%', opacity: 0, pointerEvents: 'none' },
  text: { lineHeight: ST(40) },
  toggle: { alignSelf: 'flex-end' },
  label: { color: color.themeColor },
})
