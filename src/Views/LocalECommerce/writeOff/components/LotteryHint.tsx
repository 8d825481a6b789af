import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/** No button: the lottery opens by itself once the code is written off. */
export const LotteryHint = ({ activity_id }: { activity_id?: Id }) =>
  !!int(activity_id) && <Text style={[look.body, styles.lottery]}>立即参与核销抽奖</Text>

const styles = StyleSheet.create({ lottery: { padding: SW(24), textAlign: 'center', color: color.orange } })
