import { StyleSheet } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { ErrandOrderCard, type ErrandOrder } from '../../../../components/cards/ErrandOrderCard'
import { color, look } from '../../../../styles'
import { isOne } from '../../../../utils/values'
import type { RowProps } from '../lines'

/** Only couriers are offered a task; nobody knows yet what a guest is. */
const ErrandRow = ({ record, user_identity, openTask, grab }: RowProps<ErrandOrder>) => (
  <ErrandOrderCard content={record} hideBottom={isOne(user_identity)} handleClick={openTask} clickBtn={grab}>
    <Text style={[look.cardTitle, styles.kind, isOne(record.type) && styles.buying]}>
      {isOne(record.type) ? '帮买' : '帮送'}
    </Text>
  </ErrandOrderCard>
)
export default ErrandRow

const styles = StyleSheet.create({
  kind: { textAlign: 'right' },
  buying: { color: color.blue_2 },
})
