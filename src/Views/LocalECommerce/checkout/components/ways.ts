import { EITHER_WAY, Way } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

export type Kind = number | typeof EITHER_WAY

/** Lines that can go either way follow the others; where those disagree, the order is used at the store. */
export function kindOf(lines: { goods_type?: Id }[]): Kind {
  if (!lines.length) return Way.delivered
  const fixed = new Set(lines.filter((line) => line.goods_type !== EITHER_WAY).map((line) => int(line.goods_type)))
  return fixed.size > 1 ? Way.atStore : ([...fixed][0] ?? EITHER_WAY)
}

export const wayOf = (kind: Kind, chosen: number) => (kind === EITHER_WAY ? chosen : kind)

/** The way of one line in an order that goes by `way`. */
export const goes = (line: { goods_type?: Id }, way: number) => wayOf(kindOf([line]), way)

export const wayTag = (way: number) => (way === Way.delivered ? '配送商品' : '核销商品')

export interface Shipping {
  deliver_plan?: Id
  verify_goods_type?: Id
}

export const DELIVERY_DAYS = '工作日,双休日与节假日均可送货'
export const [EXPRESS, BY_SHOP, AT_STORE] = ['快递配送', '商家自行配送', '到店使用']

export function wayName(way: number, { deliver_plan, verify_goods_type }: Shipping) {
  if (way === Way.delivered) return [EXPRESS, '捎货配送', BY_SHOP][int(deliver_plan) - 1]
  if (way === Way.atStore) return [AT_STORE, '到店自提'][int(verify_goods_type) - 1]
  if (way === Way.inWeChat && int(verify_goods_type) === 3) return '前往微信兑换'
}
