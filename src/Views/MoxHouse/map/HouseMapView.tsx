/*
 * Draws rows as bubbles on a map and reports which one is tapped. Rows become places with
 * coordinates, spread moves these apart for the current zoom level, and the map gets the result as
 * markers. The true places, not the moved ones, decide what has to be in view.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import type { Destination } from '@/components/maps/mapApps'
import { pointOf } from '@/components/maps/MarkerMapView'
import { Icon } from '@/components/media/Picture'
import type { LatLng } from '@/platform/location/types'
import { MapView } from '@/platform/MapView'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { spread } from './spread'

/** A town with the number of its homes, or an estate with their price. */
export interface MapRow extends Destination {
  township_name?: string
  total_num?: Id
  residential_quarters?: string
  average_price?: Id
}

interface Props {
  /** Where it begins. */
  start: LatLng
  markerList: MapRow[]
  handleSelect(row: MapRow): void
  handleClickMap(): void
}

/** A map that moves to show all its rows, and to the one that is tapped. */
export function HouseMapView({ start, markerList, handleSelect, handleClickMap }: Props) {
  // The start counts for the first render only; after that a tap on a marker moves the centre.
  const [center, setCenter] = useState(start)
  // In steps: a pinch would lay the markers out anew in every frame.
  const [level, setLevel] = useState(12)
  // Rows without a usable point are left out. The memo keeps the array the same between renders,
  // as both the spreading and inView take it.
  const places = useMemo(
    () =>
      markerList.flatMap((row) => {
        const point = pointOf(row)
        return point ? { ...point, row } : []
      }),
    [markerList],
  )
  // A bubble is 200 by 140, so 208 leaves a gap of 8 aside, while 128 lets the tips overlap by 12.
  // The level goes in quarters, rounded down: a zoom of 12.6 gives 12.5, and the markers stay put
  // until 12.75.
  const markers = useMemo(() => spread(places, level, SW(208), SW(128)), [places, level])

  return (
    <MapView
      center={center}
      zoom={12}
      inView={places}
      onZoom={(zoom) => setLevel(Math.floor(zoom * 4) / 4)}
      markers={markers.map(({ row, ...point }, key) => ({
        ...point,
        key,
        view: <Bubble {...row} />,
        // Here point is the moved place, so the map centres on the bubble as it was seen and not
        // on the row's true coordinates.
        onPress() {
          setCenter(point)
          handleSelect(row)
        },
      }))}
      showsZoomControls={false}
      onPress={handleClickMap}
    />
  )
}

/**
 * A price goes before a count. A count of 0 still reads 0套, since only undefined leaves the line
 * empty.
 */
const Bubble = ({ township_name, residential_quarters, total_num, average_price }: MapRow) => (
  <View style={styles.bubble}>
    <Icon picture="/MoxHouse/mapHouse/qipao.png" width={200} height={140} style={StyleSheet.absoluteFill} />
    <Text numberOfLines={2} style={[look.secondary, styles.name]}>
      {township_name || residential_quarters}
    </Text>
    <Text numberOfLines={1} style={[look.time, styles.count]}>
      {average_price || (total_num !== undefined && `${total_num}套`)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  bubble: {
    width: SW(200),
    height: SW(140),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SW(12),
    paddingBottom: SW(20), // the tip
  },
  name: { color: color.white, fontWeight: '700', lineHeight: ST(30), textAlign: 'center' },
  count: { color: color.white, lineHeight: ST(28) },
})
