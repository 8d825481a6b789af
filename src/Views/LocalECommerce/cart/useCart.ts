/*
 * Loads the cart and offers every action on it. An action sends its request first and changes the
 * screen only after the answer: small edits go through `show`, which patches the loaded data, and
 * broader ones load the cart again. A failure also loads it again. Each new list, patched or
 * loaded, passes through `useAnnouncements`, which tells other lists about changed numbers.
 */
import { useEffect, useRef } from 'react'
import { CartApi } from '@/api/CartApi'
import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { withinLimit } from '@/components/cards/goods/withinLimit'
import { rowsOf } from '@/hooks/rows'
import { useAction, type Deed } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { int, isOne, listOf, type Id } from '@/utils/values'
import {
  allowedNumber,
  changedGoods,
  isTicked,
  settleRefusal,
  stepUpRefusal,
  withLine,
  type CartLine,
  type CartShop,
} from './cart'
import { askQuantity } from './components/QuantityDialog'

type Total = { total_price?: Id } | undefined

/** The server keeps the cart, its marks too: this mirrors it. An empty `shop_id` means all shops. */
export function useCart(shop_id: Id, is_shop_cart: Id) {
  // A shop's page, opened from here, sets the marks its own way.
  const { data, update, ...page } = useLoad(() => getCarList(shop_id), [shop_id], { onReturn: true })
  const shops = listOf(data.list)
  // `every` is true for an empty list, so the length is checked too, or an empty cart would appear
  // fully ticked.
  const isAllTicked = shops.length > 0 && shops.every((shop) => isOne(shop.shop_is_select))
  const act = useAction()
  const screen = useScreen()
  // Takes the raw list and not `shops`: undefined means not loaded yet, whereas an empty list
  // would make the first load look like a change.
  useAnnouncements(data.list)

  // After a failure nobody knows what the server has kept.
  const send = <Whole extends Answer>(deed: Deed<Whole>, after: (answer: Whole) => void = page.reload) =>
    act(deed, after, (refusal) => {
      tellFailure(refusal)
      // Brings the marks and numbers on screen back in line with the server.
      page.reload()
    })

  // Patches one line in the loaded data, or removes it when `change` is left out. It builds on the
  // data held at that moment. An answer without a total keeps the old one.
  const show = ({ cart_id }: CartLine, change?: Partial<CartLine>, total?: Total) =>
    update(({ list, totalPrice }) => ({
      list: withLine(listOf(list), cart_id, change),
      totalPrice: total?.total_price ?? totalPrice,
    }))

  /** `type` 1 sets the number, any other adds to it. */
  const editNumber = ({ cart_id }: CartLine, goods_num: number, type: Id) =>
    CartApi.editCartGoodsNum<Total>({ cart_id, goods_num, type, shop_id })

  return {
    page,
    shops,
    totalPrice: data.totalPrice,
    isAllTicked,

    // No `after` is given, so the cart is loaded again: this changes the marks of many lines and
    // the total.
    selectAllStore: () =>
      send(() => CartApi[isAllTicked ? 'cancelSelectAllCartGoods' : 'selectAllCartGoods']({ shop_id })),

    selectStore(shop: CartShop) {
      const tick = isOne(shop.shop_is_select) ? CartApi.cancelSelectCartShop : CartApi.selectCartShop
      // In the cart of one shop the screen's own `shop_id` is sent, in the whole cart that of the
      // shop that was pressed.
      send(() => tick({ is_shop_cart, shop_id: isOne(is_shop_cart) ? shop_id : shop.shop_id }))
    },

    selectGood(line: CartLine) {
      const tick = isTicked(line) ? CartApi.cancelSelectCartGoods : CartApi.selectCartGoods
      // The new mark is the opposite of the one `line` had when pressed, and `withLine` adjusts
      // the shop's mark to it.
      send(
        () => tick<Total>({ cart_id: line.cart_id, shop_id }),
        ({ data }) => show(line, { is_select: isTicked(line) ? -1 : 1 }, data),
      )
    },

    // Adds -1. From 3 pieces it shows 2 at once; from 1 it keeps 1 until the reload brings the
    // server's decision.
    handleReduceClick: (line: CartLine) =>
      send(
        () => editNumber(line, -1, 0),
        ({ data }) => {
          // What becomes of the last piece is the server's to say.
          show(line, { goods_num: Math.max(1, int(line.goods_num) - 1) }, data)
          page.reload()
        },
      ),

    // A refusal known from the loaded limit and stock is told at once, without a request.
    handleAddClick(line: CartLine) {
      const refusal = stepUpRefusal(line)
      if (refusal) return toast(refusal)
      send(
        () => editNumber(line, 1, ''),
        ({ data }) => show(line, { goods_num: int(line.goods_num) + 1 }, data),
      )
    },

    // The dialog is part of the action, before the request. Closing it, or having no stock, ends
    // without an edit. Typing 8 with a stock of 3 tells why and sends 3, and `number` travels with
    // the answer so that `show` puts up the capped number and not the typed one.
    textonFocus: (line: CartLine) =>
      send(
        async () => {
          const wanted = await askQuantity(line.goods_num)
          if (!wanted) return
          const { number, notice } = allowedNumber(line, wanted)
          if (notice) toast(notice)
          return number > 0 && { ...(await editNumber(line, number, 1)), number }
        },
        ({ data, number }) => show(line, { goods_num: number }, data),
      ),

    // The row disappears at once, and the reload then brings the new total.
    deleteCar: (line: CartLine) =>
      send(
        () => CartApi.delUserCart({ cart_ids: line.cart_id }),
        () => {
          show(line)
          page.reload()
        },
      ),

    // Ticked lines are checked here first, then `withinLimit` decides whether to go on. It may
    // call back later, so the confirmation opens only if this screen is still on top. That screen
    // gets `page.reload` to refresh the cart.
    confirmTo() {
      const refusal = settleRefusal(shops)
      if (refusal) return toast(refusal)
      act(() =>
        withinLimit({ is_cart: 1 }, () => {
          if (screen.isOnTop()) NavigationService.navigate('LocalECommerceConfirmCarOrder', { onRefresh: page.reload })
        }),
      )
    },
  }
}

export type Cart = ReturnType<typeof useCart>

/**
 * The cart's total arrives in the answer's `count`. Rows and total are joined into one object, so
 * that `show` can replace both in a single update.
 */
async function getCarList(shop_id: Id) {
  const answer = await CartApi.carList<CartShop[]>({ shop_id })
  const data = { list: rowsOf(answer), totalPrice: answer.count as Id | undefined }
  return { ...answer, list: data, data }
}

/** Tells the goods lists of each number that has changed, and so of none that the server didn't take. */
function useAnnouncements(shops?: CartShop[]) {
  // The last list announced. It starts out undefined, so the first load is only remembered and
  // announces nothing.
  const known = useRef(shops)
  // Runs after each change of the list. If two lines of the same goods go from 2 + 2 to 5 + 2, one
  // event with 7 is sent; a changed tick sends none.
  useEffect(() => {
    if (known.current && shops)
      for (const goods of changedGoods(known.current, shops))
        emitEvent(AppEvents.UPDATE_SHOP_PEOPLE_CAR_UPDATAE, [goods])
    known.current = shops
  }, [shops])
}
