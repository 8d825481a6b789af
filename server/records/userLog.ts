import { atNow, dayText, timeOf } from '../region'
import type { User } from '../region/users'
import { newestFirst } from './lists'

interface Entry<Row> {
  /** Its own id on the wire. */
  log_id: number
  user_id: number
  row: Row
  at: string
}

/** Far from the ids of the records, so that one sent for the other shows. */
let lastId = 880_000

/** What users have opened or collected: each record once, or with `isDaily` once for each day. */
export function userLog<Row>({ isDaily = false } = {}) {
  let entries: Entry<Row>[] = []
  const has = (user: User | undefined, row: Row) => entries.some((one) => one.user_id === user?.id && one.row === row)
  const remove = (user: User, isMeant: (entry: Entry<Row>) => boolean = () => true) => {
    entries = entries.filter((entry) => entry.user_id !== user.id || !isMeant(entry))
  }
  /** Added again, a record moves up and keeps its id. */
  function add(user: User, row: Row, at = atNow()) {
    const dayOf = (time: string) => isDaily && dayText(timeOf(time))
    const before = entries.find((one) => one.user_id === user.id && one.row === row && dayOf(one.at) === dayOf(at))
    const entry = { log_id: before?.log_id ?? ++lastId, user_id: user.id, row, at }
    entries = [entry, ...entries.filter((one) => one !== before)]
  }
  return {
    add,
    /** The latest first. */
    of: (user: User) => newestFirst(entries.filter(({ user_id }) => user_id === user.id)),
    /** As the platform tells it: 1 is there, 2 is not. */
    flag: (user: User | undefined, row: Row) => (has(user, row) ? 1 : 2),
    count: (row: Row) => entries.filter((one) => one.row === row).length,
    /** Answers whether it is there now. */
    toggle(user: User, row: Row) {
      if (has(user, row)) remove(user, (entry) => entry.row === row)
      else add(user, row)
      return has(user, row)
    },
    /** The ids come joined by commas. Without them all are meant. */
    remove(user: User, log_ids?: string) {
      const ids = log_ids?.split(',')
      remove(user, ({ log_id }) => !ids || ids.includes(String(log_id)))
    },
    /** For samples: the nth was added n² / 2 days ago, so that every range of time shows another number. */
    fill(user: User, rows: Row[]) {
      remove(user)
      for (const [n, row] of [...rows.entries()].reverse()) add(user, row, `-${Math.floor(n ** 2 / 2)}d`)
    },
  }
}
