import { useRef } from 'react'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { isJoining } from '@/components/payment/membership'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { ModuleType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { RESUME_NAMES } from '../codes'
import { askPrice, askTerms, Sold, trackSale } from '../components/sales'
import { useInterviewInvite } from '../components/useInterviewInvite'
import { useContactSale } from '../components/useTalentContact'
import type { TalentRecord } from './TalentRecord'
import { refusedContact, type RecruitIdentity } from '../components/useRecruitIdentity'

interface Options {
  /** The page's `useLoad`. */
  talent: {
    data: Partial<TalentRecord>
    update(next: (talent: Partial<TalentRecord>) => Partial<TalentRecord>): void
    reload(): void
  }
  resume_id: Id
  /** A `ResumeKind`. */
  type?: Id
  /** The résumé's delivery to the company. */
  log_id?: Id
  fair_id?: Id
}

/**
 * What employers pay for on a talent's page: `call` and `invite`, each a whole deed. What they got is kept beside the record:
 * loaded again, that may not know of it, as long as the server hasn't heard of the payment.
 */
export function useTalentDeals({ talent, resume_id, type, log_id, fair_id = '' }: Options) {
  const act = useAction()
  const buyContact = useContactSale()
  const inviteTalent = useInterviewInvite()
  const { base_info = {}, look_resume_num: count } = talent.data
  const mayCall = useRef(false)

  const trackView = (result: string) =>
    trackSale('KX_Event_ResumeViewPhone', {
      KX_Key_ResumeID: String(resume_id),
      KX_Key_ResumeType: RESUME_NAMES.get(int(type)) ?? '',
      KX_Key_ResumeViewsResult: result,
    })

  const call = () =>
    act(async () => {
      if (!(await askLogin())) return
      const { user_phone, is_hide_phone } = base_info
      if (user_phone && isOne(is_hide_phone) && !mayCall.current) {
        const isFree = int(count) > 0
        // The page may not know yet what comes with a membership that was just paid for.
        const askDue = isJoining(ModuleType.jobs) ? askTerms : askPrice
        const terms = isFree ? { count } : await askDue(Sold.contact, { resume_id })
        if (!terms) return
        const costsNothing = terms.isBought || parseFloat(String(terms.price)) === 0
        const isGot = costsNothing || (await buyContact({ resume_id, user_phone, fair_id, log_id }, terms))
        if (isFree && !isGot) {
          trackView('失败')
          talent.reload() // the last free one may be gone, and then it can be bought
        }
        if (!isGot) return
        mayCall.current = true
      }
      trackView('成功')
      playReallyCall(user_phone)
    })

  const invite = () =>
    act(async () => {
      if (!(await askLogin())) return
      const identity = await RecruitmentApi.getUserIdentity<RecruitIdentity>()
      if (identity.code !== 200) return identity
      const refusal = refusedContact(identity.data)
      if (refusal) return toast(refusal)
      if (await inviteTalent({ resume_id, user_name: base_info.resume_username, fair_id, log_id }))
        talent.update((now) => ({ ...now })) // `isInvited` has learned of it
    })

  return { call, invite }
}
