import type { Answer } from '@/api/client/operation'
import { ServiceGoodsCard, serviceIdOf } from '@/components/cards/ServiceGoodsCard'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { positionNow } from '@/components/place/position'
import { usePagedList } from '@/hooks/usePagedList'
import type { HomeServiceItem } from '../components/ReachHomeServiceCard'

type ServiceRow = OrAdvert<HomeServiceItem>
type Asked = ReturnType<typeof positionNow> & { page: number; limit: number }

interface Collection {
  collection_name?: string
  /** In place of the answer's list. */
  collection_goods_list?: ServiceRow[]
}

/**
 * Home services, page by page, to be spread into a `PagedList`: `find` asks for those of a list or of a collection, the
 * filter's fields included.
 */
export function useServices(
  find: (asked: Asked) => Promise<Answer>,
  filter?: { fields: object },
  options?: { when?: boolean; only?(row: ServiceRow): boolean },
) {
  const services = usePagedList(
    async (page, limit) => {
      const answer = (await find({ page, limit, ...positionNow(), ...filter?.fields })) as Answer<Collection>
      return { ...answer, list: (answer.data?.collection_goods_list ?? answer.list) as ServiceRow[] }
    },
    [filter, find],
    { id: (row) => serviceIdOf(row), ...options },
  )
  return {
    ...services,
    maxToRenderPerBatch: 4,
    skeleton: <ShopPlaceholder />,
    renderList: ({ item }: { item: ServiceRow }) => (
      <RowOrAdvert row={item}>
        <ServiceGoodsCard info={item} maxWidth={434} notShowDistance />
      </RowOrAdvert>
    ),
  }
}
