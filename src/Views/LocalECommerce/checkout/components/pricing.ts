import type { Answer } from '../../../../api/client/operation'
import { int, isRecord, isSum, type Id } from '../../../../utils/values'
import { EITHER_WAY, Way } from '../../codes'
import { kindOf, wayOf, type Kind } from './ways'

/** What the buyer can change about an order. An empty id is none. */
export interface Choices {
  address_id: Id
  user_coupon_id: Id
  cash_coupon_id: Id
  /** 1 once the buyer has confirmed one; 2 also for one that the server has proposed. */
  is_use_coupon: 1 | 2
  is_use_cash_coupon: 1 | 2
  /** A `Way`. */
  son_goods_type: number
}

export const FIRST_CHOICES: Choices = {
  address_id: '',
  user_coupon_id: '',
  cash_coupon_id: '',
  is_use_coupon: 2,
  is_use_cash_coupon: 2,
  son_goods_type: Way.atStore,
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
  coupon_money?: Id
  cash_coupon_money?: Id
  total_coupon_money?: Id
  /** 2 = it can't be delivered at all. */
  is_can_delivery?: Id
  /** 2 = not to this address. */
  is_can_make_order?: Id
}

export interface Pricing<P> {
  preview(choices: Choices): Promise<Answer<P>>
  linesOf(preview: P): { goods_type?: Id }[]
}

/** A preview, and the choices that order exactly what it shows. */
export interface Priced<P> {
  preview: P
  choices: Choices
}

export const canDeliver = (preview: Preview) => int(preview.is_can_delivery) !== 2

const settledWay = (kind: Kind, preview: Preview, chosen: number) =>
  wayOf(kind, canDeliver(preview) ? chosen : Way.atStore)

const NO_PRICE = 0

export async function price<P extends Preview>(
  pricing: Pricing<P>,
  asked: Choices,
  mayAskAgain = true,
): Promise<Answer<Partial<Priced<P>>>> {
  const { data: preview, code, msg } = await pricing.preview(asked)
  const answer = { code, msg, data: {}, list: {}, count: 0 }
  if (code !== 200) return answer
  if (!isRecord(preview) || !isSum(preview.order_amount)) return { ...answer, code: NO_PRICE, msg: '' }

  const lines = pricing.linesOf(preview)
  const son_goods_type = settledWay(kindOf(lines), preview, asked.son_goods_type)
  // Goods that can go either way were priced for the way that was asked, and the freight depends on it.
  if (mayAskAgain && son_goods_type !== asked.son_goods_type && lines.some((line) => line.goods_type === EITHER_WAY))
    return price(pricing, { ...asked, son_goods_type }, false)

  const choices = {
    ...asked,
    son_goods_type,
    address_id: preview.address_id ?? '',
    user_coupon_id: preview.user_coupon_id ?? '',
    cash_coupon_id: preview.cash_coupon_id ?? '',
  }
  return { ...answer, data: { preview, choices } }
}
