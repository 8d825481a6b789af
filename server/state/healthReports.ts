// What couriers report of their health, once a day.
import { now } from '../clock'
import { photo } from '../pictures/photo'
import { dayText, idsAfter, inSeconds, region, timeOf } from '../region'

interface Answers {
  /** In ℃, as typed. */
  temperature: string
  /** Both 1 when done, else 2. */
  is_nuclein: 1 | 2
  is_vaccine: 1 | 2
  /** The picture of the health code. */
  health_code: string
}

export interface HealthReport extends Answers {
  id: number
  person_id: number
  at: string
  review: 'waiting' | 'approved' | 'refused'
}

/** Every courier has reported today, and the first one for weeks. */
const reports: HealthReport[] = region.errands
  .filter(({ kind }) => kind === 'courier')
  .flatMap(({ person_id }, i) => Array.from({ length: i ? 1 : 25 }, (_, daysAgo) => ({ person_id, daysAgo })))
  .map(({ person_id, daysAgo }, i) => ({
    id: 7521 + i,
    person_id,
    at: daysAgo ? `-${daysAgo}d 07:${10 + ((i * 7) % 40)}` : 'now',
    temperature: `36.${2 + ((i * 3) % 7)}`,
    is_nuclein: daysAgo % 3 ? 2 : 1,
    is_vaccine: 1,
    health_code: photo('健康码', person_id),
    review: daysAgo === 0 ? 'waiting' : daysAgo === 2 ? 'refused' : 'approved',
  }))

const nextId = idsAfter(reports)

/** The newest first. */
export const reportsOf = (person_id: number) =>
  reports.filter((report) => report.person_id === person_id).sort((a, b) => timeOf(b.at) - timeOf(a.at))

const todaysOf = (person_id: number) => reportsOf(person_id).find(({ at }) => dayText(timeOf(at)) === dayText(now()))

/** Until midnight a courier can correct it, and then it is reviewed anew. */
export function reportToday(person_id: number, answers: Answers) {
  const todays = todaysOf(person_id)
  if (todays) Object.assign(todays, answers, { review: 'waiting' })
  else reports.push({ ...answers, id: nextId(), person_id, at: inSeconds(-1), review: 'waiting' })
}

export function reviewReports(review: HealthReport['review']) {
  for (const report of reports) if (report.review === 'waiting') report.review = review
}

/** What residents read of a courier's report of today, unless it was refused. */
export function healthOf(person_id: number) {
  const todays = todaysOf(person_id)
  if (!todays || todays.review === 'refused') return
  const { temperature, is_vaccine, is_nuclein } = todays
  return { temperature: `${temperature}℃`, is_vaccine, is_nuclein }
}
