import { TopTabList } from '../../../../components/bars/tabs'
import { t } from '../../../../i18n'
import { NavigationService } from '../../../../router/NavigationService'
import type { Id } from '../../../../utils/values'
import { ShopEntryKind } from '../../codes'

export const openShop = (shop_id: Id) => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id })

export const EntryKindTabs = ({ kind, onChoose }: { kind: Id; onChoose(kind: Id): void }) => (
  <TopTabList
    TopTabList={[
      { type_id: ShopEntryKind.tradeArea, type_name: t('moxTradeArea') },
      { type_id: ShopEntryKind.market, type_name: t('moxMarket') },
    ]}
    activeIndex={kind}
    handleClick={onChoose}
  />
)
