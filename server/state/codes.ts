// The codes of goods orders, as a shop takes them.
import { Refusal } from '../answers'
import { now } from '../clock'
import { goodsOrders } from './orderBook'
import {
  isDelivered,
  storesOf,
  writeOff,
  redeemReceipt,
  type GoodsOrder,
  type OrderLine,
  type Redemption,
} from './orders'
import { linesBrought } from '../records/orders'
import { worksAt } from '../records/shops'
import type { User } from '../region/users'
import { tellWriteOff } from '../besides/writeOffSocket'

type Taker = Partial<Omit<Redemption, 'time'>>

/** The lines behind each code of an order: one that is used at a counter, or all that were brought together. */
export const codesOf = (order: GoodsOrder) =>
  [
    { code: order.shipment?.code, lines: order.shipment ? linesBrought(order) : [] },
    ...order.lines.filter((line) => !isDelivered(line)).map((line) => ({ code: line.code, lines: [line] })),
  ].filter(({ lines }) => lines.length)

/** Uses a code once, or confirms what it has delivered. The buyer's open page turns. */
export function takeCode(order: GoodsOrder, line: OrderLine, { shop_id = line.ware.shop_id, staff_id }: Taker = {}) {
  const redemption = { shop_id, staff_id, time: now() }
  if (isDelivered(line) && !order.shipment?.receivedAt) redeemReceipt(order, redemption)
  else writeOff(order, line, redemption)
  tellWriteOff(order, line, shop_id)
}

/** What a code stands for that was shown to this user, once it is taken. */
export function takeShown(user: User, shown: string) {
  for (const order of goodsOrders())
    for (const { code, lines } of codesOf(order)) {
      if (code !== shown.trim()) continue
      const shop = storesOf(lines[0].ware).find((store) => worksAt(user, store))
      if (!shop) throw new Refusal(2000, '该核销码不能在本店使用')
      takeCode(order, lines[0], { shop_id: shop.id, staff_id: user.id })
      return lines
    }
  throw new Refusal(2000, NO_SUCH_CODE)
}

export const NO_SUCH_CODE = '核销码不存在，请核对后重新输入'

/** A code that isn't taken is an answer too: the page tells why. */
export function writeOffAnswer(take: () => object) {
  try {
    return { status: 1, message: '核销成功', ...take() }
  } catch (refusal) {
    if (refusal instanceof Refusal) return { status: 2, message: refusal.message }
    throw refusal
  }
}
