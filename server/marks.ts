/** A user, or the firm for which one acts. */
interface Party {
  id: number
}

/** Who has marked which records: liked, collected, followed. Marking twice is marking once. */
export function marks() {
  const byRecord = new Map<number, Set<number>>()
  const has = (user: Party | undefined, id: number) => !!user && !!byRecord.get(id)?.has(user.id)
  return {
    has,
    /** As the platform tells it: 1 marked, 2 not. */
    flag: (user: Party | undefined, id: number) => (has(user, id) ? 1 : 2),
    count: (id: number) => byRecord.get(id)?.size ?? 0,
    countOf: (user: Party) => [...byRecord.keys()].filter((id) => has(user, id)).length,
    set(user: Party, id: number, isMarked: boolean) {
      const users = byRecord.get(id) ?? new Set()
      if (isMarked) users.add(user.id)
      else users.delete(user.id)
      byRecord.set(id, users)
    },
    /** Answers whether it is marked now. */
    toggle(user: Party, id: number) {
      this.set(user, id, !has(user, id))
      return has(user, id)
    },
  }
}
