// How far an order has come, and who brings it.
import { DeliveryInfoBlock } from '@/components/orders/DeliveryInfoBlock'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { OrderSteps } from '@/components/orders/OrderSteps'
import { PersonBlock, PhoneButton } from '@/components/orders/PersonBlock'
import { Distribution, GoodsOrderStatus } from '@/utils/numberings'
import { int, listOf } from '@/utils/values'
import { errandStepOf, type GoodsOrderRecord } from '../GoodsOrderRecord'

interface Props {
  content: Partial<GoodsOrderRecord>
}

const ERRAND_STEPS = ['待接单', '待取货', '待送达', '已送达']

/** The tracking that fits the order's way; nothing where there is none. */
export function OrderTracking({ content }: Props) {
  const { courier_number, logistics, delivery_list } = content
  // An order still at toUse shows no rows of its journey, even if the record already holds some.
  const isTraced = int(content.order_status) !== GoodsOrderStatus.toUse
  // int lets 3 and '3' reach the same case. A way that matches no case returns undefined, so no
  // tracking is drawn.
  switch (int(content.distribution_type)) {
    case Distribution.express: {
      const express_code = content.express_code || courier_number // an application may have only the latter
      // With logistics rows the status decides; without them a courier number alone is enough,
      // whatever the status. So an empty logistics with number 'A1' still draws the block, while
      // an empty logistics without a number draws nothing.
      const isShown = listOf(logistics).length > 0 ? isTraced : !!courier_number
      return isShown && <Trace info={{ ...content, express_code }} logistics={logistics} />
    }
    case Distribution.errand:
      return <OrderSteps names={ERRAND_STEPS} step={errandStepOf(content)} />
    case Distribution.byShop:
      // The shop's own delivery has no courier number to fall back on, so an empty delivery_list
      // draws nothing.
      return isTraced && listOf(delivery_list).length > 0 && <Trace logistics={delivery_list} />
  }
}

const Trace: typeof DeliveryInfoBlock = (props) => (
  <OrderBlock>
    <DeliveryInfoBlock {...props} />
  </OrderBlock>
)

/**
 * A missing id leaves a bare "ID:", as the template would otherwise print "undefined".
 */
export const DeliveryPersonBlock = ({ content }: Props) => (
  <PersonBlock
    title="配送人员信息："
    picture={content.delivery_user_pic}
    name={content.delivery_user_name}
    hint={`ID:${content.delivery_user_id ?? ''}`}
  >
    <PhoneButton phone={content.delivery_user_phone} />
  </PersonBlock>
)
