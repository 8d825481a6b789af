/*
 * Shows at most two stores in a section and keeps the full list in a modal. The section's heading
 * and the button below the cards open that modal through the same `showAll`, while a press on a
 * store, on the page or in the modal, ends in `jumpShop`.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Section, SectionButton } from '@/components/basics/Section'
import { card } from '@/components/cards/listing'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { ApplicableStoresModal, StoreCard, type ApplicableStore } from '../../components/ApplicableStoresModal'

/** The first two stores that honour the goods, and the way to all of them. */
export function ApplicableStores({ shopList, isWrittenOff }: { shopList: ApplicableStore[]; isWrittenOff: boolean }) {
  const [showsAll, setShowsAll] = useState(false)
  const showAll = () => setShowsAll(true)

  // Closes the modal before leaving, so that it doesn't lie over the shop's page. Without a
  // `shop_id` it only closes.
  function jumpShop(shop_id?: Id) {
    setShowsAll(false)
    if (shop_id !== undefined) NavigationService.push('LocalECommerceUserShopDetail', { shop_id })
  }

  return (
    <Section title="适用门店" more={shopList.length > 1 ? `共${shopList.length}个门店` : undefined} onMore={showAll}>
      {shopList.slice(0, 2).map((store, place) => (
        <View key={store.shop_id} style={place < shopList.length - 1 && card.hairline}>
          <StoreCard
            store={store}
            count={isWrittenOff ? store.write_off_num : undefined}
            onPress={() => jumpShop(store.shop_id)}
          />
        </View>
      ))}
      {shopList.length > 2 && <SectionButton title="更多门店" onPress={showAll} />}
      <ApplicableStoresModal modalVisible={showsAll} shopList={shopList} isGoodsShow handleClick={jumpShop} />
    </Section>
  )
}
