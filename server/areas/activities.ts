// What the pages of the activities ask. They bear the login that the app has posted to them, and no signature.
import { post } from '@/api/client/operation'
import { Refusal, serveUser } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { photo } from '../pictures/photo'
import { pointsOf, spendPoints } from '../state/points'
import { addBags, bagsOf, prizesLeft, winPrize, type Prize } from '../state/prizes'
import { couponRecord, takeCoupon } from '../records/coupons'
import { lowestFirst } from '../records/lists'
import { byId, dayText, region, timeOf } from '../region'
import type { User } from '../region/users'
import { claimGift, giftRecord } from './coupons'
import { sharerOf } from './share'

type Activity = Prize

/**
 * Without a time this gives today's date.
 */
const dayOf = (time = 'now') => dayText(timeOf(time))

/** Why nobody can take part now. */
function closedOf({ start_at = 'now', end_at = 'now' }: Activity) {
  // The start belongs to the activity and the end doesn't: at exactly `end_at` it is already over.
  if (now() < timeOf(start_at)) return `活动${dayOf(start_at)}开始，到时候再来`
  if (now() >= timeOf(end_at)) return '活动已经结束，下次早点来'
}

const isRunning = (activity: Activity) => !closedOf(activity)

/** The one that runs, or else the latest of its type, be it over or still to come. */
function activityOf(type: string) {
  const all = region.rewards.filter((one) => one.kind === 'activity' && one.type === type)
  // Negating the start puts the latest first: starts of 10 and 20 become -10 and -20, and -20 is
  // the lowest.
  return all.find(isRunning) ?? lowestFirst(all, ({ start_at = 'now' }) => -timeOf(start_at))[0]
}

/**
 * Turns, help and coupons to take go through here and are refused outside the activity's time.
 * Handlers that merely show something use `activityOf`, so that a closed activity can still be
 * looked at.
 */
function running(type: string) {
  const activity = activityOf(type)
  const obstacle = closedOf(activity)
  if (obstacle) throw new Refusal(2000, obstacle)
  return activity
}

const prizesOf = ({ id }: Activity) => region.rewards.filter((one) => one.kind === 'prize' && one.activity_id === id)

/**
 * Needs at least one photo on every activity or prize that is shown.
 */
const picture = ({ photos, id }: Prize) => photo(photos![0], id)
const prizeRecord = (prize: Prize) => ({
  id: prize.id,
  name: prize.name,
  picture: picture(prize),
  bags: prize.bags,
  isGone: !prizesLeft(prize),
  gives: prize.points ? 'points' : prize.coupon_id ? 'coupon' : (prize.is ?? 'thing'),
})

/** The `jump_id` of each type that has one. */
const JUMPS = { bag: 171, egg: 172, wheel: 173 }

serveUser(post<'type'>('/activities/look'), ({ type }, user) => {
  const activity = activityOf(type)
  // These points are the price of a turn, not the user's balance. At a price of 0 the last spread
  // below adds nothing, so the answer has no `cost`, `turn`, `isFree` or `left`.
  const { id, name, text, points: cost = 0, joined, start_at, end_at } = activity
  return {
    id,
    name,
    text,
    closed: closedOf(activity),
    cover: picture(activity),
    time: `${dayOf(start_at)} 至 ${dayOf(end_at)}`,
    joined,
    points: pointsOf(user),
    prizes: prizesOf(activity).map(prizeRecord),
    others: Object.entries(JUMPS)
      .filter(([other]) => other !== type && isRunning(activityOf(other)))
      .map(([other, jump_id]) => ({ name: activityOf(other).name, picture: picture(activityOf(other)), jump_id })),
    ...(cost && { cost, ...chancesOf(user, activity) }),
  }
})

// Golden eggs and the wheel

interface Turn {
  user_id: number
  activity_id: number
  prize: Prize
  /** Of what has to be claimed. */
  win_id?: number
  /** Won by the turn before. */
  isFree: boolean
  day: string
}

/**
 * Only ever appended to. A turn's number is its position among the user's turns in that activity,
 * so removing or reordering entries would make a repeated request find the wrong turn.
 */
const turns: Turn[] = []

const turnsOf = (user: User, { id }: Activity) =>
  turns.filter((turn) => turn.user_id === user.id && turn.activity_id === id)

const today = () => dayText(now())

/**
 * `turn` is the number that the next turn will have. Free turns don't count towards the day: with
 * `times` 3 and two paid turns and one free one today, `left` is 1. Whether the next is free
 * depends on the last turn alone, even if that was made on an earlier day.
 */
function chancesOf(user: User, activity: Activity) {
  const made = turnsOf(user, activity)
  const paidToday = made.filter(({ day, isFree }) => day === today() && !isFree).length
  return {
    turn: made.length,
    isFree: made.at(-1)?.prize.is === 'turn',
    left: Math.max(0, activity.times! - paidToday),
  }
}

/**
 * One value for all users and activities. It waits until a draw in an activity that has a prize of
 * this name.
 */
let luck: string | undefined

control<{ prize: string }>('luck', {
  group: 'benefits',
  title: 'Settle what is won next',
  hint: 'By whoever next smashes an egg or turns the wheel where it can be won.',
  fields: { prize: region.rewards.flatMap(({ chance, name }) => (chance ? name : [])) },
  run({ prize }) {
    luck = prize
  },
})

function draw(activity: Activity) {
  const prizes = prizesOf(activity)
  // Looked up among all prizes of the activity, so a settled prize is won even when none of it is
  // left.
  const settled = prizes.find(({ name }) => name === luck)
  if (settled) {
    luck = undefined
    return settled
  }
  // Prizes that have run out are taken away before the chances are added up, so the others share
  // their part.
  const there = prizes.filter((prize) => prizesLeft(prize) > 0)
  // The ticket falls somewhere within the sum of chances, and each prize takes its own off until
  // it drops below 0. With chances 1 and 3 and a ticket of 2, the first leaves 1 and the second
  // -2, so the second is won. The last prize steps in if none gets there, as when all chances are
  // 0.
  let ticket = Math.random() * there.reduce((sum, { chance = 0 }) => sum + chance, 0)
  return there.find(({ chance = 0 }) => (ticket -= chance) < 0) ?? there.at(-1)!
}

/** `turn` counts those made before. One that is asked for again, as its answer was lost, is told and not made again. */
serveUser(post<'type' | 'turn'>('/activities/turn'), ({ type, turn: asked }, user) => {
  const activity = activityOf(type)
  // With two turns made, 0 and 1 are told again and 2 makes the third. `running` is reached only
  // for a new turn, so telling an old one isn't refused because the activity has closed.
  const turn = turnsOf(user, activity)[Number(asked)] ?? makeTurn(user, running(type))
  return { prize_id: turn.prize.id, win_id: turn.win_id, points: pointsOf(user), ...chancesOf(user, activity) }
})

function makeTurn(user: User, activity: Activity) {
  // Read before the new turn is pushed, or that turn itself would decide whether it is free.
  const { isFree, left } = chancesOf(user, activity)
  if (!isFree) {
    if (!left) throw new Refusal(2000, '今天的次数用完了，明天再来')
    // Throws when the user has too few points. As nothing has been drawn or recorded by then, a
    // refused turn leaves no trace.
    spendPoints(user, activity.points!, activity.name)
  }
  const prize = draw(activity)
  const win_id = winPrize(user, prize.id, activity.id)
  const turn = { user_id: user.id, activity_id: activity.id, prize, win_id, isFree, day: today() }
  turns.push(turn)
  return turn
}

// Lucky bags

const helps = new Set<string>()
/**
 * The key holds both people and the day, so a friend can help several sharers on one day, and the
 * same one again tomorrow.
 */
const helpToday = (friend: User, sharer: User) => `${friend.id} helps ${sharer.id} on ${today()}`

// `friend` is undefined without a known sharer and false for the user's own link; otherwise it
// tells whether today's help has been given.
serveUser(post<'log_id'>('/activities/bags'), ({ log_id }, user) => {
  const { id } = activityOf('bag')
  const sharer = sharerOf(log_id)
  return {
    bags: bagsOf(user, id),
    friend: sharer &&
      sharer !== user && {
        name: sharer.nickname,
        picture: sharer.portrait || photo('头像', sharer.id),
        isHelped: helps.has(helpToday(user, sharer)),
      },
  }
})

serveUser(post<'log_id'>('/activities/help'), ({ log_id }, user) => {
  const { id } = running('bag')
  const sharer = sharerOf(log_id)
  if (!sharer) throw new Refusal(2000, '链接已失效，请朋友再发一次')
  if (sharer === user) throw new Refusal(2000, '自己帮自己不算，发给邻居吧')
  // The bag goes to the sharer, not to whoever asks. The help is noted only after every check, so
  // a refused attempt doesn't use up the day.
  const help = helpToday(user, sharer)
  if (helps.has(help)) throw new Refusal(2000, '今天已经帮过了，明天再来')
  helps.add(help)
  addBags(sharer, id, 1)
})

// Coupons for friends

serveUser(post<'give_coupon_id'>('/activities/coupons'), ({ give_coupon_id }, user) => {
  const { coupon_ids = [] } = activityOf('coupons')
  return {
    coupons: coupon_ids.map((id) => couponRecord(byId(region.coupons, id), user)),
    gift: give_coupon_id ? giftRecord(give_coupon_id, user) : undefined,
  }
})

// The coupon is looked up among those of the running activity, so the id of any other coupon isn't
// found here.
serveUser(post<'coupon_id'>('/activities/take'), ({ coupon_id }, user) => {
  const { coupon_ids = [] } = running('coupons')
  takeCoupon(
    user,
    byId(
      region.coupons.filter(({ id }) => coupon_ids.includes(id)),
      coupon_id,
    ),
  )
})

// Unlike taking a coupon, claiming a gift doesn't ask here whether the activity is running.
serveUser(post<'give_coupon_id'>('/activities/claim'), ({ give_coupon_id }, user) => claimGift(user, give_coupon_id))
