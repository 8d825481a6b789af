import type { ReactElement, ReactNode } from 'react'
import type { Answer } from '@/api/client/operation'
import { SearchBar } from '@/components/bars/SearchBar'
import type { useListFilters } from '@/components/bars/useListFilters'
import { useFirstPosition } from '@/components/place/position'
import { usePagedList } from '@/hooks/usePagedList'
import type { Id } from '@/utils/values'
import { HouseRows, type HouseRow } from '../components/HouseRows'

export interface HouseListParams {
  /** The `HouseRouteKind` of what it lists; left out: the list's own. */
  homeType?: Id
}

/** What every list sends beside its own conditions. */
type Common = 'page' | 'limit' | 'keywords' | `${'province' | 'city' | 'region' | 'street'}_id`

interface Props<Field extends string> {
  kind: Id
  /** By what it is narrowed. */
  filters: ReturnType<typeof useListFilters<Field | 'area'>>
  ask(fields: { [Name in Exclude<Field, 'area'> | Common]?: unknown }): Promise<Answer<HouseRow[]>>
  /** `ask` tells the server where the user is. */
  sendsPosition?: boolean
  ListHeaderComponent?: ReactElement
  /** Between the search and the filters. */
  children?: ReactNode
}

/** The houses of one kind. */
export function HouseList<Field extends string>(props: Props<Field>) {
  const { kind, filters, ask, sendsPosition, ListHeaderComponent, children } = props
  const { filter, searchTo, bar } = filters
  const load = (page: number, limit: number) => {
    const { area, ...conditions } = filter.fields
    return ask({ page, limit, ...(area as object), ...conditions } as Parameters<typeof ask>[0])
  }
  const houses = usePagedList(load, [filter, ask], { id: 'id' })
  useFirstPosition(() => sendsPosition && houses.refresh())
  return (
    <>
      <SearchBar searchTo={searchTo} removeShadow />
      {children}
      {bar}
      <HouseRows {...houses} kind={kind} ListHeaderComponent={ListHeaderComponent} />
    </>
  )
}
