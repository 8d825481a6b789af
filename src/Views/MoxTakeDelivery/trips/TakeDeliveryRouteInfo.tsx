import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { DetailBar } from '@/components/bars/DetailBar'
import { Facts } from '@/components/basics/DetailPart'
import { EmptyView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { CourierHealthBar } from '@/components/cards/CourierHealthBar'
import { VehicleSign } from '@/components/cards/DeliveryRouteCard'
import { joined, Way } from '@/components/cards/listing'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { RoutePoints } from '@/components/lists/RoutePoints'
import { PageGround } from '@/components/media/Picture'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderBlock } from '@/components/orders/OrderBlock'
import type { OrderButton } from '@/components/orders/OrderButtons'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { BlocksPage } from '@/components/orders/OrderPage'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { maskedPhone, maskedPlate } from '@/utils/contact'
import { Review, Shelf, TakedownModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSame, listOf, type Id } from '@/utils/values'
import type { CourierRoute, RoutePoint } from './CourierRoute'

/** A courier's trip: others ask about it here, and its courier takes it down. */
export default function TakeDeliveryRouteInfo({ id }: { id: Id }) {
  const { data: route, ...loading } = useLoad(() => DeliverOrderApi.routeInfo<CourierRoute>({ id }), [id], {
    onReturn: true,
  })
  useOrderChanges(loading.reload)
  const act = useAction()
  const ownId = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id ?? '')

  if (int(route.status) === Shelf.deleted) return <EmptyView style={styles.empty} />

  const chat = { fromType: ChatFromType.carrier, id: route.user_id, customData: route, infoShow: true }
  return (
    <View style={CommonStyles.container}>
      <BlocksPage {...loading}>
        <PageGround picture="/MoxCarpool/userBack.png" height={360} />
        <Text role="heading" style={[look.heading, styles.heading]}>
          捎货路线
          {int(route.examine_status) === Review.refused && (
            <Text style={styles.reason}>{`  审核拒绝：${route.examine_reason ?? ''}`}</Text>
          )}
        </Text>
        <OrderBlock>
          <View style={styles.trip}>
            <Text style={look.body}>出发时间：{route.set_out_time}</Text>
            <Way
              isWhole
              from={route.departure_address}
              to={route.destination_address}
              areas={[
                joined('-', route.departure_province, route.departure_city, route.departure_region),
                joined('-', route.destination_province, route.destination_city, route.destination_region),
              ]}
            >
              <VehicleSign type={route.car_type} />
            </Way>
            <View style={styles.facts}>
              <Facts
                facts={[
                  ['车型：', route.car_classify_name],
                  ['车牌号：', maskedPlate(route.plate_number)],
                  ['联系电话：', maskedPhone(route.phone)],
                ]}
              />
            </View>
            <CourierHealthBar content={route.health_log} />
          </View>
        </OrderBlock>
        <OrderBlock title="路线">
          <RoutePoints points={listOf(route.route_bu_way_list).map(pointOf)} />
        </OrderBlock>
      </BlocksPage>
      {loading.state === 'ready' &&
        (isSame(route.user_id, ownId) ? (
          <OrderActionBar order={route} order_id={id} buttons={ownButtons(route)} />
        ) : (
          <DetailBar
            buttons={[
              {
                title: '在线咨询',
                ground: color.orange,
                onPress: () => act(async () => (await askLogin()) && openChat(chat)),
              },
            ]}
          />
        ))}
      <TakedownButton id={id} module_type={TakedownModule.errandRoute} />
    </View>
  )
}

const button = (caption: string, status: number, reports: 'changed' | 'gone'): OrderButton<CourierRoute> => ({
  caption,
  active: reports === 'changed',
  run: ({ order_id }) => DeliverOrderApi.delRouteLine({ id: order_id, status }),
  reports,
})
const REMOVE = button('删除', Shelf.deleted, 'gone')
const TAKE_DOWN = button('下架', Shelf.off, 'changed')
const PUT_BACK = button('上架', Shelf.on, 'changed')

function ownButtons({ status, examine_status }: Partial<CourierRoute>) {
  if (int(examine_status) !== Review.approved) return [REMOVE]
  return [REMOVE, int(status) === Shelf.on ? TAKE_DOWN : PUT_BACK]
}

const pointOf = ({ address_info, province_name, city_name, region_name, road_info, lng, lat }: RoutePoint) => ({
  name: address_info,
  address: joined('-', province_name, city_name, region_name, road_info),
  lng,
  lat,
})

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'flex-start', paddingTop: SH(200), backgroundColor: color.white },
  heading: { marginHorizontal: SW(30), color: color.white },
  reason: { fontSize: look.body.fontSize },
  trip: { gap: SW(16) },
  facts: { padding: SW(20), borderRadius: SW(12), backgroundColor: color.inputBackground },
})
