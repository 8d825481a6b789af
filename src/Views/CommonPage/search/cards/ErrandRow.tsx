import { ErrandTaskCard, type ErrandOrder } from '@/components/cards/ErrandOrderCard'
import { isOne } from '@/utils/values'
import type { RowProps } from '../lines'

/** Only couriers are offered a task; nobody knows yet what a guest is. */
const ErrandRow = ({ record, user_identity, openTask, grab }: RowProps<ErrandOrder>) => (
  <ErrandTaskCard content={record} hideBottom={isOne(user_identity)} handleClick={openTask} clickBtn={grab} />
)
export default ErrandRow
