/*
 * Sets up the shared FollowedShops for home services: it gets the shop kinds, the call that loads
 * them and a function that draws each shop.
 */
import { View } from 'react-native'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { FollowedShops } from '@/components/shops/FollowedShops'
import { CommonStyles } from '@/styles'
import { isOne } from '@/utils/values'
import { SHOP_KINDS } from '../codes'
import { HomeStoreCard, type HomeServiceShopItem } from '../components/HomeStoreCard'
import { IndividualStoreCard } from '../components/IndividualStoreCard'
import { ServicePlaceholder } from '../components/ReachHomeServiceCard'

export default function ReachHomeFocusStore() {
  // Kind 1 gets the store card. The other kinds get the individual's card, which also takes the
  // whole list of shops, not just its own.
  return (
    <View style={CommonStyles.greyContainer}>
      <FollowedShops
        kinds={SHOP_KINDS}
        load={FamilyEntryApi.getMyFocusShopList}
        skeleton={<ServicePlaceholder />}
        drawShop={(shop: HomeServiceShopItem, entry_type, shops) =>
          isOne(entry_type) ? <HomeStoreCard shopInfo={shop} /> : <IndividualStoreCard shopInfo={shop} list={shops} />
        }
      />
    </View>
  )
}
