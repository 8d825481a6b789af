// What employers pay for, and how much of it they have free. To invite a talent, see interviews.ts.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Refusal, serveUser } from '../answers'
import { centsOf, yuanText } from '../money'
import { resumes } from '../records/resumes'
import { membershipOf } from '../state/recruiters'
import { byId, region } from '../region'
import { buy, dealsByQuota, hasBought, PRICES, takeFree, termsOf } from '../state/talentDeals'

// The two costs below the spread depend on the user, so they must stay after it to win over
// entries of the same name in PRICES.
serveUser(RecruitmentApi.getPayMoneyInfo, (_, user) => ({
  ...PRICES,
  look_resume_cost: termsOf('contact', user).price,
  invite_interview_cost: termsOf('invitation', user).price,
}))

/**
 * A type other than this one, or a missing one, is taken as a question about the contact.
 */
const INVITATION = '2'

serveUser(RecruitmentApi.checkUserIsBuyToTalent, ({ type, other_id }, user) => ({
  is_buy: hasBought(type === INVITATION ? 'invitation' : 'contact', user, byId(resumes, other_id)) ? 1 : 2,
}))

serveUser(RecruitmentApi.checkUserIsVip, (_, user) => ({ is_vip: membershipOf(user) ? 1 : 2 }))

const FAIR_ENTRIES = '5'
/** Of jobs. */
const SHELF = new Map([
  ['1', { quota: 'free_jobs', price: PRICES.publish_recruit_cost }],
  ['2', { quota: 'free_refreshes', price: PRICES.refresh_position_cost }],
] as const)

serveUser(RecruitmentApi.checkFirmAllCount, ({ type, job_fair_id }, user) => {
  // Fairs are handled before the map because their price belongs to the fair asked about, not to a
  // fixed list.
  if (type === FAIR_ENTRIES) {
    const { price } = byId(region.jobFairs, job_fair_id)
    return { count: membershipOf(user)?.fair_entries ?? 0, price: yuanText(centsOf(price)) }
  }
  // The cast serves the compiler alone. At run time any text may arrive, and one that SHELF lacks
  // gives undefined and falls through to the deals.
  const job = SHELF.get(type as '1')
  // Without a membership the count is 0 and the price still goes out, so type 1 then answers 0 and
  // publish_recruit_cost.
  if (job) return { count: membershipOf(user)?.[job.quota] ?? 0, price: job.price }
  const deal = dealsByQuota.get(type)
  if (!deal) throw new Refusal(2000, '暂不支持')
  return termsOf(deal, user)
})

serveUser(RecruitmentApi.freeLookResumeNum, ({ resume_id }, user) =>
  takeFree('contact', user, byId(resumes, resume_id)),
)

serveUser(RecruitmentApi.buyLookResumeNum, ({ resume_id, pay_type }, user) =>
  buy('contact', user, byId(resumes, resume_id), pay_type),
)
