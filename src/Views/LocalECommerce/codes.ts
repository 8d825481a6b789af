import { t } from '@/i18n'

/** How an order reaches its buyer: its `son_goods_type`, and the `goods_type` of goods that can go only that way. */
export const Way = { delivered: 1, atStore: 2, inWeChat: 4 } as const

/** The `goods_type` of goods whose buyer chooses the way. */
export const EITHER_WAY = '1,2'

/** The `wares_type` of goods, as their buyers get it. */
export const WaresType = { groupBuy: 3, assistance: 4 } as const

/** The `wares_type` by which the goods' own shop lists and changes them: its numbers are others. */
export const SellerWaresType = { normal: 1, crowdfunded: 2, promoted: 3 } as const

/** A freight scheme's `freight_type`. */
export const FreightKind = { free: 1, charged: 2 } as const

/** How a shop has joined: its `entry_type`. */
export const ShopEntryKind = { tradeArea: 1, market: 2 } as const
export const SHOP_KINDS = [
  { type_id: ShopEntryKind.tradeArea, type_name: t('moxTradeArea') },
  { type_id: ShopEntryKind.market, type_name: t('moxMarket') },
]

/** A shop's `business_status`, as it is sent. */
export const Business = { open: 1, paused: 2 } as const

/** For what a shop's own goods are chosen: the picker's `scene`. */
export const Scene = { coupon: 1, suit: 2, activity: 3, live: 4, crowdfunding: 5 } as const
