import { Refusal } from '../answers'
import type { User } from '../region/users'

/** What each customer was shown last, by the way to the checkout. */
const shown = new Map<string, string>()

/** Remembers what a preview shows, and refuses an order at any other price. */
export function checkShown(user: User, from: string | undefined, priced: unknown, isOrdered: boolean) {
  const key = `${user.id} ${from}`
  const now = JSON.stringify(priced)
  if (!isOrdered) shown.set(key, now)
  else if (shown.has(key) && shown.get(key) !== now) throw new Refusal(2000, '商品或价格已变更，请确认后重新提交')
}
