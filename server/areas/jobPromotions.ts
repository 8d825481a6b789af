// Employers pay whoever recommends one of their jobs, out of a budget that they leave with the platform.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PromotionStatus } from '@/utils/numberings'
import { needed, pageOf, Refusal, serveUser } from '../answers'
import { now } from '../clock'
import { centsOf, yuanText } from '../money'
import { charge, payBack } from '../state/payments'
import { countDeed, rewardOf } from '../state/promotionRewards'
import { promotionStatus, type Promotion } from '../records/promotions'
import { numberOf } from '../records/forms'
import { openJobsOf } from '../records/jobs'
import { DELETED, isThere } from '../records/lists'
import { approvedFirmOf } from '../state/recruiters'
import { atNow, byId, fromPhone, idsAfter, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { timesJobShared } from './share'

/**
 * The deed that is rewarded here. It keys the entry in a promotion's `rewards`, and rewardOf and
 * countDeed look it up by the same key, so all three must agree.
 */
const DEED = 'share_job_send_resume'
const nextId = idsAfter(region.promotions)

/** In yuan, and how often one person is rewarded in a day. */
const RULES = { num: 5, activity_firm_min_budget: 50, activity_firm_max_budget: 5000 }

/**
 * Promotions belong to the firm and not to the person. Deleted ones stay in region.promotions and
 * are left out here, which hides them from every handler below that looks one up.
 */
const ownPromotions = (user: User) => {
  const { id } = approvedFirmOf(user)
  return region.promotions.filter((one) => one.firm_id === id && isThere(one))
}
const own = (user: User, id: string) => byId(ownPromotions(user), id)

/** What WeChat takes of a budget. */
const feeOf = (cents: number) => Math.ceil(cents * 0.006)

/**
 * A promotion made here carries exactly one job, though the field is a list.
 */
const jobOf = ({ job_ids = [] }: Promotion) => byId(region.jobs, job_ids[0])

/** The order by which a promotion is paid for has an id of its own. */
const orderIdOf = ({ id }: Promotion) => 10 * id + 7
/**
 * Payment and refund find each other by this key, so charge and payBack must both be given it
 * unchanged.
 */
const billKeyOf = ({ id }: Promotion) => `promotion ${id}`

/**
 * Builds what both the list and the detail show. Nothing of it is stored: status, counts and the
 * remaining money are worked out anew at each call from the promotion and its counted deeds.
 */
function promotionRecord(promotion: Promotion) {
  const [money, perDay] = rewardOf(promotion, DEED)
  const { done, paid } = countDeed(promotion, DEED)
  const budget = centsOf(promotion.budget ?? 0)
  // Reckoned in cents to keep fractions of a yuan exact. With a budget of 50, a reward of 30 and
  // one paid deed: 5000 - 30 - 3000 = 1970, shown as 19.70. It is `paid` that counts here and not
  // `done`, since resumes go on arriving after the money has run out. A cancelled promotion shows
  // 0 because its budget goes back.
  const left = promotion.state === 'cancelled' ? 0 : budget - feeOf(budget) - paid * centsOf(money)
  return {
    id: promotion.id,
    order_id: orderIdOf(promotion),
    activity_title: promotion.name,
    activity_status: promotionStatus(promotion),
    share_job_num: timesJobShared(jobOf(promotion).id, timeOf(promotion.starts_at), timeOf(promotion.ends_at)),
    receive_resume_num: done,
    share_job_send_resume_shopkeeper_day_num: perDay,
    activity_budget: yuanText(budget),
    surplus_money: yuanText(left),
    share_job_send_resume_money: yuanText(centsOf(money)),
    show_money: yuanText(budget),
    start_time: timeText(timeOf(promotion.starts_at)).slice(0, 16),
    end_time: timeText(timeOf(promotion.ends_at)).slice(0, 16),
    end_reason: promotion.reason ?? '活动到期',
    cancel_reason: promotion.reason ?? '',
    job_id: jobOf(promotion).id,
    job_name: jobOf(promotion).title,
  }
}
type Row = ReturnType<typeof promotionRecord>

/** By what the list can be sorted: up with the odd `order` of each, down with the even one. */
const SORTS: ((row: Row) => number)[] = [
  ({ activity_status }) => activity_status,
  ({ activity_budget }) => Number(activity_budget),
  ({ surplus_money }) => Number(surplus_money),
  ({ receive_resume_num }) => receive_resume_num,
]

// New promotions are pushed at the end, so reversing puts the newest first. That order stands when
// no valid `order` is sent, and it also settles ties, because sort is stable.
serveUser(RecruitmentApi.promotionActivityList, ({ page, limit, keywords = '', order }, user) => {
  const rows = ownPromotions(user)
    .map(promotionRecord)
    .filter(({ activity_title }) => activity_title.includes(keywords.trim()))
    .reverse()
  // Order 3 gives place 2, hence SORTS[1], the budget, upwards; order 4 gives place 3, the same
  // column downwards. A missing order gives NaN, which fails the test below. The test for 0 or
  // more is needed because at() counts negative places from the end, so order 0 would otherwise
  // sort by the last column.
  const place = Number(order) - 1
  const valueOf = SORTS.at(Math.floor(place / 2))
  if (place >= 0 && valueOf) rows.sort((a, b) => (valueOf(a) - valueOf(b)) * (place % 2 ? -1 : 1))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.promotionActivityDetail, ({ activity_id }, user) => promotionRecord(own(user, activity_id)))

serveUser(RecruitmentApi.activityRuleInfo1, () => RULES)

// Quotes the fee while the employer is still typing, with the same feeOf that the budget is later
// reckoned with. For 100 yuan the fee is 0.60 and 99.40 remain. Text that is no number counts as
// 0, and the amount is then a plain 0 instead of a text.
serveUser(RecruitmentApi.getPayMoneyInfoJob, ({ money }) => {
  const cents = centsOf(Number(money) || 0)
  return { handling_fee: `${yuanText(feeOf(cents))}元`, order_amount: cents ? yuanText(cents - feeOf(cents)) : 0 }
})

type Sent = Record<'start_time' | 'end_time' | 'activity_budget' | 'send_resume_money' | 'job_ids', string>

/**
 * Checks the form and turns it into the fields of a promotion, for adding and editing alike. It
 * changes nothing itself and throws at the first thing wrong, so a refused form leaves no trace in
 * the region.
 */
function factsIn(form: Sent, user: User) {
  const firm = approvedFirmOf(user)
  // Looked up among the open jobs of the user's own firm, so another firm's job can't be promoted.
  const job = byId(openJobsOf(firm), needed(form.job_ids, '请选择岗位'))
  const budget = numberOf(form, 'activity_budget', '推广预算')
  const { activity_firm_min_budget, activity_firm_max_budget } = RULES
  // Both limits are themselves allowed: 50 and 5000 pass, 49 doesn't.
  if (budget < activity_firm_min_budget || budget > activity_firm_max_budget)
    throw new Refusal(2000, `推广预算应在${activity_firm_min_budget}-${activity_firm_max_budget}元之间`)
  const starts_at = fromPhone(needed(form.start_time, '请选择活动开始时间'))
  const ends_at = fromPhone(needed(form.end_time, '请选择活动结束时间'))
  // Times are compared as numbers, and an end equal to the start is refused too.
  if (timeOf(ends_at) <= timeOf(starts_at)) throw new Refusal(2000, '结束时间应晚于开始时间')
  if (timeOf(ends_at) <= now()) throw new Refusal(2000, '结束时间已过，请重新选择')
  const money = numberOf(form, 'send_resume_money', '奖励金额', 0.01)
  // How many rewards the budget covers once the fee is off. For 50 yuan and a reward of 30 that is
  // floor(4970 / 3000) = 1; for a reward of 50 it is 0, which is refused. The number is stored as
  // the third part of the reward, beside the daily limit for one person.
  const most = Math.floor((centsOf(budget) - feeOf(centsOf(budget))) / centsOf(money))
  if (!most) throw new Refusal(2000, '奖励金额不能高于实际预算')
  return {
    name: `${job.title}推广`,
    starts_at,
    ends_at,
    budget,
    job_ids: [job.id],
    rewards: { [DEED]: [money, RULES.num, most] },
  }
}

/**
 * The employer is charged the whole budget. The fee comes out of it and isn't added on top.
 */
const due = (promotion: Promotion) => ({
  order_id: orderIdOf(promotion),
  pay_money: yuanText(centsOf(promotion.budget ?? 0)),
})

// It is stored before it is paid for, as unpaid, so that JobToPay can find it by its order id. The
// fields after the spread are fixed here and can't come from the form.
serveUser(RecruitmentApi.addPromotionActivity, (form, user) => {
  const promotion: Promotion = {
    ...factsIn(form, user),
    id: nextId(),
    kind: 'jobs',
    firm_id: approvedFirmOf(user).id,
    everyone: true,
    state: 'unpaid',
    share: '认识想找工作的，把这条发给他。',
    invitation: '推荐一个人，多一双筷子',
    photos: ['工人', '红包'],
  }
  region.promotions.push(promotion)
  return due(promotion)
})

serveUser(RecruitmentApi.editPromotionActivity, (form, user) => {
  const promotion = own(user, form.id)
  if (promotion.state !== 'unpaid') throw new Refusal(2000, '已支付的活动不能修改')
  // factsIn runs before Object.assign touches anything, so a refusal leaves the promotion as it
  // was. The id isn't among the facts, and so the order id stays the same.
  return due(Object.assign(promotion, factsIn(form, user)))
})

serveUser(RecruitmentApi.JobToPay, ({ order_id, pay_type }, user) => {
  const promotion = needed(
    ownPromotions(user).find((one) => String(orderIdOf(one)) === order_id),
    '订单不存在',
  )
  // Runs twice: when payment is asked for and again, as onPaid, when the money is handed over. In
  // between the promotion may have been cancelled, paid through another attempt, or have run past
  // its end.
  const refuseEnded = () => {
    if (promotion.state !== 'unpaid') throw new Refusal(2000, '该活动已取消或已支付')
    if (timeOf(promotion.ends_at) <= now()) throw new Refusal(2000, '活动时间已过，请先修改')
  }
  refuseEnded()
  return charge(pay_type, {
    key: billKeyOf(promotion),
    title: promotion.name,
    cents: centsOf(promotion.budget ?? 0),
    onPaid: refuseEnded,
    // Once the platform hears of the payment, the state is removed and not replaced: without one,
    // the status follows from the dates, waiting before the start and running after it. Until then
    // the promotion still counts as unpaid.
    onNotice: () => void delete promotion.state,
  })
})

serveUser(RecruitmentApi.cancelPromotionActivity, ({ activity_id }, user) => {
  const promotion = own(user, activity_id)
  const status = promotionStatus(promotion)
  if (status === PromotionStatus.over || status === PromotionStatus.cancelled) throw new Refusal(2000, '活动已经结束')
  // A running promotion ends now and keeps its figures, since rewards may already have been paid.
  // One that hasn't begun, paid or not, becomes cancelled, and then payBack is called for its
  // bill.
  const end = status === PromotionStatus.running ? { state: 'over', ends_at: atNow() } : { state: 'cancelled' }
  Object.assign(promotion, end, { reason: '企业提前结束' })
  if (end.state === 'cancelled') payBack(billKeyOf(promotion))
})

serveUser(RecruitmentApi.delPromotionActivity, ({ id }, user) => {
  const promotion = own(user, id)
  const status = promotionStatus(promotion)
  if (status !== PromotionStatus.over && status !== PromotionStatus.cancelled)
    throw new Refusal(2000, '进行中的活动不能删除')
  // Marked and not taken out of the array, so the row stays while ownPromotions passes over it.
  promotion.state = DELETED
})
