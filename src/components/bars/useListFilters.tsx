import { Fragment, type ReactElement } from 'react'
import { useFilter } from '@/hooks/useFilter'
import { isRecord } from '@/utils/values'
import { FilterBar } from './FilterBar'

/** One condition of a list: a row of the screen's table, by the field in which it is sent. */
export interface ListFilter {
  /** What is sent until something is chosen: an empty text if left out, nothing if undefined. */
  none?: unknown
  /** What is sent of a choice that was made behind another tab; all if left out. */
  sent?(value: never): unknown
  draw(heading: Heading): ReactElement
}

/** What a `FilterHeading` and its picker get to work with. */
export interface Heading {
  /** The last choice. */
  value?: unknown
  isActive: boolean
  /** What the heading reads in place of its title. */
  name?: string
  choose(value: unknown, name?: string): void
}

type Choices = Record<string, { value: unknown; name?: string } | undefined>

const ALL = ['', '0', '全部', '不限']
export const narrows = (value: unknown): boolean =>
  isRecord(value)
    ? Object.values(value).some(narrows)
    : String(value ?? '')
        .split(',')
        .some((one) => !ALL.includes(one))

/**
 * What a list is searched and filtered by. `filter.fields` go out, `filter` is among the list's `deps`. Behind another tab
 * there may be other filters: what was chosen for them stays, but isn't sent.
 */
export function useListFilters<Field extends string>(filters: Partial<Record<Field, ListFilter>>) {
  const [{ fields: choices, turn }, change] = useFilter<Choices>({})
  const rows = Object.entries(filters) as [Field, ListFilter][]

  const sent = ([field, filter]: (typeof rows)[number]) => {
    const { none, sent } = { none: '', sent: (value: unknown) => value, ...filter }
    const choice = choices[field]
    return [field, choice ? sent(choice.value as never) : none]
  }
  const conditions = Object.fromEntries(rows.map(sent)) as Record<Field, unknown>

  const bar = (
    <FilterBar>
      {rows.map(([field, { draw }]) => {
        const { value, name } = choices[field] ?? {}
        const isActive = narrows(conditions[field]) && (name === undefined || narrows(name))
        const choose = (value: unknown, name?: string) => change({ [field]: { value, name } })
        return <Fragment key={field}>{draw({ value, name, isActive, choose })}</Fragment>
      })}
    </FilterBar>
  )
  return {
    filter: { fields: { keywords: choices.keywords?.value ?? '', ...conditions }, turn },
    /** Of the search field. */
    searchTo: (text: string) => change({ keywords: { value: text } }),
    /** Forgets what was chosen, but not what is searched for. */
    clear: () => change(Object.fromEntries(rows.map(([field]) => [field, undefined])) as Choices),
    bar,
  }
}
