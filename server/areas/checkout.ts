// The two checkouts. A preview and the order that follows it are priced by the same code.
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Distribution, StoreUse, Way } from '@/utils/numberings'
import { Refusal, serve, serveUser, TopLevel } from '../answers'
import { cartOf, setQuantity } from '../state/cart'
import { centsOf, sumOf, yuanText } from '../money'
import { linesOrdered, orderedBy, placeOrder } from '../state/orderBook'
import {
  byShop,
  isDeliverable,
  isDelivered,
  orderLine,
  planOf,
  sellerOf,
  totalsOf,
  type OrderContent,
  type OrderLine,
  type Quote,
} from '../state/orders'
import { addressBookOf, addressRecord, positionOf, type Address } from '../records/addresses'
import { assistanceOf, friendsMissing } from '../records/assistances'
import { freightRuleOf } from '../records/freight'
import { coverOf, goodsRecord, isForSale, kindOf, leastOf, limitOf } from '../records/goods'
import { goodsDetail, secondsUntil } from '../records/goodsDetail'
import { lineRecord } from '../records/orders'
import { metresApart } from '../records/places'
import { applyPromotions, isFirstPreview, savingId, savingRows, savingsOf } from '../records/savings'
import { addressOf, pauses } from '../records/shops'
import { contentsOf, suitRecord, wareOf } from '../records/suits'
import { region } from '../region'
import type { User } from '../region/users'
import { checkShown } from '../state/shownPrices'

const PLACE = 2

type Fields = Partial<Record<string, string>>

function lineAsked({ goods_id = '', goods_num, goods_spec_id, son_goods_type }: Fields) {
  const ware = wareOf(goods_id)
  const line = orderLine(ware, Number(goods_num), Number(goods_spec_id), Number(son_goods_type))
  if (!Number.isInteger(line.goods_num) || line.goods_num < 1) throw new Refusal(2000, '商品数量不正确')
  if (ware.specifications && line.goods_spec_id !== Number(goods_spec_id)) throw new Refusal(2000, '请选择商品规格')
  return applyPromotions([line])[0]
}

const tickedBy = (user: User) => cartOf(user).filter(({ isTicked }) => isTicked)

const linesTicked = (user: User, way?: string) =>
  applyPromotions(
    tickedBy(user).map(({ goods_id, goods_num, goods_spec_id }) => {
      const line = orderLine(wareOf(goods_id), goods_num, goods_spec_id, Number(way))
      if (line.goods_spec_id !== goods_spec_id) throw new Refusal(2000, `“${line.ware.name}”的规格已下架，请重新选择`)
      return line
    }),
  )

/** The friends' help makes one piece cheaper, once. */
function helpCentsOf(user: User, { ware }: OrderLine) {
  const { price, friends, end_at } = ware.activity ?? {}
  if (!friends || !price || !secondsUntil(end_at)) throw new Refusal(2000, '助力活动已结束')
  if (friendsMissing(assistanceOf(user, wareOf(ware.id))) > 0) throw new Refusal(2000, '助力人数还不够')
  if (linesOrdered(user, ware.id).some((line) => line.helpCents)) throw new Refusal(2000, '您已用助力价下过单了')
  return centsOf(ware.price) - centsOf(price)
}

function obstacleOf(user: User, line: OrderLine, lines: OrderLine[]) {
  const { ware } = line
  const wanted = sumOf(lines, (one) => (one.ware.id === ware.id ? one.goods_num : 0))
  if (!isForSale(ware) || contentsOf(ware).some(({ isGone }) => isGone)) return '已下架'
  if (pauses.has(ware.shop_id)) return '的店铺暂停营业'
  if (sellerOf(line).owner_id === user.id) return '是自己店铺的商品，不能购买'
  // Its price is announced, but doesn't hold yet.
  if (line.activity_type && secondsUntil(ware.activity?.start_at)) return '的活动还没开始'
  if (line.goods_num > goodsDetail(ware, user, line.goods_spec_id).goods_stock) return '库存不足'
  if (orderedBy(user, ware.id) + wanted > (limitOf(ware).most ?? Infinity)) return '已超过限购数量'
  const least = line.activity_type ? leastOf(ware, line.goods_spec_id) : 0
  if (line.goods_num < least) return `至少购买${least}件`
}

function isInRange(lines: OrderLine[], address: Address) {
  const position = positionOf(address)
  return lines.filter(isDelivered).every((line) => {
    const shop = sellerOf(line)
    const km = Number(line.ware.deliver_radius) || shop.delivery?.km || Infinity
    return planOf(line) === Distribution.express || (position && metresApart(shop, position) <= km * 1000)
  })
}

interface Choices {
  address_id?: string
  couponId?: string
  voucherId?: string
}

/** Coupon and voucher go by their ids; one that can't be used is left out. With `proposes` the best are taken. */
function quoteOf(user: User, lines: OrderLine[], { couponId, voucherId }: Choices, proposes = false): Quote {
  if (!lines.length) throw new Refusal(2000, '请选择您将要结算的商品')
  for (const line of lines) {
    const obstacle = obstacleOf(user, line, lines)
    if (obstacle) throw new Refusal(2000, `“${line.ware.name}”${obstacle}`)
  }
  const pick = (kind: 'coupon' | 'voucher', id?: string) =>
    savingsOf(user, lines, kind).find(
      ({ copy, cents }) => cents && (id ? copy.user_coupon_id === Number(id) : proposes),
    )
  const coupon = pick('coupon', couponId)
  const voucher = pick('voucher', voucherId)
  if (voucher) voucher.cents = Math.min(voucher.cents, totalsOf({ lines, coupon }).net)
  return { lines, coupon, voucher }
}

const addressChosen = (user: User, { address_id }: Choices) =>
  addressBookOf(user, 'shops').find(({ id }) => id === Number(address_id))

const addressShown = (user: User, choices: Choices) =>
  addressChosen(user, choices) ?? addressBookOf(user, 'shops').find(({ isDefault }) => isDefault)

/** By the schemes of their shops. */
function setFreight(user: User, lines: OrderLine[], choices: Choices) {
  const { area = [] } = addressShown(user, choices) ?? {}
  for (const line of lines.filter(isDelivered)) line.freightRule = freightRuleOf(line.ware, area)
}

/** With the sum: a promotion or the freight may change alone. */
const pricesOf = (lines: OrderLine[]) => [
  totalsOf({ lines }).due,
  ...lines.map((line) => [line.ware.id, line.goods_spec_id, line.goods_num, line.cents]),
]

function preview(user: User, lines: OrderLine[], choices: Choices) {
  const address = addressShown(user, choices)
  const quote = quoteOf(user, lines, choices, isFirstPreview(...Object.values(choices)))
  const totals = totalsOf(quote)
  const isUndeliverable = (line: OrderLine) => !isDeliverable(line.ware) && String(kindOf(line.ware)).includes('1')
  return {
    ...addressRecord(address),
    is_can_make_order: !address || isInRange(lines, address) ? 1 : 2,
    is_can_delivery: lines.some(isUndeliverable) ? 2 : 1,
    user_coupon_id: savingId(quote.coupon),
    cash_coupon_id: savingId(quote.voucher),
    is_use_coupon: quote.coupon ? 1 : 2,
    is_use_cash_coupon: quote.voucher ? 1 : 2,
    order_amount: yuanText(totals.due),
    total_goods_list_price: yuanText(totals.goods),
    freight_fee: yuanText(totals.freight),
    total_freight_money: yuanText(totals.freight),
    activity_coupon_money: yuanText(totals.promotion),
    total_activity_coupon_money: yuanText(totals.promotion),
    coupon_money: yuanText(totals.coupon),
    total_coupon_money: yuanText(totals.coupon),
    cash_coupon_money: yuanText(totals.voucher),
    total_cash_coupon_money: yuanText(totals.voucher),
    assistance_discount_money: yuanText(totals.help),
  }
}

/** Unlike a preview it replaces no choice by another: the buyer hasn't seen that price. */
function place(user: User, lines: OrderLine[], choices: Choices, origin: Pick<OrderContent, 'notes' | 'live_id'>) {
  const quote = quoteOf(user, lines, choices)
  if (Number(choices.couponId) && !quote.coupon) throw new Refusal(2000, '优惠券已不可用，请重新选择')
  if (Number(choices.voucherId) && !quote.voucher) throw new Refusal(2000, '代金券已不可用，请重新选择')
  if (!lines.some(isDelivered)) return { order_id: placeOrder(user, { ...quote, ...origin }).id }
  const address = addressChosen(user, choices)
  if (!address) throw new Refusal(2000, '请选择收货地址')
  if (!isInRange(lines, address)) throw new Refusal(2000, '您的当前地址超出配送范围，请更换地址')
  return { order_id: placeOrder(user, { ...quote, ...origin, address: structuredClone(address) }).id }
}

function previewRow(line: OrderLine) {
  const { ware } = line
  const shop = sellerOf(line)
  const record = lineRecord(line)
  const storeUse = Number(ware.verify_goods_type) || (ware.uses ? StoreUse.used : StoreUse.pickedUp)
  return {
    ...record,
    goods_pic: record.cover_pic,
    spec_name: record.goods_spec_name,
    goods_type: kindOf(ware),
    suit_item_info: suitRecord(ware).goods_list.map((goods) => ({
      ...goods,
      suit_goods_num: line.goods_num * goods.goods_num,
    })),
    deliver_plan: planOf(line),
    verify_goods_type: line.way === Way.inWeChat ? StoreUse.inWeChat : storeUse,
    shop_id: shop.id,
    shop_name: shop.name,
    shop_phone: shop.phone,
    shop_address_info: addressOf(shop),
    shop_lat: shop.lat,
    shop_lng: shop.lng,
  }
}

serveUser(GoodsOrderApi.confirmGoodsOrder, (fields, user) => {
  const line = lineAsked(fields)
  const choices = { address_id: fields.address_id, couponId: fields.user_coupon_id, voucherId: fields.cash_coupon_id }
  setFreight(user, [line], choices)
  checkShown(user, fields.goods_id, pricesOf([line]), Number(fields.type) === PLACE)
  if (Number(fields.is_assistance_buy) === 1) line.helpCents = helpCentsOf(user, line)
  if (Number(fields.type) === PLACE) {
    const notes = new Map([[line.ware.shop_id, fields.user_note]])
    return place(user, [line], choices, { notes, live_id: Number(fields.live_id) || undefined })
  }

  const priced = preview(user, [line], choices)
  const assistance = line.ware.activity?.friends ? assistanceOf(user, wareOf(line.ware.id)) : undefined
  return {
    ...goodsDetail(line.ware, user, line.goods_spec_id),
    ...previewRow(line),
    ...priced,
    goods_help_cover: '',
    coupon_list: savingRows(savingsOf(user, [line], 'coupon'), priced.user_coupon_id),
    cash_coupon_list: savingRows(savingsOf(user, [line], 'voucher'), priced.cash_coupon_id),
    assistance_id: assistance?.id ?? '',
    assistance_num: line.ware.activity?.friends ?? 0,
    assistance_complete_num: assistance?.helper_ids.length ?? 0,
  }
})

serveUser(GoodsOrderApi.addCartConfirmGoodsOrder, (fields, user) => {
  const lines = linesTicked(user, fields.son_goods_type)
  const choices = { address_id: fields.address_id, couponId: fields.coupon_id, voucherId: fields.cash_coupon_id }
  setFreight(user, lines, choices)
  checkShown(user, 'cart', pricesOf(lines), Number(fields.order_type) === PLACE)
  if (Number(fields.order_type) === PLACE) {
    const messages: Fields[] = Array.isArray(fields.basic_data) ? fields.basic_data : []
    const notes = new Map(messages.map((one) => [Number(one.shop_id), one.user_note ?? '']))
    const placed = place(user, lines, choices, { notes })
    for (const line of tickedBy(user)) setQuantity(line, 0)
    return placed
  }
  const shop_list = byShop(lines).map(({ shop, lines }) => ({
    shop_id: shop.id,
    shop_name: shop.name,
    shop_total_activity_coupon_money: yuanText(totalsOf({ lines }).promotion),
    goods_list: lines.map(previewRow),
  }))
  return { ...preview(user, lines, choices), shop_list }
})

const linesNamed = (user: User, fields: Fields) =>
  Number(fields.is_cart) === 1 ? linesTicked(user) : [lineAsked(fields)]

serveUser(
  GoodsOrderApi.userCouponList,
  (fields, user) =>
    new TopLevel({ list: savingRows(savingsOf(user, linesNamed(user, fields), 'coupon'), fields.user_coupon_id) }),
)

serveUser(
  GoodsOrderApi.userCashCouponList,
  (fields, user) =>
    new TopLevel({ list: savingRows(savingsOf(user, linesNamed(user, fields), 'voucher'), fields.cash_coupon_id) }),
)

serve(GoodsOrderApi.getMakOrderHintInfo, ({ goods_id = '' }) => {
  const list = [...new Set(goods_id.split(','))]
    .flatMap((id) => region.goods.filter((goods) => goods.id === Number(id) && goodsRecord(goods).activity_type))
    .map((goods) => ({
      activity_id: goods.id,
      place_order_hint_switch: goods.activity?.hint ? '1' : '2',
      place_order_hint_pic: coverOf(goods),
      close_time_info: 5,
    }))
  return new TopLevel({ list })
})
