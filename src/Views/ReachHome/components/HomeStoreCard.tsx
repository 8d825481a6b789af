import { card } from '@/components/cards/listing'
import { openHomeShop } from '@/components/cards/openShop'
import { dealsOf, ShopFrame, type ShopRow } from '@/components/cards/ShopCard'
import { int, type Id } from '@/utils/values'

/** A shop for home services as the line's own lists give it. */
export interface HomeServiceShopItem extends ShopRow {
  /** In place of the `shop_id`, in some lists. */
  id?: Id
  fans_num?: Id
  /** 1 = the user follows it, 2 = not. Without it nobody can. */
  user_is_focus?: Id
  shop_goods?: { shop_id: Id; cover_pic?: string; service_name?: string; goods_price?: Id }[]
}

/** A firm or a registered trader. */
export const HomeStoreCard = ({ shopInfo: shop }: { shopInfo: HomeServiceShopItem }) => (
  <ShopFrame
    shop={shop}
    side={200}
    style={card.apart}
    besideName={shop.business_status}
    deals={['成交量' + dealsOf(shop), shop.distance].filter(Boolean).join(' | ')}
    onPress={() => openHomeShop(int(shop.id) ? shop.id! : shop.shop_id)}
  />
)
