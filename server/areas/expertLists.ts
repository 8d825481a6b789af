// The experts and what they offer, in lists, and what users have collected of them.
import { ProfessionalServicesApi } from '../../src/api/ProfessionalServicesApi'
import { said, serveUser } from '../answers'
import { listedServices, type ProService } from '../records/proServices'
import { providers, type Provider } from '../records/providers'
import { userLog } from '../records/userLog'
import { byId } from '../region'

export const collectedServices = userLog<ProService>()
export const collectedExperts = userLog<Provider>()

/** As `service_type`: all else names a kind of service. */
const EXPERT = '4'

serveUser(ProfessionalServicesApi.addCollectService, ({ service_type, id }, user) => {
  const isCollected =
    service_type === EXPERT
      ? collectedExperts.toggle(user, byId(providers(), id))
      : collectedServices.toggle(user, byId(listedServices(), id))
  return said(isCollected ? '收藏成功' : '已取消收藏')
})
