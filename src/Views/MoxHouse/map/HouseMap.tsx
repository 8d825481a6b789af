/*
 * Finds homes on a map in three steps, from towns to estates to the sheet of one estate. The
 * search, the chosen town and the chosen estate are the state; the towns and estates are loaded
 * from it, and the map shows estates once they are ready and towns until then. The region comes
 * with the answer about towns and is reused for the later requests. A new kind or new keywords
 * start again from the towns.
 */
import { use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { HouseApi } from '@/api/HouseApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { Text } from '@/components/basics/Text'
import { MapNote, NoPosition } from '@/components/maps/MapNotes'
import { pointOf } from '@/components/maps/MarkerMapView'
import { Icon } from '@/components/media/Picture'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { useRows } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { IsOnTop } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { HouseRouteKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { EstateSheet } from './EstateSheet'
import { HouseMapView, type MapRow } from './HouseMapView'

const KINDS: { type: number; name: string; picture: string }[] = [
  { type: HouseRouteKind.newDevelopment, name: '新房', picture: 'newHouse' },
  { type: HouseRouteKind.secondHandHome, name: '二手房', picture: 'twohand' },
  { type: HouseRouteKind.rental, name: '出租房', picture: 'chuzufang' },
  { type: HouseRouteKind.commercial, name: '商业地产', picture: 'bussinhouse' },
]

/** Homes on the map: first the towns, then the estates of one, then the homes of an estate. */
export default function HouseMap() {
  // Both requests depend on search, so a change of kind or keywords loads anew.
  const [search, change] = useFilter({ type: KINDS[0].type, keywords: '' })
  const [township_name, setTown] = useState<string>()
  const [estate, setEstate] = useState<string>()
  const { type } = search.fields
  const { lat, long } = useAppState(({ EventReducer }) => EventReducer.latLong)
  // Without a point there is no map at all, because HouseMapView takes its start just once, when
  // it is first shown.
  const here = pointOf({ lat, lng: long })

  const towns = useRows(async () => {
    // Has to come first, as its region_id goes into the next request. Asked quietly: if it fails,
    // region_id is '' and the towns are asked for all the same.
    const platform = await quietly(() => CommonApi.getUserPlatfromInfo<{ region_id?: Id } | null>())
    const region_id = platform?.data?.region_id ?? ''
    return { ...(await HouseApi.townshipHouseNum<MapRow[]>({ region_id, ...search.fields })), region_id }
  }, [search])
  // Reloading runs both requests again, so the region is looked up afresh too.
  useAppEvent(AppEvents.REFRESH_ADDRESS, towns.reload)
  // Taken from the towns' answer, so that estates and sheet ask about the region the towns were
  // asked for.
  const { region_id } = towns.beside
  // Waits for a town; when begin clears it, the condition no longer holds.
  const estates = useRows(
    () => HouseApi.residentialQuartersList<MapRow[]>({ region_id, township_name, ...search.fields }),
    [search, region_id, township_name],
    { when: !!township_name },
  )
  useBottomBar(!estate)

  const closeSheet = () => setEstate(undefined)
  // An estate or a town of the former search may not exist in the new one, so both are cleared
  // along with the change.
  function begin(changes: Partial<typeof search.fields>) {
    change(changes)
    setTown(undefined)
    closeSheet()
  }
  // Town and estate rows come through the same handler, and township_name tells them apart: a row
  // without it opens the sheet, a row with it moves on to the town's estates.
  function select(row: MapRow) {
    if (!row.township_name) return setEstate(row.residential_quarters)
    setTown(row.township_name)
    // Pressing the same town again changes no state and so would load nothing; this makes the
    // press a second try after a failure.
    if (estates.state === 'failed') estates.reload() // of the same town, perhaps
  }

  // The view around the search bar claims a touch only while a sheet is open. Its buttons lie
  // deeper and are asked first, so they still get their own presses. The sheet is keyed by estate,
  // so another estate starts a new one.
  return (
    <View style={styles.page}>
      {/* A press beside its buttons. */}
      <View onStartShouldSetResponder={() => !!estate} onResponderRelease={closeSheet}>
        <SearchBar searchTo={(keywords) => begin({ keywords })}>
          <View role="tablist" style={styles.kinds}>
            {KINDS.map(({ name, picture, ...kind }) => {
              // The chosen kind also switches its picture to the one ending in '_2'.
              const isChosen = kind.type === type
              return (
                <Pressable
                  key={name}
                  role="tab"
                  aria-selected={isChosen}
                  hitSlop={SW(20)}
                  style={styles.kind}
                  onPress={() => begin(kind)}
                >
                  <Icon picture={`/MoxHouse/mapHouse/${picture}${isChosen ? '_2' : ''}.png`} width={76} />
                  <Text style={[look.secondary, isChosen && styles.chosen]}>{name}</Text>
                </Pressable>
              )
            })}
          </View>
        </SearchBar>
      </View>
      <View style={styles.map}>
        {here ? (
          <>
            <HouseMapView
              start={here}
              markerList={estates.state === 'ready' ? estates.data : towns.data}
              handleSelect={select}
              handleClickMap={closeSheet}
            />
            <MapNote {...(township_name ? estates : towns)} none="没有找到房源" />
          </>
        ) : (
          <NoPosition />
        )}
      </View>
      {estate && (
        <EstateSheet key={estate} asked={{ region_id, type, residential_quarters: estate }} close={closeSheet} />
      )}
    </View>
  )
}

/** The shell shows its bottom bar whenever the screen comes back to the top, also where a sheet has taken its place. */
function useBottomBar(isShown: boolean) {
  const isOnTop = use(IsOnTop)
  // Depends on isOnTop as well, so the bar is set again on each return to this screen and not just
  // when the sheet opens or closes.
  useEffect(() => {
    if (isOnTop) AppStore.dispatch(AppActions.showBottomNav(isShown))
  }, [isOnTop, isShown])
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  kinds: { flexDirection: 'row', justifyContent: 'space-between', marginTop: SH(24), paddingHorizontal: SW(50) },
  kind: { alignItems: 'center' },
  chosen: { color: color.themeColor, fontWeight: '700' },
  map: { flex: 1, backgroundColor: '#ddd' },
})
