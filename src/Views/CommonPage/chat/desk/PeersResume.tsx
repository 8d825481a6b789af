/*
 * Loads the peer's full-time résumé and shows it as a preview card above the chat. Until the load
 * is ready, and also when it fails, nothing is drawn. Pressing the card's button opens the same
 * résumé's page, and putting it away is left to the caller's `hide`.
 */
import { quietly } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ChatFromType } from '@/components/chat/openChat'
import { useLoad } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import { ResumeKind } from '@/utils/numberings'
import { listOf, type Id } from '@/utils/values'
import type { TalentRecord } from '@/Views/MoxAdvertise'
import { ChatCardPreview } from '../cards/ChatCardPreview'

const type = ResumeKind.fullTime

/** Reminds an employer of whom they talk to. */
export function PeersResume({ resume_id, hide }: { resume_id: Id; hide(): void }) {
  const load = () => quietly(() => RecruitmentApi.talentDetail<TalentRecord>({ resume_id, type }))
  const { state, data } = useLoad(load, [resume_id])
  if (state !== 'ready') return null
  // Only the name changes its key; the other base fields pass through `info`, which is spread
  // first so that the fields set below win.
  const { resume_username: user_name, ...info } = data.base_info ?? {}
  const [intention] = listOf(data.intention_info)
  return (
    <ChatCardPreview
      fromType={ChatFromType.conversation}
      customData={{
        ...info,
        user_name,
        resume_id,
        money_area: intention?.money_area,
        hope_job: intention?.job_name,
        showJob: true,
      }}
      sendGoodMsg={() => NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type })}
      hideGood={hide}
    />
  )
}
