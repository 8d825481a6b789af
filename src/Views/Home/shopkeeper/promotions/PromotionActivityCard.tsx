import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FilledPill, OutlinedPill } from '@/components/buttons/small'
import { EventBadge } from '@/components/cards/EventCard'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { PromotionKind, PromotionStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { PromotionActivityEntry } from './Promotion'

interface Props {
  promotion: PromotionActivityEntry
  open(): void
  seeIncome(): void
  recommendJobs(): void
}

export function PromotionActivityCard({ promotion, open, seeIncome, recommendJobs }: Props) {
  const { activity_cover_pic: cover } = promotion
  const status = int(promotion.activity_status)
  const isForResumes = int(promotion.activity_type) === PromotionKind.resumes
  return (
    <View role="article" style={[card.frame, styles.card]}>
      <Pressable role="link" onPress={open}>
        {!!cover && <Photo uri={cover} style={styles.cover} />}
        <View style={[styles.words, !cover && styles.alone]}>
          <Text numberOfLines={2} style={[look.heading, styles.white]}>
            {promotion.activity_title}
          </Text>
          <Text style={[look.hint, styles.white]}>类型：{isForResumes ? '简历拉新' : '平台推广'}</Text>
          <Text style={[look.hint, styles.white]}>时间：{promotion.show_time_info}</Text>
        </View>
        <EventBadge {...BADGES.get(status)} />
      </Pressable>
      <Line style={styles.foot}>
        <Cut>
          推荐收益：<Text style={styles.income}>{promotion.recommend_income}</Text>
        </Cut>
        <Gap />
        <OutlinedPill title="收益详情" tint={color.textGrayColorFirst} onPress={seeIncome} />
        {status === PromotionStatus.running && !isForResumes && <FilledPill title="推荐职位" onPress={recommendJobs} />}
      </Line>
    </View>
  )
}

const BADGES = new Map<number, { text: string; ground: string }>([
  [PromotionStatus.unpaid, { text: '待支付', ground: color.themeColor }],
  [PromotionStatus.toCome, { text: '未开始', ground: color.themeColor }],
  [PromotionStatus.running, { text: '进行中', ground: color.themeColor }],
  [PromotionStatus.paused, { text: '已暂停', ground: color.drakGray }],
  [PromotionStatus.over, { text: '已结束', ground: color.drakGray }],
  [PromotionStatus.cancelled, { text: '已取消', ground: color.drakGray }],
])

const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: color.white },
  cover: { height: SW(400) },
  words: { position: 'absolute', bottom: 0, width: '100%', gap: SW(8), padding: SW(24), backgroundColor: '#00000080' },
  // Below the badge.
  alone: { position: 'relative', paddingTop: SW(64) },
  white: { color: color.white },
  foot: { gap: SW(16), padding: SW(24) },
  income: { color: color.orange, fontWeight: '700' },
})
