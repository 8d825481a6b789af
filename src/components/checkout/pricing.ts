import type { Answer } from '@/api/client/operation'
import { isRecord, isSum, type Id } from '@/utils/values'

/** What the buyer can change about an order. An empty id is none. */
export interface Choices {
  address_id: Id
  user_coupon_id: Id
  cash_coupon_id: Id
  /** 1 once the buyer has confirmed one; 2 also for one that the server has proposed. */
  is_use_coupon: 1 | 2
  is_use_cash_coupon: 1 | 2
  /** Where goods can go by more than one way. */
  son_goods_type?: number
}

export const FIRST_CHOICES: Choices = {
  address_id: '',
  user_coupon_id: '',
  cash_coupon_id: '',
  is_use_coupon: 2,
  is_use_cash_coupon: 2,
}

/** The server's word on an order that isn't placed yet. */
export interface Preview {
  order_amount?: Id
  address_id?: Id
  address_info?: string
  linkman?: string
  phone?: string
  user_coupon_id?: Id
  cash_coupon_id?: Id
  cash_coupon_money?: Id
  /** The way that was priced. */
  son_goods_type?: number
}

export type AskPrice<P> = (choices: Choices) => Promise<Answer<P>>

/** A preview, and the choices that order exactly what it shows. */
export interface Priced<P> {
  preview: P
  choices: Choices
}

const NO_PRICE = 0

export async function price<P extends Preview>(ask: AskPrice<P>, asked: Choices): Promise<Answer<Partial<Priced<P>>>> {
  const { data: preview, code, msg } = await ask(asked)
  const answer = { code, msg, data: {}, list: {}, count: 0 }
  if (code !== 200) return answer
  if (!isRecord(preview) || !isSum(preview.order_amount)) return { ...answer, code: NO_PRICE, msg: '' }
  const choices = {
    ...asked,
    address_id: preview.address_id ?? '',
    user_coupon_id: preview.user_coupon_id ?? '',
    cash_coupon_id: preview.cash_coupon_id ?? '',
    son_goods_type: preview.son_goods_type,
  }
  return { ...answer, data: { preview, choices } }
}
