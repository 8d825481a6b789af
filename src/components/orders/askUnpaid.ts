import { isLost } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import type { Id } from '@/utils/values'
import { confirm } from '../dialogs/confirm'

/** Whether an order may have been made of which the answer doesn't tell. */
export const isDoubtful = (answer: Answer<{ order_id?: Id } | null | undefined>) =>
  isLost(answer) || (answer.code === 200 && !answer.data?.order_id)

/** Of such an order: whether its user looks there before making another. */
export const askUnpaid = () => confirm('订单可能已提交。为免重复下单，先查看待付款订单吗？', { sureText: '查看订单' })
