// Jobs at the top of the lists, for money and by the day.
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { pageOf, serveUser, TopLevel } from '../answers'
import { centsOf, yuanText } from '../money'
import { charge } from '../payments'
import { openJobsOf, ownJobs } from '../records/jobs'
import { jobTops } from '../records/jobTops'
import { dateOf } from '../records/tops'
import { approvedFirmOf } from '../recruiters'
import { byId } from '../region'

const { freeDays, offered, place, placements, positionOf } = jobTops

serveUser(RecruitmentApi.topJobList, ({ page, limit }, user) => {
  const own = ownJobs(user)
  const rows = placements()
    .filter(({ row }) => own.includes(row))
    .map(({ row, at, from, to }) => ({
      job_name: row.title,
      position: at.position,
      position_place: '号位',
      total_days: to - from + 1,
      total_money: yuanText(centsOf(at.price) * (to - from + 1)),
      end_time: dateOf(to),
    }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.topJobPositionList, () => new TopLevel({ list: offered() }))

serveUser(RecruitmentApi.calculationPositionPrice, ({ position_id, start_time, end_time }) => {
  const at = positionOf(position_id)
  return { price: yuanText(centsOf(at.price) * freeDays(at, start_time, end_time).count) }
})

serveUser(RecruitmentApi.buyJobTopPosition, ({ job_id, position_id, start_time, end_time, pay_type }, user) => {
  const at = positionOf(position_id)
  const row = byId(openJobsOf(approvedFirmOf(user)), job_id)
  const { from, to, count } = freeDays(at, start_time, end_time)
  const cents = centsOf(at.price) * count
  const onPaid = () => {
    freeDays(at, start_time, end_time) // somebody else may have paid first
    place({ row, at, from, to })
  }
  const data = charge(pay_type, { title: `职位置顶${count}天`, cents, onPaid })
  return cents ? data : new TopLevel({ msg: '置顶成功，本次免费', data })
})
