import { RecruitmentApi } from '@/api/RecruitmentApi'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { int, type Id } from '@/utils/values'
import { askTerms, hasBought, Sold, useSale, type Terms } from './sales'

export interface Contact {
  resume_id: Id
  user_phone?: string
  /** The job fair that has brought them together. */
  fair_id?: Id
  /** The résumé's delivery to the company. */
  log_id?: Id
}

/**
 * Gives `contact`, which calls a talent of a list. Each is paid for once, by a free view of the membership or with money. A
 * member who has some left calls those whom the company follows without spending one.
 */
export function useTalentContact({ isFollowed = false } = {}) {
  const act = useAction()
  const buyContact = useContactSale()

  return (talent: Contact) =>
    act(async () => {
      const call = () => playReallyCall(talent.user_phone)
      if (!talent.user_phone) return call() // it says that there is no number, and nothing is sold
      if (!(await askLogin())) return
      const terms = await askTerms(Sold.contact, { resume_id: talent.resume_id })
      const isOpen = terms?.isBought || (isFollowed && int(terms?.count) > 0)
      if (terms && (isOpen || (await buyContact(talent, terms)))) call()
    })
}

/** Gives `buyContact`, which within a deed ends with whether the talent may be called. */
export function useContactSale() {
  const buy = useSale()

  return ({ resume_id, user_phone, fair_id, log_id }: Contact, { count, price }: Terms) =>
    buy({
      order_id: user_phone, // other lists show other résumés of the same person
      part: 'contact',
      free: int(count) > 0 && (() => RecruitmentApi.freeLookResumeNum({ resume_id, fair_id: fair_id ?? '', log_id })),
      amount: price,
      order: (pay_type) => RecruitmentApi.buyLookResumeNum({ resume_id, pay_type, fair_id, source: 1 }),
      askPaid: () => hasBought(Sold.contact, resume_id),
    })
}
