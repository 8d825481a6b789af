/*
 * Draws cards for up to two stores below a heading that opens a modal with the full list. A store
 * picked on a card or in the modal goes through choose, which closes the modal and opens that
 * store's page. The cards get the result of usesAt only when isCounted is set.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Gap, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ApplicableStoresModal, StoreCard, usesAt, type ApplicableStore } from '../../components/ApplicableStoresModal'

/** The first two stores that take an order's code, and the way to all of them. */
export function StoresBlock({ stores, isCounted }: { stores: ApplicableStore[]; isCounted: boolean }) {
  const [showsAll, setShowsAll] = useState(false)

  // Without a shop id, or with 0, it closes the modal and goes nowhere.
  function choose(shop_id: Id = 0) {
    // Closed before leaving, so that the modal isn't still open when the user comes back from the
    // store's page.
    setShowsAll(false)
    if (int(shop_id)) NavigationService.push('LocalECommerceUserShopDetail', { shop_id })
  }

  // The total shows from two stores on, though the heading can be pressed with one as well. A
  // store with nothing left is dimmed, yet its card still opens the store's page.
  return (
    <OrderBlock>
      <Pressable role="button" hitSlop={SW(20)} style={styles.head} onPress={() => setShowsAll(true)}>
        <Line>
          <Text style={look.heading}>适用门店</Text>
          <Gap />
          {stores.length > 1 && (
            <>
              <Text style={look.hint}>共{stores.length}个门店</Text>
              <Icon picture="/common/more.png" width={12} height={22} />
            </>
          )}
        </Line>
      </Pressable>
      {stores.slice(0, 2).map((store) => (
        <View key={store.shop_id} style={[styles.store, int(store.surplus_write_off_num) === 0 && styles.usedUp]}>
          <StoreCard
            store={store}
            count={isCounted ? usesAt(store) : undefined}
            onPress={() => choose(store.shop_id)}
          />
        </View>
      ))}
      <ApplicableStoresModal modalVisible={showsAll} shopList={stores} handleClick={choose} />
    </OrderBlock>
  )
}

const styles = StyleSheet.create({
  head: { marginBottom: SW(20) },
  // The card brings the room at its sides.
  store: { marginHorizontal: -SW(24), borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  usedUp: { opacity: 0.4 },
})
