/*
 * Shows a fixed map of the house and, under tabs, up to five places around it from the map
 * service. Choosing a tab notes its number in `wanted` and reloads; the answer brings that number
 * back, and the highlighted tab follows the answer and not the press.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { MapWebServiceApi } from '@/api/client/MapWebServiceApi'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { AfterPaint } from '@/components/basics/AfterPaint'
import { Text } from '@/components/basics/Text'
import { MarkerMapView } from '@/components/maps/MarkerMapView'
import { placesOf } from '@/components/place/usePlaces'
import { useRows } from '@/hooks/useLoad'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/**
 * A tab's number is its index here. The first searches for two keywords, joined by "|"; the others
 * search for their own name.
 */
const CATEGORIES = [
  { type_name: '商业', keywords: '购物服务|住宿服务' },
  ...['交通', '教育', '医疗'].map((name) => ({ type_name: name, keywords: name })),
]

const TABS = tabsOf(...CATEGORIES.map(({ type_name }) => type_name))

/** A house on a map, and what is near it. */
export function HouseSurroundings({ lng, lat }: { lng: Id; lat: Id }) {
  // A ref and not state, because `reload` follows at once and must read the new number without
  // waiting for a render.
  const wanted = useRef(0)
  // The places that are here stay, under their own tab, until those of another have come.
  const places = useRows(async () => {
    // Kept before the request, so that the places are labelled with the tab they were asked for
    // even if another is pressed meanwhile.
    const tab = wanted.current
    const { keywords } = CATEGORIES[tab]
    const found = await MapWebServiceApi.searchAroundByLocation({ page: 1, offset: 5, lng, lat, keywords })
    return { ...placesOf(found), tab }
  }, [lng, lat])
  const choose = (tab: number) => {
    // Must come before `reload`, which reads it.
    wanted.current = tab
    places.reload()
  }

  // Until the first answer there is no `tab`, and 0 matches the category that is asked for first.
  return (
    <>
      <View style={styles.map}>
        <AfterPaint>
          <MarkerMapView lng={lng} lat={lat} title="位置" scrollEnabled={false} showsZoomControls={false} />
        </AfterPaint>
      </View>
      <View style={styles.tabs}>
        <TopTabList TopTabList={TABS} activeIndex={places.beside.tab ?? 0} handleClick={choose} />
      </View>
      {places.data.map(({ id, name, distance }) => (
        <View key={id} style={styles.place}>
          <Text numberOfLines={1} style={[look.body, styles.name]}>
            {name}
          </Text>
          <Text style={look.hint}>{distance}m</Text>
        </View>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  map: { height: SW(398), borderRadius: SW(12), overflow: 'hidden' },
  tabs: { marginHorizontal: SW(-30) }, // they have the page's margin themselves
  place: { flexDirection: 'row', alignItems: 'center', gap: SW(30) },
  name: { flex: 1 },
})
