// What users have opened and collected in the second-hand market. Each entry has an id of its own, the wire's `log_id`.
import { atNow, dayText, timeOf } from '../region'
import type { User } from '../region/users'

interface Post {
  id: number
}

export interface Kept {
  id: number
  by: number
  post_id: number
  at: string
}

function book(firstId: number, isSame: (entry: Kept, before: Kept) => boolean) {
  let entries: Kept[] = []
  let nextId = firstId
  return {
    /** The latest first. */
    of: (user: User) => entries.filter(({ by }) => by === user.id),
    has: (user: User | undefined, post: Post) => entries.some((one) => one.by === user?.id && one.post_id === post.id),
    /** As the platform tells it: 1 kept, 2 not. */
    flag(user: User | undefined, post: Post) {
      return this.has(user, post) ? 1 : 2
    },
    count: (post: Post) => entries.filter(({ post_id }) => post_id === post.id).length,
    add(user: User, post: Post, at = atNow()) {
      const entry = { id: 0, by: user.id, post_id: post.id, at }
      const before = entries.find((one) => isSame(entry, one))
      entry.id = before?.id ?? nextId++
      entries = [entry, ...entries.filter((one) => one !== before)].sort((a, b) => timeOf(b.at) - timeOf(a.at))
    },
    /** By their ids, or by what fits. */
    remove: (user: User, fits: (entry: Kept) => boolean = () => true) =>
      void (entries = entries.filter((one) => one.by !== user.id || !fits(one))),
  }
}

const isOfSame = (a: Kept, b: Kept) => a.by === b.by && a.post_id === b.post_id

/** A post that was opened on several days stands there for each. */
export const viewed = book(880001, (a, b) => isOfSame(a, b) && dayText(timeOf(a.at)) === dayText(timeOf(b.at)))
export const collected = book(890001, isOfSame)
