import type { ReactElement, ReactNode } from 'react'
import type { Answer } from '../../../api/client/operation'
import { SearchBar } from '../../../components/bars/SearchBar'
import type { useListFilters } from '../../../components/bars/useListFilters'
import { positionNow, useFirstPosition } from '../../../components/place/position'
import { usePagedList } from '../../../hooks/usePagedList'
import type { Id } from '../../../utils/values'
import { HouseRows, type HouseRow } from '../components/HouseRows'

export interface HouseListParams {
  /** The `HouseRouteKind` of what it lists; left out: the list's own. */
  homeType?: Id
}

interface Props {
  kind: Id
  /** By what it is narrowed. */
  filters: ReturnType<typeof useListFilters>
  ask(fields: object): Promise<Answer<HouseRow[]>>
  /** The server hears where the user is. */
  sendsPosition?: boolean
  ListHeaderComponent?: ReactElement
  /** Between the search and the filters. */
  children?: ReactNode
}

/** The houses of one kind. */
export function HouseList({ kind, filters, ask, sendsPosition, ListHeaderComponent, children }: Props) {
  const { filter, searchTo, bar } = filters
  const load = (page: number, limit: number) => {
    const { area, ...conditions } = filter.fields
    return ask({ page, limit, ...(area as object), ...conditions, ...(sendsPosition && positionNow()) })
  }
  const houses = usePagedList(load, [filter, ask, sendsPosition], { id: 'id' })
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
