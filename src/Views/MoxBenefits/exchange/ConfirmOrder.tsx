/*
 * Confirms and places an order for goods that cost points, that an activity exchanges or that were
 * won. The route's flags choose an entry of `kinds`, which holds the calls and the wording. `ask`
 * loads what is to be confirmed; `submit` sends `order` with the address and the note. Since an
 * order may have gone through without its answer arriving, `submit` calls `noteMade` around it and
 * treats a doubtful answer apart from a refusal.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { BenefitsApi } from '@/api/BenefitsApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { AddressLink, AddressSummary } from '@/components/addresses/AddressSummary'
import { useChosenAddress } from '@/components/addresses/useChosenAddress'
import { BookMode, type UserAddress } from '@/components/addresses/UserAddress'
import { Text } from '@/components/basics/Text'
import { Gap, Line } from '@/components/cards/listing'
import { Card, CheckoutBody, MessageBox, Row } from '@/components/checkout/rows'
import { SubmitOrderBar } from '@/components/checkout/SubmitOrderBar'
import { confirm } from '@/components/dialogs/confirm'
import { isDoubtful } from '@/components/orders/askUnpaid'
import { OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useKept, useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isSum, type Id } from '@/utils/values'

interface Params {
  /** The goods to be had for points. */
  exchange_id?: Id
  /** Of what an activity gives. */
  id?: Id
  /** It is exchanged there. */
  isActiviy?: Id
  /** It was won. */
  isReceive?: Id
}

/**
 * All fields are optional, as the page reads them while the load is still under way.
 */
interface ExchangeConfirmRecord {
  /** A `Way`. */
  goods_type?: Id
  cover_pic?: string
  goods_name?: string
  goods_label?: string
  exchange_integral?: Id
  order_amount?: Id
  /**
   * Shown as it comes. Without it the text follows from `goods_type`: use at the shop, or else
   * free delivery.
   */
  delivery_way?: string
  /** The user's address, or only its text: then the rest of it stands beside. */
  address_info?: UserAddress | string
  linkman?: string
  phone?: Id
  address_id?: Id
}

/**
 * What differs between the three ways to get here. `ask` must only read, as it runs whenever the
 * page loads; `order` is what commits the user.
 */
interface Kind {
  title?: string
  button?: string
  /** Of the amount. */
  unit?: string
  success: string
  ask(params: Params): Promise<Answer<ExchangeConfirmRecord>>
  order(params: Params, fields: { address_id: Id; user_note: string }): Promise<Answer<{ order_id?: Id } | null>>
}

/** The last two ask one path twice: for what is to be confirmed, and for the order. */
const kinds: Record<'points' | 'activity' | 'prize', Kind> = {
  points: {
    unit: '积分',
    success: '兑换成功',
    ask: ({ exchange_id }) => BenefitsApi.getExchangeOrderInfo({ goods_id: exchange_id }),
    order: ({ exchange_id }, fields) => BenefitsApi.addExchangeGoods({ goods_id: exchange_id, ...fields }),
  },
  activity: {
    success: '兑换成功',
    // `order_type` tells the two calls apart, here and for a prize: 1 asks and 2 orders. With 2 in
    // `ask`, opening the page would already place an order.
    ask: ({ id }) => BenefitsApi.getActivityOrderInfo({ order_type: 1, id }),
    order: ({ id }, fields) => BenefitsApi.exchangeGoods({ order_type: 2, id, ...fields }),
  },
  prize: {
    title: '领取奖品',
    button: '立即领取',
    success: '领取成功',
    ask: ({ id }) => BenefitsApi.getPrizeOrderInfo({ order_type: 1, id, address_id: '' }),
    order: ({ id }, fields) => BenefitsApi.receivePrize({ order_type: 2, id, ...fields }),
  },
}

/** The server writes an address that isn't there as an empty text, list or record. */
function addressOf({ address_info, ...beside }: ExchangeConfirmRecord) {
  // A text is joined with the `linkman`, `phone` and `address_id` beside it, so that both forms
  // end as one shape; a record is taken as it is. The test that follows looks at the inner
  // `address_info`, which an empty list or record lacks as well, so every empty form comes out as
  // undefined.
  const address = typeof address_info === 'string' ? { ...beside, address_info } : address_info
  return address?.address_info ? address : undefined
}

/**
 * Gives whether the user wants to see the orders first. The wording leaves open whether the order
 * exists, because at this point nobody knows.
 */
const askExchanged = () =>
  confirm('没有收到结果，订单可能已提交。为免重复，先查看兑换订单吗？', { sureText: '查看订单' })

/** The last step to what points buy, an activity exchanges or the user has won. */
export default function ConfirmOrder({ exchange_id, id, isActiviy, isReceive }: Params) {
  // `isActiviy` goes before `isReceive`, and without either it is points. The name also stands
  // among the dependencies of the load, so another kind is asked for anew.
  const name = isActiviy ? 'activity' : isReceive ? 'prize' : 'points'
  const kind = kinds[name]
  useShellTitle(kind.title)
  const {
    data: info,
    reload,
    page,
  } = useLoad(() => kinds[name].ask({ exchange_id, id }), [name, exchange_id, id], { onReturn: true })
  // Set by the address list, which gets `setPicked` as its `callBackFn`.
  const [picked, setPicked] = useState<UserAddress>()
  const chosen = useChosenAddress(picked, ShopEntryApi.userAddressInfo)
  const [user_note, setNote] = useState('')
  const act = useAction()
  const { replace } = useScreen()
  useKept(true)
  const { noteMade } = useMadeOrder(() => replace('ExchangeOrderList'))

  const isDelivered = int(info.goods_type) === Way.delivered
  // Goods used at the shop have no address, even if one was picked or the record bears one. For a
  // delivery the chosen one goes before the record's own, so a reload doesn't undo the user's
  // choice.
  const address = isDelivered ? (chosen ?? addressOf(info)) : undefined
  const pickAddress = () =>
    NavigationService.navigate('LocalECommerceAddressList', { comeType: BookMode.pick, callBackFn: setPicked })

  // The first function has three ways out. A clear answer is returned, for `act` to tell success
  // from refusal. After a doubtful one the user may go to the list of orders, or stay, and then
  // the page loads again; neither of these hands on an answer, so no success is announced.
  const submit = () =>
    act(
      async () => {
        noteMade('') // who loads the page anew before the answer would pay the points twice
        const fields = { address_id: address?.address_id ?? '', user_note }
        const answer = await kind.order({ exchange_id, id }, fields)
        if (isDoubtful(answer) && (await askExchanged())) return replace('ExchangeOrderList')
        // Not reached by a user who leaves for the list of orders. It comes before both other ways
        // out, the clear answer and the reload.
        noteMade()
        if (!isDoubtful(answer)) return answer
        reload()
      },
      ({ data }) => {
        // The order's page replaces this one, so that going back doesn't lead to a form already
        // sent.
        toast(kind.success)
        replace('LocalECommerceWriteOffOrderDetail', { order_id: data!.order_id! })
      },
    )

  // A missing unit draws nothing: 500 reads 500积分 for points and plain 500 for the other kinds.
  const amountOf = (amount?: Id) => (
    <Text style={look.price}>
      {amount}
      {kind.unit}
    </Text>
  )
  // The price in points where the record has one, otherwise the order's amount. The card and the
  // bar share this one element, so they can't show different totals.
  const total = amountOf(isSum(info.exchange_integral) ? info.exchange_integral : info.order_amount)
  // The bar for submitting waits until the page is ready: before that there is no `goods_type` to
  // tell whether an address belongs to the order.
  return (
    <View style={CommonStyles.container}>
      <CheckoutBody {...page}>
        {isDelivered && (
          <View style={styles.address}>
            <AddressSummary
              picture="/LocalECommerce/home/putAway.png"
              who={address ? [address.linkman, address.phone] : ['暂未发现默认收货地址']}
              where={address?.address_info}
            >
              <AddressLink title={address ? '编辑收货地址' : '选择收货地址'} onPress={pickAddress} />
            </AddressSummary>
          </View>
        )}
        <Card>
          <OrderGoodsRow
            goodInfo={{ ...info, goods_spec_name: info.goods_label, goods_num: 1 }}
            amount={
              name === 'points' ? (
                amountOf(info.exchange_integral)
              ) : (
                <Line>
                  <Text style={look.secondary}>价格：</Text>
                  {amountOf(info.order_amount)}
                </Line>
              )
            }
          />
          <Row
            title="配送方式"
            value={info.delivery_way || (int(info.goods_type) === Way.atStore ? '到店使用' : '包邮')}
          />
          <MessageBox placeholder="建议留言前先与商家沟通确认" value={user_note} onChangeText={setNote} />
          <Line style={styles.total}>
            <Gap />
            <Text style={look.body}>合计：</Text>
            {total}
          </Line>
        </Card>
      </CheckoutBody>
      {page.state === 'ready' && <SubmitOrderBar amount={total} title={kind.button} uploadTo={submit} />}
    </View>
  )
}

const styles = StyleSheet.create({
  address: { borderRadius: SW(16), backgroundColor: color.white },
  total: { alignItems: 'baseline', paddingVertical: SW(20) },
})
