// What a shop brings to its buyers itself.
import { ShopManageApi } from '@/api/ShopManageApi'
import { GoodsOrderStatus } from '@/utils/numberings'
import { pageOf, said, serveUser } from '../answers'
import { sumOf } from '../money'
import { ordersSoldBy } from '../state/orderBook'
import { isIn, receive, refusalOf, sellerOf, ship, tellBuyer, type GoodsOrder, type OrderLine } from '../state/orders'
import { addressRecord } from '../records/addresses'
import { attendantOf, linesBrought, lineRecord, orderSummary } from '../records/orders'
import { authorRecord } from '../records/people'
import { worksAt } from '../records/shops'
import { byId } from '../region'
import type { User } from '../region/users'
import { tellWriteOff } from '../besides/writeOffSocket'

/**
 * Turns the orders that a shop has sold into deliveries, which hold just the lines that the user's
 * shop brings itself. The list drops orders without such a delivery, while calls that name one
 * order go through `deliveryWith`, which refuses them. The stage is worked out from the order at
 * each request and stored nowhere, so shipping or receiving an order is what moves it to another
 * tab.
 */
interface Delivery {
  order: GoodsOrder
  lines: OrderLine[]
  stage: number
}

/** How far the delivery is. The order's own status also tells of what is used at the shop or was asked back. */
function stageOf(order: GoodsOrder) {
  // A shipment decides before anything else: with `receivedAt` the delivery is done, without it
  // still under way. An order that has neither a shipment nor the state `toShip` has no stage and
  // so is no delivery.
  if (order.shipment) return order.shipment.receivedAt ? GoodsOrderStatus.done : GoodsOrderStatus.toReceive
  return isIn(order, 'toShip') ? GoodsOrderStatus.toShip : undefined
}

function deliveryOf(order: GoodsOrder, user: User): Delivery | undefined {
  const stage = stageOf(order)
  // An order can hold lines of several sellers. Those of shops where the user doesn't work are
  // left out here, so they don't count in `total_num` either.
  const lines = linesBrought(order).filter((line) => worksAt(user, sellerOf(line)))
  // The test for truth relies on no stage being 0. The tests see 2, 3 and 5.
  return stage && lines.length ? { order, lines, stage } : undefined
}

function deliveryWith(order_id: string, user: User) {
  const order = byId(ordersSoldBy(user), order_id)
  const delivery = deliveryOf(order, user)
  // The order exists but has nothing to bring. `refusalOf` may know a better reason than the words
  // given here: for an order that is asked back, the test expects “已申请退款”.
  if (!delivery) throw refusalOf(order, '该订单当前不需要配送')
  return delivery
}

function deliveryRecord({ order, lines, stage }: Delivery) {
  const { id, shipment, notes, address, user_id, deliver_note = '' } = order
  // A suit is replaced by its members and any other line stands for itself, so both the list and
  // the total are about single goods.
  const goods = lines.flatMap((line) => (line.members.length ? line.members : [line]))
  // There is a first line, because `deliveryOf` gives no delivery without lines. The deliverer and
  // the buyer's note are looked up for this one shop.
  const shop = sellerOf(lines[0])
  const deliverer = shipment && attendantOf(shop, shipment.staff_id)
  // A type that all lines share is passed on. With two different types the set has size 2 and the
  // record says 0.
  const activities = new Set(lines.map(({ activity_type }) => activity_type))
  return {
    id,
    ...authorRecord(user_id),
    ...addressRecord(address),
    order_sn: orderSummary(order).order_sn,
    order_status: stage,
    goods_list: goods.map(lineRecord),
    activity_type: activities.size === 1 ? lines[0].activity_type : 0,
    total_num: sumOf(goods, ({ goods_num }) => goods_num),
    delivery_id: deliverer?.id,
    delivery_name: deliverer?.name,
    delivery_phone: deliverer?.phone,
    delivery_pic: deliverer && authorRecord(deliverer.id).user_pic,
    user_note: notes.get(shop.id) ?? '',
    user_score: 5,
    deliver_note,
  }
}

/**
 * The position is the number of the tab. Tab 0 has no stage, which the list takes as no filter.
 */
const STAGE_OF_TAB = [undefined, GoodsOrderStatus.toShip, GoodsOrderStatus.toReceive, GoodsOrderStatus.done]

// The newest first.
serveUser(ShopManageApi.getDeliveryOrderList, ({ page, limit, order_status }, user) => {
  const wanted = STAGE_OF_TAB[Number(order_status)]
  // `deletedBy` holds user ids, so an order is hidden from the person who deleted it and not from
  // colleagues. The sort needs at least one entry in the history of an order.
  const deliveries = ordersSoldBy(user)
    .filter(({ deletedBy }) => !deletedBy.has(user.id))
    .flatMap((order) => deliveryOf(order, user) ?? [])
    .filter(({ stage }) => !wanted || stage === wanted)
    .sort((a, b) => b.order.history[0].time - a.order.history[0].time)
  return pageOf(deliveries.map(deliveryRecord), page, limit)
})

serveUser(ShopManageApi.getDeliveryOrderInfo, ({ order_id }, user) => deliveryRecord(deliveryWith(order_id, user)))

const STARTS = 1

serveUser(ShopManageApi.startDistribution, ({ type, order_id }, user) => {
  const { order, lines } = deliveryWith(order_id, user)
  if (Number(type) === STARTS) {
    // `deliveryRecord` reads this `staff_id` back from the shipment to show who brings the order.
    ship(order, { staff_id: user.id })
    tellBuyer(order, '您的订单已发货')
    return said('已开始配送')
  }
  receive(order)
  tellBuyer(order, '您的订单已送达')
  tellWriteOff(order, lines[0]) // the buyer may still hold out the code
  return said('已送达')
})

serveUser(ShopManageApi.addDeliverNote, ({ order_id, deliver_note }, user) => {
  // The note is kept on the order itself. Going through `deliveryWith` means that it can't be
  // written for an order of which the user's shop brings nothing.
  deliveryWith(order_id, user).order.deliver_note = deliver_note
})
