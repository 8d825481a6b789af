/*
 * Turns a place and an order record into the buttons to draw, each with the deed that a press
 * runs. buttonsFor first brings the record into the shape of an order, lets buttonsOf choose the
 * names and looks each one up in a single table. A deed gets the order, its id and the screen; it
 * opens a page, or sends a request and hands the answer back to whoever ran it. Deeds about a
 * refund pass through onApplication, which swaps the order's id for that of its application.
 */
import type { Answer } from '@/api/client/operation'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { sendText } from '@/components/dialogs/sendText'
import type { ButtonsOf, OrderButton, Press as PressOf } from '@/components/orders/OrderButtons'
import { announceOrder } from '@/components/orders/orderChanges'
import { settings } from '@/config/settings'
import { rowsOf } from '@/hooks/rows'
import { toast } from '@/platform/overlays'
import { joinGroup } from '@/platform/share'
import { NavigationService } from '@/router/NavigationService'
import { Distribution, ModuleType, UserStatus } from '@/utils/numberings'
import { int, isRecord, type Id } from '@/utils/values'
import { buttonsOf, showsApplication, type ButtonPlace } from './buttonsOf'
import { contactShop } from './components/contactShop'
import { linesOf, refundIdOf, Side, type GoodsOrderLine, type GoodsOrderRecord } from './GoodsOrderRecord'
import { changeCourierNumber, shipByExpress } from './shipping/express'
import { shipByStaff } from './shipping/staff'

type Press = PressOf<GoodsOrderRecord>
type Button = OrderButton<GoodsOrderRecord>

const { navigate } = NavigationService
/**
 * Shared by the deletion of an order and of an application, which add their own run. `as const`
 * keeps 'gone' a literal type instead of a plain string, as the check against Button at the
 * table's end needs.
 */
const DELETE = { caption: '删除记录', question: '您确定要删除该订单吗?', reports: 'gone' } as const
/**
 * Two buttons share this key and look but open different pages. No row in buttonsOf holds both, so
 * the key stays unique within a row.
 */
const CODE = { key: '4', caption: '核销凭证', active: true }
/**
 * For the two shipments that the shop completes in a dialog. The errand has none of this, as its
 * press opens a page to fill in and nothing has been shipped by then.
 */
const SHIP = { active: true, reports: 'changed', success: '发货成功' } as const
const Verdict = { agreed: 1, refused: 2 }
const PICK_FOR = { refund: 1, code: 2 }
const HELP_SEND = 2
/**
 * Spread into the service page's parameters where the refund concerns the order as a whole and the
 * buyer picks no good.
 */
const WHOLE_ORDER = { order_goods_ids: '', order_refund: 2 }
const MINI_PROGRAM_PAGE = 'Views/MyOrder/Page/MyOrder/Pages/VerificationCertificate/VerificationCertificate'

/** Every button that an order can have. Which of them it has is told by `buttonsOf`. */
const BUTTONS = {
  pay: { key: '1', caption: '去支付', active: true, run: pay },
  cancel: cancelBy(Side.buyer),
  contact: { key: '3', caption: '联系商家', run: ({ order_id, screen }) => contactShop(order_id, screen) },
  deliveryCode: { ...CODE, run: ({ order_id }) => navigate('LocalECommerceWriteOffOrderDetail', { order_id }) },
  certificate: {
    ...CODE,
    // With exactly one line there is nothing to choose, so its code opens at once. Any other count
    // goes to the page where a good is picked first.
    run: ({ order, order_id }) =>
      linesOf(order).length === 1
        ? navigate('LocalECommerceWriteOffOrderDetail', { order_id })
        : navigate('LocalECommerceSelectGood', { order_id, type: PICK_FOR.code }),
  },
  refund: { key: '5', caption: '申请退款', run: askRefund },
  receive: {
    key: '9',
    caption: '确认收货',
    active: true,
    question: '是否确认收货?',
    run: ({ order_id }) => GoodsOrderApi.userReceiveGoods({ order_id }),
    reports: 'changed',
  },
  afterSale: {
    key: '11',
    caption: '申请售后',
    // Unlike 申请退款, this reads no goods from the server before it chooses the page. For the whole
    // order the service page replaces the present screen, so going back does not return to it.
    run: ({ order, order_id, screen }) =>
      isRefundedWhole(order)
        ? screen.replace('LocalECommerceService', { order_id, ...WHOLE_ORDER, afterSalesState: 1 })
        : navigate('LocalECommerceSelectGood', { order_id, type: PICK_FOR.refund }),
  },
  records: {
    key: '19',
    caption: '核销记录',
    run: ({ order_id }) => navigate('LocalECommerceWriteOffRecordsList', { order_id }),
  },
  delete: { ...DELETE, key: '20', run: ({ order_id }) => GoodsOrderApi.delUserOrder({ order_id }) },
  review: {
    key: '21',
    caption: '查看评价',
    active: true,
    run: ({ order_id }) => navigate('LocalECommerceReview', { order_id }),
  },
  withdraw: {
    key: '22',
    caption: '取消申请',
    active: true,
    run: onApplication(GoodsOrderApi.cancelRefund),
    reports: 'gone',
    success: '取消成功',
  },
  complain: {
    key: '23',
    caption: '投诉商家',
    run: ({ order, order_id }) => navigate('LocalECommerceComplaint', { order_id, shop_id: order.shop_id }),
  },
  evaluate: {
    key: '24',
    caption: '评价',
    active: true,
    run: ({ order_id }) => navigate('LocalECommerceEvaluate', { order_id }),
  },
  miniProgram: {
    key: '31',
    caption: '去小程序使用',
    // The index [0] needs at least one line. That holds because buttonsOf gives this name only
    // when the first line's goods_type is inWeChat.
    run: ({ order }) =>
      joinGroup(
        settings.wechatAppId,
        settings.miniProgramId,
        `${MINI_PROGRAM_PAGE}?order_goods_id=${linesOf(order)[0].order_goods_id}&type=2&from_app=1`,
      ),
  },
  deleteApplication: { ...DELETE, run: onApplication(GoodsOrderApi.delSaleAfterOrder), success: '删除成功' },

  // The seller's
  cancelAsSeller: cancelBy(Side.seller),
  remark: { key: '25', caption: '备注', run: remark, reports: 'changed', success: '备注成功' },
  modifyAddress: {
    key: '26',
    caption: '修改地址',
    // The press ends as soon as the page opens, so the page takes a callback along that announces
    // the order, and the button itself declares no reports.
    run: ({ order_id }) =>
      navigate('LocalECommerceEditAddress', { order_id, returnData: () => announceOrder(order_id) }),
  },
  shipByExpress: { ...SHIP, key: '27', caption: '快递发货', run: ({ order_id }) => shipByExpress(order_id) },
  shipByErrand: { key: '28', caption: '捎货', active: true, run: shipByErrand },
  shipByStaff: { ...SHIP, key: '29', caption: '商家发货', run: ({ order_id }) => shipByStaff(order_id) },
  courierNumber: {
    key: '30',
    caption: '修改快递单号',
    // Takes the whole order rather than its id, because the dialog starts from the present courier
    // number.
    run: ({ order }) => changeCourierNumber(order),
    reports: 'changed',
    success: '设置成功',
  },
  refuse: { caption: '拒绝', question: '是否拒绝用户的售后申请?', run: onApplication(refuse), reports: 'changed' },
  agree: {
    caption: '同意',
    active: true,
    question: '是否同意用户的售后申请?',
    run: onApplication(({ id }) => GoodsOrderApi.examineRefund({ id, is_agree: Verdict.agreed })),
    reports: 'changed',
  },
} satisfies Record<string, Button>

/**
 * `satisfies` checks the table yet keeps its exact keys, so a misspelt name in a row of buttonsOf
 * fails to compile. That module imports this type alone, which is erased, so the two do not import
 * each other at run time.
 */
export type ButtonName = keyof typeof BUTTONS

/** At the after-sale places the record is an application, which names its order by `order_id`. */
type Shown = Partial<GoodsOrderRecord> & { order_id?: Id }

/** For `OrderButtons` and `OrderActionBar`. */
export function buttonsFor(place: ButtonPlace, record: Shown): ButtonsOf<GoodsOrderRecord> {
  // An application { id: 7, order_id: 3 } becomes { id: 3, order_id: 3, refund_id: 7 }. Deeds on
  // the order then use 3, and refundIdOf finds 7. Without the swap the application's id would be
  // sent as an order's.
  const order = (
    showsApplication(place) ? { ...record, id: record.order_id, refund_id: record.id } : record
  ) as GoodsOrderRecord
  return { order, order_id: order.id, buttons: buttonsOf(place, order).map((name) => BUTTONS[name]) }
}

/**
 * Orders that the shop brings itself are refunded as a whole; for the others the buyer picks a
 * good.
 */
const isRefundedWhole = (order: GoodsOrderRecord) => int(order.distribution_type) === Distribution.byShop

async function pay({ order, order_id, screen, payOrder }: Press) {
  // The amount falls back to order_amount only when pay_order_money is null or undefined, so a 0
  // is kept.
  const end = await payOrder({
    line: ModuleType.shops,
    order_id,
    amount: order.pay_order_money ?? order.order_amount,
    // Runs with the way of paying that payOrder hands in, so the request is not sent before there
    // is one.
    order: (pay_type) => GoodsOrderApi.toPay({ order_id, pay_type }),
    showFriendPay: true,
  })
  if (end === 'friend') navigate('FindFriendToPay', { order_id })
  // Handing the bill to a friend or closing the sheet leaves this order as it was, so nothing is
  // announced.
  if (end === 'friend' || end === 'closed') return
  // Stands before the next return so that a refused or failed payment is announced as well as a
  // paid one. A refusal then ends without a toast from here.
  announceOrder(order_id)
  if (end === 'refused') return
  toast(end === 'paid' ? '支付成功' : '支付失败！')
  // Payment can take a while; a buyer who has moved to another screen gets the toast but is not
  // pulled to the result page.
  if (end === 'paid' && screen.isOnTop()) navigate('PayStatus', { type: UserStatus.shops, order_id })
}

/**
 * Reads the order's goods afresh and lets their number choose the page: one good goes straight to
 * the service page, several go there as a whole order or to the picking page.
 */
async function askRefund({ order, order_id, screen }: Press) {
  const answer = await GoodsOrderApi.getOrderGoodsList<GoodsOrderLine[]>({ order_id })
  const [first, second] = rowsOf(answer)
  // A failed answer is returned so that the caller can deal with it. The same exit serves an empty
  // list and a buyer who has left the screen meanwhile, and then no page opens.
  if (answer.code !== 200 || !first || !screen.isOnTop()) return answer
  if (!second) navigate('LocalECommerceService', { order_id, order_goods_ids: first.order_goods_id })
  else if (isRefundedWhole(order)) navigate('LocalECommerceService', { order_id, ...WHOLE_ORDER })
  else navigate('LocalECommerceSelectGood', { order_id, type: PICK_FOR.refund })
}

/**
 * Must stay a function declaration, like onApplication: the table above calls both while the
 * module loads, and a const defined down here could not be read yet. Buyer and seller differ just
 * in the userStatus passed to the page.
 */
function cancelBy(userStatus: number): Button {
  return {
    key: '2',
    caption: '取消订单',
    question: '是否取消该订单？',
    run: ({ order_id }) => navigate('LocalECommerceCancelOrder', { order_id, userStatus }),
  }
}

/** The field begins with the old remark, as a new one replaces it. */
async function remark({ order_id }: Press) {
  // If the old remark cannot be read, the dialog does not open. It would begin empty, and sending
  // it would overwrite a remark that the seller never saw.
  const before = await GoodsOrderApi.getRemarksInfo<{ shop_note?: string }>({ order_id })
  if (before.code !== 200) return before
  return sendText('备注内容', (note) => GoodsOrderApi.remarksOrder({ order_id, note }), {
    first: before.data?.shop_note,
  })
}

async function shipByErrand({ order_id, screen }: Press) {
  const answer = await GoodsOrderApi.getOrderAddressInfo<object>({ order_id })
  // shop_order_id comes after the spread, so it wins over a field of that name in the address.
  // Without an address record, or once the screen is left, no page opens.
  if (answer.code === 200 && isRecord(answer.data) && screen.isOnTop())
    navigate('TakeDeliveryPublish', { type: HELP_SEND, addInfo: { ...answer.data, shop_order_id: order_id } })
  return answer
}

/**
 * Runs inside onApplication, so `id` is the application's. The request waits for the reason to be
 * entered.
 */
function refuse({ id }: { id: Id }) {
  return sendText('请输入拒绝原因', (shop_deny_reason) =>
    GoodsOrderApi.examineRefund({ id, is_agree: Verdict.refused, shop_deny_reason }),
  )
}

/** A request that goes by the id of the order's application. The order's own id could be another application's. */
function onApplication(send: (fields: { id: Id }) => Promise<Answer | void>) {
  // Returns the button's run; the id is looked up at each press, from the order that was pressed.
  // `send` is called as a bare function, so one that relies on `this` has to be wrapped in an
  // arrow, as 同意 does.
  return ({ order }: Press) => {
    const id = refundIdOf(order)
    // refundIdOf gives undefined for an id of 0 too, so a missing application ends in a toast and
    // no request goes out.
    return id === undefined ? toast('未找到售后申请') : send({ id })
  }
}
