// Who recruits, and how their firms stand with the platform. Every answer about that is derived from here.
import { ActsAs, Review } from '@/utils/numberings'
import { Refusal } from '../answers'
import { control } from '../controls'
import { firmContactId, firmType, type Firm } from '../records/firms'
import { resumesOf } from '../records/resumes'
import { region } from '../region'
import { sampleUser, type User } from '../region/users'

interface Standing {
  is_entry: number
  /** A `Review`. */
  examine_status: number
  /** Why the registration was refused. */
  examine_info: string
  /** 2 = the user's account is disabled, as `is_forbidden` 1 = the firm. */
  status: number
  is_forbidden: number
  is_vip: number
  /** When the membership ends, as the region's records tell times. */
  vip_until: string
  // What a member still has without paying, as `QUOTAS` tells it.
  free_views: number
  free_invites: number
  fair_entries: number
  free_refreshes: number
  free_jobs: number
}
export type Quota = 'free_views' | 'free_invites' | 'fair_entries' | 'free_refreshes' | 'free_jobs'

/** What memberships bring: by what it is sold, and how the membership's page names it. */
export const QUOTAS: { quota: Quota; right: string; filed: string; about: string }[] = [
  { quota: 'free_refreshes', right: '职位刷新', filed: 'refresh_position_num', about: '让职位回到列表前面' },
  { quota: 'free_jobs', right: '职位发布', filed: 'publish_position_num', about: '发布新职位或重新上架' },
  { quota: 'free_views', right: '查看人才联系方式', filed: 'look_resume_num', about: '直接拨打求职者电话' },
  { quota: 'free_invites', right: '邀请人才面试', filed: 'invite_interview_num', about: '向求职者发出面试邀请' },
  { quota: 'fair_entries', right: '招聘会入场', filed: 'job_fair_num', about: '参加线上招聘会' },
]

const usual: Standing = {
  is_entry: 1,
  examine_status: Review.approved,
  examine_info: '',
  status: 1,
  is_forbidden: 2,
  is_vip: 2,
  vip_until: '+200d',
  free_views: 5,
  free_invites: 3,
  fair_entries: 2,
  free_refreshes: 3,
  free_jobs: 1,
}

/** By the id of the firm, once something of it has changed. */
const standings = new Map<number, Standing>()

export function standingOf({ id }: Firm) {
  const standing = standings.get(id) ?? { ...usual }
  standings.set(id, standing)
  return standing
}

/** Those that have registered here, and may have no job yet. */
const registered = new Set<number>()
export const register = ({ id }: Firm) => void registered.add(id)

/** The company, or the shop that looks for people, for which the user answers. */
export function firmOf(user: User): Firm | undefined {
  const hiring = new Set([...registered, ...region.jobs.map(({ company_id, shop_id }) => company_id ?? shop_id)])
  const firms: Firm[] = [...region.companies, ...region.shops]
  return firms.find((firm) => hiring.has(firm.id) && firmContactId(firm.id) === user.id && standingOf(firm).is_entry)
}

/** The same, or a refusal. */
export function ownFirm(user: User) {
  const firm = firmOf(user)
  if (!firm) throw new Refusal(2000, '您还没有入驻企业或店铺')
  return firm
}

/** Who deals with talents: the firm, or a household for itself. */
export const partyOf = (user: User): Firm | User => firmOf(user) ?? user

/** What is left of a membership; nothing for who has none. */
export function membershipOf(user: User) {
  const firm = firmOf(user)
  const standing = firm && standingOf(firm)
  return standing?.is_vip === 1 ? standing : undefined
}

/** Takes one of what a member has without paying. */
export function spend(user: User, what: Quota, count = 1) {
  const member = membershipOf(user)
  if (!member || member[what] < count) throw new Refusal(2000, '免费次数已用完')
  member[what] -= count
}

/** The employers who act as seekers for now. */
const seekers = new Set<User>()

export const isApproved = (firm?: Firm) => !!firm && standingOf(firm).examine_status === Review.approved

export function approvedFirmOf(user: User) {
  const firm = firmOf(user)
  if (!firm || !isApproved(firm)) throw new Refusal(2000, '请先完成企业或店铺入驻')
  return firm
}

/** Registered, approved, and acting as one. */
export const isEmployer = (user?: User) => !!user && !seekers.has(user) && isApproved(firmOf(user))

export function actAs(user: User, identity: number) {
  if (identity === ActsAs.seeker) return void seekers.add(user)
  approvedFirmOf(user)
  seekers.delete(user)
}

export function identityRecord(user: User) {
  const firm = firmOf(user)
  const { examine_status, status } = firm ? standingOf(firm) : { examine_status: 0, status: 1 }
  return {
    current_identity: firm && !seekers.has(user) ? ActsAs.employer : ActsAs.seeker,
    is_has_firm_info: firm ? 1 : 2,
    is_entry: firm ? 1 : 0,
    examine_status,
    status,
    firm_type: firm ? firmType(firm) : 0,
  }
}

/** 1 neither résumé nor firm, 2 job seeker, 3 employer. */
export function userIdentity(user: User) {
  const firm = firmOf(user)
  if (firm && !seekers.has(user)) return 3
  return firm || resumesOf(user).length ? 2 : 1
}

control<Standing & { current_identity: number }>('employer', {
  group: 'jobs',
  title: 'Change how the employer stands',
  hint: 'is_entry 0: has not registered. examine_status: 1 in review, 2 approved, 3 refused. status 2: the account is disabled, is_forbidden 1: the company. is_vip 1: a member, with so many free ones. current_identity 1: acts as a seeker. What is left out stays.',
  fields: { ...usual, current_identity: ActsAs.employer },
  run({ current_identity, ...standing }) {
    const user = sampleUser('employer')
    const firm = region.companies.find(({ contact_id }) => contact_id === user.id)!
    Object.assign(standingOf(firm), standing)
    if (current_identity === ActsAs.seeker) seekers.add(user)
    else if (current_identity) seekers.delete(user)
  },
})
