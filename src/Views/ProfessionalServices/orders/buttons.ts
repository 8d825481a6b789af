import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import type { ButtonsOf, OrderButton, Press } from '@/components/orders/OrderButtons'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { callPhone } from '@/utils/contact'
import { int, type Id } from '@/utils/values'
import { payPart } from './payPart'
import type { ServiceOrderRecord } from './ServiceOrderRecord'
import { isConsulting, sideOf, viewOf } from './states'

/** With the side from which it is looked at, an `OrderSide`. */
type Seen = ServiceOrderRecord & { side: number }

const { navigate } = NavigationService

/** Every button that an order can have. Which of them it has is told by its state. */
const BUTTONS = {
  proofs: { caption: '凭证图片', run: ({ order_id }) => navigate('VoucherImage', { order_id }) },
  cancel: {
    caption: '取消订单',
    question: '确认要取消订单吗？',
    run: ({ order_id, order }) => ProfessionalServicesApi.cancelOrder({ order_id, cancel_order_type: order.side }),
    reports: 'changed',
  },
  remind: {
    caption: '提醒对方',
    run: ({ order_id }) => ProfessionalServicesApi.remindOtherSide({ order_id }),
    reports: 'changed',
  },
  call: { caption: '联系用户', run: call },
  chat: {
    caption: '在线联系',
    run: ({ order_id, order }) =>
      openChat({ fromType: ChatFromType.serviceOrder, id: order_id, customData: { type: order.side } }),
  },
  remove: {
    caption: '删除订单',
    question: '确认要删除此订单吗？',
    run: ({ order_id }) => ProfessionalServicesApi.delOrder({ order_id }),
    reports: 'gone',
  },
  judge: { caption: '评价服务', active: true, run: ({ order_id }) => navigate('EvaluateOrder', { order_id }) },
  seeJudgement: {
    caption: '查看评价',
    run: ({ order_id, order }) => navigate('EvaluateDetail', { order_id, type: order.side }),
  },
  accept: {
    caption: '接单',
    active: true,
    run: ({ order_id }) => ProfessionalServicesApi.receiveOrder({ order_id }),
    reports: 'changed',
  },
  pay: {
    caption: '去支付',
    active: true,
    run: ({ order_id, order, payOrder }) => payPart(payOrder, order_id, order.order_amount),
    reports: 'changed',
  },
  refuseDifference: {
    caption: '拒绝支付',
    question: '确认拒绝支付差价吗？',
    run: ({ order_id }) => ProfessionalServicesApi.refusePayDifferencePrice({ order_id }),
    reports: 'changed',
  },
  payDifference: {
    caption: '支付差价',
    active: true,
    run: ({ order_id, order, payOrder }) => payPart(payOrder, order_id, order.difference_price, 'difference'),
    reports: 'changed',
  },
  complete: {
    caption: '完成',
    active: true,
    question: '确认已完成此订单？',
    run: ({ order_id }) => ProfessionalServicesApi.completeOrder({ order_id }),
    reports: 'changed',
  },
} satisfies Record<string, OrderButton<Seen>>

export type ButtonName = keyof typeof BUTTONS

/** For `OrderButtons` and `OrderActionBar`. */
export const buttonsFor = (order: ServiceOrderRecord, type?: Id): ButtonsOf<Seen> => ({
  order: { ...order, side: sideOf(type) },
  order_id: order.id,
  buttons: viewOf(order, type).buttons.map((name) => BUTTONS[name]),
})

/** By a number that hides both sides' own. */
async function call({ order, order_id }: Press<Seen>) {
  if (isConsulting(order) && int(order.surplus_conversation_time) === 0) return toast('服务时间不足，无法继续咨询')
  const answer = await ProfessionalServicesApi.getServiceOrderPhoneInfo<{ xphone?: string } | null>({ order_id })
  if (answer.code === 200) callPhone(answer.data?.xphone, '号码不存在！')
  return answer
}
