import type { Operation } from '@/api/client/operation'
import { serve, TopLevel } from '../answers'
import type { Choice } from '../records/choices'

/** The `type` with which forms ask. All others are filters, and get `ANY` as well, to take their condition back. */
export const FORM = '2'
export const ANY = { id: 0, name: '不限' }

type Sent<Field extends string> = { [Name in Field]: string }

/** The rows may depend on the request's fields. */
export function serveChoices<Field extends string>(
  operation: Operation<Field | 'type'>,
  rows: Choice[] | ((fields: Sent<Field>) => Choice[]),
  idField: string,
  nameField: string,
) {
  serve(operation, (fields) => {
    const offered = typeof rows === 'function' ? rows(fields) : rows
    return offer(fields.type === FORM ? offered : [ANY, ...offered], idField, nameField)
  })
}

/** Each list names its fields in its own way. */
export const choiceRows = (rows: Choice[], idField: string, nameField: string) =>
  rows.map(({ id, name }) => ({ [idField]: id, [nameField]: name }))

/** The answer that holds just these rows. */
export const offer = (...rows: Parameters<typeof choiceRows>) => new TopLevel({ list: choiceRows(...rows) })
