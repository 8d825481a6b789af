// What employers pay for: to see who a talent is, and to invite them. Each is paid once, from whichever résumé.
import { Refusal, TopLevel } from '../answers'
import { centsOf } from '../money'
import { charge } from './payments'
import type { Resume } from '../records/resumes'
import { membershipOf, partyOf, spend } from './recruiters'
import type { User } from '../region/users'

export const PRICES = {
  publish_recruit_cost: '10.00',
  invite_interview_cost: '5.00',
  look_resume_cost: '5.00',
  refresh_position_cost: '2.00',
}
/** What members pay for either once their free ones are used up. */
const MEMBERS_PRICE = '3.00'

const deals = {
  contact: {
    title: '查看人才联系方式',
    free: 'free_views',
    price: PRICES.look_resume_cost,
    isDone: '您已获得该联系方式，无需再次支付',
  },
  invitation: {
    title: '邀请人才面试',
    free: 'free_invites',
    price: PRICES.invite_interview_cost,
    isDone: '您已邀请过该人才，无需再次支付',
  },
} as const

type Deal = keyof typeof deals

/** By the number with which the app asks what is left. */
export const dealsByQuota = new Map<string, Deal>([
  ['3', 'invitation'],
  ['4', 'contact'],
])

const done = new Set<string>()

/** A household buys for itself. */
const keyOf = (deal: Deal, user: User, { person_id }: Resume) => `${deal} of ${person_id} for ${partyOf(user).id}`

/** Nobody pays for what is their own. */
export const hasBought = (deal: Deal, user: User, resume: Resume) =>
  resume.person_id === user.id || done.has(keyOf(deal, user, resume))

export function termsOf(deal: Deal, user: User) {
  const { free, price } = deals[deal]
  const member = membershipOf(user)
  return { count: member?.[free] ?? 0, price: member ? MEMBERS_PRICE : price }
}

export function takeFree(deal: Deal, user: User, resume: Resume) {
  if (hasBought(deal, user, resume)) return
  spend(user, deals[deal].free)
  done.add(keyOf(deal, user, resume))
}

/** `check` may refuse the money when it comes; `onBought` runs once nothing is left to pay. */
export function buy(
  deal: Deal,
  user: User,
  resume: Resume,
  pay_type: string,
  { check = () => {}, onBought = () => {} } = {},
) {
  const { title, isDone } = deals[deal]
  const key = keyOf(deal, user, resume)
  if (hasBought(deal, user, resume)) {
    onBought()
    return new TopLevel({ data: { is_charge: 2 }, msg: isDone })
  }
  return charge(pay_type, {
    key,
    title,
    cents: centsOf(termsOf(deal, user).price),
    onPaid() {
      if (done.has(key)) throw new Refusal(400, isDone)
      check()
    },
    onNotice() {
      done.add(key)
      onBought()
    },
  })
}
