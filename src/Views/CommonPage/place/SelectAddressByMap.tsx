/*
 * Finds places by a word or around a tap on the map, and returns the one the user picks. `find`
 * records what to look for and raises a counter, which makes `usePlaces` call `load` and gives the
 * list a new key. `load` asks the web service that fits the kind of search, and a search by word
 * also moves the map to a place it found. `choose` fixes the choice, and an effect hands it to
 * `returnData` after a short pause and closes the screen.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { MapWebServiceApi, type MapPlace } from '@/api/client/MapWebServiceApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { Text } from '@/components/basics/Text'
import { RadioMark } from '@/components/forms/Radio'
import { PagedList } from '@/components/lists/PagedList'
import { pointOf } from '@/components/maps/MarkerMapView'
import { Icon } from '@/components/media/Picture'
import { PlacesPlaceholder } from '@/components/place/PlaceResultRow'
import { placesOf, usePlaces, type AddressedPlace } from '@/components/place/usePlaces'
import { usePosition } from '@/components/place/usePosition'
import { useScreen } from '@/hooks/useScreen'
import type { LatLng } from '@/platform/location/types'
import { MapView } from '@/platform/MapView'
import { Pressable } from '@/platform/Pressable'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'

/**
 * The two kinds are told apart by `'around' in search`. The word is spread into the request as it
 * is, so `keywords` must keep the parameter's name.
 */
type Search = { keywords: string } | { around: LatLng }

/**
 * The map's first centre while the phone's own position is unknown.
 */
const CAPITAL = { longitude: 116.4, latitude: 39.9 }
/** Long enough to see the mark filled. */
const MARKED_MS = 200

/** Where a form lets the user pick a place: by a word, or around a tap on the map. */
export default function SelectAddressByMap({ returnData }: { returnData?(place: AddressedPlace): void }) {
  const screen = useScreen()
  const here = useOwnPoint()
  // One state, so that `moveTo` can check the search and change the centre in a single update.
  // `here` counts for the first render only; later the centre changes through `find` and `moveTo`.
  const [{ center, search, searches }, setMap] = useState({
    center: here ?? CAPITAL,
    search: { keywords: '' } as Search,
    searches: 0,
  })
  const [showsList, setShowsList] = useState(false)
  // Set once and not cleared: from then on `find` refuses new searches and the first choice
  // stands.
  const [chosen, setChosen] = useState<AddressedPlace>()

  /** Does nothing for a search after which there was another. */
  const moveTo = (place?: MapPlace) =>
    setMap((now) => (now.search === search ? { ...now, center: pointOfPlace(place) ?? now.center } : now))

  async function load(page: number, offset: number) {
    if ('around' in search) {
      const { longitude: lng, latitude: lat } = search.around
      return placesOf(await MapWebServiceApi.searchAroundByLocation({ page, offset, lng, lat }))
    }
    // Read from the store at the time of the call, so a change of district does not itself start a
    // search.
    const city = AppStore.getState().EventReducer.addressInfo.district
    const found = placesOf(await MapWebServiceApi.searchMapByKeywords({ page, offset, city, ...search }))
    moveTo(found.list[0])
    return found
  }
  // The counter is the dependency, so searching for the same word twice loads twice. At 0 nothing
  // has been asked for and nothing is loaded; the first `find` makes it 1.
  const places = usePlaces(load, [searches], { limit: 10, when: searches > 0 })

  // Each call brings a new `search` object, by which `moveTo` recognises a late answer, even for
  // an equal word. A tap centres the map on itself at once, while a word keeps the old centre
  // until its places arrive.
  function find(search: Search) {
    if (chosen) return
    Keyboard.dismiss()
    setMap({ search, searches: searches + 1, center: 'around' in search ? search.around : center })
    setShowsList(true)
  }

  // Two quick taps can both run before a render and both see `chosen` empty. The updater still
  // keeps the first place.
  function choose(place: AddressedPlace) {
    setChosen((first) => first ?? place)
    if (!chosen) moveTo(place)
  }

  // The user may leave during the pause, and a screen that is gone must not return a place. As an
  // effect event it sees the latest `returnData` without restarting the timer.
  const handOver = useEffectEvent((place: AddressedPlace) => {
    if (!screen.isOpen()) return
    returnData?.(place)
    screen.close()
  })
  useEffect(() => {
    if (!chosen) return
    const timer = setTimeout(() => handOver(chosen), MARKED_MS)
    return () => clearTimeout(timer)
  }, [chosen])

  return (
    <View style={styles.page}>
      <SearchBar searchTo={(keywords) => find({ keywords })} onFocus={() => setShowsList(false)} />
      <MapView
        center={center}
        zoom={12}
        markers={here && [{ ...here, key: 'here', view: <View style={styles.dot} /> }]}
        onPress={(around) => find({ around })}
      />
      {showsList && (
        <View style={styles.panel}>
          <View style={styles.handle}>
            <View style={styles.bar} />
            <View style={styles.bar} />
          </View>
          <PagedList
            key={searches}
            {...places}
            skeleton={<PlacesPlaceholder />}
            renderList={({ item }) => <Row place={item} isChosen={item === chosen} onChoose={() => choose(item)} />}
          />
        </View>
      )}
    </View>
  )
}

/** Where the phone is. It is located only if nobody has done so yet. */
function useOwnPoint() {
  // Comes from the store, so the marker follows whenever the position there changes.
  const { lat, long } = useAppState(({ EventReducer }) => EventReducer.latLong)
  const point = pointOf({ lat, lng: long })
  const locate = usePosition()
  // Runs once, on mount. With a point already in the store nothing is located.
  const begin = useEffectEvent(() => point ?? locate(() => emitEvent(AppEvents.UPDATE_PAGE)))
  useEffect(() => void begin(), [])
  return point
}

/**
 * Splits a "longitude,latitude" text: '116.4,39.9' gives lng '116.4' and lat '39.9'. With no
 * place, `String` yields 'undefined' and `lat` is missing; `moveTo` keeps the present centre when
 * no point comes out.
 */
function pointOfPlace(place?: MapPlace) {
  const [lng, lat] = String(place?.location).split(',')
  return pointOf({ lat, lng })
}

const Row = ({ place, isChosen, onChoose }: { place: AddressedPlace; isChosen: boolean; onChoose(): void }) => (
  <Pressable role="radio" aria-label={place.name} aria-checked={isChosen} style={styles.row} onPress={onChoose}>
    <Icon picture="/zorGroup/addressGray.png" width={32} />
    <View style={styles.words}>
      <Text numberOfLines={2} style={look.body}>
        {place.address} {place.name}
      </Text>
      <Text numberOfLines={1} style={look.hint}>
        {place.cityname}
        {place.adname}
      </Text>
    </View>
    <View style={styles.mark}>
      <RadioMark isChosen={isChosen} />
    </View>
  </Pressable>
)

/**
 * The dot's shift of 18 is half its height of 36, which brings its middle onto the point.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  dot: {
    width: SW(36),
    height: SW(36),
    borderRadius: SW(18),
    borderWidth: SW(6),
    borderColor: color.white,
    backgroundColor: '#2B7FFF',
    boxShadow: '0 1px 6px #0005',
    transform: [{ translateY: SW(18) }], // a marker stands on its lower edge
  },
  panel: { height: SH(600), backgroundColor: color.white, boxShadow: '0 -1px 6px #0002' },
  handle: { alignItems: 'center', gap: SH(6), paddingVertical: SH(16) },
  bar: { width: SW(56), height: SH(4), borderRadius: SH(2), backgroundColor: '#DDD' },
  row: { ...CommonStyles.borderLine_1px, flexDirection: 'row', alignItems: 'center', marginLeft: SW(30) },
  words: { flex: 1, gap: SH(6), marginLeft: SW(20), paddingVertical: SH(20) },
  mark: { paddingLeft: SW(50), paddingRight: SW(30) },
})
