import type { ReactNode } from 'react'
import type { Answer } from '@/api/client/operation'
import { useListFilters, type ListFilter } from '@/components/bars/useListFilters'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { usePagedList } from '@/hooks/usePagedList'
import type { Id } from '@/utils/values'
import { ListSearchBar } from '../components/ListSearchBar'
import { more } from '../components/moreOptions'
import { RecruitList } from '../components/RecruitList'

/** Behind "更多". */
export const ZONE_MORE = [more.education, more.sex, more.updateTime]

interface Asked {
  page: number
  limit: number
  keywords: unknown
  experience_id: unknown
}

interface Props {
  filters: Record<string, ListFilter>
  ask(asked: Asked): Promise<Answer<OrAdvert<JobListItem>[]>>
  /** Further conditions, kept by `useFilter`. */
  tab?: { fields: object }
  /** Keeps the list waiting while it is false. */
  when?: boolean
  /** The `JobKind` of all its jobs; left out if they are of several. */
  type?: Id
  /** Above the filters. */
  children?: ReactNode
}

/** The jobs of one zone. */
export function JobZone({ filters, ask, tab, when = true, type, children }: Props) {
  const { filter, searchTo, bar } = useListFilters(filters)
  const jobs = usePagedList(
    (page, limit) => ask({ page, limit, experience_id: '', ...tab?.fields, ...filter.fields }),
    [filter, tab, ask],
    { id: 'job_id', when },
  )
  return (
    <>
      <ListSearchBar onSubmitEditingHandle={searchTo} />
      {children}
      {bar}
      <RecruitList
        {...jobs}
        state={when ? jobs.state : 'loading'}
        draw={(job) => <JobItemCard jobItem={job} type={type ?? job.position_type} />}
      />
    </>
  )
}
