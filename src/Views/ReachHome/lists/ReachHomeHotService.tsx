/*
 * Lists the services of one collection when collection_id comes to a number other than zero, and
 * the hot services otherwise. Both go through useServices, so the rows look the same, and the
 * shell's title comes from the answer's collection name.
 */
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { PagedList } from '@/components/lists/PagedList'
import { useFirstPosition } from '@/components/place/position'
import { useShellTitle } from '@/hooks/useShellTitle'
import { int, type Id } from '@/utils/values'
import { useServices } from './useServices'

/** The home services of a collection, or else those that are booked most. */
export default function ReachHomeHotService({ collection_id }: { collection_id?: Id; navTitle?: string }) {
  const services = useServices((asked) =>
    int(collection_id)
      ? FamilyShopApi.getGoodsCollectionList({ ...asked, collection_id })
      : FamilyShopApi.getHotServiceList(asked),
  )
  useFirstPosition(services.refresh)
  useShellTitle(services.data.collection_name)
  return <PagedList {...services} />
}
