// What users and agencies keep of homes, and who wants something of them.
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { HouseRouteKind } from '../../src/utils/numberings'
import { pageOf, Refusal, serveUser } from '../answers'
import { agencyRunBy, agentsOf, homesThrough, ownWork } from '../records/agencies'
import { collectedHomes } from '../records/homeDetail'
import { latestReads } from '../records/homeReads'
import { homeRecord, homesOnOffer } from '../records/homes'
import { agoText } from '../records/lists'
import { authorRecord } from '../records/people'
import type { User } from '../region/users'

/** In the order in which these two lists count them. */
const KINDS: number[] = [
  HouseRouteKind.secondHandHome,
  HouseRouteKind.rental,
  HouseRouteKind.commercial,
  HouseRouteKind.newDevelopment,
  HouseRouteKind.transfer,
]

for (const [operation, idsOf] of [
  [HouseAgencyApi.userCollectList, collectedHomes.of],
  [
    HouseAgencyApi.userReadLogList,
    ({ id }: User) => latestReads().flatMap(({ user_id, home_id }) => (user_id === id ? home_id : [])),
  ],
] as const) {
  serveUser(operation, ({ page, limit, type }, user) => {
    const offered = new Map(homesOnOffer(KINDS[Number(type) - 1]).map((home) => [home.id, home]))
    const homes = idsOf(user).flatMap((id) => offered.get(id) ?? [])
    return pageOf(homes.map(homeRecord), page, limit)
  })
}

/** The last home that each has looked at, among those that one answers for. */
serveUser(HouseAgencyApi.getIntentionCustomerList, ({ page, limit }, user) => {
  const { agency, is_look_intention_customer } = ownWork(user)
  if (is_look_intention_customer === 2) throw new Refusal(2000, '您没有查看意向客户的权限')
  const homes = new Map(
    homesThrough(agencyRunBy(user) ? agentsOf(agency) : [user.id]).map((home) => [home.id, home.title]),
  )
  const reads = latestReads().filter(
    ({ user_id, home_id }) => homes.has(home_id) && !agentsOf(agency).includes(user_id),
  )
  const latest = reads.filter(({ user_id }, i) => reads.findIndex((read) => read.user_id === user_id) === i)
  const rows = latest.map(({ user_id, home_id, at }) => {
    const { user_name, user_pic } = authorRecord(user_id)
    return { user_id, user_pic, username: user_name, log_time: agoText(at), title: `看过「${homes.get(home_id)}」` }
  })
  return pageOf(rows, page, limit)
})
