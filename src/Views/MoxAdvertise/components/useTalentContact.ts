import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { playReallyCall } from '../../../components/modules/ModuleHelpers'
import { usePayment } from '../../../components/payment/usePayment'
import { askLogin } from '../../../hooks/askLogin'
import { useAction } from '../../../hooks/useAction'
import { int, isOne, type Id } from '../../../utils/values'

export interface Contact {
  resume_id: Id
  user_phone?: string
  /** The job fair that has brought them together. */
  fair_id?: Id
}

/** What `checkUserIsBuyToTalent` and `checkFirmAllCount` are asked about: their `type`. */
const BOUGHT_CONTACT = 1
const CONTACTS_LEFT = 4

/** Gives `contact`, which calls a talent. An employer pays for each once, by a free view of the membership or in money. */
export function useTalentContact() {
  const act = useAction()
  const pay = usePayment()

  return ({ resume_id, user_phone, fair_id }: Contact) =>
    act(async () => {
      const call = () => playReallyCall(user_phone)
      if (!user_phone) return call() // says so, and sells nothing
      if (!(await askLogin())) return

      const purchase = { type: BOUGHT_CONTACT, other_id: resume_id }
      const bought = await RecruitmentApi.checkUserIsBuyToTalent<{ is_buy?: Id }>(purchase)
      if (bought.code !== 200) return bought
      if (isOne(bought.data.is_buy)) return call()

      const terms = await askTerms()
      if (terms.code !== 200) return terms
      const { count, price } = terms.data
      if (int(count) > 0) {
        const spent = await RecruitmentApi.freeLookResumeNum({ resume_id, fair_id: fair_id ?? '' })
        return spent.code === 200 ? call() : spent
      }
      const order = (pay_type: number) => RecruitmentApi.buyLookResumeNum({ resume_id, pay_type, fair_id, source: 1 })
      if ((await pay({ amount: price, order })) === 'paid') call()
    })
}

interface Terms {
  /** Free views left. */
  count?: Id
  price?: Id
}

/** Members have free views, and after these a price of their own. */
async function askTerms() {
  const member = await RecruitmentApi.checkUserIsVip<{ is_vip?: Id } & Terms>()
  if (member.code !== 200) return member
  if (isOne(member.data.is_vip)) return RecruitmentApi.checkFirmAllCount<Terms>({ type: CONTACTS_LEFT })
  const prices = await RecruitmentApi.getPayMoneyInfo<{ look_resume_cost?: Id } | null>()
  return { ...prices, data: { price: prices.data?.look_resume_cost } as Terms }
}
