/*
 * Shows one order in full, to the customer who booked it or to the provider who serves it. The
 * loaded data are completed with the page's own `order_id` and a default type, and that single
 * `order` feeds the head, the blocks and the buttons. In the head, `State` tells how the order
 * stands, gives the customer the code and counts down where a time limit runs. When the countdown
 * ends it announces the expiry under the order's id, while the page itself hands its `reload` to
 * `useOrderChanges`.
 */
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { StarRating } from '@/components/basics/RatingStars'
import { Text } from '@/components/basics/Text'
import { CountdownTimer } from '@/components/cards/countdowns'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderAmountBlock } from '@/components/orders/OrderAmountBlock'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { announceExpiry, useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { BuyerBlock, PersonBlock, PhoneButton } from '@/components/orders/PersonBlock'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { color, CommonStyles, look } from '@/styles'
import { HomeOrderStatus, UserStatus } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, yuan, type Id } from '@/utils/values'
import { ServiceOrderGoodsRow } from '../components/ServiceOrderGoodsRow'
import { codeOf } from '../needs/states'
import { buttonsFor } from './buttons'
import { isNeed, OrderKind, Side, type HomeServiceOrder } from './HomeServiceOrder'
import { oStatus, paidLate } from './states'

/** An order as either `Side` sees it. */
export default function ReachHomeOrderDetail({ order_id, userType }: { order_id: Id; userType?: Id }) {
  const { data, ...loading } = useLoad(() => FamilyOrderApi.getOrderInfo<HomeServiceOrder>({ order_id }), [order_id], {
    onReturn: true,
    showsRefusal: true,
  })
  useOrderChanges(loading.reload)
  // The order of the spread matters. `order_type` comes before `data`, so it is a default that the
  // server's value replaces: an answer with 2 makes the order a need. `order_id` comes after, so
  // the id the page was opened with wins. Without the default, `isNeed` would take an answer with
  // no type for a need, and the block at the end would get no `snapshots`.
  const order = { order_type: OrderKind.service, ...data, order_id }
  // Without a usable `userType` the page is the customer's, so a provider's page has to pass 2.
  // The side picks the buttons and decides on the code: `State` gets `false` instead of it for a
  // provider.
  const side = int(userType) || Side.customer
  // Whoever comes is shown only when the status is in `ACCEPTED` and the server has sent a name;
  // one without the other leaves the block out.
  const isAccepted = ACCEPTED.includes(int(order.order_status))

  return (
    <View style={CommonStyles.container}>
      <OrderHead title={t('detailToBePaid')}>
        <State order={order} code={side === Side.customer && codeOf(order)} />
      </OrderHead>
      <BlocksPage {...loading}>
        <ReceiverCard shopInfo={order} />
        <OrderBlock>
          <BlockRow label="预约服务时间：" value={[order.service_time_day, order.service_time_hour].join('  ')} />
        </OrderBlock>
        {isAccepted && !!order.deliver_name && (
          <PersonBlock
            title="服务人员信息"
            picture={order.deliver_pic}
            name={order.deliver_name}
            hint={`ID:${order.deliver_id}`}
          >
            <PhoneButton phone={order.deliver_phone} />
          </PersonBlock>
        )}
        <OrderBlock>
          <BlockRow label="订单编号：" value={order.order_sn} />
          <ServiceOrderGoodsRow serviceInfo={order} />
          <OrderAmountBlock
            rows={[
              ['订单价格', yuan(order.total_order_money, '￥')],
              ['补差价', yuan(order.difference_price, '￥'), color.yellow],
              ['店铺优惠', yuan(order.activity_coupon_money, '-￥')],
              ['优惠券', yuan(order.coupon_money, '-￥')],
              ['代金券', yuan(order.cash_coupon_money, '-￥')],
            ]}
            total={order.order_amount}
          />
        </OrderBlock>
        <OrderBlock>
          <BlockRow label="留言：" value={order.user_note} />
        </OrderBlock>
        <BuyerBlock content={order}>
          <StarRating num={order.user_score} grade={order.user_score} />
        </BuyerBlock>
        <OrderInfoBlock
          content={order}
          snapshots={isNeed(order) ? undefined : { order_id, type: UserStatus.homeServices }}
        />
      </BlocksPage>
      {loading.state === 'ready' && <OrderActionBar {...buttonsFor(side, order)} />}
    </View>
  )
}

/**
 * Named one by one rather than compared by number. Unpaid, open and cancelled orders aren't among
 * them, so the name and phone of the person who comes stay off the page in those states even if
 * the answer has them.
 */
const ACCEPTED: number[] = [
  HomeOrderStatus.agreed,
  HomeOrderStatus.offered,
  HomeOrderStatus.begun,
  HomeOrderStatus.done,
]

/** The `cancel_order_type` of who waits for the money. */
const AWAITS_REFUND = 2

/** How it stands, with the `code` that the shop asks its customer for, and until when something is to be done. */
function State({ order, code }: { order: HomeServiceOrder; code?: Id | false }) {
  // A text here replaces the status's tip and also holds back the countdown, as an order that
  // counts as paid has no payment left to wait for.
  const late = paidLate(order)
  // 0 means not cancelled and hides the reason; any positive type shows it, in three lines at
  // most.
  const cancelledBy = int(order.cancel_order_type)
  // Time matters in two cases: the order is unpaid, or its refund is awaited. The countdown also
  // needs a positive `order_expire_time`, since 0 stands for no limit. An unpaid order with 900
  // seconds left gets one; an `agreed` order with a `cancel_order_type` of 0 doesn't, whatever its
  // time says.
  const isAwaited = int(order.order_status) === HomeOrderStatus.unpaid || cancelledBy === AWAITS_REFUND
  return (
    <View style={styles.state}>
      {!!code && (
        <Text selectable style={styles.words}>
          服务码：{code}
        </Text>
      )}
      <Text style={styles.tip}>{late ?? oStatus(order).userTip}</Text>
      {cancelledBy > 0 && (
        <Text numberOfLines={3} style={styles.words}>
          （取消原因：{order.cancel_order_reason})
        </Text>
      )}
      {!late && isAwaited && int(order.order_expire_time) > 0 && (
        <CountdownTimer
          deadline={deadlineOf(order, 'order_expire_time')}
          endTimeAction={() => announceExpiry(order.order_id)}
        />
      )}
    </View>
  )
}

/**
 * Shared by the texts of `State`, so that the tip, the code and the reason keep one colour.
 */
const INK = '#EEFDFF'

/**
 * Size and colour stand after the spread of `look`, where they override its values; placed before
 * it, they could be overridden themselves.
 */
const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: SW(12), paddingHorizontal: SW(30) },
  tip: { ...look.heading, fontSize: ST(40), color: INK },
  words: { ...look.body, textAlign: 'center', color: INK },
})
