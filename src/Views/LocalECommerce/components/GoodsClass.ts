import type { Id } from '@/utils/values'

/** Of the first level. */
export interface GoodsClass {
  goods_classify_1_id: Id
  classify_name: string
}
