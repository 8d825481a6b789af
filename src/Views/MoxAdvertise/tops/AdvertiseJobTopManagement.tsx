import { RecruitmentApi } from '@/api/RecruitmentApi'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { PlacementCard, type Placement } from '@/components/cards/PlacementCard'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'

/** The places at the top of the lists that an employer has bought. */
export default function AdvertiseJobTopManagement() {
  const placements = usePagedList(
    (page, limit) => RecruitmentApi.topJobList<(Placement & { job_name: string })[]>({ page, limit }),
    [],
  )
  return (
    <CardList {...placements} draw={(placement) => <PlacementCard placement={placement} name={placement.job_name} />}>
      <GuardedButton title="购买职位置顶" uploadTo={() => NavigationService.navigate('AdvertiseSetTopJob')} />
    </CardList>
  )
}
