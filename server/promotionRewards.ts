// What those whom users have brought to the job line did there, and what the promotions pay for it.
import { PromotionStatus } from '../src/utils/numberings'
import { now } from './clock'
import { IncomeState } from './incomes'
import { inviteeAt, invitees } from './invitees'
import { centsOf } from './money'
import { promotionById, promotionStatus, type Promotion } from './promotions'
import { atNow, byId, dayText, idsAfter, region, timeOf } from './region'
import { sampleUser, type User } from './region/users'
import { isShopkeeper } from './shopkeepers'
import { addReward } from './wallet'

/** What is rewarded, by its name on the wire. Its place tells its number. */
export const DEEDS = {
  create_resume: '初次创建全职简历',
  send_resume: '投递简历',
  inviting_interviews: '被邀请面试',
  join_wechat_crowd: '首次加入企业微信群',
  add_wechat_customer: '首次添加客服微信',
  share_job_send_resume: '推荐的职位收到简历',
  share_job_inviting_interviews: '求职者被邀请面试',
}
export type DeedKind = keyof typeof DEEDS

/** As `is_reward` tells it. */
export const RewardState = {
  earned: 1,
  waiting: 2,
  quotaUsedUp: 3,
  doneTooOften: 4,
  promotionOver: 5,
  resumeIncomplete: 7,
  resumeInReview: 8,
  resumeRefused: 9,
}

interface Deed {
  id: number
  promotion: Promotion
  kind: DeedKind
  inviter_id: number
  user_id: number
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

export const rewardOf = ({ rewards }: Promotion, kind: DeedKind) => rewards[kind] ?? [0, 0, 0]

/** How often the deed can still earn the user something. */
export function quotaOf(user: User, promotion: Promotion, kind: DeedKind) {
  const [, perDay, total_num] = rewardOf(promotion, kind)
  const earned = deedsFor(user, promotion).filter((deed) => deed.kind === kind && deed.state === RewardState.earned)
  const today = earned.filter(({ at }) => dayText(timeOf(at)) === dayText(now()))
  const surplus_num = promotionStatus(promotion) === PromotionStatus.running ? total_num - earned.length : 0
  return { today_num: Math.min(surplus_num, perDay - today.length), surplus_num, total_num }
}

function add(deed: Omit<Deed, 'id'>, income: number = IncomeState.credited) {
  const { promotion, kind, inviter_id, user_id, at, state } = deed
  deeds.push({ ...deed, id: nextId() })
  if (state !== RewardState.earned) return
  addReward(
    byId(region.people, inviter_id) as User,
    {
      title: `${promotion.name}：${DEEDS[kind]}`,
      cents: centsOf(rewardOf(promotion, kind)[0]),
      state: income,
      from: { user_id, as: 'guest' },
      activity_id: promotion.id,
    },
    at,
  )
}

/** Somebody has sent a résumé for a job, or was invited for one: whoever has brought them earns by it. */
export function rewardInviter(user_id: number, kind: DeedKind, job_id: number) {
  const inviter_id = inviteeAt(user_id, now())?.inviter_id
  if (!inviter_id) return
  const inviter = byId(region.people, inviter_id) as User
  for (const promotion of region.promotions) {
    if (!promotion.job_ids?.includes(job_id) || promotionStatus(promotion) !== PromotionStatus.running) continue
    if (!promotion.everyone && !isShopkeeper(inviter)) continue
    const state = quotaOf(inviter, promotion, kind).today_num > 0 ? RewardState.earned : RewardState.quotaUsedUp
    add({ promotion, kind, inviter_id, user_id, at: atNow(), state, ratio: 100 })
  }
}

// What was brought before.

const { earned, waiting, quotaUsedUp, doneTooOften, promotionOver, resumeIncomplete, resumeInReview, resumeRefused } =
  RewardState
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
      promotion,
      kind: kinds[i % kinds.length],
      inviter_id: inviter.id,
      user_id: guests[i % guests.length],
      at: `-${end * 24 + (i + 1) * 5}h`,
      state,
      ratio: state === resumeIncomplete ? 45 + ((i * 7) % 35) : 80 + ((i * 7) % 21),
    }
    add(deed, end ? IncomeState.withdrawable : IncomeState.credited)
  }
}
const [shopkeeper, buyer] = [sampleUser('shopkeeper'), sampleUser('buyer')]
const guests = invitees.filter(({ inviter_id }) => inviter_id === shopkeeper.id).map(({ user_id }) => user_id)
bring(shopkeeper, guests, 4601, 25)
bring(shopkeeper, guests, 4602, 12)
bring(shopkeeper, guests, 4609, 6, 45)
bring(shopkeeper, guests, 4610, 6, 20)
const friends = region.people.filter(({ id, role }) => !role && id > 1070).map(({ id }) => id)
bring(buyer, friends, 4603, 4)
bring(buyer, friends, 4604, 3)
