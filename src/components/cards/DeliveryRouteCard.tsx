import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { NavigationService } from '../../router/NavigationService'
import { look } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import { int, type Id } from '../../utils/values'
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
  /** 1 = by car, 2 = on foot. */
  car_type?: Id
  car_classify_name?: string
  health_log?: HealthLog
}

const VEHICLES = [undefined, 'car', 'driverman']

interface Props {
  content: DeliveryRoute
  /** Its page is the owner's, who can take it down and delete it there. */
  isMy?: boolean
  /** Called once it has been deleted. */
  refreshPage?(): void
  /** Stands above the rest. */
  children?: ReactNode
}

export function DeliveryRouteCard({ content: route, isMy, refreshPage, children }: Props) {
  const open = () => NavigationService.navigate('TakeDeliveryRouteInfo', { id: route.id, isMy, refreshPage })
  const vehicle = VEHICLES[int(route.car_type)]

  return (
    <Pressable role="link" style={[card.column, card.raised]} onPress={open}>
      {children}
      <View style={[card.hairline, styles.header]}>
        <CourierHead courier={route}>
          <Text style={look.hint}>详情</Text>
          <Icon picture="/MoxTakeDelivery/Mine/more.png" width={14} height={24} />
        </CourierHead>
      </View>
      <Cut>出发时间：{route.set_out_time}</Cut>
      <Way from={route.departure_address} to={route.destination_address}>
        {vehicle && <Icon picture={`/MoxTakeDelivery/Index/${vehicle}.png`} width={60} height={40} />}
      </Way>
      <Cut>车型：{route.car_classify_name}</Cut>
      <CourierHealthBar content={route.health_log} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ header: { paddingBottom: SW(16) } })
