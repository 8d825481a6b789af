import { HouseListKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { ListingForm } from './ListingForm'

/** For a commercial home: 1 a shop, 2 an office, 3 a factory. Without an `id` it is new. */
export default function HouseBusinessPublish({ type, id }: { type?: Id; id?: Id }) {
  return <ListingForm kind={HouseListKind.commercial} use={type} id={id} />
}
