import { JobKind } from '../../../utils/numberings'
import { int, isOne, plus, type Id } from '../../../utils/values'
import { ActionBarCode, Review, type ActionCode } from '../codes'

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
  /** Registered as an employer, and how that stands. */
  is_entry?: Id
  examine_status?: Id
  /** In percent, the résumé's own and the least that will do. */
  completion_ratio?: Id
  resume_min_completion?: Id
}

type Step =
  | 'refuse employer'
  | 'create résumé'
  | 'publish résumé'
  | 'put résumé on shelf'
  | 'ask to deliver first'
  | 'check résumé'
  | 'complete résumé'
  | 'deliver'
  | 'reach'

export const isPartTime = (kind: number) => kind === JobKind.partTime || kind === JobKind.quick

/** What stands between a press on a job and the employer, or that nothing does. */
export function nextStep(kind: number, press: Approach, facts: Facts): Step {
  if (isPartTime(kind)) {
    const isQuick = kind === JobKind.quick // for which a résumé of either kind will do
    if (plus(facts.part_time_resume_num, isQuick ? plus(facts.odd_job_resume_num, 0) : 0)) return 'reach'
    const hidden = plus(facts.under_part_time_resume_num, isQuick ? plus(facts.under_odd_job_resume_num, 0) : 0)
    return hidden ? 'put résumé on shelf' : 'create résumé'
  }

  // Asked for once the user wants the résumé delivered: nothing else is in the way then.
  if (facts.completion_ratio !== undefined)
    return isOne(facts.is_have_resume) && int(facts.completion_ratio) >= int(facts.resume_min_completion)
      ? 'deliver'
      : 'complete résumé'

  const isDelivery = press === ActionBarCode.main
  if (isDelivery && isOne(facts.is_entry) && int(facts.examine_status) === Review.approved) return 'refuse employer'
  if (!isOne(facts.is_have_resume)) return 'create résumé'
  if (isDelivery && !isOne(facts.is_release)) return 'publish résumé'
  if (isOne(facts.is_send_resume) || isOne(facts.is_week_send)) return 'reach'
  return isDelivery ? 'check résumé' : 'ask to deliver first'
}
