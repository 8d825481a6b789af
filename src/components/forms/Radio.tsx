import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Props {
  label: string
  isChosen: boolean
  /** A press on the chosen one does nothing. Without it there is nothing to choose. */
  onPress?(): void
}

/** Keeps the options of a `FormRow` apart, side by side or below each other. */
export const Radios = ({ isColumn, children }: { isColumn?: boolean; children: ReactNode }) => (
  <View role="radiogroup" style={[styles.options, isColumn && styles.column]}>
    {children}
  </View>
)

/** One of a few options that stand side by side in `Radios`. Its owner keeps the choice. */
export const Radio = ({ label, isChosen, onPress }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    disabled={!onPress}
    hitSlop={SH(22)}
    style={[styles.option, !onPress && !isChosen && styles.faint]}
    onPress={() => isChosen || onPress?.()}
  >
    <RadioMark isChosen={isChosen} />
    <Text style={look.body}>{label}</Text>
  </Pressable>
)

export const RadioMark = ({ isChosen }: { isChosen: boolean }) => (
  <Icon picture={isChosen ? '/zorGroup/selected.png' : '/zorGroup/noSelect.png'} width={34} />
)

const styles = StyleSheet.create({
  options: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(44), rowGap: SH(16) },
  column: { flexDirection: 'column' },
  option: { flexDirection: 'row', alignItems: 'center', gap: SW(12) },
  faint: { opacity: 0.4 },
})
