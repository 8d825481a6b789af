/*
 * Lets a buyer add a note to an order and ask a friend to pay for it. `useFriendOrder` supplies
 * the order, the state of the page and `closedText`, which takes away the ways to ask once it is
 * set. `toHelpPay` first saves the note, then has the server create a token for the order, and
 * finally hands that over for sharing. Both buttons run this same path.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { TextField } from '@/components/forms/TextField'
import { Icon } from '@/components/media/Picture'
import { OrderShops } from '@/components/orders/OrderShops'
import { handOverToken } from '@/components/share/handOverToken'
import { useAction } from '@/hooks/useAction'
import { useKept } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, footRoom, look } from '@/styles'
import { ShareTokenModule } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Card, OrderPage, useFriendOrder } from './components/friendOrder'

/** The buyer sends a friend a token that leads to `FriendPayOrder`. */
export default function FindFriendToPay({ order_id }: { order_id: Id }) {
  const { data: order, closedText, page } = useFriendOrder(order_id)
  // Undefined means that the user hasn't touched the field, and the note from the server is shown.
  // Cleared text counts as typed: with "谢谢" saved, emptying the field gives '', and `??` keeps
  // that where `||` would bring the old note back.
  const [typed, setTyped] = useState<string>()
  useKept(typed !== undefined)
  const friend_pay_desc = typed ?? order.friend_pay_desc ?? ''

  const act = useAction()
  const toHelpPay = () =>
    act(async () => {
      // The note goes first because the friend's screen reads it from the order; a token sent
      // earlier could lead to an order still without it.
      const noted = await GoodsOrderApi.addFriendPayDesc({ order_id, friend_pay_desc })
      if (noted.code !== 200) {
        page.retry() // it may have been paid or cancelled meanwhile
        // The refusal is returned to `act`, and no token is created.
        return noted
      }
      // For order 42 the address is `#/FriendPayOrder?order_id=42`; the route and parameter have
      // to match the friend's screen.
      const token = await CommonApi.createToken<{ share_token: string }>({
        share_url: `#/FriendPayOrder?order_id=${order_id}`,
        jump_id: order_id,
        module_type: ShareTokenModule.friendPays,
      })
      // Only a created token is handed over; a failed answer goes back to `act` like the one
      // above.
      return token.code === 200 ? handOverToken(token.data.share_token) : token
    })

  return (
    <View style={CommonStyles.container}>
      <OrderPage {...page}>
        <Text style={styles.amount}>￥{order.pay_order_money}</Text>
        <Card>
          <OrderShops shops={order.shop_list} title="找人代付" />
        </Card>
        <Card>
          <View style={styles.message}>
            <Text style={[look.cardTitle, styles.line]}>代付说明：</Text>
            <TextField
              multiline
              aria-label="代付说明"
              placeholder="填写留言"
              value={friend_pay_desc}
              onChangeText={setTyped}
              style={[styles.line, styles.field]}
            />
          </View>
        </Card>
        {!closedText && (
          <Pressable role="button" style={styles.wechat} onPress={toHelpPay}>
            <Icon picture="/home/weChatIcon.png" width={88} />
            <Text style={look.secondary}>微信好友</Text>
          </Pressable>
        )}
      </OrderPage>
      {page.state === 'ready' && (
        <View style={styles.foot}>
          <Pressable
            role="button"
            disabled={!!closedText}
            style={[styles.bar, !!closedText && styles.inactive]}
            onPress={toHelpPay}
          >
            <Text style={[look.heading, closedText ? styles.grey : styles.white]}>{closedText ?? '请求代付'}</Text>
          </Pressable>
        </View>
      )}
    </View>
  )
}

/**
 * In `foot` the horizontal padding of 30 wins over the general 16, which remains above and below.
 * `inactive` only replaces the background, so it has to follow `bar` in the style list. The label
 * and the field share `line` to keep their first lines level.
 */
const styles = StyleSheet.create({
  amount: {
    paddingTop: SW(64),
    paddingBottom: SW(44),
    textAlign: 'center',
    fontSize: ST(68),
    fontWeight: '700',
    color: color.white,
  },
  message: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: SW(24) },
  line: { lineHeight: ST(40) },
  field: { minHeight: SH(120), textAlignVertical: 'top' },
  wechat: { alignSelf: 'center', alignItems: 'center', gap: SW(12), padding: SW(20) },
  foot: { padding: SW(16), paddingHorizontal: SW(30), marginBottom: footRoom },
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(78),
    borderRadius: SH(78),
    backgroundColor: color.themeColor,
  },
  inactive: { backgroundColor: color.inputBackground },
  white: { color: color.white },
  grey: { color: color.textGrayColorTwo },
})
