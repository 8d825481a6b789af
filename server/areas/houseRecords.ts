// What users and agencies keep of homes, and who wants something of them.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { pageOf, Refusal, serveUser } from '../answers'
import { agentsOf, homesThrough, ownWork, recordedHomes } from '../records/agencies'
import { collectedHomes } from '../records/homeDetail'
import { latestReads } from '../records/homeReads'
import { homeRecord, homesOnOffer, kindOf, type Home } from '../records/homes'
import { agoText } from '../records/lists'
import { listingRecord, ownOnOffer } from '../records/listings'
import { authorRecord } from '../records/people'
import { byId } from '../region'
import type { User } from '../region/users'

/** In the order in which these two lists count them. */
const KINDS: number[] = [
  HouseRouteKind.secondHandHome,
  HouseRouteKind.rental,
  HouseRouteKind.commercial,
  HouseRouteKind.newDevelopment,
  HouseRouteKind.transfer,
]

// The two lists differ only in where the ids come from. Each source takes the user and returns
// home ids, whose order carries through to the answer.
for (const [operation, idsOf] of [
  [HouseAgencyApi.userCollectList, collectedHomes.of],
  [
    HouseAgencyApi.userReadLogList,
    ({ id }: User) => latestReads().flatMap(({ user_id, home_id }) => (user_id === id ? home_id : [])),
  ],
] as const) {
  // `type` counts from 1 while the array counts from 0, so '1' picks `secondHandHome` and '5'
  // picks `transfer`. Reordering the array would change what each type shows.
  serveUser(operation, ({ page, limit, type }, user) => {
    const offered = new Map(homesOnOffer(KINDS[Number(type) - 1]).map((home) => [home.id, home]))
    // Going through the ids instead of the map keeps the order of the ids. An id with no entry,
    // because its home is off offer or of another kind, becomes an empty array and drops out
    // before paging.
    const homes = idsOf(user).flatMap((id) => offered.get(id) ?? [])
    return pageOf(homes.map(homeRecord), page, limit)
  })
}

// Within an agency

/** Its homes on offer, but for the user's own, and what colleagues keep to themselves. */
function agencyHomes(user: User) {
  // Homes are compared as objects, so this works only while both calls of `homesThrough` hand out
  // the same ones. A private home that the user has recorded stays in the result, which also lets
  // a later toggle still find it.
  const own = homesThrough([user.id])
  return homesThrough(agentsOf(ownWork(user).agency)).filter(
    (home: Home) => !own.includes(home) && (!home.isPrivate || recordedHomes.has(user, home.id)),
  )
}

serveUser(HouseAgencyApi.intermediaryHouseList, ({ page, limit, type }, user) => {
  const homes = agencyHomes(user).filter((home) => kindOf(home) === convert(type, HouseListKind, HouseRouteKind))
  const rows = homes.map((home) => ({ ...listingRecord(home, user), record_num: recordedHomes.count(home.id) }))
  return pageOf(rows, page, limit)
})

serveUser(
  HouseAgencyApi.addAgentRecordHouse,
  ({ house_id }, user) => void recordedHomes.toggle(user, byId(agencyHomes(user), house_id).id),
)

/** Who has looked at the homes that one answers for, with the last that each has seen. */
serveUser(HouseAgencyApi.getIntentionCustomerList, ({ page, limit }, user) => {
  const { agency, is_look_intention_customer } = ownWork(user)
  if (is_look_intention_customer === 2) throw new Refusal(2000, '您没有查看意向客户的权限')
  // Besides supplying titles, the map's keys decide which reads count: only those of homes that
  // this user has on offer.
  const titles = new Map(ownOnOffer(user).map(({ id, title }) => [id, title]))
  const colleagues = agentsOf(agency)
  const reads = latestReads().filter(({ user_id, home_id }) => titles.has(home_id) && !colleagues.includes(user_id))
  // Keeps a read only if it is the first of its user, which is the last one seen as long as
  // `latestReads` puts the newest first. With reads by users 7, 9 and 7, places 0 and 1 stay;
  // place 2 goes, because the first read of 7 is at 0.
  const lastOfEach = reads.filter(({ user_id }, i) => reads.findIndex((read) => read.user_id === user_id) === i)
  const rows = lastOfEach.map(({ user_id, home_id, at }) => {
    const { user_name, user_pic } = authorRecord(user_id)
    return { user_id, user_pic, username: user_name, log_time: agoText(at), title: `看过「${titles.get(home_id)}」` }
  })
  return pageOf(rows, page, limit)
})
