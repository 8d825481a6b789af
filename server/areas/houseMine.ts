// As whom a user deals with homes, and what their own page tells of that.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { Refusal, serveUser } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { yuanText } from '../money'
import { charge } from '../state/payments'
import {
  agencyOf,
  agencyRecord,
  agencyRunBy,
  agentRecord,
  identityAmongHomes,
  ownAgency,
  ownWork,
  type Agency,
  type Agent,
} from '../records/agencies'
import { countToday, doneToday, leftToday } from '../records/agencyLimits'
import { applicationOf } from '../records/agencyApplications'
import { ownOnOffer, refreshesLeft } from '../records/listings'
import { userNamed } from '../records/people'
import { dayText, inSeconds, timeOf } from '../region'
import type { User } from '../region/users'

/**
 * Picks out the two rights, so that spreading the result into an answer doesn't send the rest of
 * the agent along.
 */
const rightsOf = ({ is_look_landlord, is_look_intention_customer }: Agent) => ({
  is_look_landlord,
  is_look_intention_customer,
})

// The rights are looked up only for somebody who belongs to an agency. For others the spread gets
// a falsy value and adds no field.
serveUser(HouseOptionApi.userIdentity, (_, user) => ({
  user_identity: identityAmongHomes(user),
  examine_status: applicationOf(user).review,
  is_developer: 2,
  ...(agencyOf(user.id) && rightsOf(ownWork(user))),
}))

/**
 * Without a membership the answer has is_vip 2 and no dates. With one, the same day goes out under
 * two names.
 */
function membershipOf({ membership }: Agency) {
  if (!membership) return { is_vip: 2 }
  const end = dayText(timeOf(membership.until))
  return { is_vip: 1, vip_name: membership.name, expire_time: end, end_time: end }
}

// Describes the agency, but the rights are those of the user's own work there, and they are spread
// last.
serveUser(HouseAgencyApi.intermediaryBaseInfo, (_, user) => {
  const agency = ownAgency(user)
  return { ...agencyRecord(agency), ...membershipOf(agency), ...rightsOf(ownWork(user)) }
})

// The address is that of the agency, as its own record words it.
serveUser(HouseAgencyApi.agentBaseInfo, (_, user) => {
  const agent = ownWork(user)
  return { ...agentRecord(agent), address: agencyRecord(agent.agency).address_info }
})

// Refreshing all homes at once

const ALL_REFRESHES = 'day_all_refresh_num'

/** The free ones of today: an agent takes those of the agency, and no more than that allows. */
function freeRefreshes(user: User) {
  const { agency } = ownWork(user)
  // Kept from going below 0: with 3 allowed and 4 done it gives 0, not -1, which would count as
  // true where callers test it.
  const left = Math.max(0, agency.refreshes - doneToday(ALL_REFRESHES, agency)) // a member may have had more this morning
  // The smaller of the two holds: with 1 left to the agency and 2 to the user, the user gets 1.
  return Math.min(left, leftToday(ALL_REFRESHES, user))
}

/**
 * Gives each home of the user that is on offer a new time. Free and paid refreshes both end here.
 */
function refreshHomes(user: User) {
  for (const home of ownOnOffer(user)) home.at = inSeconds(0)
}

// Agencies and agents ask under different paths but get the same answer, worked out for whoever
// asks.
serveUser([HouseAgencyApi.intermediaryAllRefreshNum, HouseAgencyApi.agentAllRefreshNum], (_, user) => ({
  house_num: ownOnOffer(user).length,
  surplus_num: freeRefreshes(user),
}))

/**
 * In cents, so 19.90 yuan.
 */
const PRICE = 1990
/**
 * The code of the refusal that also carries the price, as opposed to the plain 2000.
 */
const NEEDS_PAYMENT = 1200

serveUser(HouseAgencyApi.freeRefreshAllHouse, (_, user) => {
  // Comes first, so that nobody spends a free refresh, or is shown a price, with no home to
  // refresh.
  if (!ownOnOffer(user).length) throw new Refusal(2000, '暂无可刷新的房源')
  if (!freeRefreshes(user)) {
    const text = '今日免费一键刷新次数已用完'
    // Only the person who runs the agency is told the price, as buying is tied to an agency of
    // one's own. An agent gets the text alone.
    throw agencyRunBy(user)
      ? new Refusal(NEEDS_PAYMENT, text, { order_money: yuanText(PRICE) })
      : new Refusal(2000, text)
  }
  // Reached only after both refusals, so a refused request uses up nothing.
  countToday(ALL_REFRESHES, user)
  refreshHomes(user)
})

// The homes are refreshed when the notice of the payment comes, not when the payment is begun.
// They are read at that moment, so a home put on offer in between is refreshed too.
serveUser(HouseAgencyApi.buyOneKeyRefreshHouse, ({ pay_type }, user) => {
  ownAgency(user)
  return charge(pay_type, { title: '一键刷新全部房源', cents: PRICE, onNotice: () => refreshHomes(user) })
})

// Open to agents as well, since it starts from their work and not from an agency they run. Both
// totals are what this user has left, and both run out today.
serveUser(HouseAgencyApi.intermediaryVipInfo, (_, user) => {
  const { agency } = ownWork(user)
  const { logo, name } = agency.form
  return {
    ...membershipOf(agency),
    logo,
    intermediary_name: name,
    vip_desc: '每天三次免费一键刷新，全部房源重新排到列表前面。',
    list: [
      { title: '一键刷新', total_num: freeRefreshes(user), end_time: dayText(now()) },
      { title: '房源刷新', total_num: refreshesLeft(user), end_time: dayText(now()) },
    ],
  }
})

control<{ user: string; refreshes: number; is_look_landlord: number; is_look_intention_customer: number }>('agent', {
  group: 'homes',
  title: 'Change what somebody at an agency may do',
  hint: 'refreshes: how many free ones of all homes the agency has left today. 2 = may not see them. What is left out stays.',
  fields: { user: 'agency', refreshes: 0, is_look_landlord: 2, is_look_intention_customer: 2 },
  // Writes the rights straight into the stored agent, and only those that were given.
  // Object.assign returns that same agent, from which the agency is read.
  run({ user, refreshes: left, ...rights }) {
    const { agency } = Object.assign(ownWork(userNamed(user)), rights)
    // What is stored is the allowance, not the rest: to leave 2 after 3 were used today it must be
    // 5. Comparing with undefined lets a 0 through, which uses them all up.
    if (left !== undefined) agency.refreshes = left + doneToday(ALL_REFRESHES, agency)
  },
})
