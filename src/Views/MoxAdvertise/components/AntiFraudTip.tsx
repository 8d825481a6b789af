/*
 * Shows a fixed warning, chosen by `type`, with a button below it that calls `reportTo`. The
 * reporting itself is up to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { card, Tag } from '@/components/cards/listing'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { TipKind } from '../codes'

/**
 * The keys also make up the type of the `type` prop. A kind without a text here is refused by the
 * compiler, and a text added here is accepted at once.
 */
const TIPS = {
  [TipKind.job]: '面试过程中，用人单位如收取费用均有诈骗嫌疑！如遇无效、虚假、诈骗信息请举报',
  [TipKind.resume]: '若该简历为广告简历或无意义简历乱写、乱填、您可以举报',
}

interface Props {
  type: keyof typeof TIPS
  reportTo(): void
}

export const AntiFraudTip = ({ type, reportTo }: Props) => (
  <View style={styles.tip}>
    <View style={styles.row}>
      <Tag style={[card.outlinedTag, styles.sign]}>温馨提示</Tag>
      <Text style={[look.hint, styles.text]}>{TIPS[type]}</Text>
    </View>
    <View style={styles.report}>
      <OutlinedPill title="举报" onPress={reportTo} />
    </View>
  </View>
)

/**
 * The text's `flex: 1` lets it wrap in the room beside the tag, and `alignSelf` keeps the tag at
 * the first line.
 */
const styles = StyleSheet.create({
  tip: { gap: SW(12), padding: SW(30) },
  row: { flexDirection: 'row', gap: SW(16) },
  sign: { alignSelf: 'flex-start', fontSize: ST(22), lineHeight: ST(34) },
  text: { flex: 1, lineHeight: ST(36) },
  report: { alignItems: 'flex-end' },
})
