import { useRef } from 'react'
import type { Answer } from '@/api/client/operation'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { mayBePaid } from '@/components/payment/paidOrders'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { UNCONFIRMED, useOrderPayment } from '@/components/payment/useOrderPayment'
import { useEditForm, type Rule } from '@/hooks/useEditForm'
import type { OneRecord } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { HouseListKind, type ValueOf } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { shelfFee } from '../components/shelfFee'

/** Of what is published past the free ones: it exists, and waits for its fee. */
interface Fee {
  status?: Id
  house_id?: Id
  /** In yuan. */
  price?: Id
}

interface Options<Form, Edited extends OneRecord> {
  kind: ValueOf<typeof HouseListKind>
  /** Of what is edited. */
  id?: Id
  empty: Form
  load(): Promise<Answer<Edited>>
  toForm(edited: Partial<Edited>): Partial<Form>
  rules?: Rule<Form>[]
  /** Ends in `orSeePosted`. */
  add(form: Form): Promise<Answer<Fee | null> | undefined>
  edit(form: Form, id: Id): Promise<Answer<Fee | null>>
  /** An edit can cost a fee too. */
  sellsEdits?: boolean
  /** Puts the list in which it stands in the form's place. */
  seeList(): void
}

/** The form of whatever is published in this line. Past the free ones it takes the fee, and then closes as well. */
export function usePublishForm<Form extends object, Edited extends OneRecord>({
  kind,
  id,
  load,
  add,
  edit,
  sellsEdits,
  seeList,
  ...form
}: Options<Form, Edited>) {
  const payOrder = useOrderPayment()
  const isListed = kind !== HouseListKind.houseWanted
  const { noteMade } = useMadeOrder((house_id) => {
    // Its list doesn't have it yet, and nobody shall write and pay for another.
    if (!isListed && mayBePaid(shelfFee(house_id, kind))) toast(UNCONFIRMED)
    seeList()
  })
  /** Something new. Whoever leaves its payment and presses again has changed it, and doesn't want a second one. */
  const unpaid = useRef<Fee>(undefined)

  async function save(filled: Form) {
    const known = id || unpaid.current?.house_id
    const answer = await (known ? edit(filled, known) : add(filled))
    if (answer?.code !== 200) return answer
    const isDue = isOne(answer.data?.status) && (!id || sellsEdits)
    // Some answers don't say; another status tells that the server has heard of the payment.
    const isPaid = !id && !isDue && !!int(answer.data?.status)
    const fee = isDue ? { house_id: known, ...answer.data } : isPaid ? undefined : unpaid.current
    if (!fee) return { ...answer, msg: '上传成功' }
    if (!id) unpaid.current = fee

    const { house_id, price } = fee
    noteMade(house_id)
    const order = (pay_type: number) =>
      HouseOptionApi.buyPublishHouseNum({ house_id, pay_type, type: kind, publish_type: id ? 2 : 1 })
    const due = shelfFee(house_id, kind)
    const end = await payOrder({ ...due, amount: price, order })
    if (end === 'failed') toast('支付失败！')
    // Its list tells how it stands. An unpaid wanted post is in none, so only its form can still pay for it.
    if (end === 'refused' && isListed && mayBePaid(due)) return { ...answer, msg: UNCONFIRMED }
    return end === 'paid' && { ...answer, msg: '支付成功' }
  }

  return useEditForm(
    {
      ...form,
      load: id ? load : undefined,
      save,
    },
    [id],
  )
}
