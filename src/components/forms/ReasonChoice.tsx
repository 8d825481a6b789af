import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame } from '@/utils/values'
import { Text } from '../basics/Text'
import { CountedTextArea } from './CountedTextArea'
import { RadioMark } from './Radio'

interface Props<Reason> {
  reasons: Reason[]
  chosen?: Reason
  /** What is typed into the field that "其他" opens. */
  text: string
  placeholder: string
  onChange(change: { chosen?: Reason; text?: string }): void
}

export const needsText = (chosen?: { reason: string }) => chosen?.reason === '其他'

/** A page's list of reasons, of which one or none is chosen. Its owner keeps the choice. */
export function ReasonChoice<Reason extends { reason: string }>(props: Props<Reason>) {
  const { reasons, chosen, text, placeholder, onChange } = props
  return (
    <>
      {reasons.map((row, place) => {
        const isChosen = isSame(row, chosen)
        const toggle = () => onChange({ chosen: isChosen ? undefined : row })
        return (
          <Pressable key={place} role="radio" aria-checked={isChosen} style={styles.row} onPress={toggle}>
            <Text style={[look.body, styles.reason]}>{row.reason}</Text>
            <RadioMark isChosen={isChosen} />
          </Pressable>
        )
      })}
      {needsText(chosen) && (
        <View style={styles.panel}>
          <CountedTextArea
            title={placeholder}
            maxLength={80}
            value={text}
            getText={({ nativeEvent }) => onChange({ text: nativeEvent.text })}
          />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(30),
    marginHorizontal: SW(30),
    paddingVertical: SH(26),
    borderBottomWidth: 1,
    borderColor: color.borderBottomColor,
  },
  reason: { flex: 1 },
  panel: { marginTop: SH(24), marginHorizontal: SW(30) },
})
