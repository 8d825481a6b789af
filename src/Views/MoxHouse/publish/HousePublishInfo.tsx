import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { ListingForm } from './ListingForm'
import type { ListingKind } from './listings'

/** For a home or the transfer of a shop, a `HouseRouteKind`. Without an `id` it is new. */
export default function HousePublishInfo({ type, id }: { type?: Id; id?: Id }) {
  const kind = convert(type, HouseRouteKind, HouseListKind) ?? HouseListKind.secondHandHome
  return <ListingForm kind={kind as ListingKind} id={id} />
}
