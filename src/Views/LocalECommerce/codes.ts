import { t } from '@/i18n'

/** How a shop has joined: its `entry_type`. */
export const ShopEntryKind = { tradeArea: 1, market: 2 } as const
export const SHOP_KINDS = [
  { type_id: ShopEntryKind.tradeArea, type_name: t('moxTradeArea') },
  { type_id: ShopEntryKind.market, type_name: t('moxMarket') },
]
