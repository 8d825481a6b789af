/*
 * Shows a map around one point, with either a single pin there or a list of marks. `pointOf` turns
 * each record's degrees into numbers first, and marks without a usable point are dropped. The
 * index of the pressed mark is the only state: it decides which `Pin` has its callout open, so at
 * most one does.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MapView } from '@/platform/MapView'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import type { Destination } from './mapApps'

export interface Mark extends Pick<Destination, 'lat' | 'lng'> {
  title?: string
  description?: string
  /** Left out: a red pin. */
  icon?: string
  /** In points. */
  iconWidth?: number
  /**
   * Left out, it equals `iconWidth`, so a width of 40 alone gives a square of 40.
   */
  iconHeight?: number
}

export interface MarkerMapProps extends Destination {
  title?: string
  /** Several marks in place of the one in the middle. The map shows them all. */
  mapProperties?: { isMulitMark?: boolean; markList?: Mark[] }
  showsZoomControls?: boolean
  scrollEnabled?: boolean
}

/** Records hold degrees as numbers or texts, or none at all. */
export function pointOf({ lat, lng }: Destination) {
  // A missing value becomes the text "undefined" and then NaN, as an empty text does. "30.2"
  // becomes 30.2.
  const [latitude, longitude] = [lat, lng].map((degrees) => parseFloat(String(degrees)))
  // NaN fails both comparisons, so this one test refuses unreadable degrees and those out of
  // range. A 0 is a valid degree and passes.
  return Math.abs(latitude) < 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : undefined
}

/** Where something is. It fills its box, which stays grey without a point. */
export function MarkerMapView({ lat, lng, title, address, mapProperties, ...map }: MarkerMapProps) {
  const hasMany = mapProperties?.isMulitMark
  // A single mark has index 0 and starts with its callout open; of several, none is open until one
  // is pressed. Read on the first render only.
  const [selected, setSelected] = useState(hasMany ? undefined : 0)
  const center = pointOf({ lat, lng })
  const marks = hasMany ? listOf(mapProperties.markList) : [{ lat, lng, title, description: address }]
  // `key` is the index before unusable marks are dropped. If the second of three has no point, the
  // others keep 0 and 2, and `selected` still fits them.
  const markers = marks.flatMap((mark, key) => {
    const point = pointOf(mark)
    return point
      ? { ...point, key, view: <Pin {...mark} isOpen={key === selected} />, onPress: () => setSelected(key) }
      : []
  })
  // The centre counts among the points to be shown although it has no marker of its own here.
  // Markers are cut down to their degrees, without view and handler. For a single mark the list
  // stays empty, and centre and zoom decide.
  const inView =
    hasMany && center ? [center, ...markers].map(({ latitude, longitude }) => ({ latitude, longitude })) : []
  return (
    <View style={styles.box}>
      {center && <MapView {...map} center={center} zoom={16} inView={inView} markers={markers} />}
    </View>
  )
}

const Pin = ({
  title,
  description,
  icon,
  iconWidth = SW(60),
  iconHeight = iconWidth,
  isOpen,
}: Mark & { isOpen: boolean }) => (
  <View style={styles.mark}>
    {isOpen && !!(title || description) && (
      <View style={styles.callout}>
        {!!title && (
          <Text numberOfLines={2} style={look.cardTitle}>
            {title}
          </Text>
        )}
        {!!description && (
          <Text numberOfLines={3} style={title ? look.secondary : look.body}>
            {description}
          </Text>
        )}
      </View>
    )}
    {icon ? (
      <Photo
        uri={icon}
        resizeMode="contain"
        style={{ width: iconWidth, height: iconHeight, backgroundColor: color.clear }}
      />
    ) : (
      <View style={styles.pin}>
        <View style={styles.eye} />
      </View>
    )}
  </View>
)

/**
 * Turned by 45 degrees, the sharp corner of the 52 wide pin points straight down. Half the
 * diagonal is about 36.8 against half a side of 26, so the tip reaches some 10.8 below the layout
 * box, which the bottom margin of 10 nearly makes up for.
 */
const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: '#ddd' },
  mark: { alignItems: 'center', gap: SW(12) },
  callout: {
    maxWidth: SW(480),
    paddingHorizontal: SW(24),
    paddingVertical: SW(14),
    borderRadius: SW(12),
    backgroundColor: color.white,
    boxShadow: '0 1px 6px #0003',
  },
  // A drop: a disc with one sharp corner, turned so that this touches the point.
  pin: {
    width: SW(52),
    height: SW(52),
    marginBottom: SW(10),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SW(26),
    borderBottomRightRadius: 0,
    backgroundColor: color.red,
    transform: [{ rotate: '45deg' }],
  },
  eye: { width: SW(20), height: SW(20), borderRadius: SW(10), backgroundColor: color.white },
})
