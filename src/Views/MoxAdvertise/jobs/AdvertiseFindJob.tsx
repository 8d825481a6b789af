/*
 * Lists jobs under a search bar and four filters. `useListFilters` holds the choices, and a new
 * `filter` makes `usePagedList` ask again with its fields. The further conditions live in the
 * store, where other lists read them too, so they are overwritten when this screen goes.
 */
import { useEffect } from 'react'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaById, option } from '@/components/bars/listFilters'
import { SearchBar } from '@/components/bars/SearchBar'
import { useListFilters } from '@/components/bars/useListFilters'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { moreOnPage, workFunction } from '../components/jobFilters'
import { moreOf, pageChoices } from '../components/moreOptions'
import { options } from '../components/options'
import { recruitRows } from '../components/RecruitList'

const FILTERS = {
  area: areaById,
  work_function: { ...workFunction({ keepsTitle: true }), none: 0 },
  money_id: option(options.salary),
  more: moreOnPage(),
}

/**
 * `void` drops the result of the dispatch, as an effect's cleanup should return nothing.
 */
const forgetMore = () => void AppStore.dispatch(AppActions.bathFullSaveMore(moreOf(pageChoices())))

export default function AdvertiseFindJob() {
  const { filter, searchTo, bar } = useListFilters(FILTERS)
  // The filter's fields are spread last and would win over `page` and `limit` if they shared a
  // name.
  const jobs = usePagedList(
    (page, limit) => RecruitmentApi.seekWork<JobListItem[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'job_id' },
  )
  // The effect does nothing on mount: it returns `forgetMore` as its cleanup, which runs once, on
  // unmount.
  useEffect(() => forgetMore, [])

  return (
    <>
      <SearchBar searchTo={searchTo} removeShadow />
      {bar}
      <PagedList
        {...jobs}
        {...recruitRows}
        renderList={({ item }) => <JobItemCard jobItem={item} type={item.position_type} />}
      />
    </>
  )
}
