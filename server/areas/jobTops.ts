// Jobs at the top of the lists, for money and by the day.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { pageOf, serveUser, TopLevel } from '../answers'
import { openJobsOf, ownJobs } from '../records/jobs'
import { jobTops } from '../records/jobTops'
import { approvedFirmOf } from '../state/recruiters'
import { byId } from '../region'

// `row` is the whole job. It is taken out of the placement, and just its title goes to the app.
serveUser(RecruitmentApi.topJobList, ({ page, limit }, user) => {
  const placed = jobTops.placedOf(ownJobs(user))
  return pageOf(
    placed.map(({ row, ...placement }) => ({ ...placement, job_name: row.title, position_place: '号位' })),
    page,
    limit,
  )
})

serveUser(RecruitmentApi.topJobPositionList, () => new TopLevel({ list: jobTops.offered() }))

serveUser(RecruitmentApi.calculationPositionPrice, jobTops.priceOf)

// Here the job must be an open one of the user's approved firm, while the list above draws on
// ownJobs. The remaining fields pass to jobTops.buy as the booking.
serveUser(RecruitmentApi.buyJobTopPosition, ({ job_id, ...booking }, user) =>
  jobTops.buy(byId(openJobsOf(approvedFirmOf(user)), job_id), '职位', booking),
)
