/*
 * Decides which buttons an order has at a place, by name alone; what they do is kept elsewhere.
 * buttonsOf finds the order's state, takes the row for that place and state from nested tables,
 * and feeds it the few facts that factsOf draws from the record. Conditions that fail leave false
 * in a row, and these are filtered out. Exchanges and orders that go on after a refund are
 * adjusted last, over the finished row.
 */
import { Distribution, Way } from '@/utils/numberings'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { int, isOne, listOf } from '@/utils/values'
import type { ButtonName } from './buttons'
import { DisplayState, goesOn, isExchange, isToPay, linesOf, stateOf, type GoodsOrderRecord } from './GoodsOrderRecord'

/** Where the buttons stand. `afterSale` is an application's card or page; the shop has its own of each. */
export type ButtonPlace = 'card' | 'detail' | 'afterSale' | 'shopCard' | 'shopDetail' | 'shopAfterSale'

/**
 * At these places the record shown is an application. buttonsFor asks this to swap the ids, and
 * buttonsOf to choose how the state is read.
 */
export const showsApplication = (place: ButtonPlace) => place === 'afterSale' || place === 'shopAfterSale'

type Facts = ReturnType<typeof factsOf>
/**
 * false marks a button whose condition failed; buttonsOf removes it, so rows can use && inline.
 */
type Row = (ButtonName | false)[]
/**
 * A state left out has no buttons at that place.
 */
type ByState = Partial<Record<number, (order: Facts) => Row>>

const CODE_UNUSED = 2

function factsOf(order: GoodsOrderRecord) {
  const way = int(order.distribution_type)
  const [shop] = listOf(order.shop_list)
  const [first] = linesOf(order)
  // A detail record has its goods inside the first shop, a card's record directly in goods_list.
  // An absent or empty list counts as single too.
  const isSingle = listOf<unknown>((shop ?? order).goods_list).length <= 1
  // Without a first line both isUsed and isInWeChat are false. Express counts as on its way
  // without is_send; errands and the shop's own deliveries need is_send to be 1, so way 3 with
  // is_send 2 has no receive button.
  return {
    way,
    isSingle,
    isUsed: int(first?.success_write_off_num) > 0,
    isInWeChat: int(first?.goods_type) === Way.inWeChat,
    isDelivered: way !== Distribution.writeOff,
    isOnItsWay: way === Distribution.express || (way !== Distribution.writeOff && isOne(order.is_send)),
    hasDeliveryCode: way === Distribution.byShop && int(order.code_is_use) === CODE_UNUSED,
    isToPay: isToPay(order),
  }
}

const EVERYWHERE: ByState = {
  // An order can still be unpaid by its state while isToPay is false, for instance once its
  // payment has been noted on this device. Pay and cancel then disappear.
  [DisplayState.unpaid]: (o) => (o.isToPay ? ['cancel', 'contact', 'pay'] : ['contact']),
  [DisplayState.toShip]: () => ['refund', 'contact'],
  [DisplayState.cancelled]: () => ['delete'],
  [DisplayState.evaluated]: (o) => ['contact', o.isDelivered && 'afterSale', 'delete', 'review'],
  [DisplayState.refunding]: () => ['contact', 'withdraw'],
}

/**
 * records replaces refund only when the order's single good has been used. With several goods
 * refund stays, since the first line says nothing about the others.
 */
const toWriteOff = (o: Facts): ButtonName[] => ['contact', o.isSingle && o.isUsed ? 'records' : 'refund', 'certificate']

/**
 * Goods used at the shop have no entry, and the lookup then falls back to false.
 */
const SHIPPING: Partial<Record<number, ButtonName>> = {
  [Distribution.express]: 'shipByExpress',
  [Distribution.errand]: 'shipByErrand',
  [Distribution.byShop]: 'shipByStaff',
}

const shipped = (o: Facts): Row => ['remark', o.way === Distribution.express && 'courierNumber']

const FOR_THE_SHOP: ByState = {
  [DisplayState.unpaid]: () => ['remark', 'cancelAsSeller'],
  // The way picks the one fitting shipment: 3 gives shipByStaff, 4 gives none.
  [DisplayState.toShip]: (o) => ['remark', 'cancelAsSeller', 'modifyAddress', SHIPPING[o.way] ?? false],
  [DisplayState.toReceive]: shipped,
  [DisplayState.toEvaluate]: () => ['remark'],
  [DisplayState.evaluated]: () => ['remark'],
}

/** Card and detail differ on purpose. */
const BY_PLACE: Record<ButtonPlace, ByState> = {
  card: {
    ...EVERYWHERE,
    [DisplayState.toReceive]: (o) => [o.hasDeliveryCode && 'deliveryCode', 'contact', o.isOnItsWay && 'receive'],
    // The first good alone decides here, whereas the detail page also requires it to be the only
    // one.
    [DisplayState.toUse]: (o) => (o.isInWeChat ? ['miniProgram'] : toWriteOff(o)),
    [DisplayState.toEvaluate]: (o) =>
      o.isInWeChat
        ? ['miniProgram']
        : ['contact', o.isDelivered && 'afterSale', 'evaluate', o.isUsed && 'records', 'delete'],
    [DisplayState.inUse]: toWriteOff,
    // The detail page has no row for this state and so shows no buttons.
    [DisplayState.lapsed]: (o) => ['delete', 'contact', o.isUsed && 'records'],
  },
  detail: {
    ...EVERYWHERE,
    [DisplayState.toReceive]: (o) => ['contact', o.isOnItsWay && 'receive'],
    // With several goods just contact remains, as neither refund nor records could say which good
    // is meant. The certificate is offered on the card alone.
    [DisplayState.toUse]: (o) =>
      o.isSingle && o.isInWeChat ? ['miniProgram'] : ['contact', o.isSingle && (o.isUsed ? 'records' : 'refund')],
    [DisplayState.toEvaluate]: (o) =>
      o.isSingle && o.isInWeChat
        ? ['miniProgram']
        : ['contact', o.isDelivered && 'afterSale', 'delete', 'evaluate', o.isSingle && o.isUsed && 'records'],
    [DisplayState.inUse]: (o) => ['contact', o.isSingle && o.isUsed && 'records', o.isDelivered && 'afterSale'],
    // Ended refunds have buttons here but none on the card.
    [DisplayState.refundEnded]: () => ['complain', 'delete'],
  },
  afterSale: {
    [DisplayState.refunding]: () => ['contact', 'withdraw'],
    // deleteApplication instead of delete, because the record is an application and the order must
    // stay.
    [DisplayState.refundEnded]: () => ['complain', 'deleteApplication'],
  },
  shopCard: {
    ...FOR_THE_SHOP,
    [DisplayState.toUse]: () => ['remark'],
    [DisplayState.cancelled]: () => ['delete'],
  },
  shopDetail: {
    ...FOR_THE_SHOP,
    [DisplayState.toUse]: shipped,
    [DisplayState.refunding]: () => ['refuse', 'agree'],
    [DisplayState.refundEnded]: () => ['delete'],
  },
  shopAfterSale: {
    [DisplayState.refunding]: () => ['refuse', 'agree'],
    [DisplayState.refundEnded]: () => ['deleteApplication'],
  },
}

/** An order's buttons, from left to right. */
export function buttonsOf(place: ButtonPlace, order: GoodsOrderRecord): ButtonName[] {
  // A refused application has ended, even though its order goes on.
  const state = showsApplication(place) ? OrderStatusTexts.oStatus(order).oStatus : stateOf(order)
  // A state without a row yields an empty list, and factsOf is then not even called. The filter
  // keeps the order of the row.
  const names = BY_PLACE[place][state ?? 0]?.(factsOf(order)).filter((name) => name !== false) ?? []
  // Comes before the complaint is added, so an exchange has receive or nothing at all.
  if (isExchange(order)) return names.filter((name) => name === 'receive')
  // An order in state 3 whose refund was refused gets 'complain contact receive' on the detail
  // page, and 'contact receive' on the card.
  return place === 'detail' && goesOn(order) ? ['complain', ...names] : names
}
