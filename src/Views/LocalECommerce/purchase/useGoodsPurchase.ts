import { CartApi } from '@/api/CartApi'
import { withinLimit } from '@/components/cards/goods/withinLimit'
import {
  GoodsSpec,
  Intent,
  ownGoodsRefusal,
  quantityRefusal,
  type Choice,
  type GoodsForSale,
  type IntentCode,
} from '@/components/purchase/purchase'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'

type Goods = GoodsForSale & { goods_id: Id }

/** What a page tells the checkout beside the goods and the choice. */
type Checkout = Partial<
  Record<'live_id' | 'user_coupon_id' | 'activity_type' | 'wares_type' | 'is_assistance_buy' | 'assistance_id', Id>
>

/** Carries a choice into the cart or to the checkout, or tells the buyer what stands in its way. */
export function useGoodsPurchase() {
  const act = useAction()
  const screen = useScreen()

  return {
    addCar: (goods: Goods, choice: Choice, onAdded?: (cart_id?: Id) => void) =>
      act(
        () =>
          ifAllowed(goods, choice, Intent.cart, () =>
            CartApi.addNormalCart<{ cart_id?: Id } | undefined>(lineOf(goods, choice)),
          ),
        ({ msg, data }) => {
          toast(msg)
          onAdded?.(data?.cart_id)
        },
      ),

    sureBuy: (goods: Goods, choice: Choice, checkout?: Checkout) =>
      act(() =>
        ifAllowed(goods, choice, Intent.buy, () => {
          if (screen.isOnTop()) openCheckout(goods, choice, checkout)
        }),
      ),
  }
}

const hasSeveral = (goods: Goods) => int(goods.goods_spec) === GoodsSpec.several

const lineOf = (goods: Goods, { goods_num, goods_spec_id }: Choice) => ({
  goods_id: goods.goods_id,
  goods_num,
  ...(hasSeveral(goods) && { goods_spec_id }),
})

async function ifAllowed<Done>(goods: Goods, choice: Choice, intent: IntentCode, go: () => Done | Promise<Done>) {
  const ownGoods = ownGoodsRefusal(goods, intent)
  if (ownGoods) return toast(ownGoods)
  return withinLimit({ is_cart: 2, ...lineOf(goods, choice) }, async () => {
    const tooMany = quantityRefusal(goods, choice, intent)
    return tooMany ? toast(tooMany) : go()
  })
}

const openCheckout = (goods: Goods, choice: Choice, checkout?: Checkout) =>
  NavigationService.navigate('LocalECommerceConfirmOrder', {
    ...lineOf(goods, choice),
    ...(hasSeveral(goods) && { goods_spec: GoodsSpec.several }),
    goods_type: goods.goods_type,
    comeType: 1,
    ...checkout,
  })
