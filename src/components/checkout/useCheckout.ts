import { useEffect, useEffectEvent, useRef } from 'react'
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import type { Answer, Operation } from '@/api/client/operation'
import { beginWait } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { GONE, useKept, useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import type { ModuleType, UserStatus, ValueOf } from '@/utils/numberings'
import { isOne, isRecord, type Id } from '@/utils/values'
import { askUnpaid } from '../orders/askUnpaid'
import { useMadeOrder } from '../payment/useMadeOrder'
import { useOrderPayment } from '../payment/useOrderPayment'
import type { Payment } from '../payment/usePayment'
import { FIRST_CHOICES, price, type AskPrice, type Choices, type Preview, type Priced } from './pricing'
import { useCouponChoice } from './useCouponChoice'

/** What the lines' checkouts differ in. */
export interface OrderLine {
  line: ValueOf<typeof ModuleType>
  /** By which `PayStatus` knows the line. */
  userStatus: ValueOf<typeof UserStatus>
  checkIsPayMoney: Operation<'order_id'>
  toPay: Operation<'order_id' | 'pay_type'>
  sheet?: Pick<Payment, 'showFriendPay' | 'asksToLeave'>
  openUnpaidOrders(): void
}

export interface Checkout<P extends Preview> {
  preview: AskPrice<P>
  create(choices: Choices): Promise<Answer<{ order_id?: Id } | undefined>>
  /** What keeps the order from being sent, as a text for the buyer. */
  refusal?(choices: Choices): string | false
  /** Milliseconds for which the screen stays when its goods are gone. */
  lingers?: number
  onPriced(preview: P): void
  onOrdered?(order_id: Id): void
  onPaid?(order_id: Id): void
  /** The order is handed to its result page, paid or not. */
  onLeave?(): void
}

/** From the buyer's choices over their price to the order and its payment. Only what is shown can be ordered. */
export function useCheckout<P extends Preview>(its: OrderLine, checkout: Checkout<P>) {
  const screen = useScreen()
  const act = useAction()
  const payOrder = useOrderPayment()
  useKept(true)

  const showResult = (order_id: Id) => screen.replace('PayStatus', { type: its.userStatus, order_id })
  const { madeBefore, noteMade } = useMadeOrder(showResult)

  const wanted = useRef(FIRST_CHOICES)
  const isOrdered = useRef(false)
  // A change reloads, so that the page stays meanwhile. So does a return: the address may have been edited in the book.
  // What is ordered has left the cart and used its coupon: priced once more, it would close the page below its payment.
  const loaded = useLoad(
    async () => (isOrdered.current ? undefined : price(checkout.preview, wanted.current)),
    [checkout.preview],
    { when: madeBefore === undefined, onReturn: true },
  )
  const { state, code, isReloading, reload } = loaded
  const { preview, choices = FIRST_CHOICES } = loaded.data as Partial<Priced<P>>

  const takePrice = useEffectEvent((priced: P) => {
    wanted.current = choices
    checkout.onPriced(priced)
  })
  useEffect(() => preview && takePrice(preview), [preview])
  useEffect(() => (isReloading ? beginWait({ screen }) : undefined), [isReloading, screen])
  useEffect(() => {
    if (code !== GONE) return
    const leave = setTimeout(screen.close, checkout.lingers)
    return () => clearTimeout(leave)
  }, [code, screen, checkout.lingers])

  function choose(change: Partial<Choices>) {
    wanted.current = { ...wanted.current, ...change }
    reload()
  }
  const coupon = useCouponChoice((user_coupon_id, is_use_coupon) => choose({ user_coupon_id, is_use_coupon }))
  const voucher = useCouponChoice((cash_coupon_id, is_use_cash_coupon) =>
    choose({ cash_coupon_id, is_use_cash_coupon }),
  )

  function submit() {
    if (state === 'loading' || isReloading) return
    if (code !== 200) return void reload()
    const refusal = checkout.refusal?.(choices)
    if (refusal) return toast(refusal)
    act(order, undefined, (refused) => {
      tellFailure(refused)
      reload() // a coupon may have been used or given away meanwhile
    })
  }

  async function order() {
    isOrdered.current = true // maybe long before the answer
    const answer = await answerOf(checkout.create(choices))
    const isRefused = !!answer?.code && answer.code !== 200
    const order_id = isRefused ? undefined : answer?.data?.order_id
    if (!order_id && order_id !== 0) {
      isOrdered.current = false
      return isRefused ? answer : offerUnpaidOrders()
    }
    noteMade(order_id)
    checkout.onOrdered?.(order_id)

    // The order exists: however its payment ends, this screen must go, or the next press would make another.
    const end = await answerOf(pay(order_id))
    const isWatched = screen.isOnTop()
    checkout.onLeave?.()
    if (screen.isOpen()) showResult(order_id)
    else toast('订单已提交，可在我的订单中查看') // the buyer hasn't waited
    if (end === 'friend' && isWatched) NavigationService.navigate('FindFriendToPay', { order_id })
  }

  async function offerUnpaidOrders() {
    if (await askUnpaid()) its.openUnpaidOrders()
    else reload() // an order that was made has taken coupon and stock
  }

  async function pay(order_id: Id) {
    const { code, data } = await its.checkIsPayMoney<{ is_pay?: Id; pay_momey?: Id }>({ order_id })
    if (code !== 200 || !isRecord(data) || !isOne(data.is_pay)) return
    const end = await payOrder({
      line: its.line,
      order_id,
      amount: data.pay_momey,
      order: (pay_type) => its.toPay({ order_id, pay_type }),
      ...its.sheet,
    })
    if (end === 'failed') toast('支付失败！')
    if (end === 'paid') checkout.onPaid?.(order_id)
    return end
  }

  // Where the goods are gone a toast says why: the page doesn't stay to.
  const shown = state === 'waiting' || (state === 'failed' && code === GONE) ? 'loading' : state
  return { state: shown, refusal: loaded.refusal, retry: reload, preview, choices, choose, coupon, voucher, submit }
}

export type CheckoutState<P extends Preview = Preview> = ReturnType<typeof useCheckout<P>>
