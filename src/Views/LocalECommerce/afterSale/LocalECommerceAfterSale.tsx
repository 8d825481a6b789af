/*
 * Shows after-sale applications in three tabs, for either side of the trade. `OrderList` asks for
 * each page through `load`, and every row becomes a card that knows the same `userStatus` as the
 * request.
 */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { OrderList } from '@/components/orders/OrderList'
import { t } from '@/i18n'
import type { Id } from '@/utils/values'
import { Side } from '../orders/GoodsOrderRecord'
import { useButtonTexts } from '../orders/useButtonTexts'
import type { AfterSaleOrder } from './AfterSaleOrder'
import { RefundOrderCard } from './components/RefundOrderCard'

/**
 * The labels are looked up once, when this module is first evaluated, not on each render.
 */
const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: 1, type_name: t('substitute') },
  { type_id: 2, type_name: t('processed') },
]

/**
 * `type` here is the tab, while the request's `type` is the side and comes from `userStatus`.
 */
interface Props {
  /** The tab that opens. */
  type?: Id
  /** A `Side`. */
  userStatus?: Id
}

/** The applications that a buyer has made, or that were made to a shop. */
export default function LocalECommerceAfterSale({ type, userStatus = Side.buyer }: Props) {
  useButtonTexts()
  return (
    <OrderList
      tabs={TABS}
      type={type}
      load={(status, page, limit) =>
        GoodsOrderApi.getRefundOrderList<AfterSaleOrder[]>({ status, type: userStatus, limit, page })
      }
      card={(sale) => <RefundOrderCard sale={sale} userStatus={userStatus} />}
    />
  )
}
