/*
 * Says what each order button is called, asks, does and reports, and puts together those of a
 * given order. `buttonsFor` gets the names from `buttonsOf` and looks them up in `BUTTONS`, so the
 * rules for showing a button stand apart from what it does. A press hands the order and its id to
 * `run`. The customer's payments all end in `payFor` and differ in the part that is paid, the
 * amount and the request. The provider's answers are asked for by the dialogs, whose promises
 * `run` passes on.
 */
import { DeliverApi } from '@/api/DeliverApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import type { ButtonsOf, OrderButton, Press as PressOf } from '@/components/orders/OrderButtons'
import type { Due } from '@/components/payment/paidOrders'
import type { Payment } from '@/components/payment/usePayment'
import { askSlot } from '@/components/pickers/ask'
import { dayOf } from '@/components/pickers/daySlots'
import { present } from '@/hooks/present'
import { rowsOf } from '@/hooks/rows'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { WriteOffKind } from '@/utils/numberings'
import { parseTime, toDate } from '@/utils/ScreenUtils'
import { contact } from '../components/contact'
import { partOf, payPart } from '../components/parts'
import { BidShopPaySheet } from '../needs/BidShopPaySheet'
import type { NeedBid } from '../needs/NeedOrder'
import { buttonsOf } from './buttonsOf'
import { acceptOrder, changePrice, refuseOrder } from './dialogs'
import { customerOf, isNeed, OrderKind, shopOf, Side, type HomeServiceOrder } from './HomeServiceOrder'

type Press = PressOf<HomeServiceOrder>
type Button = OrderButton<HomeServiceOrder>

const { navigate } = NavigationService

/**
 * Spread into both sides' delete buttons, which add their own `run`. `as const` keeps `reports`
 * the literal 'gone' instead of any string.
 */
const DELETE = { caption: '删除订单', question: '您确定要删除该订单吗?', reports: 'gone', success: '删除成功' } as const

/** Every button that an order can have. Which of them it has is told by `buttonsOf`. */
const BUTTONS = {
  // The customer's
  changeTime: { caption: '修改时间', active: true, run: changeTime, reports: 'changed' },
  contactShop: { caption: '联系商家', run: ({ order }) => contact(shopOf(order)) },
  cancel: cancelBy(Side.customer),
  pay: { caption: '去支付', active: true, run: pay, reports: 'changed' },
  payDifference: { caption: '补差价', active: true, run: payDifference, reports: 'changed' },
  refusePrice: {
    caption: '不同意',
    question: '您确定要拒绝支付该笔订单吗？',
    run: ({ order_id }) => FamilyOrderApi.disAgreeToPayOrder({ order_id }),
    reports: 'gone',
  },
  complain: {
    caption: '投诉',
    // The `!` leans on `CONDITIONS.complain`, which drops this button if the order has no shop id.
    run: ({ order, order_id }) => navigate('ReachHomeComplaint', { order_id, shop_id: order.shop_id! }),
  },
  evaluate: {
    caption: '去评价',
    active: true,
    run: ({ order, order_id }) =>
      navigate('ReachHomeEvaluateGood', { order_id, order_type: isNeed(order) ? OrderKind.need : OrderKind.service }),
  },
  review: {
    caption: '查看评价',
    active: true,
    run: ({ order_id }) => navigate('ReachHomeCheckEvaluate', { order_id }),
  },
  delete: {
    ...DELETE,
    // A customer's need has a delete call of its own. The provider's `deleteAsShop` makes no such
    // difference.
    run: ({ order, order_id }) =>
      isNeed(order) ? FamilyOrderApi.deleteOrder({ order_id }) : FamilyOrderApi.delOrder({ order_id }),
  },
  // Of a need
  payOffer: { caption: '补差价', active: true, run: payOffer, reports: 'changed' },
  choose: {
    caption: '选择商家',
    active: true,
    run: ({ order }) => openNeed(order),
  },

  // The provider's, which make no difference between services and needs
  contactCustomer: { caption: '联系用户', run: ({ order }) => contact(customerOf(order)) },
  refuse: { caption: '拒绝接单', run: ({ order }) => refuseOrder(order), reports: 'gone' },
  accept: { caption: '接单', active: true, run: ({ order }) => acceptOrder(order), reports: 'changed' },
  cancelAsShop: cancelBy(Side.provider),
  changePrice: { caption: '调整价格', run: ({ order }) => changePrice(order), reports: 'changed' },
  begin: {
    caption: '开始服务',
    active: true,
    question: '不调整价格直接开始服务?',
    run: ({ order_id }) => FamilyOrderApi.startServiceTo({ order_id, type: 1 }),
    reports: 'changed',
    success: '', // the order tells
  },
  finish: {
    caption: '完成服务',
    active: true,
    // Sends nothing itself, and so has no `reports`: it only opens the write-off screen for home
    // services.
    run: () => navigate('LocalECommerceWriteOffQRCode', { type: WriteOffKind.homeServices }),
  },
  deleteAsShop: { ...DELETE, run: ({ order_id }) => FamilyOrderApi.delOrder({ order_id }) },
} satisfies Record<string, Button>

/**
 * `buttonsOf` imports this as a type only, so the two modules don't load each other in a circle.
 */
export type ButtonName = keyof typeof BUTTONS

/** For `OrderButtons` and `OrderActionBar`. */
export const buttonsFor = (side: number, order: HomeServiceOrder): ButtonsOf<HomeServiceOrder> => ({
  order,
  order_id: order.order_id,
  buttons: buttonsOf(side, order).map((name) => BUTTONS[name]),
})

/**
 * Runs while `BUTTONS` is being built, further up. That works because a function declaration is
 * hoisted; as a `const` it would throw there.
 */
function cancelBy(userStatus: number): Button {
  return {
    caption: '取消订单',
    question: '是否取消该订单?',
    // Only a customer's need is sent as 'need'. A provider who cancels a need sends '', as for a
    // service.
    run: ({ order, order_id }) =>
      navigate('ReachHomeCancelOrder', {
        order_id,
        userStatus,
        type: userStatus === Side.customer && isNeed(order) ? 'need' : '',
      }),
  }
}

/** Its page may know it by another id than its buttons do. */
export const openNeed = ({ id, order_id }: HomeServiceOrder) =>
  navigate('ReachHomeNeedOrderDetail', { order_id: id ?? order_id })

const WITHOUT_ANY_TIME = 2

/**
 * Has four ends: a reply other than 200 is returned as it is, an empty list gives only a toast, a
 * picker closed without a choice gives nothing, and a chosen slot is sent, with the server's
 * answer returned to the button.
 */
async function changeTime({ order, order_id }: Press) {
  const slots = await DeliverApi.getReceivingGoodsTimeList<{ set_name: string }[]>()
  if (slots.code !== 200) return slots
  const timeList = rowsOf(slots).map(({ set_name }) => set_name)
  if (!timeList.length) return toast('时间选择列表为空~')
  const from = toDate(`${order.service_time_day} ${order.service_time_hour}`)
  const chosen = await askSlot({ timeList, dayType: WITHOUT_ANY_TIME, isShowCurrentHour: true, from })
  if (!chosen) return
  return FamilyOrderApi.editServiceTime({
    order_id,
    edit_service_time_day: parseTime(dayOf(chosen.day), '{y}-{m}-{d}'),
    edit_service_time_hour: chosen.slot,
  })
}

/**
 * Ends other than 'paid' and 'failed' pass without a message. It returns nothing in any case, so a
 * button that pays has no server answer to go by, unlike `changeTime`.
 */
async function payFor({ payOrder }: Press, payment: Due & Payment) {
  const end = await payPart(payOrder, payment)
  if (end === 'paid') toast('支付成功')
  if (end === 'failed') toast('支付失败！')
}

function pay(press: Press) {
  const { order, order_id } = press
  // Called below without `FamilyOrderApi` before it, so neither method may depend on `this`.
  const toPay = isNeed(order) ? FamilyOrderApi.needToPay : FamilyOrderApi.toPayHome
  return payFor(press, {
    ...partOf(order_id, isNeed(order) ? 'bounty' : 'price'),
    amount: order.order_amount,
    // A function, because the order for payment can't be made before the `pay_type` is known.
    order: (pay_type) => toPay({ order_id, pay_type }),
  })
}

/**
 * Goes under the part 'difference', apart from the 'price' that `pay` uses: a service may have to
 * be paid twice, and the first payment must not pass for the second.
 */
function payDifference(press: Press) {
  const { order, order_id } = press
  return payFor(press, {
    ...partOf(order_id, 'difference'),
    amount: order.difference_price,
    order: (pay_type) => FamilyOrderApi.toPayDifferencePrices({ order_id, pay_type }),
  })
}

/** Lets the customer choose among the shops' offers. One is paid under its own id, and noted under the need's. */
async function payOffer(press: Press) {
  const { order_id } = press
  const offers = await FamilyOrderApi.diffList<NeedBid[]>({ order_id })
  if (offers.code !== 200) return offers
  const list = rowsOf(offers)
  if (!list.length) return toast('暂无商家报价')
  // Choosing an offer and closing the sheet settle the same promise. `undefined` stands for
  // closing, and then nothing is paid.
  const chosen = await present<Pick<NeedBid, 'id' | 'difference_price'> | undefined>(
    (answer) => (
      <BidShopPaySheet
        list={list}
        paySelectItem={(id, difference_price) => answer({ id, difference_price })}
        closePayment={() => answer(undefined)}
      />
    ),
    undefined,
  )
  if (!chosen) return
  // `paidLate` looks for the part 'offer' under the need's own `order_id`. For a need 4 whose
  // offer 9 is chosen, 9 goes to the server and 4 to `partOf`; with 9 in both places the need
  // would go on showing `payOffer`.
  await payFor(press, {
    ...partOf(order_id, 'offer'),
    amount: chosen.difference_price,
    order: (pay_type) => FamilyOrderApi.needDiffToPay({ order_id: chosen.id, pay_type }),
  })
}
