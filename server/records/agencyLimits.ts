import { Refusal } from '../answers'
import { now } from '../clock'
import { dayText } from '../region'
import type { User } from '../region/users'
import { agencyOf, agencyRunBy, type Agency } from './agencies'

type Limit = keyof Agency['limits']

const today = () => dayText(now())

const deeds: { user: User; agency: Agency; limit: Limit; day: string }[] = []

/** How often somebody, or a whole agency, has done today what is limited. */
export const doneToday = (limit: Limit, by: User | Agency) =>
  deeds.filter((deed) => deed.limit === limit && deed.day === today() && [deed.user, deed.agency].includes(by)).length

/** What an agent may still do today: as much as they like, unless their agency has set a limit. */
export function leftToday(limit: Limit, user: User) {
  const most = !agencyRunBy(user) && agencyOf(user.id)?.limits[limit]
  return most ? Math.max(0, most - doneToday(limit, user)) : Infinity
}

/** Counts it for who works at an agency, and refuses what is beyond their limit. */
export function countToday(limit: Limit, user: User) {
  if (!leftToday(limit, user)) throw new Refusal(2000, '已达到店长设置的今日上限')
  const agency = agencyOf(user.id)
  if (agency) deeds.push({ user, agency, limit, day: today() })
}
