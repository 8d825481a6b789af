/*
 * Turns the state of a need into the buttons of its page. `viewOf` gives their names from left to
 * right, and `buttonsFor` looks each one up in a single table and passes the order along for `run`
 * to work on. Cancelling only opens another page, while paying and deleting act from here and
 * carry a `reports` value.
 */
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import type { ButtonsOf, OrderButton, Press } from '@/components/orders/OrderButtons'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { contact, PeerKind } from '../components/contact'
import { partOf } from '../components/parts'
import type { NeedOrder } from './NeedOrder'
import { viewOf } from './states'

/** Every button that a need can have. Which of them it has is told by its state. */
const BUTTONS = {
  pay: { caption: '去支付', active: true, run: payBounty, reports: 'changed' },
  contact: {
    caption: '联系商家',
    // The other end is addressed as a user by `deliver_id`, not as a shop by a shop's id.
    run: ({ order }) => contact({ userType: PeerKind.user, id: order.deliver_id, phone: order.deliver_phone }),
  },
  cancel: {
    caption: '取消订单',
    run: ({ order_id }) => NavigationService.navigate('ReachHomeCancelOrder', { order_id, type: 'need' }),
  },
  remove: {
    caption: '删除记录',
    // A falsy answer from the dialog stops at `&&`, so nothing is deleted, and that answer is the
    // result of `run`.
    run: async ({ order_id }) =>
      (await confirm('确定要删除订单吗？', CANCEL_OR_CONFIRM)) && FamilyClassifyApi.deleteOrder({ order_id }),
    reports: 'gone',
  },
} satisfies Record<string, OrderButton<NeedOrder>>

/**
 * `satisfies` keeps the table's exact keys, so a misspelt name in `STATES` fails to compile; an
 * annotation with `Record<string, …>` would let any string through.
 */
export type ButtonName = keyof typeof BUTTONS

/** For an `OrderActionBar`. */
export const buttonsFor = (order: NeedOrder): ButtonsOf<NeedOrder> => ({
  order,
  order_id: order.id,
  buttons: viewOf(order).buttons.map((name) => BUTTONS[name]),
})

/**
 * An end other than `paid` or `failed` passes without a toast.
 */
async function payBounty({ order, order_id, payOrder }: Press<NeedOrder>) {
  const end = await payOrder({
    ...partOf(order_id, 'bounty'),
    amount: order.order_amount,
    order: (pay_type) => FamilyClassifyApi.toPay({ order_id, pay_type }),
  })
  if (end === 'paid') toast('支付成功！')
  if (end === 'failed') toast('支付失败！')
}
