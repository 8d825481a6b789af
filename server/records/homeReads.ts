import { atNow, region } from '../region'
import type { User } from '../region/users'
import { newestFirst } from './lists'

interface Read {
  user_id: number
  home_id: number
  at: string
}

/** Which homes people have opened. Whoever looks for one has seen what is on offer there. */
let reads: Read[] = region.homesWanted.flatMap(({ kind, place_id, person_id, at }) =>
  region.homes
    .filter((home) => home.kind === kind && home.place_id === place_id)
    .map(({ id }) => ({ user_id: person_id, home_id: id, at })),
)

export const latestReads = () => newestFirst(reads)

/** Reading a home again only makes it the latest. */
export function noteRead({ id: user_id }: User, home_id: number) {
  const others = reads.filter((read) => read.user_id !== user_id || read.home_id !== home_id)
  reads = [{ user_id, home_id, at: atNow() }, ...others]
}
