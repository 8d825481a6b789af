/*
 * Lists what the user has collected, one kind at a time, under three tabs. The chosen kind is the
 * shared state: it goes into the request, picks expert rows or service rows, and decides which
 * details page a press opens.
 */
import { useState } from 'react'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { TopTabList } from '@/components/bars/tabs'
import type { ProServiceItem } from '@/components/cards/ServiceItemCard'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import type { ValueOf } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { CollectKind } from '../codes'
import { ExpertRows, ServiceRows } from '../components/CardRows'
import type { ExpertItem } from '../components/ExpertCard'

const TABS = [
  { type_id: CollectKind.advice, type_name: t('professionalServicesProfessionalConsultation') },
  { type_id: CollectKind.needs, type_name: t('scienceAndTechnologyInnovationService') },
  { type_id: CollectKind.experts, type_name: t('professionalServicesExpertThinkTank') },
]

/**
 * One type serves all three tabs, so a record may lack the fields of the kind it is not.
 */
interface Kept extends ProServiceItem, ExpertItem {
  /** Of what was collected, an expert too. */
  service_id: Id
}

const { navigate } = NavigationService

/** What the user has collected of the line. */
export default function MyCollection() {
  const [kind, show] = useState<ValueOf<typeof CollectKind>>(CollectKind.advice)
  // The tab's `kind` is also the `service_type` asked for, and a change of it makes a new request.
  const kept = usePagedList(
    (page, limit) => ProfessionalServicesApi.getUserCollectList<Kept[]>({ service_type: kind, page, limit }),
    [kind],
    { id: 'id' },
  )
  // The routes want the collected thing, so `service_id` is renamed to `id`. The record's own `id`
  // only tells the entries of this list apart. The tab decides the route, and the record's
  // `service_type` is just passed along to the two service pages.
  const open = ({ service_id: id, service_type }: Kept) => {
    if (kind === CollectKind.experts) navigate('ProfessionalServicesExpertDetails', { id })
    else if (kind === CollectKind.advice) navigate('DetailsOfConsultingServices', { id, service_type })
    else navigate('ProfessionalServicesDevelopmentDetails', { id, service_type })
  }
  // Pressing the tab that is already open sets no new state and so would load nothing, hence the
  // explicit `restart` for that case.
  return (
    <>
      <TopTabList
        TopTabList={TABS}
        activeIndex={kind}
        handleClick={(pressed) => (pressed === kind ? kept.restart() : show(pressed))}
      />
      {kind === CollectKind.experts ? <ExpertRows {...kept} open={open} /> : <ServiceRows {...kept} open={open} />}
    </>
  )
}
