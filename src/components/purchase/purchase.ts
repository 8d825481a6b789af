import { GoodsActivity } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'

/** The `goods_spec` of goods and services: how many specifications it has. */
export const GoodsSpec = { single: 1, several: 2 } as const

/** Where a buyer's choice is to go. */
export const Intent = { cart: 1, buy: 2 } as const
export type IntentCode = (typeof Intent)[keyof typeof Intent]

/** The `goods_type` of what takes no quantity. */
export const RED_PACKET_COVER = 4

/** What buying reads of goods, or of a home service. */
export interface GoodsForSale {
  /** A `GoodsSpec`. */
  goods_spec?: Id
  goods_type?: Id
  activity_type?: Id
  cover_pic?: string
  spec_pic?: string
  goods_price?: Id
  goods_stock?: Id
  write_off_max_num?: Id | null
  /** For each buyer; 0 = none. */
  limit_buy_num?: Id
  /** 1 = of the user's own shop. */
  is_shop_publish?: Id
}

/** What the buyer has settled on. */
export interface Choice {
  goods_num: Id
  /** Empty where there is nothing to choose. */
  goods_spec_id: Id
  /** Of that very specification. An unknown one stops nothing. */
  goods_stock?: Id
}

export const ownGoodsRefusal = ({ is_shop_publish }: GoodsForSale, intent: IntentCode) =>
  isOne(is_shop_publish) && (intent === Intent.cart ? '不能添加自己店铺的商品' : '不能购买自己店铺的商品')

export function limitRefusal({ limit_buy_num }: GoodsForSale, { goods_num }: Choice) {
  const limit = int(limit_buy_num)
  if (limit > 0 && int(goods_num) > limit) return `商品限购${limit}件`
}

export function stockRefusal({ goods_num, goods_stock }: Choice) {
  if (int(goods_num) > int(goods_stock)) return '商品库存不足'
}

/** Of goods. The cart heeds the limit for each buyer, the checkout the stock, crowdfunding both. */
export function quantityRefusal(goods: GoodsForSale, choice: Choice, intent: IntentCode) {
  const heedsLimit = intent === Intent.cart || int(goods.activity_type) === GoodsActivity.crowdfunding
  return (heedsLimit && limitRefusal(goods, choice)) || (intent === Intent.buy && stockRefusal(choice)) || undefined
}
