import { useState } from 'react'
import { TopTabList } from '../../../components/bars/tabs'
import { HOUSES } from '../codes'

/** Tabs over a list of houses, a kind each. Gives the `HouseRouteKind` that is open, and the `bar` of its list. */
export function useKindTabs(kinds: number[]) {
  const [kind, setKind] = useState(kinds[0])
  const tabs = (
    <TopTabList
      TopTabList={kinds.map((type_id) => ({ type_id, type_name: HOUSES.get(type_id)!.name }))}
      activeIndex={kind}
      handleClick={setKind}
    />
  )
  return [kind, tabs] as const
}
