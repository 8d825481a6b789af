import { present } from '../../hooks/present'
import { useScreen } from '../../hooks/useScreen'
import { askFor } from '../../router/screens'
import { PayType } from '../../utils/numberings'
import { payBy, type Purchase } from './payBy'
import { PaymentSheet } from './PaymentSheet'

interface Payment extends Purchase {
  /** In yuan, as the sheet shows it. */
  amount?: number | string
  /** Offers "朋友代付" too. Choosing it sends nothing and ends as 'friend': the caller leads on. */
  showFriendPay?: boolean
}

/** 'paid' is also what turned out to cost nothing; 'closed' is a sheet that was left, with nothing sent. */
export type PaymentEnd = 'paid' | 'failed' | 'closed' | 'friend'

const askMethod = ({ amount, showFriendPay }: Payment) =>
  present<number | undefined>(
    (answer) => (
      <PaymentSheet
        payModal
        paymentMoney={amount}
        showFriendPay={showFriendPay}
        payNow={answer}
        closePayment={() => answer(undefined)}
      />
    ),
    undefined,
  )

/** Gives `pay`, the whole way from the sheet to the payment app's answer. It belongs within a deed of `act`. */
export function usePayment() {
  const screen = useScreen()

  return async function pay(payment: Payment): Promise<PaymentEnd> {
    const type = await askFor(screen, () => askMethod(payment))
    if (type === undefined) return 'closed'
    if (type === PayType.friend) return 'friend'
    return (await payBy(type, payment)) ? 'paid' : 'failed'
  }
}
