import { atNow } from '../region'

/** A user, or the firm for which one acts. */
interface Party {
  id: number
}

/** Who has marked which records: liked, collected, followed. Marking again only makes it the newest. */
export function marks() {
  /** The newest first. */
  let made: { by: number; id: number; at: string }[] = []
  const has = (user: Party | undefined, id: number) => made.some((one) => one.by === user?.id && one.id === id)
  return {
    has,
    /** As the platform tells it: 1 marked, 2 not. */
    flag: (user: Party | undefined, id: number) => (has(user, id) ? 1 : 2),
    count: (id: number) => made.filter((one) => one.id === id).length,
    /** The ids of what one has marked, the newest first. */
    of: (user: Party) => made.filter(({ by }) => by === user.id).map(({ id }) => id),
    /** The ids of who has marked a record, the newest first. */
    on: (id: number) => made.filter((one) => one.id === id).map(({ by }) => by),
    /** When, by whom and what, the newest first. */
    all: () => made,
    /** What the town begins with was marked lately. */
    set({ id: by }: Party, id: number, isMarked: boolean, at = '-1d 19:30') {
      made = made.filter((one) => one.by !== by || one.id !== id)
      if (isMarked) made.unshift({ by, id, at })
    },
    /** Answers whether it is marked now. */
    toggle(user: Party, id: number) {
      this.set(user, id, !has(user, id), atNow())
      return has(user, id)
    },
  }
}
