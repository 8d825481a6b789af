import { RecruitmentApi } from '@/api/RecruitmentApi'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'
import { isInvited } from '../components/useInterviewInvite'
import type { Person } from './ResumeCard'
import { usePeopleDeeds } from './usePeopleDeeds'

/** A résumé that somebody has sent to one of the employer's jobs. */
export interface Received extends Person {
  log_id: Id
  /** A `Stage`. */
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

/** What the employer has made of it: `resume_status`, and the lists' `resume_type`. */
export const Stage = { all: 0, waiting: 1, seen: 2, invited: 3, refused: 4 } as const

export const STAGES = new Map<number, string>([
  [Stage.waiting, '待处理'],
  [Stage.seen, '企业已查看'],
  [Stage.invited, '已邀面试'],
  [Stage.refused, '不合适'],
])

/** The server hears late of an invitation that was paid for. */
export const stageOf = (resume: Received): number =>
  isInvited(resume, resume.resume_status) ? Stage.invited : int(resume.resume_status)

export const openReceived = ({ resume_id, resume_type, log_id }: Received) =>
  NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type: resume_type, log_id })

export const DELETION = '确定将此简历删除吗？'

/** What was sent to one of the employer's jobs or to all, at a `Stage`, with the buttons below each. */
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
