/*
 * Gathers what a link needs and opens the share sheet for a fair or for the user's own company.
 * Both functions return an answer that failed, so the caller can report it, and return nothing
 * once `share` has been called.
 */
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { openShareSheet } from '@/components/share/ShareSheet'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import type { FullTimeResume } from '../components/useRecruitIdentity'

/**
 * Part of the links that are handed out and not an import, so moving files here is no reason to
 * change it.
 */
const PAGE = 'Views/MoxAdvertise/Page/AdvertiseJobFairDetail/AdvertiseJobFairDetail'

export async function shareFair(jobFair_id: Id): Promise<Answer | void> {
  const resume = await RecruitmentApi.isFirstResume<FullTimeResume | null>()
  if (resume.code !== 200) return resume
  // The link says status 2 for whichever fair is shared, so the screen it opens cannot rely on
  // that. Without a résumé the last parameter is left empty.
  share('求职招聘·简历', `${PAGE}?jobFair_id=${jobFair_id}&jobFair_status=2&resume_id=${resume.data?.resume_id ?? ''}`)
}

export async function shareOwnCompany(): Promise<Answer | void> {
  const company = await RecruitmentApi.companyInfo<Company | null>()
  if (company.code !== 200) return company
  const { firm_id, company_name, company_introduce } = company.data ?? {}
  // The sheet gets at most the first 27 characters of the introduction; a missing one becomes an
  // empty text.
  share(
    `求职招聘·${company_name}`,
    SharePaths.getPath(14, { company_id: firm_id }),
    firm_id,
    company_introduce?.slice(0, 27),
  )
}

const share = (title: string, linkUrl: string, jump_id?: Id, des = '') =>
  openShareSheet({
    title,
    des,
    linkUrl,
    share_module: ShareTitleKind.jobs,
    notShow: 8,
    tokenParameter: { jump_id, module_type: ShareTokenModule.company },
  })

interface Company {
  firm_id: Id
  company_name: string
  company_introduce?: string
}
