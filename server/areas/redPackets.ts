import { BenefitsApi } from '@/api/BenefitsApi'
import { Refusal, serve, serveUser, TopLevel } from '../answers'
import { giveCoupon } from '../records/coupons'
import { byId, region } from '../region'
import { sampleUser } from '../region/users'

const packets = [
  [BenefitsApi.checkIsHasRedPacket, 'is_has_red_packet', BenefitsApi.receiveRedPacket, 2501],
  [BenefitsApi.checkIsHasPacket, 'is_has_packet', BenefitsApi.receivePacket, 2504],
] as const

// One packet of each kind waits, for the job seeker. Each holds one of the platform's coupons.
for (const [check, flag, take, coupon_id] of packets) {
  const waitsFor = new Set([sampleUser('jobSeeker').id])
  serve(check, (_, user) => ({ [flag]: user && waitsFor.has(user.id) ? 1 : 2 }))
  serveUser(take, (_, user) => {
    if (!waitsFor.delete(user.id)) throw new Refusal(2000, '红包已经领过了')
    giveCoupon(user, byId(region.coupons, coupon_id))
    return new TopLevel({ msg: '领取成功', data: null })
  })
}
