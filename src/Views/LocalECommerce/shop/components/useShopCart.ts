import { useEffect, useState } from 'react'
import { CartApi } from '@/api/CartApi'
import { inPassing } from '@/api/client/ApiClient'
import type { Choice, GoodsForSale } from '@/components/purchase/purchase'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useOnReturn, useScreen } from '@/hooks/useScreen'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import type { Id } from '@/utils/values'
import { useGoodsPurchase } from '../../purchase/useGoodsPurchase'

/** The very record that its card shows. */
type CardGoods = GoodsForSale & { goods_id: Id; select_goods_spec_id?: Id }

/**
 * Puts into the cart what the goods cards can't, the goods with specifications, and keeps the shop in step with the
 * cart. `picker` is spread into a `SpecPickerModal`.
 */
export function useShopCart(shop_id: Id, reloadShop: () => void) {
  const [picked, setPicked] = useState<CardGoods>()
  const { addCar } = useGoodsPurchase()
  const { isOnTop } = useScreen()
  useEffect(() => tickLines(shop_id), [shop_id])
  useOnReturn(() => tickLines(shop_id))

  function changed() {
    reloadShop()
    if (isOnTop()) tickLines(shop_id) // not behind the back of a cart that is open above
  }

  function add(goods: CardGoods, choice: Choice) {
    setPicked(undefined)
    addCar(goods, choice, (cart_id = '') => {
      goods.select_goods_spec_id = choice.goods_spec_id // the card's next "+" adds the same
      emitEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_COUNT, {
        goods_id: goods.goods_id,
        goods_num: choice.goods_num,
        cart_id,
      })
      reloadShop()
    })
  }

  // Another shop's page may be open below this one: a press on a card is for the one on top.
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR, ({ goodInfo }) => {
    if (!isOnTop()) return
    setPicked(goodInfo)
    changed()
  })
  useAppEvent(AppEvents.CONFIRM_SPECIFICATIONS_ADD_PRODUCTS, ({ goodInfo, ...choice }) => {
    if (isOnTop()) add(goodInfo, choice)
  })
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_COUNT_SPETION, changed)
  useAppEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_UPDATAE, changed)
  useAppEvent(AppEvents.UPDATE_SHOP_CAR_ORDER_UPDATA, changed)

  const picker = picked && {
    modalVisible: true,
    goods_id: picked.goods_id,
    goodsInfo: picked,
    clickCancel: () => setPicked(undefined),
    jumpConfirmCoder: (choice: Choice) => add(picked, choice),
  }
  return { changed, picker }
}

/** A guest has no cart. */
function tickLines(shop_id: Id) {
  if (AppStore.getState().LoginReducer.appUserInfo?.user_token)
    void inPassing(() => CartApi.editCartGoodsSelectNumState({ shop_id }))
}
