/*
 * Lists the users brought to an activity, with their reward, the state of their résumé and a
 * reminder for those who have not completed it. The tabs and the search held here are joined with
 * the caller's filter in one request, and a change to either makes a new list. The income is
 * loaded apart from the list and handed to the caller's `top`, which draws it as the header.
 * Pulling down renews both, while a reminder renews only the list.
 */
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList, tabsOf } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { Avatar, Cut, Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { RewardState } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Sum, usePromotionIncome, type Income } from './rewards'

interface InvitedUser {
  /** Of the invitation. */
  id: Id
  user_pic?: string
  username?: string
  /** What they did. */
  title?: string
  /** A `RewardState`. */
  is_reward?: Id
  predict_reward_money?: Id
  /** Of their résumé, in per cent. */
  completion_ratio?: Id
  log_time_info?: string
  /** Why their résumé was refused. */
  resume_examine_reason?: string
  /** 1 has been reminded, 2 not yet. */
  is_remind?: Id
}

/**
 * States missing here, such as `earned`, add no words: the lookup gives undefined, which React
 * draws as nothing.
 */
const STATES = new Map([
  [RewardState.quotaUsedUp, '奖励次数超出活动上线'],
  [RewardState.doneTooOften, '用户可参与次数超出上限'],
  [RewardState.promotionOver, '活动已结束'],
  [RewardState.resumeIncomplete, '简历待完善'],
  [RewardState.resumeInReview, '简历待审核'],
  [RewardState.resumeRefused, '简历审核未通过'],
])
/**
 * For these the income line is left out. An incomplete résumé or one in review is not among them,
 * so its expected income stays visible.
 */
const WITHOUT_REWARD = [
  RewardState.quotaUsedUp,
  RewardState.doneTooOften,
  RewardState.promotionOver,
  RewardState.resumeRefused,
]

/**
 * The place of a tab is also the `income_type` that is sent: 0 for all, 1 for obtained, 2 for
 * awaited, 3 for the rest. Reordering the names would therefore change what each tab asks for.
 */
const INCOMES = tabsOf('全部', '已获取收益', '待获取收益', '其他')

interface Props {
  activity_id?: Id
  /** Above all that narrows the list. */
  top?(income: Income): ReactElement
  /** What narrows it further, and what that sends. */
  bar?: ReactElement
  /**
   * Only `fields` is sent. The object as a whole is a dependency of the list, so callers should
   * keep the same one between renders and pass a new one only to ask anew.
   */
  filter?: { fields: Partial<Record<'type' | 'order' | 'time_info', unknown>>; turn: number }
}

/** Whom the user has brought to an activity, and what that earns. */
export function InvitedUsers({ activity_id, top, bar, filter }: Props) {
  const act = useAction()
  const income = usePromotionIncome(activity_id)
  const [own, change] = useFilter<{ income_type: number; keywords?: string }>({ income_type: 0 })
  // The fields held here are spread last, so they would win over a caller's field of the same
  // name. `activity_id` can be undefined, as the prop is optional.
  const users = usePagedList(
    (page, limit) => HomeApi.incomeList<InvitedUser[]>({ page, limit, activity_id, ...filter?.fields, ...own.fields }),
    [activity_id, filter, own],
    { id: 'id' },
  )
  // Refused or unanswered, it may have been done already, or be needed no more.
  const remind = ({ id }: InvitedUser) =>
    act(
      () => HomeApi.remind({ log_id: id }).finally(users.refresh),
      () => toast('提醒成功'),
    )
  // Passed after the spread of `users`, so it is what a pull runs. Restarting the list alone would
  // leave an old income above new rows.
  function restart() {
    income.reload()
    users.restart()
  }

  // Buttons are drawn for an incomplete résumé alone; for any other state `drawButtons` gives
  // false. Once `is_remind` is 1, a plain note takes the place of the reminder button, so the same
  // user is not reminded again from here.
  return (
    <CardList
      {...users}
      _onRefresh={restart}
      ListHeaderComponent={top?.(income)}
      bar={
        <>
          <TopTabList
            TopTabList={INCOMES}
            activeIndex={own.fields.income_type}
            handleClick={(income_type) => change({ income_type })}
          />
          <SearchBar searchTo={(keywords) => change({ keywords })} />
          {bar}
        </>
      }
      draw={(user) => <InvitedUserRow {...user} />}
      drawButtons={(user) =>
        int(user.is_reward) === RewardState.resumeIncomplete && (
          <>
            <Cut lines={2} style={styles.warning}>
              简历完善度80%以上方可参与奖励活动
            </Cut>
            <Gap />
            {isOne(user.is_remind) ? (
              <Text style={look.hint}>已提醒</Text>
            ) : (
              <OutlinedPill title="提醒Ta完善" onPress={() => remind(user)} />
            )}
          </>
        )
      }
    />
  )
}

function InvitedUserRow(user: InvitedUser) {
  // Made a number once, because `includes`, `===` and the Map lookup below all compare strictly
  // and an `Id` may come as text.
  const state = int(user.is_reward)
  return (
    <>
      <Line>
        <Avatar uri={user.user_pic} />
        <Cut style={look.cardTitle}>{user.username}</Cut>
        <Gap />
        <Cut>{user.title}</Cut>
      </Line>
      {!WITHOUT_REWARD.includes(state) && (
        <Text style={look.secondary}>
          {state === RewardState.earned ? '获得推荐收益' : '预计收益'}:<Sum>{user.predict_reward_money}</Sum>
        </Text>
      )}
      <Text style={styles.warning}>
        简历完善度:{user.completion_ratio}% {STATES.get(state)}
      </Text>
      <Text style={look.time}>{user.log_time_info}</Text>
      {state === RewardState.resumeRefused && (
        <Text style={[look.hint, styles.reason]}>未通过原因:{user.resume_examine_reason}</Text>
      )}
    </>
  )
}

/**
 * In `warning` the colour follows the spread, so that red replaces any colour of the hint.
 */
const styles = StyleSheet.create({
  reason: { paddingTop: SW(14), borderTopWidth: SW(1), borderColor: color.borderBottomColor },
  warning: { ...look.hint, color: color.red },
})
