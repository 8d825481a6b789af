import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { color, look } from '@/styles'
import { EventStatus, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { ActivityLabel } from './ActivityLabel'
import { openActivityGoods, type ShopActivity } from './ShopActivity'

const STATES = new Map<number, string>([
  [EventStatus.toCome, '未开始'],
  [EventStatus.running, '进行中'],
  [EventStatus.over, '已结束'],
])
const REFUSED = '审核拒绝'

function stateOf({ examine_status, activity_status }: ShopActivity) {
  if (int(examine_status) === Review.approved) return STATES.get(int(activity_status))
  return int(examine_status) === Review.waiting ? '待审核' : REFUSED
}

interface Props {
  content: ShopActivity
  /** The `UserStatus` of the line whose goods the button opens. */
  type: Id
  /** Shows neither how it stands nor the button. */
  hideBtn?: boolean
  /** Of the button. */
  titleText?: string
}

/** An activity in a `CardList` of the shop that runs or joins it. */
export function ActivityCard({ content: activity, type, hideBtn, titleText = '管理商品' }: Props) {
  const state = stateOf(activity)
  return (
    <>
      <Line>
        <ActivityLabel activity_type={activity.activity_type} />
        <Cut style={look.cardTitle}>{activity.activity_name}</Cut>
        <Gap />
        {!hideBtn && (
          <Text style={[look.secondary, { flexShrink: 0 }, state === REFUSED && { color: color.orange }]}>{state}</Text>
        )}
      </Line>
      {!!activity.activity_desc && <Cut lines={2}>活动简介：{activity.activity_desc}</Cut>}
      <Cut>
        活动时间：{activity.start_time}—{activity.end_time}
      </Cut>
      <Cut>活动发起：{isOne(activity.activity_start_type) ? '平台' : '商家'}</Cut>
      <Line>
        <Cut>参与商品：{activity.shop_goods_num ?? 0}个</Cut>
        <Gap />
        {!hideBtn && <OutlinedPill title={titleText} onPress={() => openActivityGoods(activity, type)} />}
      </Line>
    </>
  )
}
