/*
 * Draws the frame that orders and applications for refunds share: a heading, the state in words,
 * and whatever the caller puts inside. The state comes from `OrderStatusTexts`, unless the phone
 * knows of a payment that the order doesn't show yet. `OrderTotal` is a separate piece for callers
 * to place among the children.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Gap } from '@/components/cards/listing'
import { OrderCard, ShopHeading } from '@/components/orders/OrderCard'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { DisplayState, paidLate } from './GoodsOrderRecord'

/**
 * States in which nothing more is awaited. An order to ship (2) counts as running, a cancelled one
 * (6) doesn't.
 */
const AT_REST: unknown[] = [
  DisplayState.toEvaluate,
  DisplayState.evaluated,
  DisplayState.cancelled,
  DisplayState.lapsed,
  DisplayState.refundEnded,
]

interface Props {
  order: { shop_id: Id; shop_name?: string }
  /** In place of its shop. */
  heading?: ReactNode
  children: ReactNode
}

/** The card of an order or of an application, headed by its shop and its state. */
export function GoodsOrderCard({ order, heading = <ShopLink {...order} />, children }: Props) {
  // `stateOf` clears a refused or failed refund before it asks; here the order goes in unchanged,
  // so the words can differ from the state that picks the buttons.
  const { oStatus, smallTip } = OrderStatusTexts.oStatus(order)
  return (
    <OrderCard heading={heading} state={paidLate(order) ?? smallTip} isRunning={!AT_REST.includes(oStatus)}>
      {children}
    </OrderCard>
  )
}

const ShopLink = ({ shop_id, shop_name }: Props['order']) => (
  <ShopHeading name={shop_name} open={() => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id })} />
)

/** The line above a card's buttons; `children` stand at its left. */
export const OrderTotal = ({ amount, onPress, children }: { amount?: Id; onPress(): void; children?: ReactNode }) => (
  <Pressable role="link" style={styles.total} onPress={onPress}>
    {children}
    <Gap />
    <Text style={[look.secondary, styles.whole]}>
      总金额<Text style={look.heading}> ¥ {amount}</Text>
    </Text>
  </Pressable>
)

/**
 * `flexShrink: 0` keeps the amount whole when the children at its left are wide.
 */
const styles = StyleSheet.create({
  whole: { flexShrink: 0 },
  total: { flexDirection: 'row', alignItems: 'center', gap: SW(8), height: SH(76) },
})
