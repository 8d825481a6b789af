/*
 * Previews the order that gives a need to a shop, lets the user change the voucher, and takes the
 * payment. One server call, makeOrder, does both the preview and the placing, told apart by its
 * type. The voucher ref ties the steps together: it always belongs to the sum on show, and placing
 * the order reads it again. Orders already placed are remembered, so paying again does not place
 * the same one twice.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { card, Cut } from '@/components/cards/listing'
import { Row } from '@/components/checkout/rows'
import { useCouponChoice } from '@/components/checkout/useCouponChoice'
import { VoucherPickerModal } from '@/components/coupons/orderPickers'
import { Photo } from '@/components/media/Picture'
import { OrderAmountBlock } from '@/components/orders/OrderAmountBlock'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { BlocksPage } from '@/components/orders/OrderPage'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf, yuan, type Id } from '@/utils/values'
import { partOf, payPart } from '../components/parts'
import { NeedBlock } from './components/NeedBlock'
import type { Need } from './NeedOrder'

interface Params {
  need_id: Id
  shop_id: Id
  /** The need's own, under which its payments are known. */
  order_id: Id
}

/**
 * The answer to a PREVIEW. The answer to PLACE is read for its order_id alone.
 */
interface NeedOrderPreview extends Need {
  create_time?: string
  need_price?: Id
  shop_info?: { logo?: string[]; shop_name?: string; shop_score?: Id; phone?: string }
}

/**
 * The type sent to makeOrder: the first asks for the sums, the second creates the order that toPay
 * needs.
 */
const [PREVIEW, PLACE] = [1, 2]
/** The server may propose one. */
const FIRST_VOUCHER = { is_use_cash_coupon: '' as Id, user_cash_coupon_id: '' as Id }
/**
 * Sent when the preview shows no saving, so that the order does not carry a voucher the user has
 * not seen taken off.
 */
const NO_VOUCHER = { is_use_cash_coupon: 2, user_cash_coupon_id: '' }

/** Gives a need to one of the shops that have made an offer, and pays what it asks for on top. */
export default function ReachHomeConfirmNeedOrderDetail({ need_id, shop_id, order_id }: Params) {
  /** The one that the sum on show allows for. */
  const voucher = useRef(FIRST_VOUCHER)
  // Reads the ref at the time of the request, so a later reload prices the voucher chosen last and
  // does not fall back to the first one. Changing the ref alone neither renders nor loads.
  const { data, ...preview } = useLoad(
    () => FamilyClassifyApi.makeOrder<NeedOrderPreview>({ type: PREVIEW, need_id, shop_id, ...voucher.current }),
    [need_id, shop_id],
    { onReturn: true, showsRefusal: true },
  )
  const { shop_info: shop, cash_coupon_money } = data
  // A missing amount gives NaN and '0' gives 0. Both are falsy and mean no saving, while '5.00'
  // gives 5.
  const saved = Number(cash_coupon_money)

  const act = useAction()
  // A choice is priced before it counts. The ref and the data change together once the answer is
  // there, so a choice that is refused leaves the old sum with the old voucher.
  const choice = useCouponChoice((user_cash_coupon_id, is_use_cash_coupon) => {
    const chosen = { is_use_cash_coupon, user_cash_coupon_id }
    act(
      () => FamilyClassifyApi.makeOrder<NeedOrderPreview>({ type: PREVIEW, need_id, shop_id, ...chosen }),
      (priced) => {
        voucher.current = chosen
        preview.update(() => priced.data)
      },
    )
  })
  const isPriced = preview.state === 'ready'
  // An effect event sees the latest choice and voucher without their being dependencies, so the
  // effect runs when the preview is ready or its data changes, and not on each render.
  const offerVouchers = useEffectEvent(() =>
    choice.offerFrom(FamilyClassifyApi.userCashCouponList({ need_id }), voucher.current.user_cash_coupon_id),
  )
  useEffect(() => {
    if (isPriced) void offerVouchers()
  }, [isPriced, data])

  const payOrder = useOrderPayment()
  const { close } = useScreen()
  /** The orders by their vouchers. They exist from the first payment on, whether that succeeds or not. */
  const placed = useRef(new Map<string, Id>())

  async function payOffer(pay_type: number) {
    // With a saving on show the voucher's fields go out just as they did for the preview. That
    // holds for FIRST_VOUCHER too, when the server proposed the voucher and the user changed
    // nothing.
    const spent = saved ? voucher.current : NO_VOUCHER
    // Fields 1 and 7 make the key '1,7'. The constants and chosen list their fields in the same
    // order, which the key depends on.
    const key = Object.values(spent).join()
    if (!placed.current.has(key)) {
      const answer = await FamilyClassifyApi.makeOrder<{ order_id: Id }>({ type: PLACE, need_id, shop_id, ...spent })
      // A refusal goes back to the payment as its answer. Nothing is stored, so the next attempt
      // places the order again.
      if (answer.code !== 200) return answer
      placed.current.set(key, answer.data.order_id)
    }
    // Reached on a first payment and on a repeated one. After a failed payment with the same
    // voucher the stored order is paid, while another voucher has its own entry and its own order.
    return FamilyClassifyApi.toPay({ order_id: placed.current.get(key), pay_type })
  }

  const pay = () =>
    act(async () => {
      const { order_amount: amount } = data
      // Two ids are in play: partOf takes the need's own order_id, while payOffer pays the order
      // that was placed for the shop.
      const end = await payPart(payOrder, { ...partOf(order_id, 'offer'), amount, order: payOffer })
      if (end === 'failed') toast('支付失败！')
      if (end === 'refused') preview.reload() // the shop may have withdrawn, or another one has been chosen
      // Any end but 'paid' keeps the page open, so the user can try again or choose another
      // voucher.
      if (end !== 'paid') return
      toast('支付成功')
      close()
    })

  // The button appears only once the preview is ready, so nothing can be paid before its sum is
  // known. The shop's block is left out while the answer has no shop_info.
  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle="确认订单" type={2} showLeftBtn />
      <BlocksPage {...preview}>
        <NeedBlock need={data} time={data.create_time && `下单时间：${data.create_time}`}>
          <Row title="订单金额" value={yuan(data.need_price)} />
          <Row
            title="代金券"
            value={saved ? yuan(cash_coupon_money, '-¥') : '请选择'}
            saves={!!saved}
            onPress={choice.open}
          />
          <OrderAmountBlock rows={[]} called="小计" total={data.order_amount} />
        </NeedBlock>
        {shop && (
          <OrderBlock title="商家信息">
            <View style={styles.shop}>
              <Photo uri={listOf(shop.logo)[0]} name={shop.shop_name} style={styles.logo} />
              <View style={card.beside}>
                <Cut style={look.cardTitle}>{shop.shop_name}</Cut>
                <Text style={look.hint}>商家评分：{shop.shop_score}</Text>
                <Text selectable style={look.secondary}>
                  商家电话：{shop.phone}
                </Text>
              </View>
            </View>
          </OrderBlock>
        )}
      </BlocksPage>
      {isPriced && (
        <View style={CommonStyles.btnStyle}>
          <GuardedButton title="去支付" uploadTo={pay} />
        </View>
      )}
      <VoucherPickerModal title="可使用的代金券" {...choice.picker} getCashCoupon={choice.confirm} />
    </View>
  )
}

/**
 * The radius is half the side, so the logo is a circle.
 */
const styles = StyleSheet.create({
  shop: { flexDirection: 'row', gap: SW(20), paddingTop: SW(8) },
  logo: { width: SW(110), height: SW(110), borderRadius: SW(55) },
})
