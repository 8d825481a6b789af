/*
 * Fetches a résumé and flattens its base data and first job intention into the fields of a card.
 */
import { quietly } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeKind } from '@/utils/numberings'
import { listOf, type Id } from '@/utils/values'
import type { TalentRecord } from '@/Views/MoxAdvertise'

/** What a card tells of a résumé; nothing when that doesn't load. */
export async function resumeCard(resume_id: Id | undefined, is_full_time_resume: boolean) {
  const resume = await quietly(() =>
    RecruitmentApi.talentDetail<TalentRecord>({ resume_id, type: ResumeKind.fullTime }),
  )
  // Covers a missing result as well as a refusal. A success without `base_info` still gives a
  // card, with those fields undefined.
  if (resume?.code !== 200) return undefined
  const { user_name, user_pic, education, sex, year } = resume.data?.base_info ?? {}
  const [intention] = listOf(resume.data?.intention_info)
  return {
    id: resume_id,
    user_name,
    user_pic,
    job_name: intention?.job_name,
    education,
    sex,
    year,
    is_full_time_resume,
  }
}
