import { int, isRecord, type Id } from '@/utils/values'

/** The fields in which the server says how many seconds are left. */
const SECONDS_LEFT = ['surplus_time', 'end_time', 'expire_time', 'order_expire_time', 'assistance_end_time'] as const

// A symbol goes along when a record is spread into another, and never to the server or into storage.
const ARRIVED = Symbol('arrived')

/** Notes the present time in each record of an answer that tells of seconds left. */
export function noteArrival(value: unknown) {
  if (!isRecord(value)) return
  if (SECONDS_LEFT.some((field) => field in value)) Object.assign(value, { [ARRIVED]: Date.now() })
  Object.values(value).forEach(noteArrival)
}

/** When a record's seconds run out, in milliseconds: the same however late and however often it is drawn. */
export function deadlineOf<Field extends (typeof SECONDS_LEFT)[number]>(
  record: { [Name in NoInfer<Field>]?: Id } & { [ARRIVED]?: number },
  field: Field,
) {
  return (record[ARRIVED] ??= Date.now()) + (int(record[field]) || 0) * 1000
}
