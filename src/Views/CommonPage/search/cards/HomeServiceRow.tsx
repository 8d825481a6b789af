/*
 * Draws one row of a search answer that mixes services and shops, choosing the card by the
 * record's flag. Whatever `isOne` rejects, not just a 2, becomes a shop card, and that opens
 * through `openHomeShop`.
 */
import { openHomeShop } from '@/components/cards/openShop'
import { ServiceGoodsCard, type HomeService } from '@/components/cards/ServiceGoodsCard'
import { ShopCard, type ShopRow } from '@/components/cards/ShopCard'
import { isOne, type Id } from '@/utils/values'
import type { RowProps } from '../lines'

/** Services have the `is_goods` 1, the shops that offer them 2. */
const HomeServiceRow = ({ record }: RowProps<HomeService & ShopRow & { is_goods: Id }>) =>
  isOne(record.is_goods) ? (
    <ServiceGoodsCard info={record} maxWidth={434} notShowDistance />
  ) : (
    <ShopCard shopInfo={record} jumpStore={openHomeShop} />
  )
export default HomeServiceRow
