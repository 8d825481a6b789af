import { RecruitmentApi } from '@/api/RecruitmentApi'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { ResumeStage } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { isInvited } from '../components/useInterviewInvite'
import type { Person } from './ResumeCard'
import { usePeopleDeeds } from './usePeopleDeeds'

/** A résumé that somebody has sent to one of the employer's jobs. */
export interface Received extends Person {
  log_id: Id
  /** A `ResumeStage`. */
  resume_status?: Id
  job_name?: string
  delivery_time?: string
  /** 1 office work. */
  work_type?: Id
  interview_time?: Id
  /** When the invitation was sent. */
  invite_time?: Id
  /** What the employer keeps in mind. */
  resume_note?: string
}

export const STAGES = new Map<number, string>([
  [ResumeStage.waiting, '待处理'],
  [ResumeStage.seen, '企业已查看'],
  [ResumeStage.invited, '已邀面试'],
  [ResumeStage.refused, '不合适'],
])

/** The server hears late of an invitation that was paid for. */
export const stageOf = (resume: Received): number =>
  isInvited(resume, resume.resume_status) ? ResumeStage.invited : int(resume.resume_status)

export const openReceived = ({ resume_id, resume_type, log_id }: Received) =>
  NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type: resume_type, log_id })

export const DELETION = '确定将此简历删除吗？'

/** What was sent to one of the employer's jobs or to all, at a `ResumeStage`, with the buttons below each. */
export function useReceived(resume_type: number, job_id?: Id, fair_id?: Id) {
  const resumes = usePagedList(
    (page, limit) => RecruitmentApi.resumeManageList<Received[]>({ page, limit, resume_type, job_id }),
    [resume_type, job_id],
    { id: 'log_id' },
  )
  const { remove, ...deeds } = usePeopleDeeds(resumes, fair_id)
  const discard = remove(DELETION, ({ log_id }) => RecruitmentApi.delReceiveResume({ log_id }))
  return { resumes, discard, ...deeds }
}
