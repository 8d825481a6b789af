/*
 * Loads what is announced about a fair and shows its picture as a whole page. The result of
 * `useFair` is meant to be spread into `FairPoster`, which passes it on to `Page` and adds any
 * children below the picture.
 */
import type { ReactNode } from 'react'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { EmptyView } from '../../../components/basics/EmptyView'
import { Page } from '../../../components/basics/Page'
import { ImgContent } from '../../../components/basics/Placeholders'
import { WholePhoto } from '../../../components/media/WholePhoto'
import { useLoad } from '../../../hooks/useLoad'
import type { Id } from '../../../utils/values'

export interface FairInfo {
  jobFair_title?: string
  /** An `EventStatus`. */
  fair_status?: Id
  /**
   * Without it, or when it is empty, `EmptyView` takes the picture's place.
   */
  info_pic?: string
  /** What a seeker pays for the entry. */
  personal_entry_cost?: Id
}

/**
 * Separate from the hook, so it can also be called outside rendering.
 */
export const askFair = (job_fair_id: Id) => RecruitmentApi.jobFairUnStart<FairInfo>({ job_fair_id })

export const useFair = (jobFair_id: Id) => useLoad(() => askFair(jobFair_id), [jobFair_id])

/** What a fair's organisers announce. */
export const FairPoster = ({ children, ...fair }: ReturnType<typeof useFair> & { children?: ReactNode }) => (
  <Page {...fair} skeleton={<ImgContent width={750} height={1100} />}>
    {fair.data.info_pic ? <WholePhoto uri={fair.data.info_pic} width={750} /> : <EmptyView />}
    {children}
  </Page>
)
