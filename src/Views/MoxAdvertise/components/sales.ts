// What the line sells: talents' contacts, invitations to them, entries to job fairs.
import { answerOf, quietly, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { holdsBack } from '@/components/payment/membership'
import { paidBy, type Due } from '@/components/payment/paidOrders'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import type { Payment } from '@/components/payment/usePayment'
import { toast } from '@/platform/overlays'
import { track } from '@/store/track'
import { ModuleType } from '@/utils/numberings'
import { int, isOne, isSum, type Id } from '@/utils/values'

/** What `checkFirmAllCount` counts. */
export const Quota = { invitations: 3, contacts: 4, fairs: 5 } as const

export interface Terms {
  isBought?: boolean
  /** How many a company still has for free. */
  count?: Id
  /** In yuan, once they are used up. */
  price?: Id
}

/** What is sold of a talent: the `type` by which the server knows who has bought it, and everybody's price. */
export const Sold = {
  contact: { type: 1, quota: Quota.contacts, cost: 'look_resume_cost' },
  invitation: { type: 2, quota: Quota.invitations, cost: 'invite_interview_cost' },
} as const
type Kind = (typeof Sold)[keyof typeof Sold]

/** What everybody pays. Ends with nothing when the user has been told why, as `askTerms` does. */
export async function askPrice({ cost }: Kind): Promise<Terms | undefined> {
  const prices = await told(RecruitmentApi.getPayMoneyInfo<Partial<Record<Kind['cost'], Id>> | null>())
  return prices && { price: prices[cost] }
}

/** `log_id` is the résumé's delivery to the company, `job_fair_id` the fair that has brought them together. */
type Of = Partial<Record<'resume_id' | 'log_id' | 'job_fair_id', Id>>

/** Members have some for free and then pay a price of their own. */
export async function askTerms(kind: Kind, { resume_id, log_id, job_fair_id }: Of): Promise<Terms | undefined> {
  const { type, quota } = kind
  const wanted = { type, other_id: resume_id, log_id }
  const bought = await told(RecruitmentApi.checkUserIsBuyToTalent<{ is_buy?: Id } | null>(wanted))
  const isBought = isOne(bought?.is_buy)
  if (!bought || isBought) return bought && { isBought }

  const member = await told(RecruitmentApi.checkUserIsVip<{ is_vip?: Id } | null>())
  if (!member || holdsBack(ModuleType.jobs, member.is_vip)) return undefined
  const terms = isOne(member.is_vip)
    ? await told(RecruitmentApi.checkFirmAllCount<Terms | null>({ type: quota, job_fair_id, log_id }))
    : await askPrice(kind)
  if (!terms || int(terms.count) > 0 || isSum(terms.price)) return terms
  tellFailure()
  return undefined
}

/** What the server says; nothing when it doesn't answer. */
export async function hasBought({ type }: Kind, other_id: Id) {
  const answer = await quietly(() => RecruitmentApi.checkUserIsBuyToTalent<{ is_buy?: Id } | null>({ type, other_id }))
  return answer?.code === 200 ? isOne(answer.data?.is_buy) : undefined
}

/** The record of a good answer. Of any other the user is told. */
async function told<Data extends object>(asked: Promise<Answer<Data | null>>): Promise<Partial<Data> | undefined> {
  const answer = await answerOf(asked)
  if (answer?.code === 200) return answer.data ?? {}
  tellFailure(answer)
  return undefined
}

interface Sale extends Omit<Due, 'line'>, Payment {
  /** Gets it without money, where that is possible. */
  free?: false | (() => Promise<Answer<object | null>>)
}

/** Gives `buy`, which within a deed gets what is sold, for free or by paying. Ends with whether it has; the user knows why not. */
export function useSale() {
  const payOrder = useOrderPayment()

  return async function buy({ free, ...payment }: Sale) {
    const due = { line: ModuleType.jobs, ...payment }
    const isPaid = !!paidBy(due, undefined, 0) // the server may still have to hear of it
    if (free && !isPaid) return !!(await told(free()))
    const end = await payOrder(due)
    if (end === 'failed') toast('支付失败！')
    return end === 'paid'
  }
}

/** The fee for having a job on the lists, new or again. */
export const shelfFee = ({ job_id }: { job_id?: Id }): Due => ({
  line: ModuleType.jobs,
  order_id: job_id,
  part: 'shelf',
})

/** The fee for bringing a job back to the top of the lists, or several at once by their ids. */
export const refreshFee = (order_id: Id): Due => ({
  line: ModuleType.jobs,
  order_id,
  part: 'refresh',
  canRepeat: true,
})

/** An analytics event about what employers buy. It also names the user's company. */
export function trackSale(event: string, details: Record<string, string>) {
  const asked = quietly(() => RecruitmentApi.companyBaseInfo<{ company_id?: Id; company_name?: string } | null>())
  void asked.then((company) => {
    const { company_id = '', company_name = '' } = company?.data ?? {}
    track(event, { KX_Key_ResumeCompanyID: String(company_id), KX_Key_ResumeCompanyName: company_name, ...details })
  })
}
