import { isAmong } from '@/components/cards/goods/goods'
import { GoodsSpec, RED_PACKET_COVER } from '@/components/purchase/purchase'
import { GoodsActivity, WaresType } from '@/utils/numberings'
import { int, isOne } from '@/utils/values'
import type { GoodsRecord } from '../GoodsRecord'

export type Offer = 'soldOut' | 'ended' | 'buy' | 'reserve' | 'assistance'

/** An `activity_type` that has no look of its own, and is bought as usual. */
const OTHER_ACTIVITY = 5

/** What the foot of the goods' page offers. Of several specifications the picker tells which are sold out. */
export function offerOf(goods: GoodsRecord): Offer | undefined {
  const type = int(goods.activity_type)
  const hasBankOffers = isOne(goods.is_bank_activity_goods)
  if (int(goods.goods_stock) === 0 && int(goods.goods_spec) === GoodsSpec.single) return 'soldOut'
  if (int(goods.is_end) !== 2) return isOne(goods.is_end) ? 'ended' : undefined
  if (type === GoodsActivity.presale) return 'reserve'
  if (type === GoodsActivity.none && !hasBankOffers && int(goods.wares_type) === WaresType.assistance)
    return 'assistance'
  if (isAmong(type, 'none', 'seckill', 'promotion') || type === OTHER_ACTIVITY) return 'buy'
  if (hasBankOffers || int(goods.goods_type) === RED_PACKET_COVER) return 'buy'
}
