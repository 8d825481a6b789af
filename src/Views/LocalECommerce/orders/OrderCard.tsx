/*
 * Frames an order or an application as a white card: a head with the shop and the state, then
 * whatever the caller puts inside. `OrderStatusTexts.oStatus` turns the record into a state and
 * its text, and the state also decides the colour. `OrderTotal` is a separate row for callers to
 * place among the children, with a press handler of its own.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { Cut, Gap, Line } from '../../../components/cards/listing'
import { Icon } from '../../../components/media/Picture'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { OrderStatusTexts } from '../../../utils/OrderStatusTexts'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
import { DisplayState } from './GoodsOrderRecord'

/**
 * States in which the text keeps its quiet colour; any state not listed is drawn in orange as
 * still running. The `unknown[]` type lets `includes` take a state of whatever type without a
 * cast.
 */
const AT_REST: unknown[] = [
  DisplayState.toEvaluate,
  DisplayState.evaluated,
  DisplayState.cancelled,
  DisplayState.lapsed,
  DisplayState.refundEnded,
]

/**
 * The card itself needs just the shop's id and name, though the whole `order` object is handed on
 * to find its state. A `heading` of null counts as none and leaves the shop's link in place.
 */
interface Props {
  order: { shop_id: Id; shop_name?: string }
  /** In place of its shop. */
  heading?: ReactNode
  children: ReactNode
}

/** The card of an order or of an application, headed by its shop and its state. */
export function OrderCard({ order, heading, children }: Props) {
  // `oStatus` is compared with `AT_REST`, while `smallTip` is what the user reads.
  const { oStatus, smallTip } = OrderStatusTexts.oStatus(order)
  return (
    <View role="article" style={styles.card}>
      <Line style={styles.head}>
        {heading ?? <ShopLink shop_id={order.shop_id} shop_name={order.shop_name} />}
        <Gap />
        <Text style={[look.secondary, styles.state, !AT_REST.includes(oStatus) && styles.running]}>{smallTip}</Text>
      </Line>
      {children}
    </View>
  )
}

/**
 * The name sits in a `Cut` inside a row that may shrink, so a long one gives way to the state at
 * the right.
 */
const ShopLink = ({ shop_id, shop_name }: Props['order']) => (
  <Pressable
    role="link"
    style={styles.shop}
    onPress={() => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id })}
  >
    <Icon picture="/LocalECommerce/user/myShop.png" width={34} />
    <Cut style={look.cardTitle}>{shop_name}</Cut>
    <Icon picture="/LocalECommerce/home/more_2.png" width={12} height={22} />
  </Pressable>
)

/** The line above a card's buttons; `children` stand at its left. */
export const OrderTotal = ({ amount, onPress, children }: { amount?: Id; onPress(): void; children?: ReactNode }) => (
  <Pressable role="link" style={styles.total} onPress={onPress}>
    {children}
    <Gap />
    <Text style={[look.secondary, styles.state]}>
      总金额<Text style={look.heading}> ¥ {amount}</Text>
    </Text>
  </Pressable>
)

/**
 * `state` must not shrink, or a long shop name would squeeze it. `shop` takes the full height of
 * `head`, so the link can be pressed over all of it.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: SW(30),
    marginTop: SW(20),
    paddingHorizontal: SW(24),
    paddingBottom: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  head: { height: SH(80) },
  shop: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SW(12), height: '100%' },
  state: { flexShrink: 0 },
  running: { color: color.orange },
  total: { flexDirection: 'row', alignItems: 'center', gap: SW(8), height: SH(76) },
})
