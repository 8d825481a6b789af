/*
 * A sheet for choosing a goods class in two levels, where the first level's id is what the second
 * is loaded by.
 */
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ClassSheet, type ClassSheetProps } from '@/components/pickers/ClassSheet'

/**
 * The fixed props follow `{...props}`, so a caller can't override them.
 */
export const GoodsClassifyPicker = (props: ClassSheetProps) => (
  <ClassSheet
    {...props}
    fields={['goods_classify_1_id', 'goods_classify_2_id']}
    loadFirst={() => ShopClassifyApi.getGoodsFirstClassifyList({})}
    loadSecond={(goods_classify_1_id) => ShopClassifyApi.getGoodsSecondClassifyList({ goods_classify_1_id })}
  />
)
