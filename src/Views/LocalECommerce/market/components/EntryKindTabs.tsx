import { TopTabList } from '../../../../components/bars/tabs'
import { t } from '../../../../i18n'
import type { Id } from '../../../../utils/values'
import { ShopEntryKind } from '../../codes'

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
