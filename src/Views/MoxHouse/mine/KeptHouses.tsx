import type { Answer } from '@/api/client/operation'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles } from '@/styles'
import { HouseRouteKind } from '@/utils/numberings'
import { HOUSES } from '../codes'
import { HouseRows, type HouseRow } from '../components/HouseRows'
import { useKindTabs } from '../components/useKindTabs'

const { secondHandHome, rental, commercial, newDevelopment, transfer } = HouseRouteKind

interface Props {
  ask(fields: { page: number; limit: number; type: number }): Promise<Answer<HouseRow[]>>
}

/** Houses that the user has collected or seen, kind by kind. */
export function KeptHouses({ ask }: Props) {
  const [kind, bar] = useKindTabs([secondHandHome, rental, commercial, newDevelopment, transfer])
  const houses = usePagedList((page, limit) => ask({ page, limit, type: HOUSES.get(kind)!.logged }), [ask, kind], {
    id: 'id',
  })
  return <HouseRows {...houses} kind={kind} bar={bar} contentContainerStyle={CommonStyles.latestFirst} />
}
