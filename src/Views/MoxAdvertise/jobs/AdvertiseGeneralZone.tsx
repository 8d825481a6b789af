/*
 * Hands `JobZone` the filters, the request and one kind, `worker`, which every card gets whatever
 * `position_type` its job carries.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaById } from '@/components/bars/listFilters'
import { JobKind } from '@/utils/numberings'
import { moreInDialog, workFunction } from '../components/jobFilters'
import { JobZone, ZONE_MORE } from './JobZone'

const FILTERS = {
  area: areaById,
  work_function: workFunction(),
  more: { ...moreInDialog(ZONE_MORE), none: undefined },
}

export default function AdvertiseGeneralZone() {
  return <JobZone filters={FILTERS} ask={RecruitmentApi.generalZoneList} type={JobKind.worker} />
}
