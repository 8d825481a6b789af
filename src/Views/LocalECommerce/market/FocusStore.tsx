import { ShopEntryApi } from '@/api/ShopEntryApi'
import { openShop } from '@/components/cards/openShop'
import { ShopCard, ShopPlaceholder } from '@/components/cards/ShopCard'
import { FollowedShops } from '@/components/shops/FollowedShops'
import { SHOP_KINDS } from '../codes'

export default function FocusStore() {
  return (
    <FollowedShops
      kinds={SHOP_KINDS}
      load={ShopEntryApi.getMyFocusShopList}
      skeleton={<ShopPlaceholder />}
      drawShop={(shop) => <ShopCard shopInfo={shop} jumpStore={openShop} />}
    />
  )
}
