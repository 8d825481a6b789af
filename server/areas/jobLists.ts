/*
 * Answers the recruitment's lists of jobs, companies and talents, and the figures on its home.
 * Jobs are narrowed and ordered by jobsOf, turned into rows with adverts by jobRows and cut into
 * pages last; talents pass through talentsFor and talentRows in the same way. Since adverts join
 * before the cut, they count towards a page's limit. The control at the end changes the length of
 * these lists by altering the shared jobs, companies and résumés in place.
 */
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { JobKind, ResumeKind } from '@/utils/numberings'
import { pageOf, serve } from '../answers'
import { lengthControl } from '../controls'
import { sumOf } from '../money'
import { withAdverts } from '../records/adverts'
import { hasFunction } from '../records/choices'
import { firmRecord, hiringFirms } from '../records/firms'
import { firmFits, jobFits, talentFits, type Conditions } from '../records/jobFilters'
import { jobKind, jobRecord, openJobs, placeOfJob, type Job } from '../records/jobs'
import { jobTops } from '../records/jobTops'
import { lengthen, nearestFirst, setShown } from '../records/lists'
import { HOTLINE, platformOf } from '../records/platforms'
import { resumeKind, resumes, shownResumes, talentRecord, type Resume } from '../records/resumes'
import { isEmployer } from '../state/recruiters'
import { byId, idsAfter, region } from '../region'
import type { User } from '../region/users'
import { resumesFor } from '../state/seekers'

/** What a list calls "全职". */
const LASTING: number[] = [JobKind.fullTime, JobKind.worker, JobKind.shop]

/**
 * Works on a copy and keeps the order within both groups: if the second and fourth of four rows
 * are urgent, the result is 2, 4, 1, 3. A missing flag counts as not urgent.
 */
const pinnedFirst = <Row extends { urgent?: boolean }>(rows: Row[]) =>
  rows.toSorted((a, b) => Number(b.urgent ?? false) - Number(a.urgent ?? false))

/** Those that have bought a place before all others. */
const jobsInOrder = (jobs: Job[]) => jobTops.first(pinnedFirst(jobs))

/**
 * Callers pass whatever is left of the request once paging and the kind are taken out, so a new
 * request field reaches jobFits unless its handler removes it.
 */
const jobsOf = (kinds: number[], asked: Conditions) =>
  jobsInOrder(openJobs().filter((job) => kinds.includes(jobKind(job)) && jobFits(job, asked)))

const listed = (job: Job) => ({ ...jobRecord(job), is_ad: 2 })
const jobRows = (jobs: Job[]) => withAdverts(jobs.map(listed), '招聘')
const talentRows = (resumes: Resume[]) => withAdverts(resumes.map(talentRecord), '人才')

/** None without a position. */
const nearest = (jobs: Job[], lng: string, lat: string) =>
  Number(lng) && Number(lat) ? nearestFirst(jobs, placeOfJob, lng, lat) : []

// The home

const NEARBY = '2'
const LATEST = '3'

serve(CommonApi.getHomeJobList, ({ type, lng, lat, page, limit }, user) => {
  // Employers see talents in place of jobs. Their list knows only the latest and the default
  // order, so a request for nearby gets the default.
  if (isEmployer(user)) {
    const talents = resumesFor(user)
    return pageOf(talentRows(type === LATEST ? talents : pinnedFirst(talents)), page, limit)
  }
  // Nearby without a position is empty, the latest keep the order of openJobs, and any other type
  // puts bought places and urgent jobs first.
  const jobs = type === NEARBY ? nearest(openJobs(), lng, lat) : type === LATEST ? openJobs() : jobsInOrder(openJobs())
  return pageOf(jobRows(jobs), page, limit)
})

// The counts cover the whole region. The platform only decides buy_vip_see_message, and an unknown
// one gives 2.
serve(RecruitmentApi.getPlatformIdSetInfo, (_, _user, { platformId }) => ({
  hotline: HOTLINE,
  buy_vip_see_message: platformOf(platformId)?.membersOnly ? 1 : 2,
  firm_num: hiringFirms().length,
  job_num: openJobs().length,
  resume_num: shownResumes().length,
  read_num: sumOf(region.jobs, ({ views }) => views),
}))

// Jobs

const PART_TIME = '2'

// Only here do jobs come without `is_ad`.
serve(RecruitmentApi.bathFullTimeLists, ({ page, limit, job_type, ...asked }) => {
  // Any job_type but 2, a missing one included, asks for the lasting kinds.
  const jobs = jobsOf(job_type === PART_TIME ? [JobKind.partTime] : LASTING, asked)
  return pageOf(withAdverts(jobs.map(jobRecord), '招聘'), page, limit)
})

// The screen draws every row of this one as a job.
serve(RecruitmentApi.seekWork, ({ page, limit, ...asked }) =>
  pageOf(jobsOf(Object.values(JobKind), asked).map(listed), page, limit),
)

serve(RecruitmentApi.shopJobList, ({ page, limit, ...asked }) =>
  pageOf(jobRows(jobsOf([JobKind.shop], asked)), page, limit),
)

serve(RecruitmentApi.generalZoneList, ({ page, limit, ...asked }) =>
  pageOf(jobRows(jobsOf([JobKind.worker], asked)), page, limit),
)

serve(RecruitmentApi.nearbyJobList, ({ page, limit, lng, lat, work_type, ...asked }) => {
  // The same value 2 means something else here than in bathFullTimeLists: it picks the quick gigs,
  // not the part-time jobs.
  const jobs = jobsOf(work_type === PART_TIME ? [JobKind.quick] : LASTING, asked)
  return pageOf(jobRows(nearest(jobs, lng, lat)), page, limit)
})

// Companies and people

serve(RecruitmentApi.companyZoneList, ({ page, limit, ...asked }) => {
  const firms = hiringFirms().filter((firm) => firmFits(firm, asked))
  return pageOf(withAdverts(firms.map(firmRecord), '企业专区'), page, limit)
})

const talentsFor = (user: User | undefined, kinds: number[], asked: Conditions) =>
  pinnedFirst(resumesFor(user).filter((resume) => kinds.includes(resumeKind(resume)) && talentFits(resume, asked)))

serve(RecruitmentApi.findTalentLists, ({ page, limit, resume_type, part_time_type_id, ...asked }, user) => {
  const lasting = Number(resume_type) === ResumeKind.fullTime
  // Full time stands for all three lasting kinds, as LASTING does for jobs. Any other type stands
  // for itself alone.
  const kinds = lasting ? [ResumeKind.fullTime, ResumeKind.worker, ResumeKind.shop] : [Number(resume_type)]
  const talents = talentsFor(user, kinds, asked).filter(({ classes }) => hasFunction(classes, part_time_type_id))
  return pageOf(talentRows(talents), page, limit)
})

const PEOPLE = '2'

// Two API entries share this list of gigs. It passes on the keywords and nothing else, so further
// conditions in the request have no effect.
serve([RecruitmentApi.quickList, RecruitmentApi.partTimeListV2], ({ page, limit, keywords, type }, user) => {
  const rows =
    type === PEOPLE
      ? talentRows(talentsFor(user, [ResumeKind.quick], { keywords }))
      : jobRows(jobsOf([JobKind.quick], { keywords }))
  return pageOf(rows, page, limit)
})

/** Each copy has a job to offer, or no list would have it. */
function addCompanies(count: number) {
  const [nextId, nextJobId] = [idsAfter(region.companies), idsAfter(region.jobs)]
  // Takes the first open job of each company. A company without one yields an empty array, which
  // flatMap drops.
  const jobs = region.companies.flatMap(({ id }) => openJobs().find(({ company_id }) => company_id === id) ?? [])
  // Starts from the number of firms already hiring, so nothing is added when there are enough.
  // With 8 firms, a count of 10 and 5 jobs at hand, i is 8 and 9 and picks jobs[3] and jobs[4].
  for (let i = hiringFirms().length; i < count; i++) {
    const job = jobs[i % jobs.length]
    // The assertion holds because each job was found by its company_id. The copy needs a new id,
    // which its job then points to.
    const company = { ...byId(region.companies, job.company_id!), id: nextId() }
    region.companies.push(company)
    region.jobs.push({ ...job, id: nextJobId(), company_id: company.id })
  }
}

lengthControl('jobs', 'jobs', 'jobs, people and companies', (count) => {
  setShown(region.jobs, count > 0)
  // Any count above zero shows every résumé, including those that their owners had hidden.
  for (const resume of resumes) resume.isHidden = !count
  if (!count) return
  // Companies come before the lengthening because they bring open jobs of their own, which the
  // call of openJobs below then takes into account.
  addCompanies(count)
  lengthen(region.jobs, openJobs(), jobKind, count)
  lengthen(resumes, shownResumes(), resumeKind, count)
})
