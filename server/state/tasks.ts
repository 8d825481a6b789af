// What earns points. A task pays under its own name, and so the log of points tells how often a user has done it.
import { now } from '../clock'
import { addPoints, pointsLogOf, suspensionOf } from './points'
import { dayText, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'

type Reward = Fact<'rewards'>
export type Task = Reward & Required<Pick<Reward, 'task' | 'points' | 'times'>>
type LimitedTask = Task & Required<Pick<Reward, 'start_at' | 'end_at'>>

const tasks = region.rewards.filter((one): one is Task => one.kind === 'task')
const isLimited = (task: Task): task is LimitedTask => !!task.start_at

export const dailyTasks = tasks.filter((task) => !isLimited(task))

/** Those whose period runs. */
export const limitedTasks = () =>
  tasks.filter(isLimited).filter(({ start_at, end_at }) => timeOf(start_at) <= now() && now() <= timeOf(end_at))

/** Today, or since its period began. */
export function timesDone(user: User, { name, start_at }: Task) {
  const counts = (time: number) => (start_at ? time >= timeOf(start_at) : dayText(time) === dayText(now()))
  return pointsLogOf(user).filter(({ title, at }) => title === name && counts(timeOf(at))).length
}

/** What the server sees for itself; all else is reported by the app. */
export const Deed = { sharePoster: 6, readAdvert: 10, postInCircle: 16, visitCircle: 17, publishHome: 21 }

/** Pays for what a task asks for, as often as it does. */
export function countDeed(user: User | undefined, deed: number) {
  const task = [...limitedTasks(), ...dailyTasks].find((one) => one.task === deed)
  if (!user || !task || suspensionOf(user) || timesDone(user, task) >= task.times) return
  addPoints(user, task.points, task.name)
}
