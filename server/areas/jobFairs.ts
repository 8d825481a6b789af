import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { pageOf, serve, serveUser } from '../answers'
import { now } from '../clock'
import { fairPicture } from '../pictures/photo'
import { firmById, firmOfJob, logoOf } from '../records/firms'
import { openJobs } from '../records/jobs'
import { resumes, resumesOf, talentRecord } from '../records/resumes'
import { firmOf, isEmployer } from '../recruiters'
import { byId, region, timeOf, timeText, type Fact } from '../region'

type Fair = Fact<'jobFairs'>

/** 1 to come, 2 running, 3 over. */
const statusOf = (fair: Fair) => (now() < timeOf(fair.starts_at) ? 1 : now() < timeOf(fair.ends_at) ? 2 : 3)

const yuan = (price = 0) => price.toFixed(2)

const minuteOf = (time: string) => timeText(timeOf(time)).slice(0, 16)

const fairRecord = (fair: Fair) => ({
  jobFair_id: fair.id,
  jobFair_title: fair.name,
  jobFair_pic: fairPicture(fair.id, [690, 240]),
  start_time: minuteOf(fair.starts_at),
  end_time: minuteOf(fair.ends_at),
  jobFair_status: statusOf(fair),
})

/** What can still be joined stands first. */
serve(RecruitmentApi.jobFairList, ({ page, limit, fair_name = '' }) => {
  const found = region.jobFairs.filter(({ name }) => name.includes(fair_name.trim())).map(fairRecord)
  const isOver = (fair: (typeof found)[number]) => Number(fair.jobFair_status === 3)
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
    fair_status: statusOf(fair),
    info_pic: fairPicture(fair.id, [750, 1334]),
    personal_entry_cost: yuan(fair.seeker_price),
  }
})

const PEOPLE = '1'

function exhibitor(id: number) {
  const firm = firmById(id)
  const jobs = openJobs().filter((job) => firmOfJob(job) === firm)
  return {
    firm_id: id,
    logo: logoOf(firm),
    firm_name: firm.name,
    job_position_first: jobs.map(({ title }) => title),
    job_num: jobs.length,
  }
}

function participant(id: number) {
  const row = talentRecord(byId(resumes, id))
  return { ...row, job_name: row.hope_job, username: row.user_name, age: row.year }
}

serve(RecruitmentApi.exhibitorsList, ({ page, limit, keywords = '', jobFair_id, type }) => {
  const { company_ids, resume_ids } = byId(region.jobFairs, jobFair_id)
  const isFound = (...texts: string[]) => texts.some((text) => text.includes(keywords.trim()))
  const rows =
    type === PEOPLE
      ? resume_ids.map(participant).filter((row) => isFound(row.job_name, row.username))
      : company_ids.map(exhibitor).filter((row) => isFound(row.firm_name, ...row.job_position_first))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.checkIsJoinFair, ({ job_fair_id }, user) => {
  const { company_ids, resume_ids } = byId(region.jobFairs, job_fair_id)
  const hasJoined = isEmployer(user)
    ? company_ids.includes(firmOf(user)!.id)
    : resumesOf(user).some(({ id }) => resume_ids.includes(id))
  return { is_join_fair: hasJoined ? 1 : 2 }
})
