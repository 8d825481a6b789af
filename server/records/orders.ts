import { CartType } from '../../src/utils/numberings'
import { now } from '../clock'
import { yuanText } from '../money'
import {
  byShop,
  isDelivered,
  OrderStatus,
  payDeadlineOf,
  sellerOf,
  totalsOf,
  type GoodsOrder,
  type OrderLine,
} from '../orders'
import { photo } from '../pictures/photo'
import { timeText } from '../region'
import { addressRecord } from './addresses'
import { authorRecord } from './people'
import type { Shop } from './shops'

export const DeliverPlan = { express: 1, errand: 2, shop: 3 } as const
const WRITTEN_OFF = 4
const EXPRESS_FROM_KM = 10

/** Who delivers far sends parcels, a market's stalls send a courier, the others go themselves. */
export function deliverPlanOf({ delivery, kind }: Shop) {
  if (delivery && delivery.km >= EXPRESS_FROM_KM) return DeliverPlan.express
  return kind === 'market' ? DeliverPlan.errand : DeliverPlan.shop
}

const goodsRow = ({ ware, goods_num, redeemed, ...line }: OrderLine) => ({
  order_goods_id: line.order_goods_id,
  cart_type: CartType.goods,
  goods_id: ware.id,
  goods_spec_id: line.goods_spec_id ?? 0,
  goods_type: line.way,
  activity_type: line.activity_type,
  cover_pic: photo(ware.photos[0], ware.id),
  goods_name: ware.name,
  goods_spec_name: line.goods_spec_name,
  goods_price: yuanText(line.cents),
  goods_num,
  refund_status: 0,
  ...(ware.uses && { success_write_off_num: redeemed, write_off_surplus_num: ware.uses * goods_num - redeemed }),
})

export const lineRecord = (line: OrderLine) => ({
  ...goodsRow(line),
  ...(line.members.length > 0 && {
    cart_type: CartType.suit,
    suit_name: line.ware.name,
    suit_goods_num: line.members.length,
    goods_list: line.members.map(goodsRow),
  }),
})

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
    goods_list: lines.map((line) => ({ ...lineRecord(line), order_status: order.status })),
    freight_fee: yuanText(totalsOf({ lines }).freight),
    activity_coupon_money: yuanText(totalsOf({ lines }).promotion),
  })),
})

export function orderDetail(order: GoodsOrder) {
  const { id, lines, history, notes } = order
  const record = orderForFriend(order)
  const totals = totalsOf(order)
  const delivered = lines.find(isDelivered)
  return {
    ...record,
    ...addressRecord(order.address),
    order_sn: timeText(history[0].time).replace(/\D/g, '') + id,
    shop_id: sellerOf(lines[0]).id,
    shop_name: sellerOf(lines[0]).name,
    shop_list: record.shop_list.map((shop) => ({ ...shop, user_note: notes.get(shop.shop_id) ?? '' })),
    user_note: [...notes.values()].filter(Boolean).join('；'),
    distribution_type: delivered ? deliverPlanOf(sellerOf(delivered)) : WRITTEN_OFF,
    order_expire_time:
      order.status === OrderStatus.unpaid ? Math.max(0, Math.ceil((payDeadlineOf(order) - now()) / 1000)) : 0,
    cancel_order_type: order.cancelledBy,
    time_list: history.map(({ title, time }) => ({ title, time: timeText(time) })),
    order_amount: record.pay_order_money,
    total_money: record.pay_order_money,
    total_num: totals.pieces,
    total_goods_price: yuanText(totals.goods),
    total_freight_fee: yuanText(totals.freight),
    total_activity_coupon_money: yuanText(totals.promotion),
    total_coupon_money: yuanText(totals.coupon),
    total_cash_coupon_money: yuanText(totals.voucher),
    is_assistance: totals.help ? 1 : 2,
    assistance_discount_money: yuanText(totals.help),
    assistance_num: lines[0].ware.activity?.friends ?? 0,
  }
}
