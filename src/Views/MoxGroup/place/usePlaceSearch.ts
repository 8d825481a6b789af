/*
 * Turns a text into a paged list of places, asking one of two services depending on `isNearby`.
 */
import { MapWebServiceApi } from '@/api/client/MapWebServiceApi'
import { HomeApi } from '@/api/HomeApi'
import { placesOf, usePlaces } from '@/components/place/usePlaces'
import { toast } from '@/platform/overlays'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'

/** The places that fit the text, around the user or in the user's city. Without a text it waits. */
export function usePlaceSearch(text: string | undefined, isNearby: boolean) {
  const { city } = useAppState(({ EventReducer }) => EventReducer.addressInfo)
  const latLong = useAppState(({ EventReducer }) => EventReducer.latLong)

  async function load(page: number, offset: number) {
    // Read at the time of each request, not subscribed to, so a change of these settings does not
    // reload the list by itself.
    const { webKey: key, poiListType, radius } = AppStore.getState().EventReducer
    // The city is put before the text: 上海 and 咖啡 become 上海咖啡.
    const search = { keywords: city + text, city, page, offset }
    const places = placesOf(
      await (isNearby
        ? HomeApi.poiSearch({ key, ...latLong, ...search, types: poiListType.join('|'), radius })
        : MapWebServiceApi.searchMapByKeywords(search)),
    )
    // Only a successful answer without places says so; a failed one passes on without this toast.
    if (places.code === 200 && !places.list.length) toast('没有数据了~')
    return places
  }

  // In a city search the third dependency is `false`, so a new position does not restart it.
  return usePlaces(load, [text, city, isNearby && latLong], { limit: 20, when: text !== undefined })
}
