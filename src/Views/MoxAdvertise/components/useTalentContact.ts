import { quietly } from '../../../api/client/ApiClient'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { playReallyCall } from '../../../components/modules/ModuleHelpers'
import { useOrderPayment } from '../../../components/payment/useOrderPayment'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { toast } from '../../../platform/overlays'
import { ModuleType } from '../../../utils/numberings'
import { int, isOne, type Id } from '../../../utils/values'

export interface Contact {
  resume_id: Id
  user_phone?: string
  /** The job fair that has brought them together. */
  fair_id?: Id
}

interface Terms {
  /** A member's free views, and the price once they are used up. */
  count?: Id
  price?: Id
  /** The price for everybody else. */
  look_resume_cost?: Id
}

/** Of these the server tells whether they are bought, and how many are free: `type`. */
const BOUGHT_CONTACT = 1
const FREE_CONTACTS = 4

/** Gives `contact`, which calls a talent. Each is paid for once, by a free view of the membership or with money. */
export function useTalentContact() {
  const act = useAction()
  const payOrder = useOrderPayment()

  return ({ resume_id, user_phone, fair_id }: Contact) =>
    act(async () => {
      const call = () => playReallyCall(user_phone)
      if (!user_phone) return call() // says so, and sells nothing
      if (!(await askLogin())) return

      const askBought = () =>
        RecruitmentApi.checkUserIsBuyToTalent<{ is_buy?: Id }>({ type: BOUGHT_CONTACT, other_id: resume_id })
      const bought = await askBought()
      if (bought.code !== 200) return bought
      if (isOne(bought.data.is_buy)) return call()

      const member = await RecruitmentApi.checkUserIsVip<{ is_vip?: Id }>()
      if (member.code !== 200) return member
      const terms = isOne(member.data.is_vip)
        ? await RecruitmentApi.checkFirmAllCount<Terms | null>({ type: FREE_CONTACTS })
        : await RecruitmentApi.getPayMoneyInfo<Terms | null>()
      if (terms.code !== 200) return terms

      const { count, price, look_resume_cost } = terms.data ?? {}
      if (int(count) > 0) {
        const spent = await RecruitmentApi.freeLookResumeNum({ resume_id, fair_id: fair_id ?? '' })
        return spent.code === 200 ? call() : spent
      }
      const end = await payOrder({
        line: ModuleType.jobs,
        order_id: user_phone, // other lists show other résumés of the same person
        part: 'contact',
        amount: price ?? look_resume_cost,
        order: (pay_type) => RecruitmentApi.buyLookResumeNum({ resume_id, pay_type, fair_id, source: 1 }),
        async askPaid() {
          const answer = await quietly(askBought)
          return answer?.code === 200 ? isOne(answer.data?.is_buy) : undefined
        },
      })
      if (end === 'paid') call()
      if (end === 'failed') toast('支付失败！')
    })
}
