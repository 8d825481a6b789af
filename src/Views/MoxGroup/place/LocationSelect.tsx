/*
 * Lets the user pick the place shown with a circle post, or none. It offers places around the user
 * that match their street, and a search bar that leads to `SearchAddress`. Whatever is chosen goes
 * into the store and the screen closes; nothing is returned to the screen that opened it.
 */
import { StyleSheet, View } from 'react-native'
import { KeywordSearchBar } from '@/components/bars/KeywordSearchBar'
import { Text } from '@/components/basics/Text'
import { AddressRow } from '@/components/lists/AddressRow'
import { PagedList } from '@/components/lists/PagedList'
import { Icon } from '@/components/media/Picture'
import { useMissingPosition } from '@/components/place/usePosition'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import type { Flag } from '@/store/slices/event'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { PlacesPlaceholder } from '@/components/place/PlaceResultRow'
import { usePlaceSearch } from './usePlaceSearch'

/** The place of a circle post. The choice goes into the store. */
export default function LocationSelect() {
  const { street } = useAppState(({ EventReducer }) => EventReducer.addressInfo)
  // 1 shows a place with the post and 2 hides it. The checkbox reads the other way round: it is
  // ticked while the place is hidden.
  const isShown = useAppState(({ EventReducer }) => EventReducer.moxGroup.showAddress === 1)
  // The user's street serves as the search text, so the list waits as long as the street is
  // undefined.
  const places = usePlaceSearch(street, true)
  const screen = useScreen()
  useMissingPosition()

  // A row of the list gives 1 and its address. The checkbox gives only the opposite flag: with 1
  // in the store it saves 2, and with 2 it saves 1. The address saved earlier then stays, so
  // showing the place again brings it back.
  function choose(show: Flag, address?: string) {
    // A press that comes when this screen is no longer on top is dropped, so a double press cannot
    // choose and close twice.
    if (!screen.isOnTop()) return
    if (address) AppStore.dispatch(AppActions.saveAddress(address))
    AppStore.dispatch(AppActions.showAddress(show))
    screen.close()
  }

  // `papStack: 2` makes a choice in the search close that screen and this one together, and
  // `comeFrom: 1` keeps the search around the user.
  return (
    <View style={styles.page}>
      <KeywordSearchBar searchTo={() => NavigationService.navigate('SearchAddress', { papStack: 2, comeFrom: 1 })} />
      <PagedList
        {...places}
        ListHeaderComponent={
          <Pressable
            role="checkbox"
            aria-checked={!isShown}
            style={styles.noPlace}
            onPress={() => choose(isShown ? 2 : 1)}
          >
            <Text style={look.link}>不显示位置</Text>
            {!isShown && <Icon picture="/zorGroup/selected.png" width={32} />}
          </Pressable>
        }
        skeleton={<PlacesPlaceholder />}
        renderList={({ item }) => <AddressRow addressInfo={item} selectAddress={(address) => choose(1, address)} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  noPlace: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SH(100),
    marginHorizontal: SW(30),
  },
})
