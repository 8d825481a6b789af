// Every user's money. A balance is nothing but the sum of what came in and of what was withdrawn, in whole cents.
import { IncomeState } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { orderIncomesOf, stateSince, type Income } from './incomes'
import { inviteesOf } from './invitees'
import { sumOf, yuanText } from '../money'
import { userNamed } from '../records/people'
import { atNow, timeOf } from '../region'
import { sampleUser, type User } from '../region/users'

/**
 * Neither time nor state is stored: `incomesOf` derives both from `at` on each reading, so a
 * reward's state follows the clock without anybody updating it.
 */
type Reward = Omit<Income, 'time' | 'state'> & { user_id: number; at: string }

/** What was earned otherwise than by an order. */
const rewards: Reward[] = []

export const addReward = (user: User, reward: Omit<Reward, 'user_id' | 'at'>, at = atNow()) =>
  void rewards.push({ ...reward, user_id: user.id, at })

/** Until when a user's incomes count as withdrawable, whatever they wait for. */
const released = new Map<number, number>()

/**
 * Without an entry in `released`, `until` is 0 and every income keeps its own state. A refunded
 * one keeps it in any case, or money that went back to a buyer could be withdrawn. The result is a
 * copy, so the order's own income stays untouched.
 */
const release = (income: Income, until = 0) =>
  income.time <= until && income.state !== IncomeState.refunded
    ? { ...income, state: IncomeState.withdrawable }
    : income

/** The newest first. */
export const incomesOf = (user: User): Income[] =>
  [
    ...rewards
      .filter(({ user_id }) => user_id === user.id)
      .map(({ at, ...reward }) => ({ ...reward, time: timeOf(at), state: stateSince(timeOf(at)) })),
    ...orderIncomesOf(user),
  ]
    .map((income) => release(income, released.get(user.id)))
    .sort((a, b) => b.time - a.time)

interface Withdrawal {
  user_id: number
  cents: number
  at: string
  /** The money has reached the user's WeChat. */
  isDone: boolean
}

/**
 * Kept oldest first, because `withdrawalsOf` gets its order by reversing and not by sorting.
 */
const withdrawals: Withdrawal[] = []

/** The newest first. */
export const withdrawalsOf = (user: User) => withdrawals.filter(({ user_id }) => user_id === user.id).reverse()

const centsIn = (incomes: Income[], ...states: number[]) =>
  sumOf(
    incomes.filter(({ state }) => states.includes(state)),
    ({ cents }) => cents,
  )

/**
 * A withdrawal counts from the moment it is asked for, done or not. With 3000 credited, 5000
 * withdrawable and 2000 withdrawn, `earned` is 8000, `current` 6000 and `withdrawable` 3000. If
 * 4000 of the withdrawable is then refunded, 1000 - 2000 shows as 0, while `current` is 4000 -
 * 2000 = 2000.
 */
export function balanceOf(user: User) {
  const incomes = incomesOf(user)
  const withdrawn = sumOf(withdrawalsOf(user), ({ cents }) => cents)
  const earned = centsIn(incomes, IncomeState.credited, IncomeState.withdrawable)
  const withdrawable = centsIn(incomes, IncomeState.withdrawable) - withdrawn
  return {
    /** All that has ever come in. */
    earned,
    current: earned - withdrawn,
    withdrawable: Math.max(0, withdrawable), // below 0 once withdrawn money was refunded to a buyer
    uncredited: centsIn(incomes, IncomeState.uncredited),
  }
}

/** As the user's record tells it. */
export function balanceRecord(user: User) {
  const { current, withdrawable, uncredited } = balanceOf(user)
  return {
    user_wallet_money: yuanText(current),
    withdrawal_balance: yuanText(withdrawable),
    not_credited_money: yuanText(uncredited),
  }
}

export function checkWithdrawal(user: User, cents: number) {
  // Written as a negation so that `NaN` is refused too; `cents <= 0` would let it through, and so
  // would the comparison below.
  if (!(cents > 0)) throw new Refusal(2000, '请输入正确的提现金额')
  if (cents > balanceOf(user).withdrawable) throw new Refusal(2000, '提现金额超出可提现余额')
}

export function withdraw(user: User, cents: number) {
  // Checked again at the moment of booking. The entry lowers `withdrawable` at once, so the same
  // money can't be withdrawn twice.
  checkWithdrawal(user, cents)
  withdrawals.push({ user_id: user.id, cents, at: atNow(), isDone: false })
}

control<{ user: string }>('creditEarnings', {
  group: 'shopkeepers',
  title: 'Make all that somebody has earned withdrawable',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'shopkeeper' },
  // Releases what has been earned up to this moment; later incomes wait as usual until this is run
  // again.
  run: ({ user }) => void released.set(userNamed(user).id, now()),
})

control<{ user: string }>('completeWithdrawals', {
  group: 'shopkeepers',
  title: "Let somebody's withdrawals arrive in their WeChat",
  hint: 'The user is a role or a phone number.',
  fields: { user: 'shopkeeper' },
  // The list is a new one but its entries are those of `withdrawals`, so the flag lasts. No
  // balance changes by it.
  run: ({ user }) => withdrawalsOf(userNamed(user)).forEach((one) => (one.isDone = true)),
})

// What they had earned before.

const [shopkeeper, buyer] = [sampleUser('shopkeeper'), sampleUser('buyer')]

addReward(buyer, { title: '新人专享奖励', cents: 20_000 }, '-45d 10:00')
addReward(buyer, { title: '评价晒单奖励', cents: 6850 }, '-2d 09:30')

const guests = inviteesOf(shopkeeper)
const bought = ['一箱土鸡蛋', '手工牛肉酱两瓶', '老街卤味拼盘', '家用净水滤芯', '儿童雨衣', '鲜牛奶月卡', '竹编菜篮']
// Every other day from 62 down to 2, which makes 31 rewards. On day 62 it is the seventh title,
// 180 + 8494 % 1900 = 1074 cents, at 14:22. `day % 50` keeps the minutes below 60.
for (let day = 62; day > 1; day -= 2) {
  const { user_id } = guests[day % guests.length]
  const income = { title: `推荐“${bought[day % bought.length]}”`, cents: 180 + ((day * 137) % 1900) }
  addReward(shopkeeper, { ...income, from: { user_id, as: 'guest' } }, `-${day}d 14:${10 + (day % 50)}`)
}
withdrawals.push(
  { user_id: shopkeeper.id, cents: 10_000, at: '-25d 20:10', isDone: true },
  { user_id: shopkeeper.id, cents: 5000, at: '-1d 20:30', isDone: false },
)
