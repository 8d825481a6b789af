import { toDate } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** What a courier reports of one day. */
export interface HealthReport {
  id: Id
  temperature: string
  /** Both checks are 1 when done, else 2. */
  is_nuclein: Id
  is_vaccine: Id
  /** A picture. */
  health_code: string
  create_time: string
  /** A `Review`. */
  examine_status: Id
}

/** Where the time can't be read, which gives no year of ours, the server decides. */
export function isOfPastDay(create_time: string) {
  const time = toDate(create_time)
  return time.getFullYear() > 2000 && time.toDateString() !== new Date().toDateString()
}
