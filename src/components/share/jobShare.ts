import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import { joined } from '../cards/listing'
import type { ShareRecord } from './prepareShare'
import { PosterKind, type PosterData } from './SharePoster/kinds'

interface SharedJob {
  job_id: Id
  /** A `JobKind`. */
  type?: Id
  job_name?: string
  money_area?: string
  place?: string
  experience_name?: string | null
  education?: string | null
  benefits?: string[]
  share_link_id?: Id
}

const DESCRIPTION = 33

/** What a job is shared with. The title differs by where it is shared, and so does what its poster tells of the company. */
export function jobShare(job: SharedJob, title: string, company: PosterData): ShareRecord {
  const { job_id, type = '', job_name, money_area, place, experience_name, education, benefits } = job
  return {
    title,
    des: joined('·', money_area, place, experience_name, education).slice(0, DESCRIPTION),
    linkUrl: SharePaths.getPath(13, { job_id, type }),
    share_module: ShareTitleKind.jobs,
    share_link_id: job.share_link_id,
    tokenParameter: { jump_id: job_id, module_type: ShareTokenModule.job },
    posterData: { type: PosterKind.job, job_name, job_type: type, money_area, benefits, ...company },
  }
}
