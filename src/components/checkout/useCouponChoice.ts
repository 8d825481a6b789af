import { useState } from 'react'
import { answerOf } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { rowsOf } from '@/hooks/rows'
import { CouponType } from '@/utils/numberings'
import { isOne, isSame, listOf, type Id } from '@/utils/values'
import type { OrderCouponOption } from '../coupons/orderPickers'

const marked = (options: OrderCouponOption[], chosen: Id) =>
  options.map((one) => ({ ...one, is_select: isSame(one.id, chosen) ? 1 : 2 }))

/** The picker of an order's coupon, or of its voucher. */
export function useCouponChoice(onChoice: (id: Id, isUsed: 1 | 2) => void) {
  const [options, setOptions] = useState<OrderCouponOption[]>([])
  const [isOpen, setIsOpen] = useState(false)
  const [confirmed, setConfirmed] = useState<OrderCouponOption>()
  const offer = (offered?: OrderCouponOption[]) => setOptions(listOf(offered))

  return {
    options,
    hasUsable: options.some((option) => isOne(option.is_use)),
    /** Of the one that the buyer has confirmed last. */
    title: confirmed?.coupon_title ?? confirmed?.title ?? '',
    isDiscount: Number(confirmed?.coupon_type) === CouponType.discount,
    offer,
    /**
     * The same for a list that comes apart from the price. One that fails leaves the picker's former one. What is `chosen`, by
     * the price on show, is marked at once, and where the server isn't told of it, in the new list too.
     */
    async offerFrom(asked: Promise<Answer<OrderCouponOption[]>>, chosen?: Id) {
      if (chosen !== undefined) setOptions((former) => marked(former, chosen)) // the user may look before the list is here
      const answer = await answerOf(asked)
      if (answer?.code !== 200) return
      offer(chosen ? marked(rowsOf(answer), chosen) : rowsOf(answer))
    },
    open: () => setIsOpen(true),
    confirm(option: OrderCouponOption) {
      setIsOpen(false)
      setConfirmed(option)
      onChoice(option.id, option.id === '' ? 2 : 1)
    },
    picker: {
      modalVisible: isOpen,
      coupon_list: options,
      clickCancel: () => setIsOpen(false),
    },
  }
}
