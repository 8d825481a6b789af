// How those who publish homes and wanted posts see their own.
import { Review, Shelf } from '@/utils/numberings'
import { region } from '../region'
import type { User } from '../region/users'
import { agencyOf, agentsOf, recordedHomes } from './agencies'
import { commercialUses, homeRecord, homesOnOffer, kindOf, type Home } from './homes'
import { wantedHomes, wantedRecord, type Wanted } from './homesWanted'
import { isThere, newestFirst } from './lists'

export type Listing = Home | Wanted

/** Whose homes one answers for: whoever runs an agency, for those of all its agents. */
function agentsUnder({ id }: User) {
  const agency = agencyOf(id)
  return agency?.contact_id === id ? agentsOf(agency) : [id]
}

/** The homes that one may change, of this `HouseRouteKind` or of all, in every state. */
export function ownHomes(user: User, kind?: number) {
  const agents = agentsUnder(user)
  const isOwn = ({ owner_id, agent_id, agent_ids = [] }: Home) =>
    owner_id === user.id || agents.some((id) => id === agent_id || agent_ids.includes(id))
  return newestFirst(region.homes.filter((home) => isThere(home) && (!kind || kindOf(home) === kind) && isOwn(home)))
}

/** Those of them that anybody can find. */
export function ownOnOffer(user: User, kind?: number) {
  const own = ownHomes(user, kind)
  return homesOnOffer(kind).filter((home) => own.includes(home))
}

/** With those that an agent has only recorded. */
export const listedHomes = (user: User, kind?: number) =>
  newestFirst([
    ...new Set([...ownHomes(user, kind), ...homesOnOffer(kind).filter(({ id }) => recordedHomes.has(user, id))]),
  ])

export const ownWanted = (user: User) =>
  newestFirst(wantedHomes.filter((post) => isThere(post) && post.person_id === user.id))

const REVIEWS = new Map([
  ['waiting', Review.waiting],
  ['refused', Review.refused],
])
const examined = ({ review = '' }: Listing) => REVIEWS.get(review) ?? Review.approved

/** A home as a row of its publisher's lists. */
export const listingRecord = (home: Home, user: User) => ({
  ...homeRecord(home),
  examine_status: examined(home),
  // Until its fee is paid it counts as off the shelf, since the app takes the fee as it puts a home up.
  status: home.state || home.review === 'unpaid' ? Shelf.off : Shelf.on,
  // What the platform has taken down is appealed against.
  off_house_type: home.state === 'takenDown' ? 1 : 2,
  refresh_num: refreshesLeft(user),
  is_record: recordedHomes.flag(user, home.id),
  is_private: home.isPrivate ? 1 : 2,
  publish_house_type: commercialUses.indexOf(home.use ?? '') + 1,
})

export const ownWantedRecord = (post: Wanted) => ({ ...wantedRecord(post), examine_status: examined(post) })

// Refreshing single homes

const free = { refreshes: 3, used: new Map<number, number>() }

export const setFreeRefreshes = (refreshes: number) => Object.assign(free, { refreshes, used: new Map() })

/** What agents and agencies may still refresh for nothing. Anybody else pays. */
export const refreshesLeft = ({ id }: User) =>
  agencyOf(id) ? Math.max(0, free.refreshes - (free.used.get(id) ?? 0)) : 0

export const countRefresh = ({ id }: User) => free.used.set(id, (free.used.get(id) ?? 0) + 1)

/** Gives a user so many more of the free ones. */
export const addRefreshes = ({ id }: User, count: number) => free.used.set(id, (free.used.get(id) ?? 0) - count)
