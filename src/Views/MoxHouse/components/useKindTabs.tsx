import { useState } from 'react'
import { TopTabList } from '@/components/bars/tabs'
import { int, type Id } from '@/utils/values'
import { HOUSES } from '../codes'

/**
 * Tabs over a list of houses, a kind each, of which the `first` opens. Gives the `HouseRouteKind` that is open, and the
 * `bar` of its list.
 */
export function useKindTabs(kinds: number[], first: Id = kinds[0]) {
  const [kind, setKind] = useState(int(first))
  const tabs = (
    <TopTabList
      TopTabList={kinds.map((type_id) => ({ type_id, type_name: HOUSES.get(type_id)!.name }))}
      activeIndex={kind}
      handleClick={setKind}
    />
  )
  return [kind, tabs] as const
}
