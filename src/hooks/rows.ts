import type { Answer } from '../api/client/operation'

interface Listed<Row> {
  list: Row[]
  count?: number | string
}

/** The rows stand in the answer's list, are its data, or stand in a list of the data. Where there are none, all may lack. */
export type ListAnswer = Answer<unknown[]> | Answer<Listed<unknown>>
export type RowOf<Whole extends ListAnswer> = Whole['data'] extends (infer Row)[] | Listed<infer Row> ? Row : never

const within = (answer?: ListAnswer) => answer?.data as Partial<Listed<unknown>> | null | undefined

export const rowsOf = <Whole extends ListAnswer>(answer?: Whole) =>
  ([answer?.list, answer?.data, within(answer)?.list].find(Array.isArray) ?? []) as RowOf<Whole>[]

/** How many rows all pages have together. */
export const countOf = (answer: ListAnswer) => Number(answer.count ?? within(answer)?.count) || 0

/** Milliseconds for which a list shows the mark of a pull. */
export const PULL_TIME = 1500
