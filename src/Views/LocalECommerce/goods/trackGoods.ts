import { track } from '@/store/track'
import type { Id } from '@/utils/values'
import type { GoodsRecord } from './GoodsRecord'

/** Tells the analytics what the user does with goods. */
export const trackGoods = (
  event: `KX_Event_${'ItemDetail' | 'ItemFavorite' | 'AddCart' | 'ItemShare'}`,
  goods: GoodsRecord & { goods_id: Id },
  details?: Record<string, string>,
) =>
  track(event, {
    KX_Key_ItemName: goods.goods_name ?? '',
    KX_Key_ItemID: String(goods.goods_id),
    KX_Key_ItemCategory: [goods.goods_classify_1_name, goods.goods_classify_2_name].join('-'),
    KX_Key_ItemPrice: String(goods.goods_price ?? ''),
    ...details,
  })
