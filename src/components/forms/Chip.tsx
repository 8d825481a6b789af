import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  label: string
  isChosen?: boolean
  /** Not to be had. It still takes a press, so that its owner can say why. */
  isFaint?: boolean
  /** A button opens something, where the others are chosen by the press itself. */
  role?: 'checkbox' | 'radio' | 'button'
  style?: StyleProp<ViewStyle>
  onPress(): void
}

/** A word to choose. Its owner keeps the choice. */
export const Chip = ({ label, isChosen = false, isFaint, role = 'checkbox', style, onPress }: Props) => (
  <Pressable
    role={role}
    aria-checked={role === 'button' ? undefined : isChosen}
    hitSlop={GAP / 2}
    style={({ pressed }) => [styles.chip, isChosen && styles.chosen, style, pressed && styles.pressed]}
    onPress={() => onPress()}
  >
    <Text
      numberOfLines={2}
      style={[look.secondary, styles.label, isChosen && styles.chosenLabel, isFaint && styles.faintLabel]}
    >
      {label}
    </Text>
  </Pressable>
)

/** Lays chips out in rows that wrap. */
export const Chips = ({ children }: { children: ReactNode }) => <View style={styles.rows}>{children}</View>

const GAP = SW(16) // three still stand in a row on narrow phones

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: GAP },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SW(150),
    maxWidth: '100%',
    minHeight: SH(56),
    paddingVertical: SH(8),
    paddingHorizontal: SW(20),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
  chosen: { backgroundColor: color.themeColor },
  label: { textAlign: 'center' },
  chosenLabel: { color: color.white, fontWeight: '700' },
  faintLabel: { color: '#CECECE' },
  pressed: { opacity: 0.7 },
})
