// What was ordered for somebody's home, as both sides follow it and move it on.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { HomeOrderStatus, RefundStatus } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serve, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import {
  homeOrderOpenTo,
  homeOrders,
  homeOrdersOf,
  homeOrdersSoldBy,
  ownNeed,
  ownServiceOrder,
} from '../state/homeOrderBook'
import {
  acceptHomeOrder,
  answerRefund,
  askMore,
  beginWork,
  callOff,
  CalledOffBy,
  isBought,
  mustBe,
  settleMore,
  tellCustomer,
  tellShop,
  totalsOf,
  type HomeOrder,
} from '../state/homeOrders'
import { centsOf, yuanText } from '../money'
import { qrCode } from '../pictures/qrCode'
import { homeOrderDetail, homeOrderRow } from '../records/homeOrders'
import { lines, workplaceOf } from '../records/offers'
import { reasonList } from '../records/reasons'
import { serviceDetail } from '../records/serviceDetail'
import { addressOf } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { mayUse } from '../state/rights'
import { hoursWanted } from './serviceOrders'

// Lists and details

const CUSTOMER = '1'
const AT_THE_DOOR = '3'

const isAccepted = ({ staff_id, shop_id, state }: HomeOrder) =>
  !!(staff_id || (shop_id && !['unpaid', 'open'].includes(state)))

/** Whoever may only work at the door sees where they are to go. */
function ordersListed(user: User, type: string) {
  if (type === CUSTOMER) return homeOrdersOf(user)
  const shop = workplaceOf(lines.services, user)
  const own = homeOrdersSoldBy(user).filter((order) => type !== AT_THE_DOOR || isAccepted(order))
  return mayUse(FamilyOrderApi.receiveOrder, shop, user) ? own : own.filter(({ staff_id }) => staff_id === user.id)
}

serveUser(FamilyOrderApi.getOrderList, ({ page, limit, type, order_status }, user) => {
  const rows = ordersListed(user, type)
    .filter(({ state }) => !Number(order_status) || HomeOrderStatus[state] === Number(order_status))
    .sort((a, b) => b.history[0].time - a.history[0].time)
  return pageOf(rows.map(homeOrderRow), page, limit)
})

/** The codes are the customer's to show. */
serveUser(FamilyOrderApi.getOrderInfo, ({ order_id }, user) => {
  const order = homeOrderOpenTo(user, order_id)
  const isOwn = order.user_id === user.id
  return { ...homeOrderDetail(order), ...(!isOwn && { start_write_off_code: '', end_write_off_code: '' }) }
})

serveUser(FamilyOrderApi.getVerificationCertificate, ({ order_id }, user) => {
  const order = ownServiceOrder(user, order_id)
  if (!order.pay_type) throw new Refusal(2000, '订单尚未支付')
  mustBe(order, 'open', 'agreed', 'offered', 'begun', 'done')
  const { service_name, ...row } = homeOrderRow(order)
  const shop = byId(region.shops, order.shop_id!)
  const code = order.codes[['begun', 'done'].includes(order.state) ? 1 : 0]
  return {
    cover_pic: row.cover_pic,
    goods_name: service_name,
    goods_spec_name: row.spec_name,
    goods_price: yuanText(order.bought.cents),
    goods_num: row.goods_num,
    code_is_use: order.state === 'done' ? 1 : 2,
    goods_code: code,
    goods_code_pic: qrCode(code),
    business_time: shop.hours,
    shop_address_info: addressOf(shop),
  }
})

// The customer's side

serveUser(FamilyOrderApi.editServiceTime, (fields, user) => {
  const order = ownServiceOrder(user, fields.order_id)
  mustBe(order, 'unpaid', 'open', 'agreed')
  Object.assign(order, hoursWanted(fields.edit_service_time_day, fields.edit_service_time_hour))
  if (order.pay_type) tellShop(order, '用户修改了预约时间')
  return said('修改成功')
})

serveUser(FamilyOrderApi.disAgreeToPayOrder, ({ order_id }, user) => {
  const order = ownServiceOrder(user, order_id)
  mustBe(order, 'offered')
  settleMore(order, false)
  tellShop(order, '用户不同意新价格')
  return said('已拒绝，订单按原价格进行')
})

const SHOP = '2'

serve(FamilyOrderApi.userCancelOrderReason, ({ type }) =>
  type === SHOP
    ? reasonList('当天已经排满', '超出服务范围', '缺少配件或工具', '用户要求取消', '其他')
    : reasonList('临时有事', '预约时间填错了', '地址填错了', '价格不合适', '其他'),
)

function cancel(order: HomeOrder, by: number, reason = '') {
  mustBe(order, 'unpaid', 'open', 'agreed', 'offered', 'begun')
  callOff(order, by, needed(reason, '请选择或填写取消原因'))
  if (by === CalledOffBy.shop) tellCustomer(order, '商家取消了订单')
  else if (order.shop_id && order.pay_type) tellShop(order, '用户申请取消订单')
  return said('取消成功')
}

serveUser(FamilyOrderApi.userCancelOrder, ({ order_id, cancel_reason, cancel_type }, user) => {
  if (cancel_type === SHOP) return cancel(byId(homeOrdersSoldBy(user), order_id), CalledOffBy.shop, cancel_reason)
  const order = ownServiceOrder(user, order_id)
  if (order.state === 'begun') throw new Refusal(2000, '服务已开始，不能取消')
  return cancel(order, CalledOffBy.customer, cancel_reason)
})

serveUser(FamilyOrderApi.cancelOrder, ({ order_id, reason }, user) =>
  cancel(ownNeed(user, order_id), CalledOffBy.customer, reason),
)

serveUser([FamilyOrderApi.delOrder, FamilyOrderApi.deleteOrder], ({ order_id }, user) => {
  const order = homeOrderOpenTo(user, order_id)
  mustBe(order, 'done', 'cancelled')
  order.deletedBy.add(user.id)
  return said('删除成功')
})

serve(FamilyOrderApi.complaintShopReasonList, () =>
  reasonList('没有按时上门', '服务态度恶劣', '服务质量差', '乱收费', '损坏物品'),
)

// Nobody here reads complaints.
serveUser(FamilyOrderApi.complaintShopReason, ({ order_id, shop_id, complaint_reason }, user) => {
  const { shop_id: own } = byId(homeOrdersOf(user), order_id)
  if (own !== Number(shop_id)) throw new Refusal(2000, '订单与店铺不符')
  needed(complaint_reason, '请填写投诉理由')
})

// The shop's

const ownOrder = (user: User, order_id: string) => byId(homeOrdersSoldBy(user), order_id)

serveUser(FamilyClassifyApi.selectStaffList, (_, user) => {
  const { owner_id, staff_ids = [] } = workplaceOf(lines.services, user)
  const list = [owner_id, ...staff_ids].map((id) => ({ staff_id: id, user_name: byId(region.people, id).name }))
  return new TopLevel({ list })
})

/** Without a choice whoever accepts it goes. */
serveUser(FamilyOrderApi.receiveOrder, ({ order_id, staff_id }, user) => {
  const { owner_id, staff_ids = [] } = workplaceOf(lines.services, user)
  const who = Number(staff_id) || user.id
  if (![owner_id, ...staff_ids].includes(who)) throw new Refusal(2000, '该员工已不在本店')
  const order = ownOrder(user, order_id)
  acceptHomeOrder(order, who)
  tellCustomer(order, '商家已接单')
  return said('接单成功')
})

serveUser(FamilyOrderApi.refuseToTakeOrder, ({ order_id, refuse_reason }, user) => {
  const order = ownOrder(user, order_id)
  mustBe(order, 'open')
  callOff(order, CalledOffBy.shop, needed(refuse_reason, '请输入拒绝原因'))
  tellCustomer(order, '商家拒绝接单')
  return said('已拒绝接单')
})

/** In spite of its name the new price is sent. */
serveUser(FamilyOrderApi.editOrderPrice, ({ order_id, difference_price }, user) => {
  const order = ownOrder(user, order_id)
  if (!isBought(order)) throw new Refusal(2000, '需求的价格已由双方确认，不能调整')
  if (order.difference?.isPaid) throw new Refusal(2000, '用户已补差价，不能再次调整')
  const asked = centsOf(needed(difference_price, '请输入新价格')) - totalsOf(order).due
  if (!(asked > 0)) throw new Refusal(2000, '新价格应高于原价格')
  askMore(order, asked)
  tellCustomer(order, '商家调整了价格，请确认')
  return said('价格已调整，等待用户确认')
})

serveUser(FamilyOrderApi.startServiceTo, ({ order_id }, user) => {
  const order = ownOrder(user, order_id)
  mustBe(order, 'agreed')
  beginWork(order)
  tellCustomer(order, '服务已开始')
})

// What was booked, as it stood then

const boughtIn = (user: User, order_id: string) => {
  const order = homeOrderOpenTo(user, order_id)
  if (!isBought(order)) throw new Refusal(2000, '需求没有交易快照')
  return order
}

serveUser(FamilyOrderApi.getOrderSnapshotList, ({ order_id }, user) => {
  const order = boughtIn(user, order_id)
  const { service_name, spec_name, ...row } = homeOrderRow(order)
  const goods = { ...row, goods_name: service_name, goods_spec_name: spec_name, refund_status: 0 }
  return new TopLevel({ list: [{ ...goods, service_id: order.bought.service.id }] })
})

serveUser(FamilyOrderApi.getOrderSnapshotInfo, ({ id }, user) => {
  const { bought } = boughtIn(user, id)
  const { detail, desc_type, buy_notice, distance, shop_address, cover_pic, goods_label } = serviceDetail(
    bought.service,
  )
  return {
    detail,
    desc_type,
    buy_notice,
    distance,
    cover_pic,
    goods_label,
    address_info: shop_address,
    service_name: bought.service.name,
    goods_price: yuanText(bought.cents),
    sold_num: bought.service.sold,
    activity_title: '',
  }
})

const ANSWERS = { granted: RefundStatus.refunded, refused: RefundStatus.refused, failed: RefundStatus.failed }

control<{ order_id: number; answer: keyof typeof ANSWERS }>('answerHomeRefund', {
  group: 'home services',
  title: 'Pay back a home service that its customer has cancelled, or refuse to',
  hint: 'Without an answer the money is paid back after a day.',
  fields: { order_id: 7849, answer: Object.keys(ANSWERS) },
  run({ order_id, answer }) {
    if (!Object.hasOwn(ANSWERS, answer))
      throw new Refusal(400, `Expected an answer: ${Object.keys(ANSWERS).join(', ')}`)
    answerRefund(byId(homeOrders(), order_id), ANSWERS[answer])
  },
})
