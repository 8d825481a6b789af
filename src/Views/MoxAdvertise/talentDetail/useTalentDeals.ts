import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { playReallyCall } from '../../../components/modules/ModuleHelpers'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { isOne, type Id } from '../../../utils/values'
import { askPrices } from '../components/sales'
import { useContactSale } from '../components/useTalentContact'

/** What is read here of the answer to `talentDetail`. */
export interface DealtTalent {
  base_info: {
    resume_username?: string
    user_phone?: string
    /** 1 until the company has got the contact. */
    is_hide_phone?: Id
  }
  /** How many contacts the company can still see for free. */
  look_resume_num: Id
  /** 3: invited to an interview. */
  resume_status: Id
}

interface Options {
  /** The page's `useLoad`. */
  talent: { data: Partial<DealtTalent>; patch(change: Partial<DealtTalent>): void; reload(): void }
  resume_id: Id
  /** A `ResumeKind`. */
  type?: Id
  /** The résumé's delivery to the company. */
  log_id?: Id
  fair_id?: Id
}

/** What employers pay for on a talent's page: `call` and `invite`, each a whole deed. */
export function useTalentDeals({ talent, resume_id, log_id, fair_id }: Options) {
  const act = useAction()
  const buyContact = useContactSale()

  const call = () =>
    act(async () => {
      const { base_info = {}, look_resume_num: count } = talent.data
      const { user_phone, is_hide_phone } = base_info
      if (user_phone && isOne(is_hide_phone)) {
        if (!(await askLogin())) return
        const price = (await askPrices())?.look_resume_cost
        if (!(await buyContact({ resume_id, user_phone, fair_id, log_id }, { count, price }))) return
        talent.patch({ base_info: { ...base_info, is_hide_phone: 2 } })
      }
      playReallyCall(user_phone)
    })

  const invite = () => act(async () => void RecruitmentApi)

  return { call, invite }
}
