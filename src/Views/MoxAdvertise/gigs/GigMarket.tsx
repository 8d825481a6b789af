/*
 * Draws a paged list of jobs or people beneath a search field and two tabs. The chosen tab and the
 * search words live in one filter, whose fields go along with each page request, and the list
 * depends on that filter. Where it asks, how the search looks and how a job is drawn come in as
 * props.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react'
import type { RecruitmentApi } from '@/api/RecruitmentApi'
import { TopTabList } from '@/components/bars/tabs'
import type { CallableJob, JobListItem } from '@/components/cards/JobCards'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { JobKind, ResumeKind } from '@/utils/numberings'
import { RecruitList } from '../components/RecruitList'
import { TalentCard, type Talent } from '../components/TalentCard'

/**
 * A `type_id` is what is sent as `type`: pressing 找人才 puts 2 into the filter.
 */
const TABS = [
  { type_id: 1, type_name: '找工作' },
  { type_id: 2, type_name: '找人才' },
]

interface Props {
  list: typeof RecruitmentApi.quickList
  drawSearch(searchTo: (keywords: string) => void): ReactNode
  JobCard: ComponentType<CallableJob>
  /** How the talents' cards differ from the usual. */
  talentCard?: Partial<ComponentProps<typeof TalentCard>>
}

/** Quick jobs, and people who look for some. */
export function GigMarket({ list, drawSearch, JobCard, talentCard }: Props) {
  const [filter, change] = useFilter({ type: 1, keywords: '' })
  // A row with a `resume_id` field is a person, others are jobs. `draw` below makes the same test,
  // so keys and cards have to change together.
  const gigs = usePagedList(
    (page, limit) => list<OrAdvert<JobListItem | Talent>[]>({ page, limit, ...filter.fields }),
    [list, filter],
    { id: (gig) => ('resume_id' in gig ? gig.resume_id : gig.job_id) },
  )
  return (
    <>
      {drawSearch((keywords) => change({ keywords }))}
      <TopTabList TopTabList={TABS} activeIndex={filter.fields.type} handleClick={(type) => change({ type })} />
      <RecruitList
        {...gigs}
        draw={(gig) =>
          'resume_id' in gig ? (
            <TalentCard userItem={gig} type={ResumeKind.partTime} {...talentCard} />
          ) : (
            <JobCard jobItem={gig} type={JobKind.quick} />
          )
        }
      />
    </>
  )
}
