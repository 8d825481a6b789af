/*
 * Draws the small coloured label that tells whether a fair is to come, running or over. The status
 * is looked up in a table that holds a text and a ground colour for each.
 */
import { StyleSheet } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { FairStatus, type Fair } from '../../../components/links/jobFairs'
import { color } from '../../../styles'
import { ST, SW } from '../../../utils/ScreenUtils'
import { int } from '../../../utils/values'

const BADGES: Record<number, { text: string; ground: string }> = {
  [FairStatus.toCome]: { text: '预定中', ground: color.themeColor },
  [FairStatus.running]: { text: '已开始', ground: color.blue_2 },
  [FairStatus.over]: { text: '已结束', ground: color.drakGray },
}

/** In the corner of a fair's picture. */
export function FairBadge({ jobFair_status }: Pick<Fair, 'jobFair_status'>) {
  // The table has numeric keys, hence `int`. A status it lacks gives undefined, and no badge is
  // drawn.
  const badge = BADGES[int(jobFair_status)]
  return badge && <Text style={[styles.badge, { backgroundColor: badge.ground }]}>{badge.text}</Text>
}

/**
 * No offsets are set, so the parent has to place the badge at its top left for the one rounded
 * corner to point into the picture.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    borderBottomRightRadius: SW(16),
    paddingHorizontal: SW(20),
    overflow: 'hidden',
    fontSize: ST(24),
    lineHeight: ST(48),
    fontWeight: '700',
    color: color.white,
  },
})
