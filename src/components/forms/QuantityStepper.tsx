import { StyleSheet, View } from 'react-native'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { TextField } from './TextField'
import { color, look } from '@/styles'
import { checkCount, SH, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'

interface Props {
  /** What is counted. */
  label?: string
  least?: number
  /** As it stands in the field, so it may be empty. */
  quantity: string
  onChange(quantity: string): void
  /** Follows a change by "+" or "-". */
  onStep?(quantity: string): void
}

/** A whole number, to be typed or changed by one. Its owner keeps it. */
export function QuantityStepper({ label = '数量', least = 1, quantity, onChange, onStep }: Props) {
  const count = int(quantity) || 0
  function stepTo(next: number) {
    if (next < least) return
    onChange(String(next))
    onStep?.(String(next))
  }
  return (
    <View style={styles.stepper}>
      <SmallButton label={`减少${label}`} style={styles.box} onPress={() => stepTo(count - 1)}>
        <Text style={[look.heading, count <= least && styles.faint]}>-</Text>
      </SmallButton>
      <TextField
        aria-label={label}
        inputMode="numeric"
        maxLength={9}
        selectTextOnFocus
        value={quantity}
        style={[styles.box, styles.field]}
        onChangeText={(text) => onChange(checkCount(text))}
      />
      <SmallButton label={`增加${label}`} style={styles.box} onPress={() => stepTo(count + 1)}>
        <Text style={look.heading}>+</Text>
      </SmallButton>
    </View>
  )
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', gap: SW(6) },
  box: {
    justifyContent: 'center',
    width: SW(64),
    height: SH(56),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
  field: { flexGrow: 0, width: SW(100), textAlign: 'center' },
  faint: { color: color.btnBorderColor },
})
