/*
 * Tries out paying against the sample server, first the sheet and the entry fee dialog alone, then
 * whole orders. In an order, `buy` runs inside `useAction` and gives `usePayment` two callbacks,
 * `order` to ask for the payment and `askPaid` to learn whether it went through. The row then
 * shows how the payment ended beside what the server says.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Fate } from '../server/controls'
import { SampleOrderApi } from '../server/SampleOrderApi'
import { Text } from '@/components/basics/Text'
import { EntryFeeDialog } from '@/components/payment/EntryFeeDialog'
import { PaymentSheet as Sheet } from '@/components/payment/PaymentSheet'
import { usePayment } from '@/components/payment/usePayment'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Opener } from './Opener'

export const PaymentSheet = () => (
  <Opener title="可请朋友代付">
    {(isOpen, close) => (
      <Sheet payModal={isOpen} paymentMoney="12.50" showFriendPay payNow={close} closePayment={() => close()} />
    )}
  </Opener>
)

export const EntryFee = () => (
  <Opener title="缴纳入驻费">
    {(isOpen, close) => isOpen && <EntryFeeDialog clickSure={close} clickCancel={close} />}
  </Opener>
)

/** Each row is one order: pay it, cancel it, and try to pay it once more. */
export const Payment = () => (
  <>
    <Order title="支付或取消" />
    <Order title="服务器拒绝" fate={{ path: 'sample/toPay', code: 400, msg: '商品已售罄' }} />
    <Order title="支付结果丢失" fate={{ path: '/cashier/pay', lose: true }} />
    <Order title="可请朋友代付" showFriendPay />
  </>
)

/** Its first payment ends as `fate` says. */
function Order({ title, fate, showFriendPay }: { title: string; fate?: Fate; showFriendPay?: boolean }) {
  // `Math.random` is passed uncalled, so React runs it once and the id lasts through later
  // renders. Another press therefore concerns the same order.
  const [order_id] = useState(Math.random)
  const [told, setTold] = useState('')
  const [nextFate, setNextFate] = useState(fate)
  const act = useAction()
  const pay = usePayment()

  async function order(pay_type: number) {
    // Awaited so that the server knows the fate before `toPay` is sent. If this request fails,
    // nothing is ordered and the fate is kept.
    if (nextFate) await fetch('/test/next', { method: 'POST', body: JSON.stringify(nextFate) })
    // Clears the fate for later presses: the refused order posts its code 400 on the first press
    // and nothing on the second.
    setNextFate(undefined)
    return SampleOrderApi.toPay({ order_id, pay_type })
  }
  const askPaid = async () => (await SampleOrderApi.orderInfo<{ isPaid: boolean }>({ order_id })).data.isPaid
  async function buy() {
    setTold('')
    const end = await pay({ amount: '59.80', order, askPaid, showFriendPay })
    // Asks the server anew after the payment has ended, since the two can differ when an answer is
    // lost.
    setTold(`${end}，服务器：${(await askPaid()) ? '已支付' : '未支付'}`)
  }
  return (
    <View style={styles.row}>
      <Pressable role="button" style={styles.button} onPress={() => act(buy)}>
        <Text style={look.link}>{title}</Text>
      </Pressable>
      <Text style={look.secondary}>{told}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SW(8) },
  button: { width: SW(240), padding: SW(28), borderRadius: SW(16), backgroundColor: color.white },
})
