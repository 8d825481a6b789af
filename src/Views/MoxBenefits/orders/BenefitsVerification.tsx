/*
 * Loads one exchange order and hands it to the shared certificate page, both as the goods row and
 * as the source of the code. The order is loaded again on return to the screen, and its `reload`
 * is also handed to `useOrderChanges`.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { CertificatePage } from '@/components/orders/CertificatePage'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { useWriteOffSocket } from '@/components/orders/WriteOffSocket'
import { useLoad } from '@/hooks/useLoad'
import { isOne, type Id } from '@/utils/values'
import { ExchangeGoodsRow, type ExchangeOrderRecord } from './ExchangeOrder'

/** Shows the code of an order, whose id comes as `order_goods_id`. */
export default function BenefitsVerification({ order_goods_id }: { order_goods_id: Id }) {
  // The id arrives as `order_goods_id` but is sent as `order_id`. It is also the dependency, so
  // another id loads another order.
  const loaded = useLoad(
    () => BenefitsApi.getOrderInfo<ExchangeOrderRecord>({ order_id: order_goods_id }),
    [order_goods_id],
    { onReturn: true },
  )
  useOrderChanges(loaded.reload)
  useWriteOffSocket()
  const order = loaded.data
  return (
    <CertificatePage
      {...loaded}
      goods={<ExchangeGoodsRow order={order} />}
      code={order}
      isUsed={isOne(order.code_is_use)}
    />
  )
}
