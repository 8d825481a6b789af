/*
 * Draws goods or a shop from one mixed answer, by the record's flag. The card's `ShopRow` type is
 * imported as `Shop`, since the component itself takes that name.
 */
import type { Goods } from '@/components/cards/GoodsCard'
import { openShop } from '@/components/cards/openShop'
import { ShopCard, type ShopRow as Shop } from '@/components/cards/ShopCard'
import { GoodsOrAdvert } from '@/components/feed/goodsRows'
import { isOne, type Id } from '@/utils/values'
import type { RowProps } from '../lines'

/** Goods have the `is_goods` 1, shops 2. */
const ShopRow = ({ record }: RowProps<Goods & Shop & { is_goods: Id }>) =>
  isOne(record.is_goods) ? (
    <GoodsOrAdvert row={record} maxWidth={436} />
  ) : (
    <ShopCard shopInfo={record} jumpStore={openShop} />
  )
export default ShopRow
