/*
 * Asks for the experts page by page, with no filter, and opens the details of the one that is
 * pressed.
 */
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { ExpertRows } from '../components/CardRows'
import type { ExpertItem } from '../components/ExpertCard'

/**
 * The card's own type is widened by `id`, which both the pager and the details route need.
 */
interface Expert extends ExpertItem {
  id: Id
}

export default function ListOfExpertThinkTanks() {
  const experts = usePagedList((page, limit) => ProfessionalServicesApi.getExpertList<Expert[]>({ page, limit }), [], {
    id: 'id',
  })
  return (
    <ExpertRows
      {...experts}
      open={({ id }) => NavigationService.navigate('ProfessionalServicesExpertDetails', { id })}
    />
  )
}
