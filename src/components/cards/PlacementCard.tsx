/*
 * Lays out the facts of a bought place in a list: the name and position, then the days and the
 * total sum, then the date it ends. It returns a bare fragment, so the frame, the spacing and any
 * press are up to the parent.
 */
import { StyleSheet } from 'react-native'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Cut, Gap, Line } from './listing'

/** A place at the top of a list that somebody has bought. */
export interface Placement {
  /**
   * Printed directly before `position_place` with nothing between, so a separator would have to be
   * part of that text.
   */
  position: Id
  /** Stands after it. */
  position_place?: string
  total_days: Id
  /** In yuan. */
  total_money: Id
  /**
   * Shown as it comes, so it must already be formatted for reading.
   */
  end_time: string
}

/** `name` is that of what was placed there. */
export const PlacementCard = ({ placement, name }: { placement: Placement; name: string }) => (
  <>
    <Line style={styles.head}>
      <Cut lines={3} style={look.cardTitle}>
        {name}
      </Cut>
      <Gap />
      <Text style={[look.secondary, styles.position]}>
        位置：
        <Text style={styles.place}>
          {placement.position}
          {placement.position_place}
        </Text>
      </Text>
    </Line>
    <Line>
      <Text style={look.secondary}>置顶：{placement.total_days}天</Text>
      <Gap />
      <Text style={look.secondary}>
        总金额：<Text style={styles.money}>{placement.total_money}</Text>元
      </Text>
    </Line>
    <Text style={look.hint}>下架日期：{placement.end_time}</Text>
  </>
)

/**
 * The name may take three lines, so `head` aligns its row to the top and the position stays level
 * with the first. `flexShrink: 0` keeps the position whole while the name gives way.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', columnGap: SW(20) },
  position: { flexShrink: 0 },
  place: { fontSize: ST(28), fontWeight: '700', color: color.themeColor },
  money: { color: color.orange, fontWeight: '700' },
})
