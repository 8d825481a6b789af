import { confirm } from '../dialogs/confirm'

/** The answer to an order was lost, and it may have been made: whether its user looks there before making another. */
export const askUnpaid = () => confirm('订单可能已提交。为免重复下单，先查看待付款订单吗？', { sureText: '查看订单' })
