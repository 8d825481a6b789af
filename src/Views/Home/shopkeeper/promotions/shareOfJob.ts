import { joined } from '../../../../components/cards/listing'
import type { JobListItem } from '../../../../components/cards/JobCards'
import type { ShareRecord } from '../../../../components/share/prepareShare'
import { PosterKind } from '../../../../components/share/SharePoster/kinds'
import { JobKind, ShareTitleKind, ShareTokenModule } from '../../../../utils/numberings'
import { SharePaths } from '../../../../utils/SharePaths'
import { int, type Id } from '../../../../utils/values'

export interface PromotionJob extends JobListItem {
  /** Who offers it, where that is no company. */
  user_name?: string
  /** For whoever recommends it. */
  predict_income_money?: Id
  share_link_id?: Id
}

const DESCRIPTION = 33

export function shareOfJob(job: PromotionJob): ShareRecord {
  const { job_id, position_type, job_name = '', money_area = '', city_name, experience_name, education } = job
  const employer = (job.company_name || job.user_name || '').replace(/有限责任公司|有限公司/g, '')
  return {
    title: `${employer}正在招聘${job_name}${money_area}`,
    des: joined('·', money_area, city_name, experience_name, education).slice(0, DESCRIPTION),
    linkUrl: SharePaths.getPath(13, { job_id, type: position_type }),
    share_module: ShareTitleKind.jobs,
    share_link_id: job.share_link_id,
    tokenParameter: { jump_id: job_id, module_type: ShareTokenModule.job },
    posterData: {
      type: PosterKind.job,
      job_name,
      job_type: position_type,
      money_area,
      benefits: int(position_type) === JobKind.fullTime ? job.benefits : [],
      company_name: job.company_name,
    },
  }
}
