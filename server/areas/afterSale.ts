// Applications for money back, and complaints.
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { RefundStatus } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { secondsUntil } from '../clock'
import { control } from '../controls'
import { yuanText } from '../money'
import { unlink } from '../state/notices'
import { goodsOrders, ordersOf, ordersOnSide, ordersOpenTo, sells } from '../state/orderBook'
import { keptLines, sellerOf, tellBuyer, tellShops, totalsOf, type GoodsOrder, type Refund } from '../state/orders'
import { lineRecord, orderSummary } from '../records/orders'
import { reasonList } from '../records/reasons'
import { answerDeadlineOf, applyForRefund, closeRefund, refundableCents } from '../state/refunds'
import { byId, timeText } from '../region'
import type { User } from '../region/users'

/**
 * The tabs of the list of applications. A status of 0, or none, stands for both.
 */
const Tab = { open: 1, closed: 2 } as const

const isOpen = ({ status }: Refund) => status === RefundStatus.underWay

/**
 * Puts the applications of several orders into one flat list, each with its order. The `id` is the
 * application's, so that `byId` can look rows up. What this user has deleted is left out, for them
 * alone.
 */
const applicationsIn = (orders: GoodsOrder[], user: User) =>
  orders
    .flatMap((order) => order.refunds.map((refund) => ({ id: refund.id, order, refund })))
    .filter(({ refund }) => !refund.deletedBy.has(user.id))

/** One line, or without an id all that the buyer still has: only what hasn't been used. */
function linesMeant(order: GoodsOrder, id?: string) {
  const kept = keptLines(order).filter(({ order_goods_id }) => !id || order_goods_id === Number(id))
  // A line with even one redemption counts as used and drops out as a whole.
  const unused = kept.filter(({ redeemedAt }) => !redeemedAt.length)
  // Two reasons for an empty result: something was kept but has been used, or there was nothing
  // left to refund.
  if (!unused.length) throw new Refusal(2000, kept.length ? '已核销的商品不能退款' : '没有可以退款的商品')
  return unused
}

function refundRecord({ order, refund }: { order: GoodsOrder; refund: Refund }) {
  // The spreads below go from general to particular: the order, its first refunded line, then the
  // application. The application's `id` must come after them to win over any other.
  const { id, lines, status, closedAt, refund_type, refund_reason, user_refund_reason, shop_deny_reason, pic } = refund
  const goods = lines.map((line) => ({ ...lineRecord(line), refund_status: status, refund_type }))
  const summary = orderSummary(order)
  // Adds up the refunded lines alone. The money to be paid back is taken from the application
  // itself, not from this sum.
  const totals = totalsOf({ lines })
  // One closing time serves both outcomes: it appears as the time of agreement or of refusal,
  // depending on the status. After a withdrawal or a failure both stay empty.
  const closed = closedAt ? timeText(closedAt) : ''
  // The list of goods is shown from two lines up. A single line is already at the top of the
  // record through `goods[0]`.
  const shown = lines.length > 1 ? 1 : 2
  return {
    ...summary,
    ...goods[0],
    id,
    refund_type,
    refund_reason,
    user_refund_reason,
    shop_deny_reason,
    pic,
    order_id: order.id,
    refund_id: id,
    shop_id: sellerOf(lines[0]).id,
    shop_name: sellerOf(lines[0]).name,
    refund_money: yuanText(refund.cents),
    is_show_pic: shown,
    pic_list: goods.map(({ cover_pic }) => cover_pic),
    goods_order_amount: yuanText(totals.goods),
    goods_total_num: totals.pieces,
    is_show_goods_list: shown,
    show_goods_list: goods,
    time_list: [...summary.time_list, { title: '申请时间', time: timeText(refund.askedAt) }].sort((a, b) =>
      a.time.localeCompare(b.time),
    ),
    order_expire_time: isOpen(refund) ? secondsUntil(answerDeadlineOf(refund)) : 0,
    shop_agree_refund_time: status === RefundStatus.refunded ? closed : '',
    shop_no_refund_time: status === RefundStatus.refused ? closed : '',
  }
}

/** For the notices about it. */
const lastApplication = ({ refunds }: GoodsOrder) => ({ refund_id: refunds.at(-1)!.id })

serve(GoodsOrderApi.userRefundOrderReason, () =>
  reasonList('不想要了', '买多了/买错了', '商品与描述不符', '质量有问题', '商家发错货/漏发', '没有按时送到', '其他'),
)

// Shows what an application would bring, before it is made. It picks lines by the same rule as the
// application, so used goods are refused here already.
serveUser(GoodsOrderApi.getRefundInfo, ({ order_id, order_goods_ids }, user) => {
  const order = byId(ordersOf(user), order_id)
  const lines = linesMeant(order, order_goods_ids)
  return {
    ...lineRecord(lines[0]),
    refund_money: yuanText(refundableCents(order, lines)),
    is_shipping: order.shipment ? 1 : 2,
  }
})

serveUser(GoodsOrderApi.userRefundOrder, (fields, user) => {
  // `pic` is a list joined by commas. Splitting an empty text gives one empty entry, which the
  // filter below removes, so no pictures means an empty array.
  const { order_id, order_goods_id, refund_type, refund_reason, user_refund_reason = '', pic = '' } = fields
  const order = byId(ordersOf(user), order_id)
  if (!refund_reason) throw new Refusal(2000, '请选择退款原因')
  const lines = linesMeant(order, order_goods_id)
  applyForRefund(order, {
    lines,
    refund_type: Number(refund_type),
    refund_reason,
    user_refund_reason,
    pic: pic.split(',').filter(Boolean),
  })
  // Must follow `applyForRefund`: `lastApplication` takes the newest entry of the order's refunds,
  // which is to be this one.
  tellShops(order, lines, '买家申请了售后', refund_reason, lastApplication(order))
  return new TopLevel({ msg: '申请成功，请等待商家处理' })
})

serveUser(GoodsOrderApi.getRefundOrderList, ({ status, type, page, limit }, user) => {
  // Withdrawn applications don't appear in the list. Status 1 keeps those under way, 2 those that
  // have been refunded, refused or have failed. The newest come first, and the page is cut after
  // filtering and sorting.
  const rows = applicationsIn(ordersOnSide(user, type), user)
    .filter(({ refund }) => refund.status !== RefundStatus.withdrawn)
    .filter(({ refund }) => !Number(status) || Number(status) === (isOpen(refund) ? Tab.open : Tab.closed))
    .sort((a, b) => b.refund.askedAt - a.refund.askedAt)
  return pageOf(rows.map(refundRecord), page, limit)
})

serveUser(GoodsOrderApi.getRefundOrderInfo, ({ id }, user) =>
  refundRecord(byId(applicationsIn(ordersOpenTo(user), user), id)),
)

// Looks among the user's own orders, so the shop's side can't withdraw an application. One that
// has been answered stays as it is.
serveUser(GoodsOrderApi.cancelRefund, ({ id }, user) => {
  const { order, refund } = byId(applicationsIn(ordersOf(user), user), id)
  if (!isOpen(refund)) throw new Refusal(2000, '该申请已处理')
  closeRefund(order, RefundStatus.withdrawn)
})

/**
 * The shop's own handler gives the first two answers; `failed` comes from the control alone.
 */
const ANSWERS = {
  agreed: { status: RefundStatus.refunded, title: '商家已同意您的售后申请' },
  refused: { status: RefundStatus.refused, title: '商家拒绝了您的售后申请' },
  failed: { status: RefundStatus.failed, title: '退款失败' },
}

/** As its shop. */
function answerRefund(order: GoodsOrder, answer: keyof typeof ANSWERS, denyReason: string) {
  const { status, title } = ANSWERS[answer]
  // A reason is kept only for a refusal. The control sends one by default, and it would otherwise
  // appear under an agreement too.
  const reason = answer === 'refused' ? denyReason : ''
  closeRefund(order, status, reason)
  tellBuyer(order, title, reason, lastApplication(order))
}

serveUser(GoodsOrderApi.examineRefund, ({ id, is_agree, shop_deny_reason }, user) => {
  const { order, refund } = byId(applicationsIn(ordersOpenTo(user), user), id)
  // Being able to open an application isn't enough: the user also has to sell what it is about, so
  // a buyer can't decide on their own.
  if (!sells(user, refund)) throw new Refusal(2000, '只能处理本店的售后申请')
  if (!isOpen(refund)) throw new Refusal(2000, '该申请已处理')
  // Anything but 1 is a refusal, and a refusal needs a reason that isn't blank.
  const agrees = Number(is_agree) === 1
  if (!agrees && !shop_deny_reason?.trim()) throw new Refusal(2000, '请输入拒绝原因')
  answerRefund(order, agrees ? 'agreed' : 'refused', shop_deny_reason)
  return new TopLevel({ msg: agrees ? '已同意申请' : '已拒绝申请' })
})

serveUser(GoodsOrderApi.delSaleAfterOrder, ({ id }, user) => {
  const { refund } = byId(applicationsIn(ordersOpenTo(user), user), id)
  if (isOpen(refund)) throw new Refusal(2000, '申请还在处理中，不能删除')
  // Hides the application from this user and keeps it for the other side. One that is under way
  // can't be hidden, as it still needs an answer.
  refund.deletedBy.add(user.id)
  unlink(user, { refund_id: refund.id })
})

control<{ order_id: number; answer: keyof typeof ANSWERS; reason?: string }>('answerRefund', {
  group: 'orders',
  title: "Answer an order's open application, as its shop",
  fields: { order_id: 8015, answer: Object.keys(ANSWERS), reason: '商品没有质量问题' },
  run({ order_id, answer, reason = '商品没有质量问题' }) {
    // The type of `answer` isn't enforced at run time, so it is checked here. `hasOwn` also turns
    // away names that every object inherits, such as "toString".
    if (!Object.hasOwn(ANSWERS, answer))
      throw new Refusal(400, `Expected an "answer": ${Object.keys(ANSWERS).join(', ')}`)
    answerRefund(byId(goodsOrders(), order_id), answer, reason)
  },
})

serve(GoodsOrderApi.complaintShopReasonList, () =>
  reasonList('商家无故拒绝退款', '商家态度恶劣', '商品与描述严重不符', '商家迟迟不发货', '其他'),
)

// Nobody here reads complaints.
serveUser(GoodsOrderApi.complaintShopReason, ({ order_id, shop_id, complaint_reason }, user) => {
  // The result isn't used. The lookups are there to require that the order is the user's and that
  // the shop sold something in it.
  byId(byId(ordersOf(user), order_id).lines.map(sellerOf), shop_id)
  if (!complaint_reason?.trim()) throw new Refusal(2000, '请选择投诉理由')
})
