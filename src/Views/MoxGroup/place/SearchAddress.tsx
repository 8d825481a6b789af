/*
 * Searches places by typed text and hands the chosen address to whoever asked. The text is the
 * only state here: setting it makes `usePlaceSearch` load, and until the first search it is
 * undefined, so nothing is requested. A choice closes `papStack` screens and then goes either to
 * `returnData` or to the store.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchBar } from '@/components/bars/SearchBar'
import { PagedList } from '@/components/lists/PagedList'
import { PlaceResultRow, PlacesPlaceholder } from '@/components/place/PlaceResultRow'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { color } from '@/styles'
import { int, type Id } from '@/utils/values'
import { usePlaceSearch } from './usePlaceSearch'

interface Params {
  /** How many screens a choice closes. */
  papStack?: number
  /** 1: around the user. Otherwise in the user's city. */
  comeFrom?: Id
  /** Who asks for a place. Without one it is that of the circle's posts. */
  returnData?(address: string): void
}

export default function SearchAddress({ papStack = 1, comeFrom, returnData }: Params) {
  const [text, setText] = useState<string>()
  const places = usePlaceSearch(text, int(comeFrom) === 1)
  const screen = useScreen()

  // Setting the same text again would change no state and load nothing, so a repeated search
  // restarts the list itself. A refresh comes through here too.
  const search = (typed: string) => (typed === text ? places.restart() : setText(typed))

  // The store is written only when no `returnData` was given, so a caller with its own callback
  // leaves the place of the circle's post alone. With the default of 1, just this screen closes;
  // `LocationSelect` passes 2.
  function choose(address: string) {
    if (!screen.isOnTop()) return
    NavigationService.popToN(papStack)
    if (returnData) returnData(address)
    else AppStore.dispatch(AppActions.saveAddress(address))
  }

  return (
    <View style={styles.page}>
      <SearchBar searchTo={search} />
      <PagedList
        {...places}
        _onRefresh={() => search(text ?? '')}
        skeleton={<PlacesPlaceholder />}
        renderList={({ item }) => <PlaceResultRow place={item} selectAddress={choose} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } })
