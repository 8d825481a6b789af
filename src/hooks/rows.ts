import type { Answer } from '@/api/client/operation'
import { isOne, isRecord } from '@/utils/values'

interface Listed<Row> {
  list: Row[]
  count?: number | string
}

/** The rows stand in the answer's list, are its data, or stand in a list of the data. Where there are none, all may lack. */
export type ListAnswer = (Answer & { list: unknown[] }) | Answer<Listed<unknown>>
export type RowOf<Whole extends ListAnswer> = Whole extends { list: (infer Row)[] } | { data: Listed<infer Row> }
  ? Row
  : never

const within = (answer?: ListAnswer) => answer?.data as Partial<Listed<unknown>> | null | undefined

export function rowsOf<Whole extends ListAnswer>(answer?: Whole) {
  const lists = [answer?.list, within(answer)?.list]
  // The server writes a list with gaps as a record. Its data may really be one.
  const rows = [...lists, answer?.data].find(Array.isArray) ?? Object.values(lists.find(isRecord) ?? {})
  return rows as RowOf<Whole>[]
}

/** Whether an advert stands in the row's place. */
export const isAdvert = (row: unknown) => isRecord(row) && isOne(row.is_ad)

/** The lines of a list with two rows side by side. An advert has a line of its own, and leaves no gap in the one above. */
export function pairsOf<Row>(rows: Row[]) {
  const lines: Row[][] = []
  for (const row of rows) {
    const last = lines.findLast(([first]) => !isAdvert(first))
    if (last?.length === 1 && !isAdvert(row)) last.push(row)
    else lines.push([row])
  }
  return lines
}

/** How many rows all pages have together. */
export const countOf = (answer: ListAnswer) => Number(answer.count ?? within(answer)?.count) || 0

/** Milliseconds for which a list shows the mark of a pull. */
export const PULL_TIME = 1500

/** Milliseconds for which a further press is taken for a slip, as when another row has moved under the finger. */
export const REST_TIME = 1000
