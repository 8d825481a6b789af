/*
 * Shows one service order to its customer or its expert, with the actions open to them. The record
 * is loaded once and, together with the viewer's side, goes through `viewOf` for the title and the
 * timing and through `buttonsFor` for the actions. A consulting order shows prices, and any other
 * shows the need that the customer described. When orders change elsewhere, `useOrderChanges`
 * makes the page load again.
 */
import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Text } from '@/components/basics/Text'
import { AutoCancelCountdown } from '@/components/orders/AutoCancelCountdown'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { PersonBlock } from '@/components/orders/PersonBlock'
import { ReviewPictures } from '@/components/orders/ReviewItem'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { formatTimestamp } from '@/utils/CommonUtils'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, listOf, yuan, type Id } from '@/utils/values'
import { AdvisoryType, NeedType, OrderSide } from '../codes'
import { buttonsFor } from './buttons'
import type { ServiceOrderRecord } from './ServiceOrderRecord'
import { ServiceOrderSummary } from './ServiceOrderSummary'
import { ServiceTime } from './ServiceTime'
import { isConsulting, sideOf, viewOf } from './states'

/** An order of either kind, as its customer or its expert sees it: `type` is the viewer's `OrderSide`. */
export default function ServiceOrderInfo({ order_id, type }: { order_id: Id; type?: Id }) {
  // The data is split from the rest, so that `loading` can be spread into `BlocksPage` as it is.
  const { data, ...loading } = useLoad(
    () => ProfessionalServicesApi.getOrderInfo<ServiceOrderRecord>({ order_id }),
    [order_id],
    { onReturn: true, showsRefusal: true },
  )
  useOrderChanges(loading.reload)
  // The route's id is written last, so it is there before the answer arrives and replaces one that
  // the record may bring.
  const order = { ...data, id: order_id }
  // `type` is passed on unread, here and to `buttonsFor`, while the check for the customer's block
  // turns it into a side with `sideOf`.
  const { title, isTimed, difference } = viewOf(order, type)
  // Decides between the two layouts: the amount and the total, or the block with the need.
  const isBought = isConsulting(order)

  // The total appears only if it exceeds the price of the goods: 250 against 100 shows it, 100
  // against 100 does not. `Number` matters if the amounts are texts, as '90' would rank above
  // '100'. A missing amount becomes NaN, which makes the comparison false and hides the row. The
  // remaining call time needs both a timed order and advice by phone, and a missing value counts
  // as 0.
  return (
    <View style={CommonStyles.container}>
      <OrderHead title={t('professionalServicesOrderDetails')}>
        {loading.state === 'ready' && <AutoCancelCountdown content={{ userTip: title }} />}
      </OrderHead>
      <BlocksPage {...loading}>
        <OrderBlock title="服务内容">
          <ServiceOrderSummary
            content={order}
            amount={isBought ? order.goods_money : undefined}
            difference={difference}
          />
          {/* Of several, or with what was paid on top. */}
          {isBought && Number(order.order_amount) > Number(order.goods_money) && (
            <BlockRow label="合计：" value={yuan(order.order_amount, '￥')} />
          )}
          {isTimed && <BlockRow label="服务时效：" value={<ServiceTime order={order} />} />}
          {isTimed && int(order.advisory_type) === AdvisoryType.phone && (
            <BlockRow label="剩余通话时间：" value={formatTimestamp(int(order.surplus_conversation_time) || 0)} />
          )}
        </OrderBlock>
        {!isBought && <Need order={order} />}
        {sideOf(type) === OrderSide.provider && (
          <PersonBlock title="用户信息" picture={order.user_pic} name={order.user_name} />
        )}
        <OrderInfoBlock content={order} />
      </BlocksPage>
      {loading.state === 'ready' && <OrderActionBar {...buttonsFor(order, type)} />}
    </View>
  )
}

/**
 * What the customer of an order that is not consulting asked for. The contact here is the one
 * given with the need, not the user shown in the block for the expert. The company's name is drawn
 * only when the need is a company's.
 */
const Need = ({ order }: { order: ServiceOrderRecord }) => (
  <OrderBlock title="需求描述">
    <Text selectable style={[look.body, styles.words]}>
      {order.need_desc}
    </Text>
    <ReviewPictures pictures={listOf(order.need_pic)} />
    <View style={styles.person}>
      {int(order.need_type) === NeedType.company && <BlockRow label="企业名称：" value={order.shop_name} />}
      <BlockRow label="联系人：" value={order.need_user_name} />
      <BlockRow label="联系电话：" value={order.need_user_phone} />
    </View>
  </OrderBlock>
)

const styles = StyleSheet.create({
  words: { marginBottom: SW(16), lineHeight: ST(40) },
  person: { marginTop: SW(12) },
})
