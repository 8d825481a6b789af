import type { Goods } from '../../../../components/cards/GoodsCard'
import { ShopCard, type ShopRow as Shop } from '../../../../components/cards/ShopCard'
import { GoodsOrAdvert } from '../../../../components/feed/goodsRows'
import { NavigationService } from '../../../../router/NavigationService'
import { isOne, type Id } from '../../../../utils/values'
import type { RowProps } from '../lines'

const open = (shop_id: Id) => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id })

/** Goods have the `is_goods` 1, shops 2. */
const ShopRow = ({ record }: RowProps<Goods & Shop & { is_goods: Id }>) =>
  isOne(record.is_goods) ? (
    <GoodsOrAdvert row={record} maxWidth={436} />
  ) : (
    <ShopCard shopInfo={record} jumpStore={open} />
  )
export default ShopRow
