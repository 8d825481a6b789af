// What shops have written off.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ExchangeOrderStatus } from '@/utils/numberings'
import { pageOf, serveUser } from '../answers'
import { exchanges, type Exchange } from '../state/exchanges'
import { homeOrders } from '../state/homeOrderBook'
import type { HomeOrder } from '../state/homeOrders'
import { yuanText } from '../money'
import { goodsOrders, ordersOpenTo } from '../state/orderBook'
import type { GoodsOrder, OrderLine, Redemption } from '../state/orders'
import { exchangeLine } from '../records/exchanges'
import { coverOf } from '../records/goods'
import { homeOrderRow } from '../records/homeOrders'
import { attendantOf, linesBrought } from '../records/orders'
import { worksAt } from '../records/shops'
import { byId, region, timeText } from '../region'

/**
 * `goods_money` is the amount of the line as it stands, not multiplied by `goods_num`.
 */
const goodsOf = ({ ware, cents }: OrderLine, goods_num: number) => ({
  cover_pic: coverOf(ware),
  goods_name: ware.name,
  goods_money: yuanText(cents),
  goods_num,
})

/**
 * The common shape of what comes from goods orders, exchanges and home visits. Shop, time and
 * staff come from Redemption, so the three kinds can be sorted, filtered and shown alike.
 */
interface WriteOff extends Redemption {
  user_id: number
  goods: ReturnType<typeof goodsOf>
  code: string
}

/** A code is spent use by use, a delivery's receipt covers all that was brought. */
function writeOffsOf(order: GoodsOrder): WriteOff[] {
  const { user_id, lines, shipment } = order
  // Each use makes a row of its own with a quantity of 1: a code used three times at two shops
  // gives three rows, each with its own shop and time.
  const uses = lines.flatMap((line) =>
    line.redeemedAt.map((use) => ({ ...use, user_id, goods: goodsOf(line, 1), code: line.code })),
  )
  // Without a receipt the order has only its uses to show. With one, each line brought becomes a
  // row with its full quantity, and these rows share the shop, time and code of the shipment.
  if (!shipment?.redemption) return uses
  const receipt = { ...shipment.redemption, user_id, code: shipment.code }
  return [...uses, ...linesBrought(order).map((line) => ({ ...receipt, goods: goodsOf(line, line.goods_num) }))]
}

/** Of what shops give for points and as prizes. */
function giftsOf(exchange: Exchange): WriteOff[] {
  const { item, status, history, staff_id, user_id, code } = exchange
  // Only what a shop gives and has already handed over is a write-off. Otherwise the empty list
  // adds nothing to the `flatMap` of the caller.
  if (!item.shop_id || status !== ExchangeOrderStatus.done) return []
  const { cover_pic, goods_name, goods_num, goods_price } = exchangeLine(exchange)
  const goods = { cover_pic, goods_name, goods_num, goods_money: goods_price }
  // The last entry of the history is taken as the moment of handing over. The `!` relies on an
  // exchange that is done having at least one entry.
  return [{ shop_id: item.shop_id, time: history.at(-1)!.time, staff_id, user_id, goods, code }]
}

/** What was begun and ended at somebody's home. */
const visitsOf = ({ shop_id, user_id, visits, ...order }: HomeOrder): WriteOff[] =>
  visits.map((visit) => {
    // The order is put together again from its parts, since `homeOrderRow` needs the fields that
    // were taken out above. Each visit shows the amount of the whole order.
    const { cover_pic, service_name, order_amount } = homeOrderRow({ ...order, shop_id, user_id, visits })
    const goods = { cover_pic, goods_name: service_name, goods_money: order_amount, goods_num: 1 }
    // The visit brings the time and the code. The shop is set after it, so the order's own shop is
    // the one that counts.
    return { ...visit, shop_id: shop_id!, user_id, goods }
  })

/**
 * Turns one write-off into the row that the app gets. The member of staff is looked up within the
 * shop, the buyer among the region's people.
 */
function writeOffRecord({ shop_id, time, staff_id, user_id, goods, code }: WriteOff) {
  const shop = byId(region.shops, shop_id)
  const staff = attendantOf(shop, staff_id)
  return {
    shop_name: shop.name,
    code,
    write_off_time: timeText(time),
    ...goods,
    // In spite of its name: who has taken the code.
    buy_user_id: staff.id,
    buy_user_name: staff.name,
    user_id,
    user_name: byId(region.people, user_id).nickname,
  }
}

/**
 * Matches the words within the goods' name, the shop's name or the code, with regard to upper and
 * lower case. Empty words match every record, so no keywords means no filter.
 */
const has = (words: string) => (record: ReturnType<typeof writeOffRecord>) =>
  [record.goods_name, record.shop_name, record.code].some((text) => text.includes(words))

// Of one order for either side, or else all of the user's shop. The newest come first.
serveUser(RecruitmentApi.getWriteOffList, ({ page, limit, order_id, keywords = '' }, user) => {
  // Used only where no order is named. With one, `ordersOpenTo` already limits which orders the
  // user can reach, and a buyer, who works at no shop, would lose every row to this test.
  const isOwn = ({ shop_id }: Redemption) => worksAt(user, byId(region.shops, shop_id))
  const writeOffs =
    order_id === undefined
      ? [
          ...goodsOrders().flatMap(writeOffsOf),
          ...exchanges().flatMap(giftsOf),
          ...homeOrders().flatMap(visitsOf),
        ].filter(isOwn)
      : writeOffsOf(byId(ordersOpenTo(user), order_id))
  // Sorting comes first because a record holds its time only as text. The search comes after, as
  // it reads the finished records, and before the paging.
  const records = writeOffs.sort((a, b) => b.time - a.time).map(writeOffRecord)
  return pageOf(records.filter(has(keywords.trim())), page, limit)
})
