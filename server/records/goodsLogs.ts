import { atNow, type Fact } from '../region'
import type { User } from '../region/users'

type Goods = Fact<'goods'>

/** A list of goods for each user, in which each stands once. */
function goodsLog() {
  let entries: { log_id: number; user_id: number; goods: Goods; at: string }[] = []
  let lastId = 0
  const remove = (user: User, isMeant: (entry: (typeof entries)[number]) => boolean) => {
    entries = entries.filter((entry) => entry.user_id !== user.id || !isMeant(entry))
  }
  return {
    remove,
    /** The newest first. */
    of: (user: User) => entries.filter(({ user_id }) => user_id === user.id),
    has: (user: User | undefined, goods: Goods) =>
      entries.some((one) => one.user_id === user?.id && one.goods === goods),
    add(user: User, goods: Goods, at = atNow()) {
      remove(user, (entry) => entry.goods === goods)
      entries.unshift({ log_id: ++lastId, user_id: user.id, goods, at })
    },
  }
}

export const collected = goodsLog()
export const viewed = goodsLog()
