import { ActsAs, JobKind, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { ActionBarCode, type ActionCode } from '../codes'

/** The presses that lead to the employer. */
export type Approach = Extract<ActionCode, 3 | 4 | 5>

/** What the server tells of the seeker, several answers in one. */
export interface Facts {
  /** Résumés for part-time work and for quick jobs, on the shelf and, `under`, off it. */
  part_time_resume_num?: Id
  under_part_time_resume_num?: Id
  odd_job_resume_num?: Id
  under_odd_job_resume_num?: Id
  /** The full-time résumé. */
  is_have_resume?: Id
  /** It is published. */
  is_release?: Id
  resume_id?: Id
  /** 1: this job has it, 2: not yet. */
  is_send_resume?: Id
  /** So says the job's own record. */
  is_week_send?: Id
  /** Registered as an employer, how that stands, and as what such a user acts now: an `ActsAs`. */
  is_entry?: Id
  examine_status?: Id
  current_identity?: Id
  /** In percent, the résumé's own and the least that will do. */
  completion_ratio?: Id
  resume_min_completion?: Id
  /** The user comes from writing it. */
  isBack?: boolean
}

export type Step =
  | 'refuseEmployer'
  | 'createResume'
  | 'publishResume'
  | 'showResume'
  | 'deliverFirst'
  | 'checkResume'
  | 'completeResume'
  | 'deliver'
  | 'deliverNow'
  | 'reach'
  | 'stop'

export const isPartTime = (kind: number) => kind === JobKind.partTime || kind === JobKind.quick

/** What stands between a press on a job and the employer, or that nothing does. */
export function nextStep(kind: number, press: Approach, facts: Facts): Step {
  if (isPartTime(kind)) {
    const has = (forPartTime?: Id, forQuickJobs?: Id) =>
      int(forPartTime) > 0 || (kind === JobKind.quick && int(forQuickJobs) > 0)
    if (has(facts.part_time_resume_num, facts.odd_job_resume_num)) return 'reach'
    return has(facts.under_part_time_resume_num, facts.under_odd_job_resume_num) ? 'showResume' : 'createResume'
  }

  const isDelivered = isOne(facts.is_send_resume) || isOne(facts.is_week_send)
  const isDelivery = press === ActionBarCode.main
  const mustPublish = isDelivery && !isOne(facts.is_release)
  // Asked for once the user wants the résumé delivered: then nothing else is in the way.
  if (facts.completion_ratio !== undefined) {
    const isComplete = Number(facts.completion_ratio) >= Number(facts.resume_min_completion)
    if (!isComplete || !isOne(facts.is_have_resume)) return facts.isBack ? 'stop' : 'completeResume'
    if (isDelivered) return 'reach'
    if (mustPublish) return 'publishResume' // the user comes back from writing it
    return facts.isBack ? 'deliverNow' : 'deliver'
  }

  const isEmployer = isOne(facts.is_entry) && int(facts.examine_status) === Review.approved
  if (isDelivery && isEmployer && int(facts.current_identity) !== ActsAs.seeker) return 'refuseEmployer'
  if (!isOne(facts.is_have_resume)) return 'createResume'
  if (mustPublish) return 'publishResume'
  if (isDelivered) return 'reach'
  return isDelivery ? 'checkResume' : 'deliverFirst'
}
