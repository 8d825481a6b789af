/*
 * Applies for a refund, a return or an exchange, for one line or the whole order. Three loads run
 * side by side: the refund details, the order and the reasons. The first two feed
 * `applicationFor`, which sets the title and the kinds on offer, and the form sends the choice
 * with reason, text and pictures. Afterwards the change is announced, the screen leaves and the
 * buyer's list of applications may open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Page } from '@/components/basics/Page'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Price } from '@/components/cards/Price'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import type { Reason } from '@/components/forms/ReasonPicker'
import { RowButton } from '@/components/forms/RowButton'
import { Icon } from '@/components/media/Picture'
import { announceOrder } from '@/components/orders/orderChanges'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad, useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Side, type GoodsOrderLine, type GoodsOrderRecord } from '../orders/GoodsOrderRecord'
import { OrderGoodsSummary } from '../orders/OrderGoodsSummary'
import { applicationFor, EXCHANGE, type Occasion } from './application'
import { ReasonSheet } from './components/ReasonSheet'

/**
 * The line's own fields serve the goods summary; `is_shipping` helps to decide which kinds are
 * offered.
 */
interface RefundInfo extends GoodsOrderLine {
  refund_money: Id
  is_shipping: Id
}

/**
 * The fields from `Occasion` are gathered by the rest parameter and go to `applicationFor`
 * untouched.
 */
interface Props extends Occasion {
  order_id: Id
  /** The line; empty for the whole order. */
  order_goods_ids?: Id
}

/** The application for a refund, a return or an exchange. */
export default function LocalECommerceService({ order_id, order_goods_ids = '', ...occasion }: Props) {
  const { isOnTop } = useScreen()
  const refund = useLoad(
    () => GoodsOrderApi.getRefundInfo<RefundInfo>({ order_id, order_goods_ids }),
    [order_id, order_goods_ids],
  )
  const order = useLoad(() => GoodsOrderApi.getOrderInfo<GoodsOrderRecord>({ order_id }), [order_id])
  // The page's state does not depend on this load, so the form can open before the reasons are
  // there.
  const reasons = useRows(() => GoodsOrderApi.userRefundOrderReason<Reason[]>(), [])
  const [isChoosing, setIsChoosing] = useState(false)
  // `refund_type` starts at 1, the one kind that every offer contains, so the first choice is
  // valid even when the others are taken away. It has to stay a number, because it is compared
  // with `EXCHANGE` by `!==`.
  const { form, change, typed, choice, pictures, submit } = useEditForm({
    empty: { refund_type: 1, refund_reason: '', user_refund_reason: '', pic: [] as string[] },
    // The line's id goes out under the singular name `order_goods_id`. The pictures are taken out
    // of `fields` first and sent as one string parted by commas.
    save: ({ pic, ...fields }) =>
      GoodsOrderApi.userRefundOrder({ order_id, order_goods_id: order_goods_ids, ...fields, pic: pic.join(',') }),
    after({ msg }, leave) {
      // Must be read before `leave`, which changes what is on top. If the user has already moved
      // on to another screen when the answer comes, the list of applications does not open over
      // it.
      const isWatched = isOnTop()
      toast(msg)
      announceOrder(order_id)
      leave()
      if (isWatched) NavigationService.navigate('LocalECommerceAfterSale', { type: 0, userStatus: Side.buyer })
    },
  })

  const { refund_money, is_shipping } = refund.data
  const { distribution_type } = order.data
  // For a whole order not yet received, or goods not yet sent, `kinds` holds only `refund_type` 1.
  // An `is_shipping` of 2, for example, removes both return and exchange.
  const { title, kinds, isWhole } = applicationFor({ ...occasion, is_shipping, distribution_type })
  // Both answers can take kinds away, so none is offered before them.
  const state = order.state === 'loading' ? 'loading' : refund.state
  // Renews all three loads, whichever of them failed.
  const retry = () => [refund, order, reasons].forEach(({ reload }) => reload())

  // A failed load of the reasons is tried again on the tap that needs them. The sheet opens in
  // either case and shows the reasons as they arrive.
  function chooseReason() {
    if (reasons.state === 'failed') reasons.reload()
    setIsChoosing(true)
  }

  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle={title} showLeftBtn type={2} />
      <Page state={state} refusal={refund.refusal} retry={retry} skeleton={<OrderPlaceholder />} style={styles.page}>
        {!isWhole && <OrderGoodsSummary goodInfo={refund.data} />}
        <FormRow title="申请类型">
          <Radios>
            {kinds.map(({ refund_type, label }) => (
              <Radio key={refund_type} label={label} {...choice('refund_type', refund_type)} />
            ))}
          </Radios>
        </FormRow>
        <FormRow title="申请原因" right={<Icon picture="/LocalECommerce/order/more.png" width={12} height={22} />}>
          <RowButton style={styles.reason} onPress={chooseReason}>
            <Text style={[look.body, !form.refund_reason && styles.faint]}>{form.refund_reason || '请选择'}</Text>
          </RowButton>
        </FormRow>
        {form.refund_type !== EXCHANGE && (
          <>
            <FormRow title="退款金额：">
              <Price amount={refund_money} />
            </FormRow>
            <Text style={[look.hint, styles.note]}>不可修改，最多¥{refund_money}，包含运费，优惠不退</Text>
          </>
        )}
        <Text style={[look.body, styles.heading]}>
          申请理由<Text style={look.hint}>（选填）</Text>
        </Text>
        <CountedTextArea title="输入内容......" maxLength={200} {...typed('user_refund_reason')} />
        <Text style={[look.body, styles.heading]}>图片</Text>
        <MultiImageUploader numShow {...pictures('pic')} />
        <View style={styles.send}>
          <GuardedButton title="确认" uploadTo={submit} />
        </View>
      </Page>
      {isChoosing && (
        <ReasonSheet
          reasons={reasons.data}
          current={form.refund_reason}
          onClose={(refund_reason) => {
            // Runs after "取消" too, but the sheet then hands back the current reason, so the form
            // keeps its value.
            change({ refund_reason })
            setIsChoosing(false)
          }}
        />
      )}
    </View>
  )
}

/**
 * `faint` borrows only the colour of the hint style, so the placeholder keeps the text size of a
 * chosen reason.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  reason: { flex: 1 },
  faint: { color: look.hint.color },
  note: { marginTop: SH(14) },
  heading: { marginTop: SH(32), marginBottom: SH(20) },
  send: { marginVertical: SH(48) },
})
