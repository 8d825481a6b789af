import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { NavigationService } from '@/router/NavigationService'
import { asker } from '@/router/screens'
import { EventStatus, JobUserKind, ModuleType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { isDue, type Due } from '../payment/paidOrders'

export interface Fair {
  jobFair_id: Id
  jobFair_title: string
  /** An `EventStatus`. */
  jobFair_status: Id
}

export const isOnOffer = (status: Id) => [EventStatus.toCome, EventStatus.running].some((one) => one === int(status))

/** As what somebody joins a fair: the poster's `type`, and the entry's `user_type`. */
export const JoinsAs = { company: 1, seeker: 2 } as const

/** What is paid for, by a user who may join as both. */
export const entryTo = (job_fair_id: Id, user_type: Id): Due => ({
  line: ModuleType.jobs,
  order_id: job_fair_id,
  part: `fair entry ${user_type}`,
})

const NOT_JOINED = 2

/** The server hears of a payment later than the phone. */
export const hasJoined = (is_join_fair: Id | undefined, entry: Due) =>
  !isDue(entry, isOne(is_join_fair) ? 1 : NOT_JOINED, NOT_JOINED)

export async function askIdentity() {
  const answer = await CommonApi.getUserInfoIdentity<{ user_identity?: Id } | null>()
  return { ...answer, identity: answer.code === 200 ? int(answer.data?.user_identity) || JobUserKind.none : undefined }
}

/**
 * Who has joined a fair sees it, others its poster, where they can join. Who neither looks for work nor for people is
 * `greet`ed instead. Ends with the answer that was refused, if one was.
 */
export async function openFair({ jobFair_id, jobFair_status, jobFair_title }: Fair, greet: () => void) {
  const screen = asker()
  const [user, joined, resume] = await Promise.all([
    askIdentity(),
    RecruitmentApi.checkIsJoinFair<{ is_join_fair?: Id } | null>({ job_fair_id: jobFair_id }),
    RecruitmentApi.getUserFullTimeResume<{ resume_id?: Id } | null>(),
  ])
  const refused = [user, joined].find(({ code }) => code !== 200)
  if (refused) return refused
  if (!screen.isOnTop()) return // the user no longer waits for it
  if (user.identity === JobUserKind.none) return greet()

  const type = user.identity === JobUserKind.employer ? JoinsAs.company : JoinsAs.seeker
  const resume_id = type === JoinsAs.seeker ? resume.data?.resume_id : undefined
  const params = { jobFair_id, jobFair_status, resume_id }
  if (hasJoined(joined.data?.is_join_fair, entryTo(jobFair_id, type)))
    NavigationService.navigate('AdvertiseJobFairDetail', params)
  else NavigationService.navigate('AdvertisePosterDetail', { ...params, type, jobFair_title })
}
