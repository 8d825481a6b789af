import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  title: string
  /** The step that the order waits for. */
  active?: boolean
  /** Takes no press for now. It looks the same. */
  disabled?: boolean
  handleClick(): void
}

/** One of the buttons in the row that ends an order. */
export function OutlineActionButton({ title, active, disabled, handleClick }: Props) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={SLOP}
      style={[styles.pill, active && styles.active]}
      onPress={() => handleClick()}
    >
      <Text numberOfLines={1} style={[look.secondary, active && styles.activeTitle]}>
        {title}
      </Text>
    </Pressable>
  )
}

const SLOP = { top: SW(14), bottom: SW(14) }

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SW(144),
    height: SH(56),
    paddingHorizontal: SW(18),
    borderRadius: SH(28),
    borderWidth: 1,
    borderColor: '#C4C4C4',
  },
  active: { borderColor: color.themeColor },
  activeTitle: { fontWeight: '700', color: color.themeColor },
})
