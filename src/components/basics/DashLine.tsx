import { useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

interface Props {
  direction?: 'vertical' | 'horizontal'
  /** How many dashes; "auto" goes by the line's length. */
  len?: number | 'auto'
  backgroundColor?: string
}

/** Takes the room that is left in its row or, when vertical, in its column. */
export function DashLine({ direction, len = 'auto', backgroundColor = color.themeColor }: Props) {
  const isVertical = direction === 'vertical'
  const [fitting, setFitting] = useState(0)
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setFitting(Math.floor(isVertical ? SW(layout.height) / 4 : SW(layout.width) / 6))

  return (
    <View style={isVertical ? styles.column : styles.row} onLayout={len === 'auto' ? measure : undefined}>
      {Array.from({ length: len === 'auto' ? fitting : len }, (_, place) => (
        <View key={place} style={[isVertical ? styles.upright : styles.level, { backgroundColor }]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', height: SW(1) },
  column: { flexGrow: 1, width: SW(1) },
  level: { flex: 1, marginRight: SW(4) },
  upright: { flex: 1, marginBottom: SW(4) },
})
