import { useEffect, useMemo } from 'react'
import type { MapPlace, MapPlaces } from '@/api/client/MapWebServiceApi'
import type { Answer } from '@/api/client/operation'
import { usePagedList } from '@/hooks/usePagedList'
import { int } from '@/utils/values'
import { MAP_SUCCESS } from './address'

/** The body, as `HomeApi` ends with it, or the response around it, as `MapWebServiceApi` does. */
type Found = { data?: unknown } | null

export type AddressedPlace = MapPlace & { address: string }

/** What the map service has found, as the hooks know a list. */
export function placesOf(found: Found): Answer<MapPlace[]> {
  const { infocode, count, pois } = (found?.data ?? found ?? {}) as MapPlaces
  const list = Array.isArray(pois) ? pois : []
  return { code: int(infocode) === MAP_SUCCESS ? 200 : 0, msg: '', data: list, list, count: int(count) }
}

/** Those with an address, and of a page's places with the same address the first. */
const worthShowing = (places: MapPlace[], limit: number) =>
  places.filter(
    (place, at): place is AddressedPlace =>
      typeof place?.address === 'string' &&
      place.address !== '' &&
      !places.slice(at - (at % limit), at).some((other) => other?.address === place.address),
  )

/** `usePagedList` for places; `load` ends with `placesOf`. */
export function usePlaces(
  load: (page: number, limit: number) => Promise<Answer<MapPlace[]>>,
  deps: unknown[],
  { limit, when }: { limit: number; when?: boolean },
) {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- they are the caller's
  const list = usePagedList(load, deps, { limit, when })
  const { groupList: all, _endReached } = list
  const groupList = useMemo(() => worthShowing(all, limit), [all, limit])

  // A page that shows nothing brings the end no nearer, so nobody else would ask for the next.
  useEffect(() => {
    if (!worthShowing(all.slice(-limit), limit).length) _endReached()
  }, [all, limit, _endReached])

  return { ...list, groupList, keyOf: (place: AddressedPlace) => list.keyOf(place) }
}
