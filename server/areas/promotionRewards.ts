// What a promotion brings to whoever recommends the job line.
import { HomeApi } from '@/api/HomeApi'
import { IncomeState, RewardState } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser } from '../answers'
import { centsOf, sumOf, yuanText } from '../money'
import { notify } from '../state/notices'
import { DEEDS, deedsFor, quotaOf, rewardOf, type DeedKind } from '../state/promotionRewards'
import { mostCents, promotionById } from '../records/promotions'
import { contactIdOf, jobRecord } from '../records/jobs'
import { agoText, isWithinDays } from '../records/lists'
import { authorRecord } from '../records/people'
import { byId, region } from '../region'
import { incomesOf } from '../state/wallet'

const kindsIn = ({ rewards }: ReturnType<typeof promotionById>) => Object.keys(rewards) as DeedKind[]

const numberOf = (kind: DeedKind) => Object.keys(DEEDS).indexOf(kind) + 1

serve(HomeApi.getJoinJobList, ({ page, limit, activity_id, keywords = '' }) => {
  const promotion = promotionById(activity_id)
  const jobs = (promotion.job_ids ?? []).map((id, at) => {
    const job = byId(region.jobs, id)
    return {
      ...jobRecord(job),
      user_name: byId(region.people, contactIdOf(job)).nickname,
      sort: at === 0 ? 1 : 2,
      predict_income_money: yuanText(mostCents(promotion)),
      share_link_id: 0,
    }
  })
  const found = jobs.filter(({ job_name, company_name }) => `${job_name} ${company_name}`.includes(keywords.trim()))
  return pageOf(found, page, limit)
})

serveUser(HomeApi.incomeInfo, ({ activity_id }, user) => {
  const promotion = promotionById(activity_id)
  const incomes = incomesOf(user).filter(
    (income) => income.activity_id === promotion.id && income.state !== IncomeState.refunded,
  )
  return {
    total_income: yuanText(sumOf(incomes, ({ cents }) => cents)),
    ...Object.fromEntries(kindsIn(promotion).map((kind) => [kind, quotaOf(user, promotion, kind)])),
    user_active_reward: (promotion.active ?? []).map(({ days, money }) => ({ num: days, money })),
  }
})

serveUser(HomeApi.getTypeNumInfo, ({ activity_id }) => [
  { id: 0, title: '全部' },
  ...kindsIn(promotionById(activity_id)).map((kind) => ({ id: numberOf(kind), title: DEEDS[kind] })),
])

const { earned, waiting, quotaUsedUp, doneTooOften, promotionOver, resumeIncomplete, resumeInReview, resumeRefused } =
  RewardState

/** By `income_type`. Any other asks for all. */
const STATES = new Map([
  ['1', [earned]],
  ['2', [waiting, resumeIncomplete, resumeInReview]],
  ['3', [quotaUsedUp, doneTooOften, promotionOver, resumeRefused]],
])
/** By `time_info`. */
const DAYS = new Map([
  ['1', 7],
  ['2', 15],
  ['3', 30],
])

/** Without one, the newest come first. */
const Order = { oldest: '1', leastMoney: '3', mostMoney: '4' }

serveUser(HomeApi.incomeList, ({ page, limit, activity_id, keywords = '', ...asked }, user) => {
  const promotion = promotionById(activity_id)
  const rows = deedsFor(user, promotion)
    .filter(({ state }) => STATES.get(asked.income_type)?.includes(state) ?? true)
    .filter(({ kind }) => !Number(asked.type) || numberOf(kind) === Number(asked.type))
    .filter(({ at }) => isWithinDays(at, DAYS.get(asked.time_info) ?? Infinity))
    .map((deed) => ({ ...deed, money: rewardOf(promotion, deed.kind)[0], ...authorRecord(deed.user_id) }))
    .filter(({ user_name }) => user_name.includes(keywords.trim()))
  if (asked.order === Order.oldest) rows.reverse()
  if (asked.order === Order.leastMoney) rows.sort((a, b) => a.money - b.money)
  if (asked.order === Order.mostMoney) rows.sort((a, b) => b.money - a.money)
  const list = rows.map(({ id, kind, state, ratio, at, isReminded, money, user_name, user_pic }) => ({
    id,
    user_pic,
    username: user_name,
    title: DEEDS[kind],
    is_reward: state,
    predict_reward_money: yuanText(centsOf(money)),
    completion_ratio: ratio,
    log_time_info: agoText(at),
    resume_examine_reason: state === resumeRefused ? '工作经历不完整，请补充最近一份工作的起止时间' : '',
    is_remind: isReminded ? 1 : 2,
  }))
  return pageOf(list, page, limit)
})

serveUser(HomeApi.remind, ({ log_id }, user) => {
  const deed = byId(
    region.promotions.flatMap((promotion) => deedsFor(user, promotion)),
    log_id,
  )
  if (deed.state !== resumeIncomplete) throw new Refusal(2000, '对方的简历已经完善')
  if (deed.isReminded) throw new Refusal(2000, '已经提醒过了')
  deed.isReminded = true
  notify({
    module: 'jobs',
    person_id: deed.user_id,
    title: '完善简历',
    text: `${user.nickname}提醒您：简历再补几行，就能参加“${deed.promotion.name}”了。`,
    to: { line: '招聘' },
  })
})
