import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { t } from '@/i18n'
import { OrderStatus } from '../codes'
import type { HomeServiceOrder } from './HomeServiceOrder'

/** By the `order_status` that is asked for. */
export const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: OrderStatus.unpaid, type_name: t('toBePaid') },
  { type_id: OrderStatus.open, type_name: t('orderToBeReceived') },
  { type_id: OrderStatus.agreed, type_name: t('toBeServed') },
  { type_id: OrderStatus.offered, type_name: t('toBeConfirmed') },
  { type_id: OrderStatus.begun, type_name: t('servicing') },
  { type_id: OrderStatus.done, type_name: t('completed') },
  { type_id: OrderStatus.cancelled, type_name: t('cancelled') },
]

/** Whose orders are listed: the `type` that is asked for. */
export const ListOf = { customer: 1, shop: 2, doorService: 3 } as const

export const ordersOf = (type: number) => (order_status: number, page: number, limit: number) =>
  FamilyOrderApi.getOrderList<HomeServiceOrder[]>({ page, limit, type, order_status })
