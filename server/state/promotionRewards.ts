// What those whom users have brought to the job line did there, and what the promotions pay for it.
import { PromotionStatus, RewardState } from '@/utils/numberings'
import { now } from '../clock'
import { inviteeAt, inviteesOf } from './invitees'
import { centsOf } from '../money'
import { invitersOf } from './promotions'
import { promotionById, promotionStatus, type Promotion } from '../records/promotions'
import { completeness, type Resume } from '../records/resumes'
import { atNow, byId, dayText, idsAfter, region, timeOf } from '../region'
import { sampleUser, type User } from '../region/users'
import { isShopkeeper } from './shopkeepers'
import { addReward } from './wallet'

/** What is rewarded, by its name on the wire. Its place tells its number. */
export const DEEDS = {
  create_resume: '初次创建全职简历',
  send_resume: '投递简历',
  inviting_interviews: '被邀请面试',
  // On the wire the names of these two are swapped.
  join_wechat_crowd: '首次添加客服微信',
  add_wechat_customer: '首次加入企业微信群',
  share_job_send_resume: '推荐的职位收到简历',
  share_job_inviting_interviews: '求职者被邀请面试',
}
export type DeedKind = keyof typeof DEEDS

const { earned, waiting, quotaUsedUp, doneTooOften, promotionOver, resumeIncomplete, resumeInReview, resumeRefused } =
  RewardState

interface Deed {
  id: number
  promotion: Promotion
  kind: DeedKind
  inviter_id: number
  user_id: number
  /** 0 where it was done for no certain job. */
  job_id: number
  at: string
  /** A `RewardState`. */
  state: number
  /** How complete the résumé is, in per cent. */
  ratio: number
  isReminded?: boolean
}

const deeds: Deed[] = []
const nextId = idsAfter([{ id: 9300 }])

/** The newest first. */
export const deedsFor = (inviter: User, promotion: Promotion) =>
  deeds
    .filter((deed) => deed.inviter_id === inviter.id && deed.promotion === promotion)
    .sort((a, b) => timeOf(b.at) - timeOf(a.at))

/** How often it was done, and how often that was paid for. */
export function countDeed(promotion: Promotion, kind: DeedKind) {
  const done = deeds.filter((deed) => deed.promotion === promotion && deed.kind === kind)
  return { done: done.length, paid: done.filter(({ state }) => state === earned).length }
}

export const rewardOf = ({ rewards }: Promotion, kind: DeedKind) => rewards[kind] ?? [0, 0, 0]

/** How often the deed can still earn the user something. */
export function quotaOf(user: User, promotion: Promotion, kind: DeedKind) {
  const [, perDay, total_num] = rewardOf(promotion, kind)
  const rewarded = deedsFor(user, promotion).filter((deed) => deed.kind === kind && deed.state === earned)
  const today = rewarded.filter(({ at }) => dayText(timeOf(at)) === dayText(now()))
  // A budget is there for all who recommend.
  const used = promotion.budget ? countDeed(promotion, kind).paid : rewarded.length
  const surplus_num = promotionStatus(promotion) === PromotionStatus.running ? total_num - used : 0
  return { today_num: Math.min(surplus_num, perDay - today.length), surplus_num, total_num }
}

function pay({ promotion, kind, inviter_id, user_id, at }: Deed) {
  addReward(
    byId(region.people, inviter_id) as User,
    {
      title: `${promotion.name}：${DEEDS[kind]}`,
      cents: centsOf(rewardOf(promotion, kind)[0]),
      from: { user_id, as: 'guest' },
      activity_id: promotion.id,
    },
    at,
  )
}

/**
 * Somebody has published their first résumé, sent it for a job or was invited for one: whoever has brought them earns by
 * it, in the promotions of that job and in those to which they invite people. Done again it counts no more.
 */
export function rewardInviter(
  resume: Resume,
  deed: 'create_resume' | 'send_resume' | 'inviting_interviews',
  job_id = 0,
) {
  const user_id = resume.person_id
  const inviter_id = inviteeAt(user_id, now())?.inviter_id
  if (!inviter_id) return
  const inviter = byId(region.people, inviter_id) as User
  for (const promotion of region.promotions) {
    const { job_ids, everyone, rewards } = promotion
    const kind = (job_ids ? `share_job_${deed}` : deed) as DeedKind
    const isMeant = job_ids ? job_ids.includes(job_id) : invitersOf.has(inviter, promotion.id)
    if (!isMeant || !rewards[kind] || promotionStatus(promotion) !== PromotionStatus.running) continue
    if (!everyone && !isShopkeeper(inviter)) continue
    const isAgain = (one: Deed) =>
      one.promotion === promotion && one.kind === kind && one.user_id === user_id && one.job_id === job_id
    if (deeds.some(isAgain)) continue
    const done = { promotion, kind, inviter_id, user_id, job_id, at: atNow() }
    deeds.push({ id: nextId(), ...done, state: resumeIncomplete, ratio: 0 })
  }
  countDeeds(resume)
}

/** In per cent. */
const COMPLETE_ENOUGH = 80

/** What has waited for the résumé to be complete counts once it is. */
export function countDeeds(resume: Resume) {
  const { ratio } = completeness(resume)
  for (const deed of deeds) {
    if (deed.user_id !== resume.person_id || deed.state !== resumeIncomplete) continue
    deed.ratio = ratio
    if (ratio < COMPLETE_ENOUGH) continue
    const { promotion, kind, inviter_id } = deed
    const isLeft = quotaOf(byId(region.people, inviter_id) as User, promotion, kind).today_num > 0
    const lost = promotionStatus(promotion) === PromotionStatus.running ? quotaUsedUp : promotionOver
    Object.assign(deed, { state: isLeft ? earned : lost, at: atNow() })
    if (isLeft) pay(deed)
  }
}

// What was done before the server starts

const STATES = [
  resumeIncomplete,
  earned,
  resumeInReview,
  earned,
  resumeRefused,
  waiting,
  quotaUsedUp,
  earned,
  doneTooOften,
]

/** So many deeds, five hours apart. The latest was done five hours before now, or before the promotion's end. */
function bring(inviter: User, guests: number[], promotion_id: number, count: number, end = 0) {
  const promotion = promotionById(promotion_id)
  const kinds = Object.keys(promotion.rewards) as DeedKind[]
  for (let i = 0; i < count; i++) {
    const state = end && i % 4 === 0 ? promotionOver : STATES[i % STATES.length]
    const deed = {
      id: nextId(),
      promotion,
      kind: kinds[i % kinds.length],
      inviter_id: inviter.id,
      user_id: guests[i % guests.length],
      job_id: 0,
      at: `-${end * 24 + (i + 1) * 5}h`,
      state,
      ratio: state === resumeIncomplete ? 45 + ((i * 7) % 35) : 80 + ((i * 7) % 21),
    }
    deeds.push(deed)
    if (state === earned) pay(deed)
  }
}
const [shopkeeper, buyer] = [sampleUser('shopkeeper'), sampleUser('buyer')]
const guests = inviteesOf(shopkeeper).map(({ user_id }) => user_id)
bring(shopkeeper, guests, 4601, 25)
bring(shopkeeper, guests, 4602, 12)
bring(shopkeeper, guests, 4609, 6, 45)
bring(shopkeeper, guests, 4610, 6, 20)
const friends = region.people.filter(({ id, role }) => !role && id > 1070).map(({ id }) => id)
bring(buyer, friends, 4603, 4)
bring(buyer, friends, 4604, 3)
