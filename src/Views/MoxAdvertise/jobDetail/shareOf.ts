import { joined } from '../../../components/cards/listing'
import type { ShareRecord } from '../../../components/share/prepareShare'
import { PosterKind } from '../../../components/share/SharePoster/kinds'
import { AppStore } from '../../../store/AppStore'
import { JobKind, ShareTitleKind, ShareTokenModule } from '../../../utils/numberings'
import { SharePaths } from '../../../utils/SharePaths'
import { int, type Id } from '../../../utils/values'
import type { JobDetailRecord } from './JobDetailRecord'

interface Opened {
  job_id: Id
  type?: Id
  city_name?: string
  experience_name?: string | null
  education?: string | null
}

const DESCRIPTION = 33

export function shareOf({ job_id, type = '', ...card }: Opened, job: JobDetailRecord): ShareRecord {
  const { job_detail: detail = {}, company_info: company = {} } = job
  const { job_name = '', money_area = '' } = detail
  const platform = AppStore.getState().LoginReducer.appUserInfo?.platform_name ?? ''
  const linkUrl = SharePaths.getPath(13, { job_id, type })
  const place = card.city_name || job.work_address?.address
  return {
    title: `${detail.firm_abbreviation ?? ''}招${job_name}（${money_area}）【${platform}】`,
    noProcessTitle: true,
    des: joined('·', money_area, place, card.experience_name, card.education).slice(0, DESCRIPTION),
    linkUrl,
    share_module: ShareTitleKind.jobs,
    share_link_id: detail.share_link_id,
    tokenParameter: { jump_id: job_id, module_type: ShareTokenModule.job },
    posterData: {
      type: PosterKind.job,
      job_name,
      job_type: type,
      money_area,
      benefits: int(type) === JobKind.fullTime ? job.benefits : [],
      company_name: company.company_name || company.user_name,
      company_quailty: company.company_quailty,
      company_scale: company.company_scale,
      company_trade: company.company_trade,
      is_attestation: company.is_attestation,
    },
  }
}
