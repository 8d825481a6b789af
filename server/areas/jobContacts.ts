// What employers pay for. So far that is to see who a talent is: the contact.
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { centsOf } from '../money'
import { charge } from '../payments'
import { membershipOf, partyOf } from '../recruiters'
import { byId, region } from '../region'
import type { User } from '../region/users'

const PRICES = {
  publish_recruit_cost: '10.00',
  invite_interview_cost: '5.00',
  look_resume_cost: '5.00',
  refresh_position_cost: '2.00',
}
/** What members pay for a contact once their free ones are used up. */
const MEMBERS_PRICE = '3.00'

/** Who has got whose number. */
const known = new Set<string>()

/** Whichever résumé of theirs it was got from. A household buys for itself. */
const contactKey = (user: User, resume_id: string) =>
  `contact ${byId(region.resumes, resume_id).person_id} for ${partyOf(user).id}`

/** Whether the user may see the contact. */
export const isKnown = (user: User, resume_id: string) => known.has(contactKey(user, resume_id))

serveUser(RecruitmentApi.getPayMoneyInfo, () => PRICES)

serveUser(RecruitmentApi.checkUserIsBuyToTalent, ({ other_id }, user) => ({
  is_buy: isKnown(user, other_id) ? 1 : 2,
}))

serveUser(RecruitmentApi.checkUserIsVip, (_, user) => ({ is_vip: membershipOf(user) ? 1 : 2 }))

const CONTACTS = '4'

serveUser(RecruitmentApi.checkFirmAllCount, ({ type }, user) => {
  if (type !== CONTACTS) throw new Refusal(2000, '暂不支持')
  const member = membershipOf(user)
  return { count: member?.free_views ?? 0, price: member ? MEMBERS_PRICE : PRICES.look_resume_cost }
})

serveUser(RecruitmentApi.freeLookResumeNum, ({ resume_id }, user) => {
  const key = contactKey(user, resume_id)
  if (known.has(key)) return
  const member = membershipOf(user)
  if (!member?.free_views) throw new Refusal(2000, '免费查看次数已用完')
  member.free_views--
  known.add(key)
})

serveUser(RecruitmentApi.buyLookResumeNum, ({ resume_id, pay_type }, user) => {
  const key = contactKey(user, resume_id)
  if (known.has(key)) return new TopLevel({ data: { is_charge: 2 }, msg: '您已获得该联系方式，无需再次支付' })
  return charge(pay_type, {
    key,
    title: '查看人才联系方式',
    cents: centsOf(membershipOf(user) ? MEMBERS_PRICE : PRICES.look_resume_cost),
    onPaid() {
      if (known.has(key)) throw new Refusal(400, '您已获得该联系方式，无需再次支付')
    },
    onNotice: () => void known.add(key),
  })
})
