import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { PlacementCard, type Placement } from '@/components/cards/PlacementCard'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { HouseIdentity } from '../codes'
import { useKindTabs } from '../components/useKindTabs'

const { secondHandHome, rental, commercial, transfer } = HouseRouteKind

/** The places at the top of the lists that a user, or with another `userType` an agent or an agency, has bought. */
export default function HousingTop({ userType = HouseIdentity.user }: { userType?: Id }) {
  const [kind, tabs] = useKindTabs([secondHandHome, rental, commercial, transfer])
  const type = convert(kind, HouseRouteKind, HouseListKind)
  const isUser = int(userType) === HouseIdentity.user
  const ask = isUser ? HouseAgencyApi.userHouseTopList : HouseAgencyApi.IntermediaryHouseTopList
  const placements = usePagedList(
    (page, limit) => ask<(Placement & { title: string })[]>({ page, limit, type }),
    [ask, type],
  )

  return (
    <CardList
      {...placements}
      bar={tabs}
      draw={(placement) => <PlacementCard placement={placement} name={placement.title} />}
    >
      <GuardedButton title="新增" uploadTo={() => NavigationService.navigate('MoxHouseSetJobTop', { type })} />
    </CardList>
  )
}
