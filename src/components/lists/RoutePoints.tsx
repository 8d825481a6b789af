/*
 * Draws the points of a journey as rows below each other, with a mark and a dashed line at the
 * left, and the texts and a map link beside them. `RoutePoints` works out from the position which
 * point is first or last, and `Point` chooses mark, line and spacing by that. Three points give a
 * big, a small and a big mark with two lines between; a single one is both ends and gets a big
 * mark without a line.
 */
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { DashLine } from '../basics/DashLine'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { MapLink } from './DeliveryOrderSection'

export interface RoutePoint {
  name?: string
  address?: string
  /** Leads to the map, where that is wanted and known. */
  lng?: Id
  /**
   * The map link needs both coordinates; with one of them missing or empty none is drawn.
   */
  lat?: Id
}

/** The places of a journey in the order of travel, its two ends larger than what lies between. */
export const RoutePoints = ({ points }: { points: RoutePoint[] }) =>
  points.map((point, place) => (
    <Point key={place} {...point} isFirst={place === 0} isLast={place === points.length - 1} />
  ))

const Point = ({ name, address, lng, lat, isFirst, isLast }: RoutePoint & { isFirst: boolean; isLast: boolean }) => (
  <View style={styles.point}>
    <View style={styles.line}>
      <View style={styles.dot}>
        {isFirst || isLast ? (
          <Icon picture="/common/pointBig.png" width={28} />
        ) : (
          <Icon picture="/common/pointSmall.png" width={18} />
        )}
      </View>
      {!isLast && <DashLine direction="vertical" />}
    </View>
    <View style={[styles.place, !isLast && styles.apart]}>
      <View style={styles.words}>
        <Text style={look.cardTitle}>{name}</Text>
        {!!address && <Text style={look.hint}>{address}</Text>}
      </View>
      {!!lng && !!lat && <MapLink lng={lng} lat={lat} />}
    </View>
  </View>
)

/**
 * `dot` has a fixed height, so marks of either size are centred at the same level. `apart` puts
 * the space between points inside the row, so the column with the dashed line spans it too.
 */
const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: SW(16) },
  line: { alignItems: 'center', width: SW(28) },
  dot: { justifyContent: 'center', height: SW(40) },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  apart: { paddingBottom: SW(30) },
  words: { flex: 1, gap: SW(4) },
})
