import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import type { confirm } from '@/components/dialogs/confirm'
import type { Facts } from './nextStep'

type Question = Parameters<typeof confirm>

export const CREATE_RESUME: Question = [
  '您还没有创建简历，请先创建简历',
  { sureText: '立即创建', cancleText: '稍后创建' },
]
export const COMPLETE_RESUME: Question = [
  '您的简历不完善，为了更快找到满意的工作，请完善简历',
  { sureText: '立即完善', cancleText: '稍后完善' },
]

/** What several answers say together, or the first refusal. */
export async function together(asked: Promise<Answer<Facts>>[]) {
  const answers = await Promise.all(asked)
  const data: Facts = Object.assign({}, ...answers.map((answer) => answer.data))
  return answers.find(({ code }) => code !== 200) ?? { ...answers[0], data }
}

/** Of the full-time résumé: whether there is one, and how complete it is. */
export const askResume = () =>
  together([RecruitmentApi.isFirstResume<Facts>(), RecruitmentApi.getUserResumeCompletion<Facts>()])
