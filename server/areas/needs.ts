// What residents want done at home: posted, paid for, bid for and given to a shop.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { HomeOrderStatus } from '@/utils/numberings'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { homeOrders, homeOrdersOf, ownNeed, placeHomeOrder } from '../state/homeOrderBook'
import {
  beginWork,
  bid,
  billKeyOf,
  cancelHomeOrder,
  endWork,
  isNeed,
  mustBe,
  payHomeOrder,
  settleDeal,
  tellCustomer,
  tellShop,
  totalsOf,
  type Bid,
  type Deal,
  type HomeOrder,
  type HomeOrderState,
  type NeedOrder,
} from '../state/homeOrders'
import { centsOf, yuanText } from '../money'
import { charge } from '../state/payments'
import { photo } from '../pictures/photo'
import { addressBookOf, addressRecord } from '../records/addresses'
import { classNameOf, classTrees } from '../records/classes'
import { homeSavingsOf, savingRows } from '../records/savings'
import { homeShops } from '../records/shops'
import { byId, idsAfter, region, timeText } from '../region'
import type { User } from '../region/users'
import { hoursWanted } from './serviceOrders'

const NAMES: Record<HomeOrderState, string> = {
  unpaid: '待支付',
  open: '待接单',
  agreed: '待服务',
  offered: '待确认',
  begun: '服务中',
  done: '已完成',
  cancelled: '已取消',
}

const shopOf = (id: number) => byId(homeShops(), id)

const needFields = ({ need, state, codes, address }: NeedOrder) => ({
  order_status: HomeOrderStatus[state],
  order_status_name: NAMES[state],
  goods_classify_1_name: need.classes[0],
  goods_classify_2_name: need.classes[1],
  need_content: need.text,
  cover_pic: need.pictures,
  address_info: addressRecord(address).address_info,
  start_write_off_code: codes[0],
  end_write_off_code: codes[1],
})

serveUser(FamilyClassifyApi.getOrderInfo, ({ order_id }, user) => {
  const order = ownNeed(user, order_id)
  const totals = totalsOf(order)
  return {
    ...needFields(order),
    id: order.id,
    need_id: order.need.id,
    refund_status: order.cancelling?.refund ?? 0,
    service_date: `${order.day} ${order.hours}`,
    goods_money: yuanText(totals.price),
    cash_coupon_money: yuanText(totals.voucher),
    order_amount: yuanText(totals.due),
    deliver_phone: order.shop_id ? shopOf(order.shop_id).phone : '',
    deliver_id: order.shop_id ? shopOf(order.shop_id).owner_id : '',
    time_list: order.history.map(({ title, time }) => ({ title, time: timeText(time) })),
  }
})

const newNeedId = idsAfter(region.services)

/** On both levels. */
const categories = classTrees.services.flatMap((first) => [first, ...first.children].map((one) => one.classify_name))
const category = (id: string) => categories.find((name) => name === classNameOf(id))

serveUser(FamilyClassifyApi.publish, (form, user) => {
  const classes = [form.goods_classify_1_id, form.goods_classify_2_id].map((id) =>
    needed(category(id), '请选择服务类型'),
  )
  const time = hoursWanted(form.need_time_start, form.need_time_end)
  const address = needed(
    addressBookOf(user, 'homes').find(({ id }) => id === Number(form.need_address)),
    '请选择预约地址',
  )
  const bountyCents = needed(
    /^\d+(\.\d\d?)?$/.test(form.need_price) && centsOf(form.need_price),
    '请输入正确的赏金金额',
  )
  const order = placeHomeOrder(user, {
    ...time,
    address: structuredClone(address),
    need: {
      id: newNeedId(),
      classes,
      text: needed(form.need_content, '请输入具体需求'),
      pictures: needed(form.cover_pic, '请上传需求图片').split(','),
      sex: Number(form.sex),
      bountyCents,
      bids: [],
    },
  })
  return { need_id: (order as NeedOrder).need.id, order_id: order.id }
})

serveUser(FamilyOrderApi.diffList, ({ order_id }, user) => {
  const order = byId(homeOrdersOf(user), order_id)
  const list = (order.need?.bids ?? []).map(({ id, shop_id, cents }) => {
    const { name, photos, sales, score } = shopOf(shop_id)
    return {
      id,
      shop_id,
      name,
      logo: photo(photos[0], shop_id),
      need_price: yuanText(order.need!.bountyCents),
      difference_price: yuanText(cents),
      sum_deal_num: sales,
      shop_score: score,
    }
  })
  return new TopLevel({ list })
})

// One bid is settled on, and what it asks on top of the bounty is paid.

const deals: Deal[] = []
const newDealId = idsAfter([{ id: 71_000 }])

const billFor = ({ shop_id, cents }: Bid) => ({ shop_id, cents, count: 1 })

function bidOn(user: User, { need_id, shop_id }: Record<'need_id' | 'shop_id', string>) {
  const needs = homeOrdersOf(user)
    .filter(isNeed)
    .map((order) => ({ id: order.need.id, order }))
  const { order } = byId(needs, need_id)
  mustBe(order, 'offered')
  const chosen = order.need.bids.find((one) => one.shop_id === Number(shop_id))
  return { order, bid: needed(chosen, '该商家已撤回报价') }
}

const PLACE = 2

serveUser(FamilyClassifyApi.makeOrder, (fields, user) => {
  const { order, bid } = bidOn(user, fields)
  const voucher = homeSavingsOf(user, billFor(bid), 'voucher').find(
    ({ copy, cents }) => cents && copy.user_coupon_id === Number(fields.user_cash_coupon_id),
  )
  if (Number(fields.type) === PLACE) {
    if (Number(fields.user_cash_coupon_id) && !voucher) throw new Refusal(2000, '代金券已不可用，请重新选择')
    const deal = { id: newDealId(), order, bid, voucher }
    deals.push(deal)
    return { order_id: deal.id }
  }
  const { name, photos, score, phone } = shopOf(bid.shop_id)
  return {
    ...needFields(order),
    create_time: timeText(order.history[0].time),
    need_price: yuanText(bid.cents),
    cash_coupon_money: yuanText(voucher?.cents ?? 0),
    order_amount: yuanText(bid.cents - (voucher?.cents ?? 0)),
    shop_info: {
      logo: photos.map((one) => photo(one, bid.shop_id)),
      shop_name: name,
      shop_score: score,
      phone,
    },
  }
})

serveUser(FamilyClassifyApi.userCashCouponList, ({ need_id }, user) => {
  const order = homeOrdersOf(user).find(({ need }) => need?.id === Number(need_id))
  const most = Math.max(0, ...(order?.need?.bids ?? []).map(({ cents }) => cents))
  return new TopLevel({ list: savingRows(homeSavingsOf(user, { shop_id: 0, cents: most, count: 1 }, 'voucher')) })
})

const chargeDeal = ({ order, ...deal }: Omit<Deal, 'id'>, pay_type: string) => {
  const mustBePayable = () => {
    mustBe(order, 'open', 'offered')
    if (deal.voucher?.copy.isSpent) throw new Refusal(2000, '代金券已不可用，请重新选择')
  }
  mustBePayable()
  return charge(pay_type, {
    key: `offer for home order ${order.id}`, // the same for all offers, so that only one of them is paid
    title: order.need.text.slice(0, 20),
    cents: deal.bid.cents - (deal.voucher?.cents ?? 0),
    onPaid: mustBePayable,
    onNotice() {
      if (order.state === 'cancelled' || order.shop_id) return
      settleDeal({ order, ...deal })
      tellShop(order, '用户选择了您的报价')
    },
  })
}

// From the list a bid is paid at once, under its own id.
serveUser(FamilyOrderApi.needDiffToPay, ({ order_id, pay_type }, user) => {
  const offers = homeOrdersOf(user)
    .filter(isNeed)
    .flatMap((order) => order.need.bids.map((one) => ({ id: one.id, order, bid: one })))
  return chargeDeal(byId(offers, order_id), pay_type)
})

/** The bounty, or what a bid asks on top. */
serveUser([FamilyClassifyApi.toPay, FamilyOrderApi.needToPay], ({ order_id, pay_type }, user) => {
  const deal = deals.find(({ id, order }) => id === Number(order_id) && order.user_id === user.id)
  if (deal) return chargeDeal(deal, pay_type)
  const order = ownNeed(user, order_id)
  mustBe(order, 'unpaid')
  return charge(pay_type, {
    key: billKeyOf(order),
    title: order.need.text.slice(0, 20),
    cents: totalsOf(order).due,
    onPaid: () => mustBe(order, 'unpaid'),
    onNotice: () => payHomeOrder(order, Number(pay_type)),
  })
})

// Whoever tries the app plays the shops.

control<{ order_id: number; shop_id: number; extra: string; staysOpen?: boolean }>('bidForNeed', {
  group: 'home services',
  title: 'Let a shop bid for a need',
  hint: 'The extra is what it asks on top of the bounty, in yuan. Where the need stays open, its customer pays from the list.',
  fields: { order_id: 7802, shop_id: 340, extra: '15.00', staysOpen: false },
  run({ order_id, shop_id, extra, staysOpen }) {
    const order = byId(homeOrders().filter(isNeed), order_id)
    bid(order, shopOf(shop_id).id, centsOf(extra), undefined, staysOpen)
    tellCustomer(order, '有商家报价，请选择')
  },
})

const MOVES = new Map<string, (order: HomeOrder) => void>([
  ['begun', beginWork],
  ['done', endWork],
  ['cancelled', cancelHomeOrder],
])

control<{ order_id: number; to: string }>('moveHomeOrder', {
  group: 'home services',
  title: 'Move an order of the home services',
  hint: 'To: begun, done or cancelled.',
  fields: { order_id: 7810, to: 'begun' },
  run: ({ order_id, to }) => needed(MOVES.get(to), 'Expected begun, done or cancelled')(byId(homeOrders(), order_id)),
})
