// What the fields of a form hold, or a refusal that names what is wrong.
import { needed, Refusal } from '../answers'
import { nameOf, type Choice } from './choices'
import { isToCome } from './lists'
import { atNow } from '../region'

export type Form = Record<string, string | undefined>

/** A list within a form. */
export const listIn = <Row = Form>(sent: unknown) => Object.values((sent || {}) as Record<string, Row>)

export const textOf = (form: Form, field: string, called: string) => needed(form[field], `请填写${called}`).trim()

export function numberOf(form: Form, field: string, called: string, least = 0) {
  const number = Number(textOf(form, field, called))
  if (!(number >= least && number < 1e9)) throw new Refusal(2000, `请填写正确的${called}`)
  return number
}

/** The name of the row that was chosen. */
export const chosenOf = (rows: Choice[], form: Form, field: string, called: string) =>
  needed(nameOf(rows, form[field]), `请选择${called}`)

export function departureOf(form: Form, field: string) {
  const time = needed(form[field], '请选择出发时间')
  if (!isToCome({ leaves: time, at: atNow() })) throw new Refusal(2000, '出发时间已过，请重新选择')
  return time
}
