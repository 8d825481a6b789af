/*
 * Serves job fairs, from their list, details and participants to the ways of joining them. The
 * three handlers that join begin with fairToJoin, which refuses a fair that is over, and then
 * build an Entry, which lets them treat a firm and a résumé alike. They ask isIn first, settle the
 * price next and join last. Joining adds an id to the arrays of the fair in region, and the
 * participant lists and the membership check read those same arrays.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { EventStatus } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { refuseUnseen } from '../state/deliveries'
import { centsOf, yuanText } from '../money'
import { charge } from '../state/payments'
import { eventPicture } from '../pictures/photo'
import { bannersOn } from '../records/adverts'
import { eventStatus, eventTimes } from '../records/events'
import { firmById, logoOf, type Firm } from '../records/firms'
import { openJobsOf } from '../records/jobs'
import { resumesOf, talentRecord, type Resume } from '../records/resumes'
import { approvedFirmOf, firmOf, isEmployer, spend } from '../state/recruiters'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { resumesFor } from '../state/seekers'

type Fair = Fact<'jobFairs'>

const fairRecord = (fair: Fair) => ({
  jobFair_id: fair.id,
  jobFair_title: fair.name,
  jobFair_pic: eventPicture(fair.id, [690, 240]),
  jobFair_status: eventStatus(fair),
  ...eventTimes(fair),
})

/** What can still be joined stands first. */
serve(RecruitmentApi.jobFairList, ({ page, limit, fair_name = '' }) => {
  // An empty or blank fair_name finds every fair, since any text includes the empty one.
  const found = region.jobFairs.filter(({ name }) => name.includes(fair_name.trim())).map(fairRecord)
  // Gives 1 for a fair that is over and 0 otherwise. The sort is stable, so over, open, open
  // becomes open, open, over with the open ones still in their old order.
  const isOver = (fair: (typeof found)[number]) => Number(fair.jobFair_status === EventStatus.over)
  return pageOf(
    found.toSorted((a, b) => isOver(a) - isOver(b)),
    page,
    limit,
  )
})

serve(RecruitmentApi.jobFairUnStart, ({ job_fair_id }) => {
  const fair = byId(region.jobFairs, job_fair_id)
  return {
    ...fairRecord(fair),
    fair_status: eventStatus(fair),
    info_pic: eventPicture(fair.id, [750, 1334]),
    personal_entry_cost: yuanText(centsOf(fair.seeker_price ?? 0)),
  }
})

const PEOPLE = '1'

/**
 * A firm without open jobs keeps its row, with job_num 0 and no titles.
 */
function exhibitor(id: number) {
  const firm = firmById(id)
  const jobs = openJobsOf(firm)
  return {
    firm_id: id,
    logo: logoOf(firm),
    firm_name: firm.name,
    job_position_first: jobs.map(({ title }) => title),
    job_num: jobs.length,
  }
}

/**
 * Repeats three values of the talent row under the names this list uses, and keeps the old names
 * too.
 */
function participant(resume: Resume) {
  const row = talentRecord(resume)
  return { ...row, job_name: row.hope_job, username: row.user_name, age: row.year }
}

serve(RecruitmentApi.exhibitorsList, ({ page, limit, keywords = '', jobFair_id, type }, user) => {
  const { company_ids, resume_ids } = byId(region.jobFairs, jobFair_id)
  // Only résumés that resumesFor yields for this user can appear, so the list may be shorter than
  // resume_ids.
  const signedUp = resumesFor(user).filter(({ id }) => resume_ids.includes(id))
  // One matching text is enough, so a firm is found by its name or by any of its job titles. A
  // blank keyword keeps every row.
  const isFound = (...texts: string[]) => texts.some((text) => text.includes(keywords.trim()))
  const rows =
    type === PEOPLE
      ? signedUp.map(participant).filter((row) => isFound(row.job_name, row.username))
      : company_ids.map(exhibitor).filter((row) => isFound(row.firm_name, ...row.job_position_first))
  return pageOf(rows, page, limit)
})

serve(RecruitmentApi.fairBannerList, (_, __, from) => new TopLevel({ list: bannersOn('招聘会', from) }))

// Taking part

const firmIsIn = (fair: Fair, firm: Firm) => fair.company_ids.includes(firm.id)
/**
 * One résumé at the fair is enough. A user with two can't enter the second as well, because isIn
 * is then already true.
 */
const seekerIsIn = (fair: Fair, user: User) => resumesOf(user).some(({ id }) => fair.resume_ids.includes(id))

serveUser(RecruitmentApi.checkIsJoinFair, ({ job_fair_id }, user) => {
  const fair = byId(region.jobFairs, job_fair_id)
  // The assertion relies on firmOf finding a firm for everyone whom isEmployer accepts.
  return { is_join_fair: (isEmployer(user) ? firmIsIn(fair, firmOf(user)!) : seekerIsIn(fair, user)) ? 1 : 2 }
})

function fairToJoin(id: string) {
  const fair = byId(region.jobFairs, id)
  if (eventStatus(fair) === EventStatus.over) throw new Refusal(2000, '该招聘会已结束')
  return fair
}

/**
 * One side's way into a fair. Neither method checks or charges anything, so callers must ask isIn
 * before join, or the same id would stand in the fair twice.
 */
interface Entry {
  /**
   * Zero means that entry is free.
   */
  price: number
  /**
   * A function, not a stored flag, because the answer can change between the order and its
   * payment.
   */
  isIn(): boolean
  join(): void
}

function firmEntry(fair: Fair, user: User): Entry {
  const firm = approvedFirmOf(user)
  return {
    price: fair.price,
    isIn: () => firmIsIn(fair, firm),
    join: () => void fair.company_ids.push(firm.id),
  }
}

/**
 * Everything that can refuse the résumé runs while the entry is built, hence before isIn is asked,
 * even for someone who has joined.
 */
function seekerEntry(fair: Fair, user: User, resume_id?: string): Entry {
  if (!resume_id) throw new Refusal(2000, '请先创建简历')
  const resume = byId(resumesOf(user), resume_id)
  refuseUnseen(resume)
  return {
    price: fair.seeker_price ?? 0,
    isIn: () => seekerIsIn(fair, user),
    join: () => void fair.resume_ids.push(resume.id),
  }
}

const paymentNeeded = () => new Refusal(2000, '该招聘会需要付费参加')

serveUser(RecruitmentApi.addCompanySettledFair, ({ job_fair_id }, user) => {
  const { price, isIn, join } = firmEntry(fairToJoin(job_fair_id), user)
  // Returning here keeps a repeated request from using up another entry.
  if (isIn()) return
  // The quota is spent before joining, so a refusal thrown by spend leaves the fair unchanged.
  if (price) spend(user, 'fair_entries')
  join()
})

serveUser(RecruitmentApi.addUserSettledFair, ({ job_fair_id, resume_id }, user) => {
  const { price, isIn, join } = seekerEntry(fairToJoin(job_fair_id), user, resume_id)
  if (isIn()) return
  // Seekers have no quota to spend. With a price set, their way in is buyJobFairNum.
  if (price) throw paymentNeeded()
  join()
})

/**
 * This and FIRM share a value but belong to different fields: this one to source, the other to
 * user_type.
 */
const FREE = '1'
const FIRM = '1'

serveUser(RecruitmentApi.buyJobFairNum, ({ job_fair_id, pay_type, source, user_type, resume_id }, user) => {
  const fair = fairToJoin(job_fair_id)
  const { price, isIn, join } = user_type === FIRM ? firmEntry(fair, user) : seekerEntry(fair, user, resume_id)
  if (isIn()) return { is_charge: 2 }
  if (price && source === FREE) throw paymentNeeded()
  // The key names fair, side and user, so a firm's entry and a seeker's entry by the same person
  // stay apart. Fair 7 for user 12 as a firm gives "job fair 7 1 12".
  return charge(pay_type, {
    key: `job fair ${fair.id} ${user_type} ${user.id}`,
    title: fair.name,
    cents: centsOf(price),
    // Asked again because the user may have joined by another way since the order was made. The
    // joining itself waits for onNotice.
    onPaid() {
      if (isIn()) throw new Refusal(400, '您已参加该招聘会，无需再次支付')
    },
    onNotice: join,
  })
})
