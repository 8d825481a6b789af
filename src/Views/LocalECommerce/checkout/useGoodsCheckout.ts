import type { Answer } from '@/api/client/operation'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import type { AskPrice, Choices, Preview } from '@/components/checkout/pricing'
import { useCheckout, type Checkout, type OrderLine } from '@/components/checkout/useCheckout'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { EITHER_WAY, ModuleType, UserStatus, Way } from '@/utils/numberings'
import { int, isRecord, type Id } from '@/utils/values'
import { kindOf, wayOf } from './components/ways'

const UNPAID = 1

const SHOPS: OrderLine = {
  line: ModuleType.shops,
  userStatus: UserStatus.shops,
  checkIsPayMoney: GoodsOrderApi.checkIsPayMoney,
  toPay: GoodsOrderApi.toPay,
  sheet: { showFriendPay: true, asksToLeave: true },
  openUnpaidOrders: () => NavigationService.push('LocalECommerceMyOrder', { type: UNPAID }),
}

export interface GoodsPreview extends Preview {
  coupon_money?: Id
  total_coupon_money?: Id
  /** 2 = it can't be delivered at all. */
  is_can_delivery?: Id
  /** 2 = not to this address. */
  is_can_make_order?: Id
}

interface GoodsCheckout<P extends GoodsPreview> extends Checkout<P> {
  linesOf(preview: P): { goods_type?: Id }[]
}

/** A checkout whose lines are delivered or used at the store, for some as the buyer likes. */
export function useGoodsCheckout<P extends GoodsPreview>({ preview, linesOf, onPaid, ...rest }: GoodsCheckout<P>) {
  const checkout = useCheckout<P>(SHOPS, {
    ...rest,
    preview: (choices) => askByWay(preview, linesOf, choices),
    onPaid(order_id) {
      toast('支付成功！')
      onPaid?.(order_id)
    },
  })
  return { ...checkout, way: checkout.choices.son_goods_type ?? Way.atStore }
}

async function askByWay<P extends GoodsPreview>(
  ask: AskPrice<P>,
  linesOf: (preview: P) => { goods_type?: Id }[],
  choices: Choices,
  mayAskAgain = true,
): Promise<Answer<P>> {
  const { son_goods_type: asked = Way.atStore } = choices
  const answer = await ask({ ...choices, son_goods_type: asked })
  const { data: preview } = answer
  if (answer.code !== 200 || !isRecord(preview)) return answer

  const lines = linesOf(preview)
  const son_goods_type = wayOf(kindOf(lines), int(preview.is_can_delivery) === 2 ? Way.atStore : asked)
  // Goods that can go either way were priced for the way that was asked, and the freight depends on it.
  if (mayAskAgain && son_goods_type !== asked && lines.some((line) => line.goods_type === EITHER_WAY))
    return askByWay(ask, linesOf, { ...choices, son_goods_type }, false)
  return { ...answer, data: { ...preview, son_goods_type } }
}

export type GoodsCheckoutState<P extends GoodsPreview = GoodsPreview> = ReturnType<typeof useGoodsCheckout<P>>
