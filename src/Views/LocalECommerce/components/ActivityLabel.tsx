import { StyleSheet } from 'react-native'
import { ACTIVITY_BADGES } from '@/components/cards/goods/parts'
import { Tag } from '@/components/cards/listing'
import { color } from '@/styles'
import { GoodsActivity } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

const GROUNDS = new Map<number, string>([
  [GoodsActivity.presale, color.blue],
  [GoodsActivity.seckill, color.orange],
  [GoodsActivity.promotion, color.yellow],
  [GoodsActivity.crowdfunding, color.themeColor],
])

/** The name and the colour of an `activity_type`, for a `Badge` on goods; nothing for goods without an activity. */
export function activityBadge(activity_type?: Id) {
  const kind = int(activity_type)
  const text = ACTIVITY_BADGES.get(kind)?.text
  return text ? { text, ground: GROUNDS.get(kind)! } : undefined
}

/** Of an activity itself: there the last two kinds have each other's colour. */
const SWAPPED = new Map<number, number>([
  [GoodsActivity.promotion, GoodsActivity.crowdfunding],
  [GoodsActivity.crowdfunding, GoodsActivity.promotion],
])

interface Props {
  activity_type?: Id
  /** Above goods that take part. */
  onGoods?: boolean
}

/** What kind of activity it is, before its name. */
export function ActivityLabel({ activity_type, onGoods }: Props) {
  const badge = activityBadge(activity_type)
  if (!badge) return null
  const kind = int(activity_type)
  const ground = onGoods ? badge.ground : GROUNDS.get(SWAPPED.get(kind) ?? kind)
  return <Tag style={[styles.label, { backgroundColor: ground }]}>{badge.text}</Tag>
}

const styles = StyleSheet.create({ label: { color: color.white } })
