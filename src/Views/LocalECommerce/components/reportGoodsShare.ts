import { BenefitsApi } from '@/api/BenefitsApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import type { Id } from '@/utils/values'

/** Each share of goods earns points and is recorded. */
export const reportGoodsShare = (goods_id: Id) =>
  void Promise.allSettled([
    BenefitsApi.doTheTask({ type: 4, target: 2, other_id: goods_id }),
    ShopEntryApi.addShopShare({ share_type: 1, goods_id }),
  ])
