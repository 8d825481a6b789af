// What couriers report of their health, once a day.
import { now } from './clock'
import { photo } from './pictures/photo'
import { idsAfter, inSeconds, region, timeOf, timeText } from './region'

/** What the courier says; the two checks are 1 when done, else 2. */
export interface HealthAnswers {
  /** In ℃, as typed. */
  temperature: string
  is_nuclein: 1 | 2
  is_vaccine: 1 | 2
  /** The picture of the health code. */
  health_code: string
}

export interface HealthReport extends HealthAnswers {
  id: number
  person_id: number
  at: string
  review: 'waiting' | 'approved' | 'refused'
}

const reports: HealthReport[] = []
const nextId = idsAfter([{ id: 7520 }])

function add(person_id: number, at: string, answers: HealthAnswers, review: HealthReport['review']) {
  const report = { ...answers, id: nextId(), person_id, at, review }
  reports.push(report)
  return report
}

const healthCode = (id: number) => photo('健康码', id)

/** The first courier has reported for weeks, the others today. */
region.errands
  .filter(({ kind }) => kind === 'courier')
  .forEach(({ person_id }, i) => {
    for (let day = i ? 0 : 24; day >= 0; day--)
      add(
        person_id,
        day ? `-${day}d 07:${10 + ((day * 7) % 40)}` : 'now',
        {
          temperature: (36.2 + (((day + i) * 3) % 7) / 10).toFixed(1),
          is_nuclein: day % 3 ? 2 : 1,
          is_vaccine: 1,
          health_code: healthCode(person_id),
        },
        day === 0 ? 'waiting' : day === 2 ? 'refused' : 'approved',
      )
  })

/** The newest first. */
export const reportsOf = (person_id: number) =>
  reports.filter((report) => report.person_id === person_id).sort((a, b) => timeOf(b.at) - timeOf(a.at))

const dayOf = (time: number) => timeText(time).slice(0, 10)

const todaysOf = (person_id: number) => reportsOf(person_id).find(({ at }) => dayOf(timeOf(at)) === dayOf(now()))

/** Until midnight a courier may correct it, and then it is reviewed again. */
export function report(person_id: number, answers: HealthAnswers) {
  const todays = todaysOf(person_id)
  if (todays) Object.assign(todays, answers, { review: 'waiting' })
  else add(person_id, inSeconds(-1), answers, 'waiting')
}

/** What everybody may know of a courier's report of today, if there is one that holds. */
export function healthOf(person_id: number) {
  const todays = todaysOf(person_id)
  if (!todays || todays.review === 'refused') return
  const { temperature, is_vaccine, is_nuclein } = todays
  return { temperature: `${temperature}℃`, is_vaccine, is_nuclein }
}
