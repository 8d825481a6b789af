import { tellFailure } from '@/api/client/ApiClient'
import { present } from '@/hooks/present'
import { useScreen } from '@/hooks/useScreen'
import { askFor } from '@/router/screens'
import { PayType } from '@/utils/numberings'
import { isSum } from '@/utils/values'
import { confirm } from '../dialogs/confirm'
import { payBy, type PaymentResult, type Purchase } from './payBy'
import { PaymentSheet } from './PaymentSheet'

/** Until its sum is known nothing is paid. */
export interface Payment extends Purchase {
  /** A `PayType` that is chosen already: no sheet asks for it. */
  method?: number
  /** Offers "朋友代付" too. Choosing it sends nothing and ends as 'friend': the caller leads on. */
  showFriendPay?: boolean
  /** The sheet closes only for who confirms giving up. */
  asksToLeave?: boolean
}

/** 'paid' is also what turned out to cost nothing; 'closed' is a sheet that was left, with nothing sent. */
export type PaymentEnd = PaymentResult | 'closed' | 'friend'

const askToLeave = () => confirm('是否要放弃付款?', { cancleText: '继续付款', sureText: '放弃' })

/** Ends with a `PayType`, or with nothing when the sheet is left. */
const askMethod = ({ amount, showFriendPay, asksToLeave }: Payment) =>
  present<number | undefined>(
    (answer) => (
      <PaymentSheet
        payModal
        paymentMoney={amount}
        showFriendPay={showFriendPay}
        payNow={answer}
        closePayment={async () => (!asksToLeave || (await askToLeave())) && answer(undefined)}
      />
    ),
    undefined,
  )

/** The screens with an open sheet. Quick presses on two rows would put a second one above it, and neither says what it is for. */
const asking = new Set<string | undefined>()

/** Gives `pay`, the whole way from the sheet to the payment app's answer. It belongs within a deed of `act`. */
export function usePayment() {
  const screen = useScreen()

  return async function pay(payment: Payment): Promise<PaymentEnd> {
    // The sheet would ask for ¥0, and the server take the real sum.
    if (!isSum(payment.amount)) {
      tellFailure()
      return 'refused'
    }
    if (asking.has(screen.key)) return 'closed'
    asking.add(screen.key)
    const chosen = payment.method ?? askFor(screen, () => askMethod(payment))
    const type = await Promise.resolve(chosen).finally(() => asking.delete(screen.key))
    if (type === undefined) return 'closed'
    if (type === PayType.friend) return 'friend'
    return payBy(type, payment)
  }
}
