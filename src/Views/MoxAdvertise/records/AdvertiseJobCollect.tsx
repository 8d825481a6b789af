import { RecruitmentApi } from '@/api/RecruitmentApi'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { PagedList } from '@/components/lists/PagedList'
import { SwipeDeleteRow } from '@/components/lists/SwipeDeleteRow'
import { useSwipes } from '@/components/lists/useSwipes'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { color } from '@/styles'
import { JobKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { recruitRows } from '../components/RecruitList'

interface CollectedJob extends JobListItem {
  collect_id: Id
}

export default function AdvertiseJobCollect() {
  const jobs = usePagedList((page, limit) => RecruitmentApi.workCollect<CollectedJob[]>({ page, limit }), [], {
    id: 'collect_id',
  })
  const remove = useRemoval(jobs)
  const { scrollEnabled, swipeOf } = useSwipes(jobs.groupList, 'collect_id', (job) =>
    remove(job, () => RecruitmentApi.addJobCollect({ job_id: job.job_id })),
  )
  return (
    <PagedList
      {...recruitRows}
      {...jobs}
      scrollEnabled={scrollEnabled}
      renderList={({ item }) => (
        <SwipeDeleteRow btnType={1} rightBtnWidth={260} backgroundColor={color.white} {...swipeOf(item)}>
          <JobItemCard jobItem={item} type={item.position_type || JobKind.fullTime} />
        </SwipeDeleteRow>
      )}
    />
  )
}
