import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { Gap, Line } from '@/components/cards/listing'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

export interface Completeness {
  completion_ratio?: Id
  /** How many parts still lack something. */
  completion_num?: Id
}

/** What the server doesn't tell counts as complete. */
export const isComplete = ({ completion_ratio = '' }: Completeness) =>
  !String(completion_ratio) || int(completion_ratio) === 100

interface Props {
  of: Completeness
  title: string
  /** Who reads it. */
  reason: string
  improve(): void
}

/** How far a résumé or a firm's page is filled in, while something lacks. */
export const CompletenessPanel = ({ of, title, reason, improve }: Props) =>
  !isComplete(of) && (
    <View style={styles.panel}>
      <Line>
        <Text style={look.cardTitle}>
          {title}：{of.completion_ratio}%
        </Text>
        <Gap />
        <OutlinedPill title="去完善" onPress={improve} />
      </Line>
      <Text style={[look.hint, styles.advice]}>
        {reason}，建议优化（{of.completion_num}项待优化）
      </Text>
    </View>
  )

const styles = StyleSheet.create({
  panel: {
    gap: SW(12),
    margin: SW(30),
    marginBottom: 0,
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  advice: { color: color.orange },
})
