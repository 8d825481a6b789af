import { randomUUID } from 'node:crypto'
import { post } from '@/api/client/operation'
import { PayType } from '@/utils/numberings'
import { Refusal, serve } from '../answers'
import { now, schedule } from '../clock'
import { control } from '../controls'
import { yuanText } from '../money'

interface Bill {
  /** Names what can be paid only once: `goods order 17`. What can be bought again and again has none. */
  key?: string
  title: string
  cents: number
  /** Runs once, when the money comes. A `Refusal`, as for an order that has expired meanwhile, turns it away. */
  onPaid?(): void
  /** Gives what was paid for, when the platform hears of the money, which can be later. */
  onNotice?(): void
}

interface Payment extends Bill {
  state: 'open' | 'paid' | 'closed' | 'returned'
}

/** Every payment that was started, by the id that the payment app gets. */
const ledger = new Map<string, Payment>()

const paymentUnder = (key?: string) =>
  [...ledger.values()].find((payment) => key && payment.key === key && payment.state === 'paid')

export const isPaid = (key?: string) => !!paymentUnder(key)

export const centsPaid = (key: string) => paymentUnder(key)?.cents

/** Returns what was paid under a key, and says so. Where that was nothing, there is nothing to say. */
export function payBack(key: string) {
  const payment = paymentUnder(key)
  if (!payment?.cents) return ''
  payment.state = 'returned'
  return `（${yuanText(payment.cents)}元将原路退回）`
}

const paidAlready = () => new Refusal(400, '该订单已支付，请勿重复支付')

let secondsLate = 0

control<{ seconds: number }>('lateNotice', {
  group: 'orders',
  title: 'Let the platform hear late of the next payment',
  hint: 'It hears at once of what is free or paid from the balance.',
  fields: { seconds: 8 },
  run: ({ seconds }) => void (secondsLate = Number(seconds)),
})

function settle(payment: Payment, after = 0) {
  if (payment.state === 'paid' || isPaid(payment.key)) throw paidAlready()
  if (payment.state !== 'open') throw new Refusal(400, '该笔支付已关闭，请重新发起')
  payment.onPaid?.()
  payment.state = 'paid'
  const notice = () => payment.state === 'paid' && payment.onNotice?.() // not once it is paid back
  if (after) schedule(now() + after * 1000, notice)
  else notice()
}

/** Starts a payment and gives the `data` of the answer. What is free or paid from the balance is settled at once. */
export function charge(pay_type: string | undefined, bill: Bill) {
  const type = Number(pay_type)
  if (isPaid(bill.key)) throw paidAlready()
  if (bill.cents && ![PayType.wechat, PayType.alipay, PayType.balance].some((known) => known === type))
    throw new Refusal(400, '请选择支付方式')

  const prepayId = randomUUID()
  const payment: Payment = { ...bill, state: 'open' }
  ledger.set(prepayId, payment)
  if (!bill.cents || type === PayType.balance) {
    settle(payment)
    return { is_charge: bill.cents ? 1 : 2 }
  }
  const order = { prepayId, title: bill.title, amount: yuanText(bill.cents) }
  if (type === PayType.alipay) return { is_charge: 1, body: String(new URLSearchParams(order)) }
  return { is_charge: 1, ...order, timeStamp: Math.floor(now() / 1000) }
}

/** In place of the payment apps' notices: what their stand-in in the browser reports. */
function serveReport(deed: string, heed: (payment: Payment) => void) {
  serve(post<'prepayId'>(`/cashier/${deed}`), ({ prepayId }) => {
    const payment = ledger.get(prepayId)
    if (!payment) throw new Refusal(400, '支付单不存在')
    heed(payment)
    return { state: payment.state }
  })
}

serveReport('pay', (payment) => {
  settle(payment, secondsLate)
  secondsLate = 0
})
serveReport('cancel', (payment) => {
  if (payment.state === 'open') payment.state = 'closed'
})
