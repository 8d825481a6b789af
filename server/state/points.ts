// Every user's points. A balance is nothing but the sum of its log.
import { Refusal } from '../answers'
import { sumOf } from '../money'
import { note } from '../notes'
import { atNow, timeOf } from '../region'
import { sampleUser, type Role, type User } from '../region/users'

interface Entry {
  user_id: number
  title: string
  /** Below 0 when spent. */
  points: number
  at: string
}

const log: Entry[] = []

/** The newest first. */
export const pointsLogOf = (user: User) =>
  log
    .filter(({ user_id }) => user_id === user.id)
    .toReversed()
    .sort((a, b) => timeOf(b.at) - timeOf(a.at))

export const pointsOf = (user: User) => sumOf(pointsLogOf(user), ({ points }) => points)

export function addPoints(user: User, points: number, title: string, at = atNow()) {
  log.push({ user_id: user.id, title, points, at })
}

const suspended = new Set([sampleUser('courier').id])
note('benefits', 'courier', 'has points that are suspended')

/** Why a user can neither earn nor spend points now. */
export const suspensionOf = ({ id }: User) =>
  suspended.has(id) ? '您的积分因异常操作已被冻结，如有疑问请联系平台客服' : undefined

export function spendPoints(user: User, points: number, title: string) {
  const obstacle = suspensionOf(user)
  if (obstacle) throw new Refusal(2000, obstacle)
  const missing = points - pointsOf(user)
  if (missing > 0) throw new Refusal(2000, `积分不足，还差${missing}积分`)
  addPoints(user, -points, title)
}

/** What they had before their log begins, by role. Everybody else has none. */
const openings: Partial<Record<Role, number>> = { courier: 860, shopOwner: 1280, shopkeeper: 3280, expert: 300 }

for (const [role, points] of Object.entries(openings))
  addPoints(sampleUser(role as Role), points, '历史积分结转', '-40d 00:00')

// These two have been here today already, so that opening the app leaves them what they have.
const [buyer, jobSeeker] = [sampleUser('buyer'), sampleUser('jobSeeker')]
addPoints(jobSeeker, 5, '今天来看一眼', '-1d 12:30')
addPoints(jobSeeker, 5, '今天来看一眼', 'now')
addPoints(jobSeeker, -10, '大转盘抽一次', 'now')
note('benefits', 'jobSeeker', 'has no points left')

note('benefits', 'buyer', 'has 5,000 points, and a log of a month')
addPoints(buyer, 5055, '历史积分结转', '-40d 00:00')
addPoints(buyer, 5, '今天来看一眼', 'now')
for (let day = 32; day > 0; day--) {
  addPoints(buyer, 5, '今天来看一眼', `-${day}d 08:${10 + day}`)
  if (day % 6 === 0) addPoints(buyer, 10, '把好东西分享给邻居', `-${day}d 19:30`)
}
addPoints(buyer, -150, '兑换“一本旧书，盲选”', '-3d 12:05')
addPoints(buyer, -120, '兑换“牛肉面加一份肉”', '-1d 07:40')
