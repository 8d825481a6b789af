/*
 * Defines what each button of an errand says and does, for its publisher and for its courier. The
 * order page picks entries by the names that viewOf gives and hands them to the action bar, which
 * supplies the press with the order and its id. Most actions ask first and then send one request
 * or navigate. Paying, settling a difference and cancelling a taken errand need several steps and
 * are written out below the table.
 */
import type { Answer } from '@/api/client/operation'
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { askAgreement, ErrandAgreement } from '@/components/agreement/askAgreement'
import { confirm } from '@/components/dialogs/confirm'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import type { OrderButton, Press as PressOf } from '@/components/orders/OrderButtons'
import type { Due } from '@/components/payment/paidOrders'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { isOne, type Id } from '@/utils/values'
import { ErrandUser } from '../codes'
import { ASK, askDamages, askDifference, checkAddress } from './dialogs'
import { enterCode } from './enterCode'
import { isPaidBack, type ErrandOrderRecord } from './ErrandOrderRecord'
import { differenceOf, feeOf } from './states'

type Press = PressOf<ErrandOrderRecord>

const { navigate } = NavigationService

/**
 * The number is read from the order at the press, so the table itself needs no order.
 */
const call = (caption: string, phoneOf: (order: ErrandOrderRecord) => Id | undefined) => ({
  caption,
  run: ({ order }: Press) => playReallyCall(phoneOf(order)),
})

/**
 * `userType` names who is judged, not who judges.
 */
const judge = (caption: string, userType: number) => ({
  caption,
  active: true,
  run: ({ order_id }: Press) => navigate('TakeDeliveryEvaluate', { order_id, userType }),
})

/** Every button that an errand can have. Which of them it has is told by its state. */
export const BUTTONS = {
  pay: {
    caption: '去支付',
    active: true,
    // How the payment ended is dropped here: pay has already shown it, and it is not an answer
    // from the server.
    run: async (press) =>
      void (await pay(press, feeOf(press.order_id), press.order.order_amount, DeliverOrderApi.toPublishPay)),
    reports: 'changed',
  },
  cancel: {
    caption: '取消订单',
    // Declining yields a falsy value, and no request is sent. Deleting and grabbing work in the
    // same way.
    run: async ({ order_id }) =>
      (await confirm('确认要取消订单吗？', ASK)) && DeliverOrderApi.userCancelOrder({ order_id }),
    reports: 'changed',
  },
  cancelTaken: { caption: '取消订单', run: cancelTaken, reports: 'changed' },
  seeReason: {
    caption: '查看原因',
    active: true,
    run: ({ order: { examine_status, examine_reason, type } }) =>
      navigate('TakeDeliveryAuditInfo', { examine_status, examine_reason, type }),
  },
  settle: { caption: '确认差价', active: true, run: settle, reports: 'changed' },
  callCourier: call('联系捎货员', (order) => order.cargo_man_phone),
  judgeCourier: judge('评价捎货员', ErrandUser.courier),
  seeJudgement: {
    caption: '查看评价',
    // Either side sees the judgement of the other: a courier opens the resident's, anyone else the
    // courier's.
    run: ({ order, order_id }) =>
      navigate('TdViewComments', {
        order_id,
        userType: isOne(order.is_cargo_man) ? ErrandUser.resident : ErrandUser.courier,
      }),
  },
  remove: {
    caption: '删除订单',
    run: async ({ order_id }) => (await confirm('确认要删除订单吗？', ASK)) && DeliverOrderApi.delOrder({ order_id }),
    reports: 'gone',
    success: '删除成功',
  },
  publishAgain: {
    caption: '重新发布',
    active: true,
    run: ({ order }) => navigate('TakeDeliveryPublish', { type: order.type, form: order }),
  },

  // The courier's
  grab: {
    caption: '抢单',
    active: true,
    run: async ({ order_id }) => (await askAgreement(ErrandAgreement.taking)) && DeliverApi.orderGrabbing({ order_id }),
    reports: 'changed',
  },
  callUser: call('联系用户', (order) => (isOne(order.type) ? order.recipient_phone : order.sender_phone)),
  confirmGoods: {
    caption: '确认货物',
    active: true,
    async run({ order, order_id, screen }) {
      // The photo question comes only after the address has been confirmed.
      const isSure = (await checkAddress(order)) && (await confirm('请拍摄所取物品照片', ASK))
      // The user may have left the page while the dialogs were open, hence the look at the screen.
      // The order goes along as `info`, from which the next page takes the type, the goods and the
      // listed price.
      if (isSure && screen.isOnTop()) navigate('TakeDeliverySureCode', { order_id, info: order })
    },
  },
  enterCode: { caption: '录入收货码', active: true, run: enterCode },
  judgeUser: judge('评价用户', ErrandUser.resident),
} satisfies Record<string, OrderButton<ErrandOrderRecord>>

/**
 * `satisfies` keeps the exact keys, so this is a union of the button names. Annotating the table
 * as a Record would widen it to string.
 */
export type ButtonName = keyof typeof BUTTONS

type PayCall = (fields: { order_id: Id; pay_type: Id }) => Promise<Answer>

/**
 * Shared by publishing and settling, which differ in what is due, the amount and the request.
 * `call` runs once payOrder supplies the way of paying.
 */
async function pay({ order_id, payOrder }: Press, due: Due, amount: Id | undefined, call: PayCall) {
  const end = await payOrder({ ...due, amount, order: (pay_type) => call({ order_id, pay_type }) })
  // Any other end, such as 'closed', passes without a toast; the caller can still tell it from the
  // returned value.
  if (end === 'paid' || end === 'failed') toast(end === 'paid' ? '支付成功' : '支付失败！')
  return end
}

/** The goods cost something else than the publisher thought. Who leaves the payment is back at the question. */
async function settle(press: Press) {
  const { order, order_id } = press
  // Declining the question ends the loop, and so does a payment that was paid or failed. Only
  // 'closed' leads round to the question again.
  while (await askDifference(order)) {
    // Money that goes back needs no payment, so agreeing sends the refund request and its answer
    // is returned.
    if (isPaidBack(order)) return DeliverOrderApi.refundPriceDifference({ order_id })
    const difference = differenceOf(order_id)
    const end = await pay(press, difference, order.price_difference, DeliverOrderApi.payPriceDifference)
    if (end !== 'closed') return
  }
}

/** Somebody is on the way already, and is owed for it. */
async function cancelTaken({ order, order_id }: Press) {
  // The amount is fetched at each press, so that the question names what the server asks at that
  // time. If that fails, its answer is returned and nothing is cancelled.
  const damages = await DeliverOrderApi.getLiquidatedDamagesInfo<{ price?: Id }>({ order_id })
  if (damages.code !== 200) return damages
  if (!(await askDamages(damages.data?.price))) return
  // The courier and the publisher cancel through different requests. The chosen method is called
  // apart from its object, so it must not depend on `this`.
  const cancel = isOne(order.is_cargo_man) ? DeliverOrderApi.cargoManCancelOrder : DeliverOrderApi.userCancelOrder
  return cancel({ order_id })
}
