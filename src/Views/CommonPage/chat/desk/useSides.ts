import { quietly } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useLoad } from '@/hooks/useLoad'
import { AppEvents } from '@/utils/AppEvents'
import { JobUserKind } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'

interface Peer {
  /** 0 where there is none. */
  full_time_resume_id: Id
  part_time_resume_id: Id
  full_time_resume_is_foreign_show: Id
  is_firm: Id
  firm_user_phone: string
}

/** Who of the two looks for work and who offers it, as soon as the server has said so. */
export function useSides(peerId?: string) {
  const own = useLoad(() => quietly(() => RecruitmentApi.getJobUserIdentity<{ user_identity: Id }>()), [])
  // A firm's job has led the user to write a first résumé, and then back here.
  useAppEvent(AppEvents.UPDATE_SWITCH_IDENTITY, own.reload)
  const asked = () => quietly(() => RecruitmentApi.getUserResumeId<Peer>({ user_id: peerId }))
  const { data: peer } = useLoad(asked, [peerId], { when: !!peerId })

  const identity = int(own.data.user_identity)
  const fullTimeId = int(peer.full_time_resume_id)
  const resumeId = fullTimeId > 0 ? fullTimeId : int(peer.part_time_resume_id)
  return {
    isSeeker: identity === JobUserKind.seeker,
    isEmployer: identity === JobUserKind.employer,
    /** The server has said what the user is, or has failed to. */
    isSettled: own.state !== 'loading',
    peer: {
      isFirm: isOne(peer.is_firm),
      phone: peer.firm_user_phone,
      /** The one for full-time work, if there is any. */
      resume_id: resumeId > 0 ? resumeId : undefined,
      isFullTime: fullTimeId > 0,
      /** Employers may find that one. */
      isShown: fullTimeId > 0 && isOne(peer.full_time_resume_is_foreign_show),
    },
  }
}
