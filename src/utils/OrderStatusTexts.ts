import { int } from './values'

interface Shown {
  /** The state that decides which buttons an order has. */
  oStatus: number
  /** What its buyer, its seller and the cards of lists read. */
  userTip: string
  shopTip: string
  smallTip: string
}

/** What a record with these codes shows. */
type State<What = Shown> = [when: object, what: What]

const shown = (oStatus: number, userTip: string, shopTip = userTip, smallTip = shopTip) => ({
  oStatus,
  userTip,
  shopTip,
  smallTip,
})

const BY_ORDER: State[] = [
  [{ order_status: 1 }, shown(1, '待支付')],
  [{ order_status: 2 }, shown(2, '待发货')],
  [{ order_status: 3 }, shown(3, '待收货')],
  [{ order_status: 4 }, shown(4, '待使用')],
  [{ order_status: 5, evaluate_status: 1 }, shown(5, '已完成-未评价', '已完成-未评价', '待评价')],
  [{ order_status: 5, evaluate_status: 2 }, shown(7, '已完成-已评价', '已完成-已评价', '已评价')],
  [{ order_status: 6 }, shown(6, '已取消')],
  [{ order_status: 7, is_in_use: 1 }, shown(9, '已退款')],
  [{ order_status: 7, is_in_use: 2 }, shown(9, '已过期')],
  [{ order_status: 8 }, shown(8, '使用中')],
  [{ order_status: 9 }, shown(9, '已过期')],
]

/** A refund outweighs the state of the order itself. */
const BY_REFUND: State[] = [
  [{ refund_status: 2, refund_type: 3 }, shown(11, '换货成功')],
  [{ refund_status: 1 }, shown(10, '退款中（正在进行退款审核，请耐心等待）', '退款中')],
  [{ refund_status: 2 }, shown(11, '退款成功')],
  [{ refund_status: 3 }, shown(11, '申请失败', '申请失败', '申请被拒绝')],
  [{ refund_status: 4 }, shown(11, '退款失败')],
]

const AFTER_SALE: State<string>[] = [
  [{ refund_status: 1 }, '退款中'],
  [{ refund_status: 2, refund_type: 3 }, '换货成功'],
  [{ refund_status: 2 }, '退款成功'],
  [{ refund_status: 3 }, '退款拒绝'],
  [{ refund_status: 4 }, '退款失败'],
  [{ refund_status: 5 }, '取消退款'],
]

function find<What>(states: State<What>[], record: object) {
  const fields = record as Record<string, unknown>
  return states.find(([when]) => Object.entries(when).every(([field, code]) => int(fields[field]) === code))?.[1]
}

/** What an order of the shops is called, by the states that the server gives it. */
export const OrderStatusTexts = {
  /** Writes the texts into the order itself, where its screen reads them. */
  oStatus: <Order extends object>(order: Order): Order & Partial<Shown> =>
    Object.assign(order, find(BY_ORDER, order), find(BY_REFUND, order)),
  /** Of one of its lines. */
  afterSaleStatus: (refund_status: unknown, refund_type?: unknown) =>
    find(AFTER_SALE, { refund_status, refund_type }) ?? '',
}
