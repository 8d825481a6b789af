import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { ClassSheet, type ClassSheetProps } from '../../../components/pickers/ClassSheet'

export const ShopClassifyPicker = (props: ClassSheetProps) => (
  <ClassSheet
    {...props}
    fields={['shop_classify_1', 'shop_classify_2']}
    loadFirst={() => ShopClassifyApi.shopFirstClassifyList({})}
    loadSecond={(shop_classify_1) => ShopClassifyApi.shopSecondClassifyList({ shop_classify_1 })}
  />
)

export const GoodsClassifyPicker = (props: ClassSheetProps) => (
  <ClassSheet
    {...props}
    fields={['goods_classify_1_id', 'goods_classify_2_id']}
    loadFirst={() => ShopClassifyApi.getGoodsFirstClassifyList({})}
    loadSecond={(goods_classify_1_id) => ShopClassifyApi.getGoodsSecondClassifyList({ goods_classify_1_id })}
  />
)
