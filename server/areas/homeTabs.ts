import { CarpoolApi } from '../../src/api/CarpoolApi'
import { HomeApi } from '../../src/api/HomeApi'
import { ProfessionalServicesApi } from '../../src/api/ProfessionalServicesApi'
import { SecondHandApi } from '../../src/api/SecondHandApi'
import { pageOf, serve } from '../answers'
import { homeRecord, homesOnOffer } from '../records/homes'
import { jobRecord, openJobs } from '../records/jobs'
import { withAdverts } from '../records/lists'
import { comingRides, rideRecord } from '../records/rides'
import { secondhandOnOffer, secondhandRecord } from '../records/secondhand'
import { experts, proServiceRecord } from '../records/services'

/** The home has room for a few rows only, so the first of each kind leads. */
const varied = <Row extends { kind: string }>(rows: Row[]) => [
  ...new Set([...rows.filter((row) => row === rows.find(({ kind }) => kind === row.kind)), ...rows]),
]

// The home's card would call a day's work "全职".
const lastingJobs = () => openJobs().filter(({ kind }) => kind !== 'quick')

serve(HomeApi.getIndexJobList, ({ page, limit }) =>
  pageOf(withAdverts(varied(lastingJobs()).map(jobRecord), '招聘'), page, limit),
)

serve(HomeApi.getIndexHouseList, ({ page, limit }) =>
  pageOf(withAdverts(varied(homesOnOffer()).map(homeRecord), '房产'), page, limit),
)

serve(ProfessionalServicesApi.serviceIndex, ({ page, limit }) =>
  pageOf(withAdverts(experts().map(proServiceRecord), '专业服务'), page, limit),
)

serve(CarpoolApi.index, ({ page, limit }) => pageOf(withAdverts(comingRides().map(rideRecord), '拼车'), page, limit))

serve(SecondHandApi.IndexGoodsList, ({ page, limit, lng, lat }) => {
  const posts = secondhandOnOffer().map((post) => secondhandRecord(post, lng, lat))
  return pageOf(withAdverts(posts, '二手'), page, limit)
})
