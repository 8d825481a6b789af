/*
 * Shows a courier's trip as a card that opens the trip's page when pressed. The route record also
 * carries the courier's own fields, so it is handed as it is to `CourierHead`, while its
 * `health_log` goes to the health bar at the bottom. The sign for the vehicle is exported for use
 * outside the card.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { CourierHealthBar, type HealthLog } from './CourierHealthBar'
import { CourierHead, type Courier } from './CourierHead'
import { card, Cut, Way } from './listing'

/** A trip on which a courier brings things along. */
export interface DeliveryRoute extends Courier {
  id: Id
  set_out_time?: string
  departure_address?: string
  destination_address?: string
  /** 1 = with a motor, 2 = without. */
  car_type?: Id
  car_classify_name?: string
  /**
   * May be missing or empty; the bar at the foot of the card then draws nothing.
   */
  health_log?: HealthLog
}

interface Props {
  content: DeliveryRoute
  /** Stands above the rest. */
  children?: ReactNode
}

/**
 * Only the id goes along to the next page, not the route shown here.
 */
export const DeliveryRouteCard = ({ content: route, children }: Props) => (
  <Pressable
    role="link"
    style={[card.column, card.frame]}
    onPress={() => NavigationService.navigate('TakeDeliveryRouteInfo', { id: route.id })}
  >
    {children}
    <View style={[card.hairline, styles.header]}>
      <CourierHead courier={route}>
        <Text style={look.hint}>详情</Text>
        <Icon picture="/MoxTakeDelivery/Mine/more.png" width={14} height={24} />
      </CourierHead>
    </View>
    <Cut>出发时间：{route.set_out_time}</Cut>
    <Way from={route.departure_address} to={route.destination_address}>
      <VehicleSign type={route.car_type} />
    </Way>
    <Cut>车型：{route.car_classify_name}</Cut>
    <CourierHealthBar content={route.health_log} />
  </Pressable>
)

/**
 * Indexed by `car_type`. Place 0 is filled with undefined because the numbers start at 1.
 */
const VEHICLES = [undefined, 'car', 'driverman']

/** Of what a courier drives, by its `car_type`; nothing while that is unknown. */
export function VehicleSign({ type }: { type?: Id }) {
  // 1 gives "car" and 2 "driverman"; anything else gives undefined.
  const name = VEHICLES[int(type)]
  // Without the test an unknown type would ask for a picture named "undefined.png". The false it
  // returns instead draws nothing.
  return !!name && <Icon picture={`/MoxTakeDelivery/Index/${name}.png`} width={60} height={40} />
}

/**
 * Keeps the head clear of the hairline under it.
 */
const styles = StyleSheet.create({ header: { paddingBottom: SW(16) } })
