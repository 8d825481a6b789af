/*
 * Holds what the order lists have in common: their tabs, and the loader behind them. A list calls
 * `ordersOf` once with a value of `ListOf` and gets a function that fetches one page of one
 * status.
 */
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { t } from '@/i18n'
import { HomeOrderStatus } from '@/utils/numberings'
import type { HomeServiceOrder } from './HomeServiceOrder'

/** By the `order_status` that is asked for. */
export const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: HomeOrderStatus.unpaid, type_name: t('toBePaid') },
  { type_id: HomeOrderStatus.open, type_name: t('orderToBeReceived') },
  { type_id: HomeOrderStatus.agreed, type_name: t('toBeServed') },
  { type_id: HomeOrderStatus.offered, type_name: t('toBeConfirmed') },
  { type_id: HomeOrderStatus.begun, type_name: t('servicing') },
  { type_id: HomeOrderStatus.done, type_name: t('completed') },
  { type_id: HomeOrderStatus.cancelled, type_name: t('cancelled') },
]

/** Whose orders are listed: the `type` that is asked for. */
export const ListOf = { customer: 1, shop: 2, doorService: 3 } as const

/**
 * The tab for all orders has the id 0, which is sent as `order_status` like any other and not left
 * out.
 */
export const ordersOf = (type: number) => (order_status: number, page: number, limit: number) =>
  FamilyOrderApi.getOrderList<HomeServiceOrder[]>({ page, limit, type, order_status })
