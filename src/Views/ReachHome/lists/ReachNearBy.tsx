/*
 * Lists nearby shops, mixed with adverts, under tabs for the kind of shop and headings for the
 * order. Both controls change one filter, and usePagedList depends on that filter. The request
 * reads the position afresh for each page.
 */
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { TopTabList } from '@/components/bars/tabs'
import { openHomeShop } from '@/components/cards/openShop'
import { ShopCard, ShopPlaceholder } from '@/components/cards/ShopCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { AppEvents } from '@/utils/AppEvents'
import { int, type Id } from '@/utils/values'
import { SHOP_KINDS } from '../codes'
import type { HomeServiceShopItem } from '../components/HomeStoreCard'
import { openSearch } from '../components/openSearch'
import { OrderHeadings } from './OrderHeadings'

/**
 * A heading with a single code keeps it on a further press: 距离 stays at 3, but looks for the
 * position again. 评分 goes from 1 to 2 and back.
 */
const ORDERS = { 默认: [''], 评分: [1, 2], 距离: [3], 销量: [4] }

/** The shops for home services near the user. */
export default function ReachNearBy({ goods_type }: { goods_type?: Id }) {
  // A missing or zero goods_type opens kind 1. entry_type is also the index of the active tab, so
  // the places in SHOP_KINDS must match the server's kinds. The order is null until a heading is
  // pressed, so none is selected at first.
  const [filter, change] = useFilter({ entry_type: int(goods_type) || 1, order: null as Id | null })
  const { entry_type, order } = filter.fields
  // The filter's fields are spread first, so a field named like the page, the limit or the
  // position could not replace these.
  const shops = usePagedList(
    (page, limit) =>
      FamilyShopApi.getNearbyShopList<OrAdvert<HomeServiceShopItem>[]>({
        ...filter.fields,
        page,
        limit,
        ...positionNow(),
      }),
    [filter],
    { id: 'shop_id' },
  )
  useFirstPosition(shops.refresh)
  useAppEvent(AppEvents.UPDATE_PAGE, shops.restart) // another region

  return (
    <>
      <LocationHeader messageShow messageType={1} jumpSearchPage={openSearch} />
      <TopTabList
        TopTabList={SHOP_KINDS}
        activeIndex={entry_type}
        handleClick={(entry_type) => change({ entry_type })}
      />
      <OrderHeadings orders={ORDERS} order={order} onChoose={(order) => change({ order })} />
      <PagedList
        {...shops}
        maxToRenderPerBatch={4}
        skeleton={<ShopPlaceholder />}
        renderList={({ item }) => (
          <RowOrAdvert row={item}>
            <ShopCard shopInfo={item} jumpStore={openHomeShop} />
          </RowOrAdvert>
        )}
      />
    </>
  )
}
