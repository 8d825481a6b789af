import type { ReactElement } from 'react'
import type { Operation } from '../../api/client/operation'
import { useFilter } from '../../hooks/useFilter'
import { usePagedList } from '../../hooks/usePagedList'
import type { Id } from '../../utils/values'
import { ShopPlaceholder, type ShopRow } from '../cards/ShopCard'
import { PagedList } from '../lists/PagedList'
import { EntryKindTabs } from './EntryKindTabs'

interface Props<Shop> {
  kinds: readonly string[]
  load: Operation<'page' | 'limit' | 'entry_type'>
  drawShop(shop: Shop, list: { patchRow(shop: Shop, change: Partial<Shop>): void; refresh(): void }): ReactElement
}

/** The shops of a line that the user follows. */
export function FollowedShops<Shop extends ShopRow>({ kinds, load, drawShop }: Props<Shop>) {
  const [filter, change] = useFilter({ entry_type: 1 as Id })
  const shops = usePagedList((page, limit) => load<Shop[]>({ ...filter.fields, page, limit }), [load, filter], {
    id: (shop) => shop.shop_id,
  })
  const isSwitching = filter.turn > 0 && shops.state === 'loading'

  return (
    <>
      <EntryKindTabs
        kinds={kinds}
        kind={filter.fields.entry_type}
        onChoose={(entry_type) => !isSwitching && change({ entry_type })}
      />
      <PagedList {...shops} skeleton={<ShopPlaceholder />} renderList={({ item }) => drawShop(item, shops)} />
    </>
  )
}
