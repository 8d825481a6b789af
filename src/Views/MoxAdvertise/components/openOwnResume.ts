import { RecruitmentApi } from '@/api/RecruitmentApi'
import { NavigationService } from '@/router/NavigationService'
import { ResumeKind } from '@/utils/numberings'
import { isOne } from '@/utils/values'
import type { FullTimeResume } from './useRecruitIdentity'

/** Within a deed: opens the user's full-time résumé, or the form for a first one. */
export async function openOwnResume(isScroll?: boolean) {
  const answer = await RecruitmentApi.isFirstResume<FullTimeResume | null>()
  if (answer.code !== 200) return answer
  const type = ResumeKind.fullTime
  if (isOne(answer.data?.is_have_resume))
    NavigationService.navigate('AdvertiseAddResumeTwo', { type, isAdd: 1, isScroll, resume_id: answer.data!.resume_id })
  else NavigationService.navigate('AdvertiseAddResumeWhite', { type })
}
