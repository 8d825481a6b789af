import { useEffect, useEffectEvent, useState } from 'react'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { GoodsCard, type Goods } from '@/components/cards/GoodsCard'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { CheckoutPage } from '@/components/checkout/CheckoutPage'
import type { Choices } from '@/components/checkout/pricing'
import { Card, GoodsLine, MessageBox, Row, ShopName, type OrderedGoods } from '@/components/checkout/rows'
import { track } from '@/store/track'
import { look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { CartType, EITHER_WAY, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, yuan, type Id } from '@/utils/values'
import type { PickUpShop } from '../addresses/AddressBlock'
import { orderKeys, savingKeys, text } from './components/analytics'
import { Destination } from './components/Destination'
import { useOrderHint } from './components/useOrderHint'
import { AT_STORE, BY_SHOP, DELIVERY_DAYS, goes, kindOf, wayName, wayTag, type Shipping } from './components/ways'
import { useGoodsCheckout, type GoodsCheckoutState, type GoodsPreview } from './useGoodsCheckout'

interface Props {
  /** Called when the checkout goes. */
  onRefresh?(): void
  shop_id?: Id
}

interface CartLine extends OrderedGoods, Shipping, PickUpShop {
  /** A `CartType`. */
  cart_type?: Id
  goods_id?: Id
  goods_type?: Id
  goods_pic?: string
  suit_item_info?: Goods[]
}

interface Shop {
  shop_id: Id
  shop_name?: string
  shop_total_activity_coupon_money?: Id
  goods_list?: CartLine[]
}

interface CartPreview extends GoodsPreview {
  shop_list?: Shop[]
  total_goods_list_price?: Id
  total_freight_money?: Id
  total_activity_coupon_money?: Id
  total_cash_coupon_money?: Id
}

const linesOf = (cart: CartPreview) => listOf(cart.shop_list).flatMap((shop) => listOf(shop.goods_list))
const countOf = (cart: CartPreview) => linesOf(cart).reduce((sum, line) => sum + int(line.goods_num), 0)
const fieldsOf = ({ user_coupon_id, ...choices }: Choices) => ({ ...choices, coupon_id: user_coupon_id })

/** The checkout of the cart's ticked lines, which the server knows: one order over all their shops. */
export default function LocalECommerceConfirmCarOrder({ onRefresh, shop_id = '' }: Props) {
  const [notes, setNotes] = useState<Record<Id, string>>({})
  const hint = useOrderHint()
  const tellOpener = useEffectEvent(() => onRefresh?.())
  useEffect(() => () => tellOpener(), [])

  const checkout: GoodsCheckoutState<CartPreview> = useGoodsCheckout({
    preview: (choices) => GoodsOrderApi.addCartConfirmGoodsOrder({ order_type: 1, ...fieldsOf(choices) }),
    create(choices) {
      const { address_id, ...fields } = fieldsOf(choices)
      return GoodsOrderApi.addCartConfirmGoodsOrder({
        order_type: 2,
        ...fields,
        ...(isDelivered && { address_id }),
        basic_data: shops.map((shop) => ({ shop_id: shop.shop_id, user_note: notes[shop.shop_id] ?? '' })),
        shop_id,
        is_shop_cart: 1,
      })
    },
    linesOf,
    refusal: ({ address_id }) => isDelivered && !address_id && '请选择收货地址',
    onPriced(priced) {
      const { cash_coupon_id, user_coupon_id } = choices
      void voucher.offerFrom(GoodsOrderApi.userCashCouponList({ is_cart: 1, cash_coupon_id }), cash_coupon_id)
      void coupon.offerFrom(GoodsOrderApi.userCouponList({ is_cart: 1, user_coupon_id }), user_coupon_id)
      if (lines.length) void hint.ask(lines.map((line) => `${line.goods_id},`).join(''))
      track('KX_Event_CheckoutCart', {
        KX_Key_ItemNum: text(countOf(priced)),
        KX_Key_TotalPrice: text(priced.order_amount),
      })
    },
    onOrdered: (order_id) =>
      track('KX_Event_CartSubmitOrder', {
        ...orderKeys(order_id, cart.total_goods_list_price, cart.order_amount),
        KX_Key_ItemNum: text(countOf(cart)),
        ...savingKeys(checkout, {
          ...choices,
          coupon_money: cart.total_coupon_money,
          cash_coupon_money: cart.total_cash_coupon_money,
        }),
      }),
    onPaid: (order_id) =>
      track('KX_Event_PaymentSuc', orderKeys(order_id, cart.total_goods_list_price, cart.order_amount)),
    onLeave: () => emitEvent(AppEvents.UPDATE_SHOP_CAR_ORDER_UPDATA),
  })
  const { choices, coupon, voucher, way } = checkout
  const cart: CartPreview = checkout.preview ?? {}
  const shops = listOf(cart.shop_list)
  const lines = linesOf(cart)
  const isDelivered = lines.some((line) => goes(line, way) === Way.delivered)

  return (
    <>
      <CheckoutPage checkout={checkout}>
        <Destination checkout={checkout} lines={lines} />
        {shops.map((shop) => (
          <Card key={shop.shop_id}>
            <ShopName name={shop.shop_name} />
            {listOf(shop.goods_list).map((line, place) => (
              <LineOfShop key={place} line={line} way={way} />
            ))}
            <ShippingRow lines={listOf(shop.goods_list)} way={way} />
            <Row title="店铺优惠" value={yuan(shop.shop_total_activity_coupon_money, '-¥')} saves />
            <MessageBox
              placeholder="建议留言前先与商家沟通确认"
              value={notes[shop.shop_id] ?? ''}
              onChangeText={(note) => setNotes({ ...notes, [shop.shop_id]: note })}
            />
          </Card>
        ))}
        <Card>
          <Row title="商品金额" value={yuan(cart.total_goods_list_price)} />
          <Row title="运费" value={yuan(cart.total_freight_money)} />
          <Row title="店铺优惠" value={yuan(cart.total_activity_coupon_money, '-¥')} saves />
          {(!!Number(cart.cash_coupon_money) || voucher.hasUsable) && (
            <Row title="代金券" value={yuan(cart.total_cash_coupon_money, '-¥')} saves onPress={voucher.open} />
          )}
          {(!!Number(cart.coupon_money) || coupon.hasUsable) && (
            <Row title="优惠券" value={yuan(cart.total_coupon_money, '-¥')} saves onPress={coupon.open} />
          )}
          <Row title="合计：" value={yuan(cart.order_amount)} />
        </Card>
      </CheckoutPage>
      {hint.prompt}
    </>
  )
}

function LineOfShop({ line, way }: { line: CartLine; way: number }) {
  if (int(line.cart_type) === CartType.suit)
    return (
      <>
        <Line style={{ paddingTop: SW(20) }}>
          <Cut style={look.cardTitle}>{line.goods_name}：</Cut>
          <Price amount={line.goods_price} />
          <Gap />
          <Text style={look.secondary}>X{line.goods_num}</Text>
        </Line>
        {listOf(line.suit_item_info).map((goods, place) => (
          <GoodsCard key={place} goodInfo={goods} type={0} showSpec suitType={1} maxWidth={360} title="确认订单" />
        ))}
      </>
    )
  const itsWay = goes(line, way)
  return <GoodsLine goods={line} picture={line.goods_pic} tag={itsWay !== Way.inWeChat && wayTag(itsWay)} />
}

function ShippingRow({ lines, way }: { lines: CartLine[]; way: number }) {
  const kind = kindOf(lines)
  if (kind === EITHER_WAY) return <Row title="配送方式" value={way === Way.delivered ? BY_SHOP : AT_STORE} />
  const line = lines.find((one) => kindOf([one]) === kind) ?? {}
  const name = kind === Way.inWeChat ? undefined : wayName(kind, line)
  return <Row title="配送方式" value={name} note={kind === Way.delivered && DELIVERY_DAYS} />
}
