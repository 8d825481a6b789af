import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { alert } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { isOne, type Id } from '@/utils/values'

/** What is bought: goods of one kind, or with `is_cart` 1 all that is ticked in the cart. */
type Purchase = { is_cart: 1 } | { is_cart: 2; goods_id: Id; goods_num: Id; goods_spec_id?: Id }

/** Within a deed: goes on to `buy` unless the purchase passes the user's limit, of which it tells them. */
export async function withinLimit<Bought>(purchase: Purchase, buy: () => Bought | Promise<Bought>) {
  const answer = await GoodsOrderApi.checkGoodsPurchaseLimit<{ is_limit?: Id; is_has_no_pay_order?: Id } | null>(
    purchase,
  )
  if (answer.code !== 200) return { ...answer, data: undefined }
  if (!isOne(answer.data?.is_limit)) return buy()

  if (isOne(answer.data?.is_has_no_pay_order))
    alert('提示', '该商品已超过限购数量，您有未支付的该商品订单，是否前去付款购买？', [
      { text: '稍后' },
      { text: '去付款', onPress: () => NavigationService.navigate('LocalECommerceMyOrder', { type: 1 }) },
    ])
  else alert('提示', '该商品已超过限购数量。', [{ text: '知道了' }])
  return false
}
