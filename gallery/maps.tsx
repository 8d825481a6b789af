/*
 * Shows the maps of the app and the button that leads to a map app. Places come in two forms:
 * `MapView` takes numbers named `latitude` and `longitude`, while the records for the other two
 * components say `lat` and `lng`. The state holds what a map reports, for the line of text beneath
 * it, and which second place is shown.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { MapAppNavigator as Navigator } from '@/components/maps/MapAppNavigator'
import { MarkerMapView as MarkerMap } from '@/components/maps/MarkerMapView'
import type { LatLng } from '@/platform/location/types'
import { MapView as Map } from '@/platform/MapView'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/**
 * The position is in strings here and in numbers in `courier`; the marked list below mixes both.
 */
const estate = { lat: '30.24158', lng: '112.85472', address: '稻香路66号' }
const courier = { lat: 30.2425, lng: 112.8525, title: '捎货员', icon: '/Phase2/delivery/driver.png' }

export function MapView() {
  const [told, setTold] = useState('拖动或点击地图')
  // Called with a word, it returns the handler, so press and move share one format. Longitude is
  // written first: the starting centre would read '112.850,30.240'.
  const tell = (what: string) => (point: LatLng) =>
    setTold(`${what} ${point.longitude.toFixed(3)},${point.latitude.toFixed(3)}`)
  return (
    <View style={styles.map}>
      <Map center={{ latitude: 30.24, longitude: 112.85 }} zoom={12} onPress={tell('点击')} onMoved={tell('中心')} />
      <Text style={[look.hint, styles.line]}>{told}</Text>
    </View>
  )
}

export function MapInView() {
  const [isFar, setIsFar] = useState(false)
  const [zoom, setZoom] = useState(0)
  // The first place stays and is also the centre. The second lies 0.004 degrees off when near, and
  // 0.082 by 0.095 when far, so the map has to zoom out to hold both.
  const places = [
    { latitude: 30.242, longitude: 112.855 },
    isFar ? { latitude: 30.16, longitude: 112.95 } : { latitude: 30.246, longitude: 112.851 },
  ]
  // The key is the position in the array, so the second marker keeps its key when its place
  // changes.
  const markers = places.map((place, key) => ({ ...place, key, view: <Text style={look.heading}>▼</Text> }))
  return (
    <View style={styles.map}>
      <Map center={places[0]} zoom={12} markers={markers} inView={places} onZoom={setZoom} />
      <Text role="button" style={[look.link, styles.line]} onPress={() => setIsFar(!isFar)}>
        {isFar ? '看近处' : '看远处'} {zoom.toFixed(1)}
      </Text>
    </View>
  )
}

/**
 * Three ways to call it: one place as props, two places in a `markList`, and no place at all. The
 * array never changes, so the index can be the key.
 */
export const MarkerMapView = () =>
  [
    { ...estate, title: '青禾雅苑', scrollEnabled: false, showsZoomControls: false },
    { ...estate, mapProperties: { isMulitMark: true, markList: [estate, courier] } },
    {},
  ].map((map, i) => (
    <View key={i} style={styles.map}>
      <MarkerMap {...map} />
    </View>
  ))

/** With "?apps=amap" in the address the app is installed. */
export const MapAppNavigator = () => (
  <View style={styles.line}>
    <Navigator title="青禾雅苑 稻香路66号" info={{ ...estate, address_info: '' }} />
  </View>
)

const styles = StyleSheet.create({
  map: { height: SH(480), marginBottom: SH(20) },
  line: { padding: SW(30) },
})
