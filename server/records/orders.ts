/*
 * Turns a stored order into the flat records that lists, details and a paying friend's page read.
 * goodsRow is the base of each line, and lineRecord widens it for suits. orderSummary gathers
 * buyer, address, delivery and refund; orderRow adds the lines to it, while orderDetail lays it
 * over orderForFriend and adds the totals. Amounts stay in cents until yuanText writes them. An
 * order needs at least one line and one history entry, since lines[0] and history[0] are read
 * unchecked.
 */
import { CartType, Distribution, ErrandStatus, GoodsOrderStatus, RefundStatus } from '@/utils/numberings'
import { secondsUntil } from '../clock'
import { errandFor } from '../state/errandBook'
import { yuanText } from '../money'
import {
  byShop,
  distributionOf,
  isDelivered,
  isIn,
  keptLines,
  usesLeft,
  payDeadlineOf,
  sellerOf,
  totalsOf,
  validityOf,
  type GoodsOrder,
  type OrderLine,
} from '../state/orders'
import { qrCode } from '../pictures/qrCode'
import { lotteryIdOf } from './lotteries'
import { byId, region, timeText } from '../region'
import { sampleUser, type User } from '../region/users'
import { addressRecord } from './addresses'
import { carrierOf } from './carriers'
import { statusOf } from './errands'
import { coverOf } from './goods'
import { authorRecord } from './people'
import type { Shop } from './shops'
import { piecesIn } from './suits'

/** What is brought by its shop itself: neither what was refunded nor what is used at a counter. */
export const linesBrought = (order: GoodsOrder) =>
  distributionOf(order) === Distribution.byShop ? keptLines(order).filter(isDelivered) : []

/**
 * A finished refund outranks the status of its application, and 0 stands for no application at
 * all. The surplus fields exist just for lines used at a counter, so a delivered line lacks the
 * keys altogether.
 */
const goodsRow = (line: OrderLine) => ({
  order_goods_id: line.order_goods_id,
  cart_type: CartType.goods,
  goods_id: line.ware.id,
  goods_spec_id: line.goods_spec_id ?? 0,
  goods_type: line.way,
  activity_type: line.activity_type,
  cover_pic: coverOf(line.ware),
  goods_name: line.ware.name,
  goods_spec_name: line.goods_spec_name,
  goods_price: yuanText(line.cents),
  goods_num: line.goods_num,
  refund_status: line.isRefunded ? RefundStatus.refunded : (line.refund?.status ?? 0),
  refund_id: line.refund?.id,
  success_write_off_num: line.redeemedAt.length,
  ...(!isDelivered(line) && { write_off_surplus_num: usesLeft(line), write_off_surplus_total_num: usesLeft(line) }),
})

/**
 * The suit's fields are spread last so that its cart_type replaces the one from goodsRow. Refunds
 * are kept on the line, not on its members, so each member is given the line's refund before it
 * becomes a row.
 */
export const lineRecord = (line: OrderLine) => ({
  ...goodsRow(line),
  ...(line.members.length > 0 && {
    cart_type: CartType.suit,
    suit_name: line.ware.name,
    suit_goods_num: piecesIn(line.ware),
    goods_list: line.members.map((member) => goodsRow({ ...member, refund: line.refund, isRefunded: line.isRefunded })),
  }),
})

/** A line whose codes are spent is done, whatever the rest of its order waits for. */
function lineStatusOf(order: GoodsOrder, line: OrderLine) {
  // Tested first, so a refunded line reads as after-sale even if some of its codes were redeemed.
  if (line.isRefunded) return GoodsOrderStatus.afterSale
  // The length test keeps a line that was never redeemed at the order's own status, even if
  // usesLeft gives 0 for it. With two redemptions and no use left, the line is done while the
  // order may still wait.
  return line.redeemedAt.length && !usesLeft(line) ? GoodsOrderStatus.done : order.status
}

/** The latest application, while it tells how the whole order stands: a refusal does until the order is completed. */
function refundOf(order: GoodsOrder) {
  const refund = order.refunds.at(-1)
  // During after-sale the latest application counts whatever its status; with no application this
  // returns undefined, which orderSummary turns into status 0.
  if (!refund || isIn(order, 'afterSale')) return refund
  const isDenied = refund.status === RefundStatus.refused || refund.status === RefundStatus.failed
  // A refusal is overtaken once the order became done or expired after the application. If the
  // order was already done when the buyer applied, formerStatus equals the present status and the
  // refusal stays visible.
  const isOvertaken = isIn(order, 'done', 'expired') && refund.formerStatus !== order.status
  return isDenied && !isOvertaken ? refund : undefined
}

/**
 * Looked up in region.people as the deliverer of express parcels, so a person with this id must
 * exist there.
 */
const PARCEL_MAN = 1011

const deliveredBy = ({ id, name, phone }: User) => ({
  delivery_user_id: id,
  delivery_user_name: name,
  delivery_user_phone: phone,
  delivery_user_pic: authorRecord(id).user_pic,
})

/** Who of a shop sees to an order: unless somebody is named, its first member of staff or else its owner. */
export const attendantOf = ({ staff_ids, owner_id }: Shop, staff_id = staff_ids?.[0] ?? owner_id) =>
  byId(region.people, staff_id)

/** The newest step of a track comes first. */
function deliveryOf(order: GoodsOrder) {
  const { shipment } = order
  // The first delivered line stands for the whole shipment: its shop names the sender and supplies
  // the attendant.
  const delivered = order.lines.find(isDelivered)
  // Orders used at a counter and orders not yet shipped both end here, with the text fields blank
  // rather than absent.
  if (!shipment || !delivered) return { is_send: 2, courier_number: '', order_code: '' }
  const { time, receivedAt, code, courier_number = '', staff_id } = shipment
  const shop = sellerOf(delivered)
  // Until receipt the last name is cut off, so three names give two steps, both at the shipping
  // time. After receipt all three stay and the last takes receivedAt. Reversing must follow the
  // mapping, because the index tells which step is the last.
  const track = (...names: string[]) =>
    names
      .slice(0, receivedAt ? undefined : -1)
      .map((name, step) => ({ name, time: timeText(step === names.length - 1 ? (receivedAt ?? time) : time) }))
      .reverse()
  // Common defaults, spread first in each case below so that the case can replace them.
  const sent = { is_send: 1, courier_number: '', order_code: '' }
  switch (distributionOf(order)) {
    // The number goes out twice, as courier_number and express_code, and a number without a known
    // carrier gets a general label. The deliverer appears once the parcel is received.
    case Distribution.express:
      return {
        ...sent,
        courier_number,
        ...(receivedAt && deliveredBy(byId(region.people, PARCEL_MAN))),
        express_company: carrierOf(courier_number) ?? '其他快递',
        express_code: courier_number,
        logistics: track(`${shop.name}已发货`, '快件已由澄溪市临禾区营业点揽收，正在运输中', '快件已签收').map(
          (step) => ({ AcceptStation: step.name, AcceptTime: step.time }),
        ),
      }
    case Distribution.errand: {
      // An errand, where there is one, decides the status; otherwise receipt alone tells delivered
      // from on its way.
      const errand = errandFor(order)
      const status = errand ? statusOf(errand) : receivedAt ? ErrandStatus.delivered : ErrandStatus.onItsWay
      // The comparison relies on the numeric order of ErrandStatus: whatever ranks below onItsWay
      // still counts as unsent, although a shipment exists. A received order whose errand names no
      // courier shows the sample one.
      return {
        ...sent,
        is_send: status < ErrandStatus.onItsWay ? 2 : 1,
        // The shop has sent for the errand, but the buyer hands the courier its code.
        ...(errand &&
          status === ErrandStatus.onItsWay && { order_code: errand.code, order_code_pic: qrCode(errand.code) }),
        ...(receivedAt &&
          deliveredBy(errand?.courier_id ? byId(region.people, errand.courier_id) : sampleUser('courier'))),
        deliver_order_status: status,
      }
    }
    // Takes in the shop's own delivery and whatever way has no case above. A missing staff_id is
    // passed on as undefined, which lets attendantOf fall back to its default.
    default: {
      return {
        ...sent,
        code_is_use: receivedAt ? 1 : 2,
        order_code: code,
        order_code_pic: qrCode(code),
        ...deliveredBy(attendantOf(shop, staff_id)),
        delivery_list: track('商家已备货', '配送员已出发', '已送达'),
      }
    }
  }
}

/** What lists and details, of orders and of applications, all tell. */
export function orderSummary(order: GoodsOrder) {
  const { id, lines, history } = order
  const amount = yuanText(totalsOf(order).due)
  // order_sn is made of the digits of the first history time, then the id: 12:30:05 contributes
  // 123005. It stays the same as long as the first entry does. The pay countdown is 0 unless the
  // order is unpaid.
  return {
    id,
    ...authorRecord(order.user_id),
    ...addressRecord(order.address),
    ...deliveryOf(order),
    order_sn: timeText(history[0].time).replace(/\D/g, '') + id,
    order_status: order.status,
    evaluate_status: order.reviews ? 2 : 1,
    is_in_use: 1,
    refund_status: refundOf(order)?.status ?? 0,
    refund_id: refundOf(order)?.id,
    shop_id: sellerOf(lines[0]).id,
    shop_name: sellerOf(lines[0]).name,
    distribution_type: distributionOf(order),
    order_expire_time: isIn(order, 'unpaid') ? secondsUntil(payDeadlineOf(order)) : 0,
    cancel_order_type: order.cancelledBy,
    time_list: history.map(({ title, time }) => ({ title, time: timeText(time) })),
    order_amount: amount,
    total_money: amount,
  }
}

/** An order over several shops shows only the pictures of its goods. */
export function orderRow(order: GoodsOrder) {
  const lines = order.lines.map(lineRecord)
  // The choice hangs on the number of shops, not of lines: three lines from one shop still give
  // full records.
  return {
    ...orderSummary(order),
    goods_num: totalsOf(order).pieces,
    ...(byShop(order.lines).length > 1
      ? { is_multi_store: 1, goods_list: lines.map(({ cover_pic }) => cover_pic) }
      : { is_multi_store: 2, goods_list: lines }),
  }
}

/** What a friend who is asked to pay may know of an order. */
export const orderForFriend = (order: GoodsOrder) => ({
  id: order.id,
  ...authorRecord(order.user_id),
  order_status: order.status,
  evaluate_status: 1,
  refund_status: 0,
  pay_order_money: yuanText(totalsOf(order).due),
  friend_pay_desc: order.friend_pay_desc ?? '',
  shop_list: byShop(order.lines).map(({ shop, lines }) => ({
    shop_id: shop.id,
    shop_name: shop.name,
    goods_list: lines.map((line) => ({
      ...lineRecord(line),
      ...(line.members.length > 0 && { goods_num: piecesIn(line.ware) }), // here a suit counts its goods
      ...validityOf(order, line),
      order_status: lineStatusOf(order, line),
    })),
    freight_fee: yuanText(totalsOf({ lines }).freight),
    activity_coupon_money: yuanText(totalsOf({ lines }).promotion),
  })),
})

export function orderDetail(order: GoodsOrder) {
  const { lines, notes } = order
  // Supplies the lines grouped by shop, with each shop's own freight and promotion, whereas the
  // totals below cover the whole order.
  const record = orderForFriend(order)
  const totals = totalsOf(order)
  // Order matters here: orderSummary must follow the friend's record to replace its fixed
  // evaluate_status 1 and refund_status 0 with real values. Then shop_list is rebuilt to add each
  // shop's note, and empty notes are left out of the joined one.
  return {
    ...record,
    ...orderSummary(order),
    shop_list: record.shop_list.map((shop) => ({ ...shop, user_note: notes.get(shop.shop_id) ?? '' })),
    user_note: [...notes.values()].filter(Boolean).join('；'),
    user_score: 5,
    activity_id: lotteryIdOf(lines),
    total_num: totals.pieces,
    total_goods_price: yuanText(totals.goods),
    total_freight_fee: yuanText(totals.freight),
    total_activity_coupon_money: yuanText(totals.promotion),
    total_coupon_money: yuanText(totals.coupon),
    total_cash_coupon_money: yuanText(totals.voucher),
    service_charge_price: yuanText(0),
    is_assistance: totals.help ? 1 : 2,
    assistance_discount_money: yuanText(totals.help),
    assistance_num: lines[0].ware.activity?.friends ?? 0,
  }
}
