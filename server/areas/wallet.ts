// What has come into somebody's wallet and what has left it.
import { BalanceApi } from '@/api/BalanceApi'
import { HomeApi } from '@/api/HomeApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { IncomeState } from '@/utils/numberings'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { now } from '../clock'
import type { Income } from '../state/incomes'
import { inviteesOf, secondsLeft } from '../state/invitees'
import { sumOf, yuanText } from '../money'
import { authorRecord } from '../records/people'
import { dayText, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { isShopkeeper, membersOf } from '../state/shopkeepers'
import { balanceOf, balanceRecord, incomesOf, withdrawalsOf } from '../state/wallet'

const DAY = 24 * 3_600_000

/** Days back from now, by the number of the choice. All else stands for all time. */
const BALANCE_SPANS = [Infinity, 30, 91, 182]
const EARNING_SPANS = [Infinity, 7, 30]

/**
 * The choice is an index into the spans: with BALANCE_SPANS, "1" reaches 30 days back. The clock
 * is read once, when the filter is made, so one moment bounds the whole list.
 */
const since = (spans: number[], choice: string) => {
  // An unknown choice finds no span and falls back to Infinity. `first` is then -Infinity, and no
  // row is too old.
  const first = now() - (spans[Number(choice)] ?? Infinity) * DAY
  return ({ time }: { time: number }) => time >= first
}

/**
 * Sorts the given array itself, so callers hand over one that they have just built. Rows of the
 * same time keep their order, which leaves incomes before withdrawals.
 */
const newestFirst = <Row extends { time: number }>(rows: Row[]) => rows.sort((a, b) => b.time - a.time)

/** As 05-07 20:30, for what the app tells no time of. */
const momentText = (time: number) => timeText(time).slice(5, 16)

/** What the user has sold, or somebody has bought on their advice. */
const isOfOrder = ({ order, from, activity_id }: Income) => !!order || (!!from && !activity_id)

// Incomes and withdrawals take the same shape here, so that they can be merged, sorted and paged
// as one list. A 0 stands where a row has no such time or order.
serveUser(BalanceApi.getUserBalanceInfo, ({ page, limit, type }, user) => {
  // An income of no order sends 0 as its `log_time`, which is why its title carries the moment.
  // The plus is left out for refunded and for negative amounts.
  const incomes = incomesOf(user).map((income) => ({
    time: income.time,
    title: isOfOrder(income) ? income.title : `${income.title}（${momentText(income.time)}）`,
    log_time: isOfOrder(income) ? timeText(income.time) : 0,
    write_off_time: income.usedAt ? timeText(income.usedAt) : 0,
    type: 1,
    distribution_money_type: income.state,
    money: `${income.state === IncomeState.refunded || income.cents < 0 ? '' : '+'}${yuanText(income.cents)}`,
    order_type: income.order?.type ?? 0,
    order_id: income.order?.id ?? 0,
  }))
  const withdrawals = withdrawalsOf(user).map(({ cents, at, isDone }) => ({
    time: timeOf(at),
    title: `提现到微信（${momentText(timeOf(at))}）`,
    log_time: 0,
    write_off_time: 0,
    type: 2,
    is_success_type: isDone ? 1 : 2,
    money: `-${yuanText(cents)}`,
  }))
  // The span is applied before the paging, so that a page is filled from matching rows only.
  return pageOf(newestFirst([...incomes, ...withdrawals]).filter(since(BALANCE_SPANS, type)), page, limit)
})

const totalOf = (incomes: { cents: number }[]) => yuanText(sumOf(incomes, ({ cents }) => cents))

/**
 * Decides which incomes count as received, both in the lists of experts and shopkeepers and in the
 * totals. Refunded ones fall out here.
 */
const isCredited = ({ state }: Income) => state === IncomeState.credited || state === IncomeState.withdrawable

/**
 * Also guards the lists by guest and by member, which get their incomes through `incomesFrom`.
 */
function shopkeepersIncomes(user: User) {
  if (!isShopkeeper(user)) throw new Refusal(2000, '您还不是掌柜')
  return incomesOf(user)
}

/**
 * The amounts bear no sign. The expert's list puts a minus before them, the shopkeeper's shows
 * them as they are.
 */
const withdrawalRows = (user: User) =>
  withdrawalsOf(user).map(({ cents, at }) => ({
    title: '提现到微信',
    time: timeOf(at),
    type: 2,
    money: yuanText(cents),
  }))

// An expert's account is their wallet, without what hasn't come yet.
serveUser(ProServiceApi.getMoneyInfo, ({ page, limit }, user) => {
  const incomes = incomesOf(user).filter(isCredited)
  // `time` stays a number until the sorting is done, and only then gives way to the text in
  // `log_time`.
  const rows = newestFirst([
    ...incomes.map(({ title, time, cents }) => ({ title, time, type: 1, money: yuanText(cents) })),
    ...withdrawalRows(user).map((row) => ({ ...row, money: `-${row.money}` })),
  ]).map(({ time, ...row }) => ({ ...row, log_time: timeText(time) }))
  // The page is taken out of its answer because this one has the list inside `data`, next to the
  // sums of the wallet. `total_money` is of all credited incomes, not of the page.
  const { list, count } = pageOf(rows, page, limit).inData
  const { user_wallet_money, withdrawal_balance } = balanceRecord(user)
  return new TopLevel({ count, data: { list, user_wallet_money, withdrawal_balance, total_money: totalOf(incomes) } })
})

serveUser(HomeApi.getShopkeeperIncomeList, ({ page, limit, time_range }, user) => {
  const incomes = shopkeepersIncomes(user).filter(isCredited)
  const { withdrawable, earned } = balanceOf(user)
  // Yesterday is a calendar day and not the last 24 hours. At 01:00 on the 8th, an income of 00:30
  // on the 7th still counts, though it is older than a day.
  const yesterday = dayText(now() - DAY)
  const rows = [
    ...incomes.map(({ title, time, cents, order, from = order }) => {
      // `from` falls back to the order. The name is thus that of the person behind the income,
      // else of the order's buyer, else the platform's reward.
      const username = from ? authorRecord(from.user_id).user_name : '平台奖励'
      return { title, time, type: 1, money: yuanText(cents), username }
    }),
    ...withdrawalRows(user).map((row) => ({ ...row, username: '我的余额' })),
  ]
  // The sums use the incomes before the filter, so `time_range` changes the rows but not the
  // totals.
  return pageOf(
    newestFirst(rows)
      .filter(since(EARNING_SPANS, time_range))
      .map(({ time, ...row }) => ({ ...row, log_time: timeText(time) })),
    page,
    limit,
    {
      total_balance: yuanText(withdrawable),
      total_income: yuanText(earned),
      yesterday_income: totalOf(incomes.filter(({ time }) => dayText(time) === yesterday)),
    },
  ).asData
})

/** What somebody's deeds have earned the user. */
function incomesFrom(person_id: number, as: 'guest' | 'member', user: User, time_range: string) {
  // Both the person and the role must match: what somebody brought as a guest stays apart from
  // what they brought as a member.
  const incomes = shopkeepersIncomes(user)
    .filter(({ from }) => from?.user_id === person_id && from.as === as)
    .filter(since(EARNING_SPANS, time_range))
  // A refunded income becomes two rows, the refund with type 2 and then the income itself with
  // type 1, both with the same time and amount. Neither adds to `total_income`, which takes
  // credited incomes only.
  const rows = incomes.flatMap(({ title, cents, time, state }) => {
    const row = { title, log_time: timeText(time), distribution_money_type: state, type: 1, money: yuanText(cents) }
    return state === IncomeState.refunded ? [{ ...row, title: `退款：${title}`, type: 2 }, row] : row
  })
  const { user_name: username, user_pic } = authorRecord(person_id)
  return { rows, person: { username, user_pic, total_income: totalOf(incomes.filter(isCredited)) } }
}

serveUser(HomeApi.getFromUserIncomeList, ({ page, limit, time_range, id }, user) => {
  // The `id` is that of the invitation and comes as text. The incomes are then looked up by the
  // invitee's `user_id`, which is another number.
  const invitee = inviteesOf(user).find((one) => String(one.id) === id)
  if (!invitee) throw new Refusal(2000, '没有找到该邀请')
  const { rows, person } = incomesFrom(invitee.user_id, 'guest', user, time_range)
  return pageOf(rows, page, limit, { ...person, expire_time: secondsLeft(invitee) }).asData
})

serveUser(HomeApi.getFromTeamUserIncomeList, ({ page, limit, time_range, shopkeeper_id }, user) => {
  const member = membersOf(user).find(({ id }) => String(id) === shopkeeper_id)
  if (!member) throw new Refusal(2000, '该掌柜不在您的团队中')
  const { rows, person } = incomesFrom(member.id, 'member', user, time_range)
  return pageOf(rows, page, limit, person).asData // no `expire_time`: a member stays in the team
})
