import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { OutlinedPill, SmallButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { useLoad } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'

/** How often a deed can still be rewarded. */
interface Quota {
  today_num?: Id
  surplus_num?: Id
  total_num?: Id
}

/** What an activity has brought the user, and what it can still bring. */
export interface PromotionIncome {
  total_income?: Id
  // Of an activity for jobs
  share_job_send_resume?: Quota
  share_job_inviting_interviews?: Quota
  // Of one for résumés
  create_resume?: Quota
  send_resume?: Quota
  inviting_interviews?: Quota
  join_wechat_crowd?: Quota
  add_wechat_customer?: Quota
  /** For so many days (`num`) on which the invited use the app. */
  user_active_reward?: { num: Id; money: Id }[]
}

export const usePromotionIncome = (activity_id?: Id) =>
  useLoad(() => HomeApi.incomeInfo<PromotionIncome>({ activity_id }), [activity_id], { onReturn: true })

export type Income = ReturnType<typeof usePromotionIncome>

const JOB_REWARDS = [
  ['推荐职位获得奖励', 'share_job_send_resume'],
  ['求职者被邀请面试', 'share_job_inviting_interviews'],
] as const

/** How often recommending the activity's jobs can still be rewarded. */
export function JobRewards({ income: { data, state, page } }: { income: Income }) {
  if (state === 'failed') return <FailedView isSmall {...page} style={styles.panel} />
  const isKnown = state === 'ready'
  return (
    <View style={styles.panel}>
      {JOB_REWARDS.map(([title, kind]) => {
        const { today_num, surplus_num, total_num } = data[kind] ?? {}
        return (
          <View key={kind} style={styles.row}>
            <Text style={[styles.title, styles.deed]}>{title}</Text>
            <Text style={[look.time, styles.today]}>
              今日剩余次数：<Text style={styles.count}>{isKnown && (today_num || 0)}</Text>
            </Text>
            <Text style={[look.time, styles.all]}>
              可获得总次数：
              <Text style={styles.count}>{isKnown && (int(surplus_num) ? `${surplus_num}/${total_num}` : '0/0')}</Text>
            </Text>
          </View>
        )
      })}
    </View>
  )
}

const RESUME_REWARDS = [
  ['初次创建全职简历', 'create_resume'],
  ['投递简历', 'send_resume'],
  ['被邀请面试', 'inviting_interviews'],
  // These two have each other's names on the wire.
  ['首次添加客服微信', 'join_wechat_crowd'],
  ['首次加入企业微信群', 'add_wechat_customer'],
] as const

/** So many rewards show until the panel is opened. */
const SHOWN = 2

/** What bringing people with a résumé is rewarded for. */
export function ResumeRewards({ income: { data, state, page }, isOpen }: { income: Income; isOpen: boolean }) {
  if (state === 'failed') return <FailedView isSmall {...page} style={styles.panel} />
  const rewards = [
    ...RESUME_REWARDS.map(([title, kind]) => (
      <Line key={kind}>
        <Cut style={styles.title}>{title}</Cut>
        <Gap />
        <Text style={look.hint}>
          今日剩余奖励次数：<Text style={styles.count}>{data[kind]?.today_num}</Text>
        </Text>
      </Line>
    )),
    ...listOf(data.user_active_reward).map(({ num, money }) => (
      <Line key={`${num}天`}>
        <Cut>
          新人活动时间内累计活跃<Text style={styles.title}>{num}天</Text>
        </Cut>
        <Gap />
        <Text style={look.hint}>
          奖励 <Text style={styles.count}>￥{money}</Text> 元
        </Text>
      </Line>
    )),
  ]
  return <View style={styles.panel}>{isOpen ? rewards : rewards.slice(0, SHOWN)}</View>
}

/** Among other words. */
export const Sum = ({ children }: { children: ReactNode }) => <Text style={styles.sum}>{children}</Text>

/** All that the activity has earned the user, and what to do about it. */
export const TotalIncome = ({ income: { data, state }, goOn }: { income: Income; goOn(): void }) => (
  <Line style={styles.total}>
    <Cut>累计收益：{state === 'ready' && <Sum>￥{data.total_income || 0}</Sum>}</Cut>
    <SmallButton onPress={() => NavigationService.navigate('Withdrawal')}>
      <Text style={styles.link}>我要提现</Text>
    </SmallButton>
    <Gap />
    <OutlinedPill title="继续推荐" onPress={goOn} />
  </Line>
)

const styles = StyleSheet.create({
  panel: { gap: SW(16), padding: SW(30), backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: SW(12) },
  title: { ...look.secondary, color: color.textGrayColor, fontWeight: '700' },
  deed: { flex: 31 },
  today: { flex: 28 },
  all: { flex: 39 },
  count: { fontSize: look.hint.fontSize, color: color.orange },
  total: { columnGap: SW(20), paddingHorizontal: SW(30), paddingBottom: SW(24) },
  sum: { ...look.price, fontSize: look.body.fontSize },
  link: { ...look.secondary, color: color.themeColor, textDecorationLine: 'underline' },
})
