/*
 * Hands `JobZone` the shop request, its filters and `shop` as the kind of every card. The
 * experience chosen here replaces the empty `experience_id` that `JobZone` puts into the request
 * first.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaById, option } from '@/components/bars/listFilters'
import { JobKind } from '@/utils/numberings'
import { moreInDialog, workFunction } from '../components/jobFilters'
import { options } from '../components/options'
import { JobZone, ZONE_MORE } from './JobZone'

const FILTERS = {
  area: areaById,
  work_function: { ...workFunction({ keepsTitle: true }), none: undefined },
  experience_id: option(options.experience, { keepsTitle: true }),
  more: moreInDialog(ZONE_MORE),
}

export default function AdvertiseShop() {
  return <JobZone filters={FILTERS} ask={RecruitmentApi.shopJobList} type={JobKind.shop} />
}
