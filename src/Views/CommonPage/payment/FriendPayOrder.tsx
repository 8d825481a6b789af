/*
 * Shows a buyer's order to the friend who is to pay it, with the buyer's note and the goods. If
 * the order turns out to belong to the user themselves, the screen gives way to `FindFriendToPay`.
 * Otherwise `pay` passes the order to `useOrderPayment` and reloads it afterwards, so that
 * `closedText` can take the place of the amount and the button.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Cut } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { OrderShops } from '@/components/orders/OrderShops'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { ModuleType, PayType } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Card, OrderPage, useFriendOrder } from './components/friendOrder'

/** Somebody else's order, for the friend who was asked to pay it. */
export default function FriendPayOrder({ order_id }: { order_id: Id }) {
  const { data: order, closedText, page } = useFriendOrder(order_id)

  // The buyer's own token is still on the clipboard when they come back from WeChat.
  const screen = useScreen()
  const me = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id)
  // Compared through `int`, so that an id held as a number equals the same id held as text.
  const isOwn = int(me) === int(order.user_id)
  useEffect(() => {
    if (!isOwn) return
    // An older `FindFriendToPay` may lie below, where the buyer sent the token from. It is closed
    // before this screen is replaced, or the buyer would find the same screen twice on the way
    // back.
    screen.closeBelow('FindFriendToPay')
    screen.replace('FindFriendToPay', { order_id })
  }, [isOwn, screen, order_id])

  const act = useAction()
  const payOrder = useOrderPayment()
  const pay = () =>
    act(async () => {
      const end = await payOrder({
        line: ModuleType.shops,
        order_id,
        amount: order.pay_order_money,
        // `pay_type` stays `PayType.friend` whatever means is chosen; the choice made in the
        // payment goes along as `last_pay_type`.
        order: (last_pay_type) => GoodsOrderApi.toPay({ order_id, pay_type: PayType.friend, last_pay_type }),
        alipay: true,
      })
      if (end === 'paid') toast('支付成功')
      if (end === 'failed') toast('支付失败！')
      // Closing the payment changes nothing, so the order isn't loaded again. After another end it
      // is, even after a failure, as its state may have changed.
      if (end !== 'closed') page.retry()
    })

  // The user's own order is held in the loading state, so it doesn't flash up with a pay button
  // before the screen is replaced.
  return (
    <OrderPage {...page} state={isOwn ? 'loading' : page.state}>
      <View style={styles.buyer}>
        <Photo uri={order.user_pic} style={styles.avatar} />
        <View style={styles.words}>
          <Cut style={[look.heading, styles.white]}>{order.user_name}</Cut>
          <Text style={[look.secondary, styles.white]}>我在Ovani上选了个好东西，请帮我付个款吧，非常感谢你~</Text>
        </View>
      </View>
      <Card>
        <View style={styles.payment}>
          <Text style={look.heading}>{closedText ?? '找人代付'}</Text>
          {!closedText && (
            <>
              <Text style={[look.price, styles.amount]}>￥{order.pay_order_money}</Text>
              <GuardedButton title="支付" uploadTo={pay} />
              <Text style={[look.hint, styles.note]}>如果订单申请退款，已支付金额将原路退还给你</Text>
            </>
          )}
        </View>
      </Card>
      <Card title="代付订单信息">
        <OrderShops shops={order.shop_list} title="代付订单" />
      </Card>
      {!!order.friend_pay_desc && (
        <Card title="代付说明">
          <Text style={[look.body, styles.message]}>{order.friend_pay_desc}</Text>
        </Card>
      )}
    </OrderPage>
  )
}

/**
 * The avatar's radius of 50 is half its side of 100, which makes it round. `words` takes the
 * remaining width, so a long name is confined to the row.
 */
const styles = StyleSheet.create({
  buyer: { flexDirection: 'row', alignItems: 'center', gap: SW(20), padding: SW(30), paddingTop: SW(44) },
  avatar: { width: SW(100), height: SW(100), borderRadius: SW(50) },
  words: { flex: 1, gap: SW(8) },
  white: { color: color.white },
  payment: { alignItems: 'center', gap: SW(20), paddingVertical: SW(44) },
  amount: { fontSize: ST(64) },
  note: { marginTop: SW(12) },
  message: { paddingTop: SW(16), paddingBottom: SW(28), lineHeight: ST(42) },
})
