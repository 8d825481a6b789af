/*
 * Draws one order as a card that serves both the customer's and the provider's list. `side` is
 * used twice: it goes to the order's page as `userType`, and to `buttonsFor`, which picks the
 * buttons for it. The text of the state comes from `paidLate` if that has one, else from the
 * status that the server gave.
 */
import { StyleSheet, View } from 'react-native'
import { Cut, joined } from '@/components/cards/listing'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { OrderCard, ShopHeading } from '@/components/orders/OrderCard'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import { ServiceOrderGoodsRow } from '../components/ServiceOrderGoodsRow'
import { buttonsFor } from './buttons'
import type { HomeServiceOrder } from './HomeServiceOrder'
import { isRunning, oStatus, paidLate } from './states'

/**
 * Taken off its object, so it has to work without `this`.
 */
const { navigate } = NavigationService

/** An order in its customer's or its provider's list. */
export const ServiceOrderCard = ({ order, side }: { order: HomeServiceOrder; side: number }) => (
  <OrderCard
    heading={
      <ShopHeading
        name={order.shop_name}
        open={() => navigate('ReachHomeUserShopDetail', { shop_id: order.shop_id! })}
      />
    }
    state={paidLate(order) ?? oStatus(order).smallTip}
    isRunning={isRunning(order)}
  >
    <Pressable
      role="link"
      onPress={() => navigate('ReachHomeOrderDetail', { order_id: order.order_id, userType: side })}
    >
      <ServiceOrderGoodsRow serviceInfo={order} />
      <Visit {...order} />
    </Pressable>
    <OrderButtons {...buttonsFor(side, order)} style={styles.buttons} />
  </OrderCard>
)

/** When and where somebody is to come. */
function Visit({ service_time_day, service_time_hour, service_date, address_info }: HomeServiceOrder) {
  // `||` and not `??`, so that an empty joined text falls back to `service_date` too.
  const time = joined(' ', service_time_day, service_time_hour) || service_date
  // Without this an order with neither would still get an empty `View`.
  if (!time && !address_info) return
  return (
    <View style={styles.visit}>
      {!!time && <Cut>服务时间：{time}</Cut>}
      {!!address_info && <Cut lines={2}>服务地址：{address_info}</Cut>}
    </View>
  )
}

const styles = StyleSheet.create({ visit: { gap: SW(8) }, buttons: { marginTop: SW(24) } })
