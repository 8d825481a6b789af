import { RecruitmentApi } from '@/api/RecruitmentApi'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { recruitRows } from '../components/RecruitList'

/** The jobs that one has looked at. */
export default function AdvertisePositionView() {
  const jobs = usePagedList((page, limit) => RecruitmentApi.browseJobList<JobListItem[]>({ page, limit }), [], {
    id: 'job_id',
  })
  return (
    <PagedList
      {...recruitRows}
      {...jobs}
      renderList={({ item }) => <JobItemCard jobItem={item} type={item.position_type} />}
    />
  )
}
