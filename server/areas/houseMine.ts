// As whom a user deals with homes, and what their own page tells of that.
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { HouseOptionApi } from '../../src/api/HouseOptionApi'
import { Refusal, serveUser } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { yuanText } from '../money'
import { charge } from '../payments'
import {
  agencyOf,
  agencyRecord,
  agencyRunBy,
  agentRecord,
  ownAgency,
  ownWork,
  type Agency,
  type Agent,
} from '../records/agencies'
import { applicationOf } from '../records/agencyApplications'
import { ownOnOffer } from '../records/listings'
import { userNamed } from '../records/people'
import { atNow, timeOf, timeText } from '../region'
import type { User } from '../region/users'

const USER = 1
const AGENT = 2
const AGENCY = 3

const rightsOf = ({ is_look_landlord, is_look_intention_customer }: Agent) => ({
  is_look_landlord,
  is_look_intention_customer,
})

serveUser(HouseOptionApi.userIdentity, (_, user) => ({
  user_identity: agencyRunBy(user) ? AGENCY : agencyOf(user.id) ? AGENT : USER,
  examine_status: applicationOf(user).review,
  is_developer: 2,
  ...(agencyOf(user.id) && rightsOf(ownWork(user))),
}))

const dayOf = (time: number) => timeText(time).slice(0, 10)

function membershipOf({ isMember }: Agency) {
  if (!isMember) return { is_vip: 2 }
  const end = dayOf(timeOf('+200d'))
  return { is_vip: 1, vip_name: '年度会员', expire_time: end, end_time: end }
}

serveUser(HouseAgencyApi.intermediaryBaseInfo, (_, user) => {
  const agency = ownAgency(user)
  return { ...agencyRecord(agency), ...membershipOf(agency), ...rightsOf(ownWork(user)) }
})

serveUser(HouseAgencyApi.agentBaseInfo, (_, user) => {
  const agent = ownWork(user)
  return { ...agentRecord(agent), address: agencyRecord(agent.agency).address_info }
})

// Refreshing all homes at once

/** The free ones. */
const refreshes: { agency: Agency; user: User; day: string }[] = []

/** How many are free today: an agent takes those of the agency, and no more than that allows. */
function refreshesLeft(user: User) {
  const { agency } = ownWork(user)
  const today = refreshes.filter((one) => one.agency === agency && one.day === dayOf(now()))
  const left = agency.refreshes - today.length
  const limit = agency.limits.day_all_refresh_num
  if (!limit || agencyRunBy(user)) return left
  return Math.max(0, Math.min(left, limit - today.filter((one) => one.user === user).length))
}

function refreshHomes(user: User) {
  for (const home of ownOnOffer(user)) home.at = atNow()
}

serveUser([HouseAgencyApi.intermediaryAllRefreshNum, HouseAgencyApi.agentAllRefreshNum], (_, user) => ({
  house_num: ownOnOffer(user).length,
  surplus_num: refreshesLeft(user),
}))

const PRICE = 1990
const NEEDS_PAYMENT = 1200

serveUser(HouseAgencyApi.freeRefreshAllHouse, (_, user) => {
  const { agency } = ownWork(user)
  if (!ownOnOffer(user).length) throw new Refusal(2000, '暂无可刷新的房源')
  if (!refreshesLeft(user)) {
    const text = '今日免费一键刷新次数已用完'
    throw agencyRunBy(user)
      ? new Refusal(NEEDS_PAYMENT, text, { order_money: yuanText(PRICE) })
      : new Refusal(2000, text)
  }
  refreshes.push({ agency, user, day: dayOf(now()) })
  refreshHomes(user)
})

serveUser(HouseAgencyApi.buyOneKeyRefreshHouse, ({ pay_type }, user) => {
  ownAgency(user)
  return charge(pay_type, { title: '一键刷新全部房源', cents: PRICE, onPaid: () => refreshHomes(user) })
})

serveUser(HouseAgencyApi.intermediaryVipInfo, (_, user) => {
  const { agency } = ownWork(user)
  const { logo, name } = agency.form
  return {
    ...membershipOf(agency),
    logo,
    intermediary_name: name,
    vip_desc: '每天三次免费一键刷新，全部房源重新排到列表前面。',
    list: [{ title: '一键刷新', total_num: refreshesLeft(user), end_time: dayOf(now()) }],
  }
})

control<{ user: string; refreshes: number; is_look_landlord: number; is_look_intention_customer: number }>('agent', {
  title: 'Change what somebody at an agency may do',
  hint: 'refreshes: how many free ones of all homes the agency has left today. 2 = may not see them. What is left out stays.',
  fields: { user: 'agency', refreshes: 0, is_look_landlord: 2, is_look_intention_customer: 2 },
  run({ user, refreshes: left, ...rights }) {
    const agent = ownWork(userNamed(user))
    Object.assign(agent, rights)
    if (left === undefined) return
    const used = refreshes.filter(({ agency, day }) => agency === agent.agency && day === dayOf(now()))
    agent.agency.refreshes = left + used.length
  },
})
