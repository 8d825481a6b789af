import { Activity } from '../../../components/cards/goods/goods'
import { int, isOne, type Id } from '../../../utils/values'
import { Intent, type IntentCode } from '../codes'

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

/** The cart heeds the limit for each buyer, the checkout the stock, crowdfunding both. */
export function quantityRefusal({ limit_buy_num, activity_type }: GoodsForSale, choice: Choice, intent: IntentCode) {
  const [quantity, limit] = [int(choice.goods_num), int(limit_buy_num)]
  const heedsLimit = intent === Intent.cart || int(activity_type) === Activity.crowdfunding
  if (heedsLimit && limit > 0 && quantity > limit) return `商品限购${limit}件`
  if (intent === Intent.buy && quantity > int(choice.goods_stock)) return '商品库存不足'
}
