/*
 * Draws a row of tabs above a paged list, one tab for each of `kinds`. The chosen `entry_type` is
 * held in the filter: a press changes it there, and the loader sends it along with the page and
 * the limit. The caller's `drawShop` draws each row and also gets the list itself.
 */
import type { ReactElement } from 'react'
import type { Operation } from '@/api/client/operation'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import type { Id } from '@/utils/values'
import { TopTabList } from '../bars/tabs'
import type { ShopRow } from '../cards/ShopCard'
import { PagedList } from '../lists/PagedList'

interface List<Shop> {
  patchRow(shop: Shop, change: Partial<Shop>): void
  refresh(): void
}

interface Props<Shop> {
  /** By the `entry_type` of their shops. The first one shows first. */
  kinds: { type_id: Id; type_name: string }[]
  load: Operation<'page' | 'limit' | 'entry_type'>
  skeleton: ReactElement
  drawShop(shop: Shop, entry_type: Id, shops: List<Shop>): ReactElement
}

/** The shops of a line that the user follows. */
export function FollowedShops<Shop extends ShopRow>({ kinds, load, skeleton, drawShop }: Props<Shop>) {
  // `kinds` must hold at least one entry, or reading `type_id` of the first one throws.
  const [filter, change] = useFilter({ entry_type: kinds[0].type_id })
  const { entry_type } = filter.fields
  const shops = usePagedList((page, limit) => load<Shop[]>({ page, limit, ...filter.fields }), [load, filter], {
    id: (shop) => shop.shop_id,
  })
  // While this is true, a press on a tab does nothing. With `turn` at 0 presses count even during
  // loading.
  const isSwitching = filter.turn > 0 && shops.state === 'loading'

  return (
    <>
      <TopTabList
        TopTabList={kinds}
        activeIndex={entry_type}
        handleClick={(pressed) => !isSwitching && change({ entry_type: pressed })}
      />
      <PagedList {...shops} skeleton={skeleton} renderList={({ item }) => drawShop(item, entry_type, shops)} />
    </>
  )
}
