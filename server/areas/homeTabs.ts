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

serve(HomeApi.getIndexJobList, ({ page, limit }) => pageOf(withAdverts(openJobs().map(jobRecord), '招聘'), page, limit))

serve(HomeApi.getIndexHouseList, ({ page, limit }) =>
  pageOf(withAdverts(homesOnOffer().map(homeRecord), '房产'), page, limit),
)

serve(ProfessionalServicesApi.serviceIndex, ({ page, limit }) =>
  pageOf(withAdverts(experts().map(proServiceRecord), '专业服务'), page, limit),
)

serve(CarpoolApi.index, ({ page, limit }) => pageOf(withAdverts(comingRides().map(rideRecord), '拼车'), page, limit))

serve(SecondHandApi.IndexGoodsList, ({ page, limit, lng, lat }) => {
  const posts = secondhandOnOffer().map((post) => secondhandRecord(post, lng, lat))
  return pageOf(withAdverts(posts, '二手'), page, limit)
})
