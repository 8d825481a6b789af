import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { BankActivityBar, type BankOffers } from '@/components/cards/BankActivityBar'
import { CheckoutPage } from '@/components/checkout/CheckoutPage'
import { Card, GoodsLine, MessageBox, Row, ShopName, SumLine, type OrderedGoods } from '@/components/checkout/rows'
import type { OrderCouponOption } from '@/components/coupons/orderPickers'
import { GoodsSpec } from '@/components/purchase/purchase'
import { track } from '@/store/track'
import { color, look } from '@/styles'
import { EITHER_WAY, WaresType, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, yuan, type Id } from '@/utils/values'
import type { PickUpShop } from '../addresses/AddressBlock'
import { orderKeys, savingKeys, text } from './components/analytics'
import { Destination } from './components/Destination'
import { useOrderHint } from './components/useOrderHint'
import { DELIVERY_DAYS, EXPRESS, wayName, wayTag, type Shipping } from './components/ways'
import { useGoodsCheckout, type GoodsCheckoutState, type GoodsPreview } from './useGoodsCheckout'

interface Props {
  goods_id: Id
  goods_num: Id
  goods_type?: Id
  /** 1 = from the goods' own page. */
  comeType: Id
  goods_spec?: Id
  goods_spec_id?: Id
  live_id?: Id
  wares_type?: Id
  is_assistance_buy?: Id
  assistance_id?: Id
  /** Not read: the server proposes the coupon and knows the activity. */
  user_coupon_id?: Id
  activity_type?: Id
}

interface OnePreview extends GoodsPreview, OrderedGoods, Shipping, PickUpShop, BankOffers {
  goods_id?: Id
  goods_type?: Id
  goods_classify_1_name?: string
  goods_classify_2_name?: string
  cover_pic?: string
  goods_help_cover?: string
  freight_fee?: Id
  /** The shop's discount. */
  activity_coupon_money?: Id
  assistance_num?: Id
  assistance_complete_num?: Id
  assistance_discount_money?: Id
  is_use_coupon?: Id
  is_use_cash_coupon?: Id
  coupon_list?: OrderCouponOption[]
  cash_coupon_list?: OrderCouponOption[]
}

const NOTES: Record<number, string> = {
  [Way.atStore]: '*请在付款后31天内到店使用使用，支持过期自动退款',
  [Way.inWeChat]: '*同一微信账号最多使用同一个微信红包封面，如购买多个微信红包封面，可将红包封面二维码转送给他人',
}

const itemKeys = (goods: OnePreview) => ({
  KX_Key_ItemName: text(goods.goods_name),
  KX_Key_ItemID: text(goods.goods_id),
  KX_Key_ItemPrice: text(goods.goods_price),
})

/** The checkout of goods that are bought at once, without the cart. */
export default function LocalECommerceConfirmOrder(info: Props) {
  const { goods_id, goods_num, goods_spec_id, live_id, is_assistance_buy = '', assistance_id = '' } = info
  const bought = {
    goods_id,
    goods_num,
    is_assistance_buy,
    assistance_id,
    ...(int(info.goods_spec) === GoodsSpec.several && { goods_spec_id }),
  }
  const [user_note, setNote] = useState('')
  const hint = useOrderHint()

  const checkout: GoodsCheckoutState<OnePreview> = useGoodsCheckout({
    preview: (choices) => GoodsOrderApi.confirmGoodsOrder({ type: 1, ...bought, ...choices }),
    create: (choices) =>
      GoodsOrderApi.confirmGoodsOrder({ type: 2, ...bought, ...choices, user_note, ...(!!live_id && { live_id }) }),
    linesOf: (priced) => [priced],
    lingers: 500,
    onPriced(priced) {
      checkout.coupon.offer(priced.coupon_list)
      checkout.voucher.offer(priced.cash_coupon_list)
      void hint.ask(goods_id, 1)
      const KX_Key_ItemCategory = [priced.goods_classify_1_name, priced.goods_classify_2_name].join('-')
      track('KX_Event_BuySuc', { ...itemKeys(priced), KX_Key_ItemCategory })
    },
    onOrdered: (order_id) =>
      track('KX_Event_SubmitOrderDetail', {
        ...orderKeys(order_id, goods.order_amount, goods.order_amount),
        ...itemKeys(goods),
        KX_Key_ItemCount: text(goods.goods_num),
        ...savingKeys(checkout, goods),
      }),
    onPaid: (order_id) => track('KX_Event_OrderDetail', orderKeys(order_id, goods.order_amount, goods.order_amount)),
  })
  const goods: OnePreview = checkout.preview ?? {}
  const { way } = checkout
  const hasFreight = !!Number(goods.freight_fee)
  const shipping = wayName(way, goods)
  const note = NOTES[Number(info.goods_type)]

  return (
    <>
      <CheckoutPage checkout={checkout} hasEarlyBar>
        <Destination checkout={checkout} lines={[goods]} />
        <Card>
          {isOne(info.comeType) && (
            <>
              <ShopName name={goods.shop_name} />
              <GoodsLine
                goods={goods}
                picture={goods.goods_help_cover || goods.cover_pic}
                tag={goods.goods_type === EITHER_WAY && wayTag(way)}
              />
            </>
          )}
          <Row
            title="配送方式"
            value={shipping === EXPRESS && !hasFreight ? '包邮' : shipping}
            note={way === Way.delivered && DELIVERY_DAYS}
          />
          {int(info.wares_type) === WaresType.assistance && (
            <>
              <Row title="助力人数" value={goods.assistance_num} />
              <Row title="已助力人数" value={goods.assistance_complete_num} />
              <Row title="助力优惠" value={yuan(goods.assistance_discount_money, '￥')} saves />
            </>
          )}
          <Row title="代金券" value={yuan(goods.cash_coupon_money, '-￥')} saves onPress={checkout.voucher.open} />
          <Row title="优惠券" value={yuan(goods.coupon_money, '-￥')} saves onPress={checkout.coupon.open} />
          {!!Number(goods.activity_coupon_money) && (
            <Row title="店铺优惠" value={yuan(goods.activity_coupon_money, '-￥')} saves />
          )}
          {hasFreight && <Row title="运费" value={yuan(goods.freight_fee, '￥')} />}
          <BankActivityBar goodsInfo={goods} showImageType="logo" />
          <SumLine count={goods.goods_num} amount={goods.order_amount} />
          {!!note && <Text style={[look.hint, styles.note]}>{note}</Text>}
        </Card>
        <Card>
          <MessageBox placeholder="填写留言" value={user_note} onChangeText={setNote} />
        </Card>
      </CheckoutPage>
      {hint.prompt}
    </>
  )
}

const styles = StyleSheet.create({
  note: { paddingBottom: SW(20), color: color.orange },
})
