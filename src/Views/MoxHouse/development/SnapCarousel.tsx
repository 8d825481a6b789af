import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDrag } from '@/components/media/useDrag'
import { Glide } from '@/platform/Glide'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles } from '@/styles'
import { screenW, SW } from '@/utils/ScreenUtils'
import { within } from '@/utils/values'

interface Props {
  /** The current child, which stands in the middle. */
  index: number
  onChange(index: number): void
  children: ReactNode
}

/** Cards in a row across the screen. A drag ends with the nearest one in the middle, a flick at least with the next. */
export function SnapCarousel({ index, onChange, children }: Props) {
  const cards = Children.toArray(children)
  const { drag, isHeld, held } = useDrag({
    isOn: cards.length > 0,
    letGo(way, isFlick) {
      const passed = Math.round(way / PITCH) || (isFlick ? Math.sign(way) : 0)
      onChange(within(0, index - passed, cards.length - 1))
    },
  })
  return (
    <View {...held} style={[held.style, CommonStyles.clippedAside]}>
      <Glide shift={drag - index * PITCH} isHeld={isHeld} style={styles.row}>
        {cards.map((card, at) => (
          <Pressable key={at} role="button" style={styles.cell} onPress={() => onChange(at)}>
            {card}
          </Pressable>
        ))}
      </Glide>
    </View>
  )
}

/** From one card to the next, in points. */
const PITCH = SW(340)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginLeft: (screenW - PITCH) / 2 },
  cell: { alignItems: 'center', width: PITCH, flexShrink: 0 },
})
