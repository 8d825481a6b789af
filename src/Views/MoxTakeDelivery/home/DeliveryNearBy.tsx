import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { MapNote, NoPosition } from '@/components/maps/MapNotes'
import { MarkerMapView, type Mark } from '@/components/maps/MarkerMapView'
import { useHasPosition } from '@/components/place/position'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { useAppState } from '@/store/useAppState'
import { AppEvents } from '@/utils/AppEvents'

interface NearCourier extends Pick<Mark, 'lat' | 'lng'> {
  username?: string
}

const icon = '/Phase2/delivery/driver.png'

/** The couriers around the user, whose position goes out with every request. Until they are known, that is marked. */
export default function DeliveryNearBy() {
  const hasPosition = useHasPosition()
  const { lat, long: lng } = useAppState(({ EventReducer }) => EventReducer.latLong)
  const couriers = useRows(() => DeliverOrderApi.nearbyCargoMan<NearCourier[]>(), [], { when: hasPosition })
  useAppEvent(AppEvents.REFRESH_ADDRESS, couriers.reload)

  if (!hasPosition) return <NoPosition />
  const markList: Mark[] =
    couriers.state === 'ready'
      ? couriers.data.map(({ username, ...at }) => ({ ...at, title: username }))
      : [{ lat, lng }]
  return (
    <View style={styles.map}>
      <MarkerMapView
        lat={lat}
        lng={lng}
        mapProperties={{ isMulitMark: true, markList: markList.map((mark) => ({ ...mark, icon })) }}
      />
      <MapNote {...couriers} none="附近暂无捎货员" />
    </View>
  )
}

const styles = StyleSheet.create({ map: { flex: 1 } })
