import { ScrollView, StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

export interface Reason {
  reason: string
}

interface Props {
  reasons: Reason[]
  /** The position of the marked one. Its owner keeps it. */
  picked?: number
  onSelect(index: number): void
}

/** One of the server's reasons. A long list scrolls. Its owner gives it the room at its sides. */
export const ReasonPicker = ({ reasons, picked, onSelect }: Props) => (
  <ScrollView role="radiogroup" nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
    {reasons.map(({ reason }, index) => (
      <Pressable
        key={index}
        role="radio"
        aria-checked={index === picked}
        style={[styles.row, index < reasons.length - 1 && CommonStyles.borderLine_1px]}
        onPress={() => onSelect(index)}
      >
        <Text style={[look.body, styles.reason]}>{reason}</Text>
        {index === picked ? (
          <Icon picture="/LocalECommerce/order/select_circle.png" width={MARK} />
        ) : (
          <View style={styles.circle} />
        )}
      </Pressable>
    ))}
  </ScrollView>
)

const MARK = 36

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: SH(650) },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(24), minHeight: SH(84), paddingVertical: SH(12) },
  reason: { flex: 1 },
  circle: {
    width: SW(MARK),
    height: SW(MARK),
    borderRadius: SW(MARK),
    borderWidth: 1,
    borderColor: look.hint.color,
  },
})
