/*
 * Lists full-time and part-time jobs in two tabs, with adverts possible among the rows. The open
 * tab picks the set of filters and is also sent as `job_type`; a change of tab or filter makes the
 * list ask again. The user's profile is loaded beside it, only to tell the cards how the user
 * stands as a shopkeeper.
 */
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaByName, option } from '@/components/bars/listFilters'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { useListFilters } from '@/components/bars/useListFilters'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useFilter } from '@/hooks/useFilter'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import type { Id } from '@/utils/values'
import { industry, moreOnPage } from '../components/jobFilters'
import { options } from '../components/options'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { RecruitList } from '../components/RecruitList'
import { useRecruitIdentity } from '../components/useRecruitIdentity'

/**
 * One number serves as the tab's id, the key into `FILTERS` and the `job_type` sent to the server,
 * so the three have to agree.
 */
type Kind = 1 | 2
const TABS: { type_id: Kind; type_name: string }[] = [
  { type_id: 1, type_name: '全职工作' },
  { type_id: 2, type_name: '兼职工作' },
]

const filtersOf = (kind: Kind) => ({
  area: areaByName,
  work_function: industry,
  money_id: option(options.salary),
  more: moreOnPage(kind),
})
/**
 * Both sets are made once, outside the component, so a tab gets the same filter objects on every
 * render.
 */
const FILTERS = { 1: filtersOf(1), 2: filtersOf(2) }

/** What a shopkeeper earns by recommending a job stands on its card. */
interface Shopkeeper {
  shopkeeper_examine_status: Id
}

export default function AdvertiseFullTime() {
  const { menu } = useRecruitIdentity()
  // Loaded only for a signed-in user; the list doesn't wait for it.
  const { data: profile } = useLoad(() => CommonApi.userInfo<Shopkeeper>(), [], { when: useIsSignedIn() })
  const [tab, openTab] = useFilter({ job_type: 1 as Kind })
  const { job_type } = tab.fields
  const { filter, searchTo, bar } = useListFilters(FILTERS[job_type])
  // On the second tab the request carries `job_type: 2` together with the filter's fields, which
  // are spread last and win where names meet.
  const jobs = usePagedList(
    (page, limit) =>
      RecruitmentApi.bathFullTimeLists<OrAdvert<JobListItem>[]>({ page, limit, ...tab.fields, ...filter.fields }),
    [tab, filter],
    { id: 'job_id' },
  )

  return (
    <>
      <SearchBar searchTo={searchTo} removeShadow />
      <TopTabList TopTabList={TABS} activeIndex={job_type} handleClick={(job_type) => openTab({ job_type })} />
      {bar}
      <RecruitList
        {...jobs}
        draw={(job) => (
          <JobItemCard
            jobItem={job}
            type={job.position_type}
            shopkeeper_examine_status={profile.shopkeeper_examine_status}
          />
        )}
      />
      <RecruitBottomBar bottomData={menu} route="AdvertiseFullTime" />
    </>
  )
}
