/*
 * Holds what the list, the order page and the certificate of exchange orders share: the record,
 * the names of its states and ways of delivery, its amount as text, its goods row and its buttons.
 * Status, type and way go through `int` before they are compared. The buttons follow from status
 * and way alone, so the list and the order page offer the same ones.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { Text } from '@/components/basics/Text'
import type { WriteOffCode } from '@/components/orders/CodeBlock'
import type { TraceEntry } from '@/components/orders/DeliveryInfoBlock'
import type { ButtonsOf, OrderButton } from '@/components/orders/OrderButtons'
import { OrderGoodsRow, type OrderGoods } from '@/components/orders/OrderGoodsRow'
import type { Receiver } from '@/components/orders/ReceiverCard'
import type { Screen } from '@/router/screens'
import { look } from '@/styles'
import { ExchangeOrderStatus, Way } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/**
 * An unknown status yields undefined although the type says string, so callers that join texts
 * need a fallback.
 */
export const STATES: Record<number, string> = {
  [ExchangeOrderStatus.toShip]: '待发货',
  [ExchangeOrderStatus.toReceive]: '待收货',
  [ExchangeOrderStatus.toUse]: '待使用',
  [ExchangeOrderStatus.done]: '已完成',
  [ExchangeOrderStatus.cancelled]: '已取消',
}

export const DELIVERY_NAMES: Record<number, string> = {
  [Way.delivered]: '快递配送',
  [Way.atStore]: '核销商品',
}

/** What was exchanged or won, in lists, on its page and on its certificate. */
export interface ExchangeOrderRecord extends OrderGoods, Receiver, WriteOffCode {
  /**
   * The one field declared here that is required, as the buttons and links need it to name the
   * order.
   */
  order_id: Id
  goods_type?: Id
  order_status?: Id
  order_amount?: Id
  order_type?: Id
  shop_cancel_reason?: string
  user_note?: string
  logistics?: TraceEntry[]
  order_sn?: string
  time_list?: { title?: string; time?: string }[]
  code_is_use?: Id
}

/**
 * For drawing, where fields may still be absent because the order is loading.
 */
type Order = Partial<ExchangeOrderRecord>

const IN_POINTS = 3

/**
 * An amount of 200 with type 3 gives "200积分", with another type just "200". A missing amount gives
 * an empty string, not "undefined".
 */
export const amountOf = ({ order_amount, order_type }: Order) =>
  `${order_amount ?? ''}${int(order_type) === IN_POINTS ? '积分' : ''}`

const RECEIVE: OrderButton<ExchangeOrderRecord> = {
  caption: '确认收货',
  active: true,
  run: ({ order_id }) => BenefitsApi.userReceiveGoods({ order_id }),
  reports: 'changed',
}

/** `open` leads to the certificate. The order's page gives way to it, so that back leads to the list. */
export function buttonsFor(order: ExchangeOrderRecord, open: Screen['replace']): ButtonsOf<ExchangeOrderRecord> {
  // At most one button results: confirming receipt while the goods are on their way, or the
  // certificate for goods handed out at a store.
  const { order_id } = order
  const { toReceive, toUse, done } = ExchangeOrderStatus
  const status = int(order.order_status)
  // A finished order keeps its certificate, so the code can still be looked at after use.
  const hasCode = int(order.goods_type) === Way.atStore && (status === toUse || status === done)
  const showCode = {
    caption: '核销凭证',
    active: true,
    run: () => open('BenefitsVerification', { order_goods_id: order_id }),
  }
  return { order, order_id, buttons: status === toReceive ? [RECEIVE] : hasCode ? [showCode] : [] }
}

interface Props {
  order: Order
  open?(): void
}

/**
 * The 1 stands before the spread, so a `goods_num` in the order wins and the 1 only fills in when
 * the key is absent.
 */
export const ExchangeGoodsRow = ({ order, open }: Props) => (
  <OrderGoodsRow
    goodInfo={{ goods_num: 1, ...order }}
    type={1}
    amount={<Text style={look.price}>{amountOf(order)}</Text>}
    handleClick={open}
  />
)
