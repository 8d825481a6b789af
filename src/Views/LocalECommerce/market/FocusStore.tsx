import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { openShop } from '../../../components/cards/openShop'
import { ShopCard, ShopPlaceholder, type ShopRow } from '../../../components/cards/ShopCard'
import { PagedList } from '../../../components/lists/PagedList'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import type { Id } from '../../../utils/values'
import { ShopEntryKind } from '../codes'
import { EntryKindTabs } from './components/EntryKindTabs'

export default function FocusStore() {
  const [filter, change] = useFilter({ entry_type: ShopEntryKind.tradeArea as Id })
  const shops = usePagedList(
    (page, limit) => ShopEntryApi.getMyFocusShopList<ShopRow[]>({ ...filter.fields, page, limit }),
    [filter],
    { id: 'shop_id' },
  )
  const isSwitching = filter.turn > 0 && shops.state === 'loading'

  return (
    <>
      <EntryKindTabs
        kind={filter.fields.entry_type}
        onChoose={(kind) => !isSwitching && change({ entry_type: kind })}
      />
      <PagedList
        {...shops}
        skeleton={<ShopPlaceholder />}
        renderList={({ item }) => <ShopCard shopInfo={item} jumpStore={openShop} />}
      />
    </>
  )
}
