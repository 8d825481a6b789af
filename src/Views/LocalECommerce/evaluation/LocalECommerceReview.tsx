/*
 * Loads the evaluation of one order and hands its data and load state to `OrderReview`, with a
 * function that draws a row of goods.
 */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { OrderGoodsRow, type OrderGoods } from '@/components/orders/OrderGoodsRow'
import { OrderReview, type Judgement } from '@/components/orders/OrderReview'
import { useLoad } from '@/hooks/useLoad'
import { listOf, type Id } from '@/utils/values'

/**
 * The order as a whole carries one judgement, and each of its goods another.
 */
interface Evaluated extends Judgement {
  shop_name?: string
  goods_evaluate_list?: (OrderGoods & Judgement)[]
}

export default function LocalECommerceReview({ order_id }: { order_id: Id }) {
  const { data, ...review } = useLoad(() => GoodsOrderApi.getEvaluateDetailInfo<Evaluated>({ order_id }), [order_id])
  return (
    <OrderReview
      {...review}
      review={data}
      goods={listOf(data.goods_evaluate_list)}
      draw={(goods) => <OrderGoodsRow goodInfo={goods} type={1} />}
    />
  )
}
