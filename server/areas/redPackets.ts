import { BenefitsApi } from '../../src/api/BenefitsApi'
import { Refusal, serve, serveUser, TopLevel } from '../answers'
import { sampleUser } from '../region/users'

const packets = [
  [BenefitsApi.checkIsHasRedPacket, 'is_has_red_packet', BenefitsApi.receiveRedPacket],
  [BenefitsApi.checkIsHasPacket, 'is_has_packet', BenefitsApi.receivePacket],
] as const

// One packet of each kind waits, for the job seeker. It puts no coupon into an account yet.
for (const [check, flag, take] of packets) {
  const waitsFor = new Set([sampleUser('jobSeeker').id])
  serve(check, (_, user) => ({ [flag]: user && waitsFor.has(user.id) ? 1 : 2 }))
  serveUser(take, (_, user) => {
    if (!waitsFor.delete(user.id)) throw new Refusal(2000, '红包已经领过了')
    return new TopLevel({ msg: '领取成功', data: null })
  })
}
