/*
 * Decides which buttons an order has. The side and the kind of order choose a table, the order's
 * state chooses a row in it, and `CONDITIONS` then drops the names for which this order doesn't
 * qualify. A payment that only this phone knows of bypasses the tables and leaves at most
 * `contactShop`.
 */
import { int, isOne } from '@/utils/values'
import { isReachable } from '../components/contact'
import type { ButtonName } from './buttons'
import { isNeed, OrderKind, shopOf, Side, type HomeServiceOrder } from './HomeServiceOrder'
import { DisplayState, paidLate, stateOf } from './states'

/**
 * Partial, as states without a row have no buttons: 0 for an unknown status, 10 and 11 for
 * refunds.
 */
type ByState = Partial<Record<number, ButtonName[]>>

const { unpaid, open, agreed, offered, begun, done, evaluated, cancelled } = DisplayState

const OF_SERVICE: ByState = {
  [unpaid]: ['changeTime', 'contactShop', 'cancel', 'pay'],
  [open]: ['changeTime', 'contactShop', 'cancel'],
  [agreed]: ['changeTime', 'contactShop', 'cancel'],
  [offered]: ['contactShop', 'cancel', 'refusePrice', 'payDifference'],
  [begun]: ['contactShop'],
  [done]: ['contactShop', 'complain', 'evaluate'],
  [evaluated]: ['contactShop', 'complain', 'review'],
  [cancelled]: ['contactShop', 'complain', 'delete'],
}

/**
 * Unlike a service, a need can still be cancelled by its customer once the work has begun.
 */
const OF_NEED: ByState = {
  [unpaid]: ['contactShop', 'cancel', 'pay'],
  [open]: ['contactShop', 'cancel', 'payOffer'],
  [agreed]: ['contactShop', 'cancel'],
  [offered]: ['contactShop', 'cancel', 'choose'],
  [begun]: ['contactShop', 'cancel'],
  [done]: ['contactShop', 'complain', 'evaluate'],
  [evaluated]: ['contactShop', 'complain'],
  [cancelled]: ['contactShop', 'complain', 'delete'],
}

/**
 * One array shared by three states, so it must not be changed in place; `buttonsOf` filters into a
 * new one.
 */
const OVER: ButtonName[] = ['contactCustomer', 'deleteAsShop']

const FOR_PROVIDER: ByState = {
  [unpaid]: ['contactCustomer'],
  [open]: ['contactCustomer', 'refuse', 'accept'],
  [agreed]: ['contactCustomer', 'cancelAsShop', 'changePrice', 'begin'],
  [offered]: ['contactCustomer', 'cancelAsShop'],
  [begun]: ['contactCustomer', 'cancelAsShop', 'finish'],
  [done]: OVER,
  [evaluated]: OVER,
  [cancelled]: OVER,
}

/** What only some orders of a state have. */
const CONDITIONS: Partial<Record<ButtonName, (order: HomeServiceOrder) => boolean>> = {
  changeTime: (order) => isOne(order.is_can_edit_service_time),
  contactShop: (order) => isReachable(shopOf(order)),
  complain: ({ shop_id }) => !!int(shop_id),
  payOffer: (order) => isOne(order.is_difference_price),
  // A need's was settled by the shop's offer, and a difference is asked for once.
  changePrice: ({ order_type, difference_price }) =>
    int(order_type) !== OrderKind.need && !(Number(difference_price) > 0),
}

/** An order's buttons for one `Side`, from left to right: on its card and on its page. */
export function buttonsOf(side: number, order: HomeServiceOrder): ButtonName[] {
  const byState = side === Side.provider ? FOR_PROVIDER : isNeed(order) ? OF_NEED : OF_SERVICE
  // A service at status 1 whose price was paid here thus loses `pay` and `cancel` at once.
  const names = paidLate(order) ? (['contactShop'] as const) : (byState[stateOf(order)] ?? [])
  // A name without a condition gives undefined, which `??` turns into true. A condition's false
  // isn't nullish and so drops the name.
  return names.filter((name) => CONDITIONS[name]?.(order) ?? true)
}
