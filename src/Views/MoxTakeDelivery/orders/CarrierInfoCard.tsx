/*
 * Shows the courier of an errand with their rating and health log, and offers a button that opens
 * the map. Drawing the card uses the order as it is; only a press goes on to showOnMap, which puts
 * the courier's coordinates in order, makes three marks and navigates.
 */
import { StyleSheet } from 'react-native'
import { CourierHead } from '@/components/cards/CourierHead'
import { CourierHealthBar } from '@/components/cards/CourierHealthBar'
import { SmallButton } from '@/components/buttons/small'
import { Text } from '@/components/basics/Text'
import { pointOf } from '@/components/maps/MarkerMapView'
import { Icon } from '@/components/media/Picture'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { ErrandOrderRecord } from './ErrandOrderRecord'

/** Who carries the errand, and where they were last seen. */
export const CarrierInfoCard = ({ order }: { order: ErrandOrderRecord }) => (
  <OrderBlock title="捎货员信息">
    <CourierHead
      courier={{
        user_pic: order.user_pic || order.cargo_man_pic,
        user_name: order.user_name || order.cargo_man_name,
        evaluate_star: order.evaluate_star,
      }}
    >
      <SmallButton onPress={() => showOnMap(order)}>
        <Icon picture="/moxBenefits/enterprise/locaTag.png" width={28} />
        <Text style={look.link}>查看位置</Text>
      </SmallButton>
    </CourierHead>
    <CourierHealthBar content={order.health_log} style={styles.health} />
  </OrderBlock>
)

function showOnMap(order: ErrandOrderRecord) {
  const courier = { ...placeOf(order.cargo_man_lat, order.cargo_man_lng), address: '捎货员位置' }
  const recipient = {
    lat: order.recipient_address_lat,
    lng: order.recipient_address_lng,
    address: order.recipient_address_info,
  }
  // The sender's, the courier's and the recipient's place, each with its own icon. The spreads add
  // coordinates to the icon fields and share no keys with them.
  const marks = [
    { ...markOf('ji'), lat: order.sender_address_lat, lng: order.sender_address_lng },
    { ...markOf('shao'), ...courier },
    { ...markOf('shou'), ...recipient },
  ]
  // The map opens at the courier when pointOf finds a usable point there, and otherwise at the
  // recipient. The marks are handed over in both cases.
  NavigationService.navigate('AdvertiseSeekMap', {
    ...(pointOf(courier) ? courier : recipient),
    mapProperties: { isMulitMark: true, markList: marks },
  })
}

const markOf = (name: string) => ({
  icon: `/MoxTakeDelivery/markIcon/mark_${name}.png`,
  iconWidth: SW(40),
  iconHeight: SW(100),
})

/** The two come in either order. In this country the longitude is the larger one. */
function placeOf(...degrees: (Id | undefined)[]) {
  // The comparison has to be numeric, as plain sorting would put '113.3' before '23.1'. Given
  // 113.3 and 23.1 in either order, lat becomes 23.1 and lng 113.3. A missing degree parses to
  // NaN.
  const [lat, lng] = degrees.map((one) => parseFloat(String(one))).sort((a, b) => a - b)
  return { lat, lng }
}

const styles = StyleSheet.create({ health: { marginTop: SW(20) } })
