/*
 * Holds the shapes of the cart and its rules as pure functions, without requests or screen state.
 * `useCart` applies them: `withLine` makes the next cart after an edit, `changedGoods` compares
 * two carts, and the refusals give a message for the user or undefined when nothing stands in the
 * way.
 */
import { GoodsActivity } from '@/utils/numberings'
import { int, isOne, listOf, type Id } from '@/utils/values'

export interface CartGoods {
  goods_id: Id
  goods_name?: string
  spec_name?: string
  goods_price?: Id
  activity_type?: Id
}

export interface CartLine extends CartGoods {
  cart_id: Id
  /** A `CartType`. */
  cart_type?: Id
  goods_pic?: string
  goods_num: Id
  /** 1 = ticked, -1 = not. */
  is_select?: Id
  /** For each buyer; 0 or empty = none. */
  limit_buy_num?: Id
  goods_stock?: Id
  /**
   * The goods that make up a suit. They have no `cart_id`, so they are ticked and deleted only
   * with their line.
   */
  suit_item_info?: (CartGoods & { spec_pic?: string; suit_goods_num?: Id })[]
}

export interface CartShop {
  shop_id: Id
  shop_name?: string
  /** 1 = all its lines are ticked, -1 = not. */
  shop_is_select?: Id
  goods_info?: CartLine[]
}

export const linesOf = (shops: CartShop[]) => shops.flatMap((shop) => listOf(shop.goods_info))

export const isTicked = (line: CartLine) => isOne(line.is_select)

/** The cart with one line changed, or without a `change` removed. Its shop's mark follows. */
export const withLine = (shops: CartShop[], cart_id: Id, change?: Partial<CartLine>) =>
  shops.flatMap((shop) => {
    // Ids may come as numbers or as strings, so they are compared as strings.
    const isIt = (line: CartLine) => String(line.cart_id) === String(cart_id)
    const lines = listOf(shop.goods_info)
    // Shops without the line are returned as the same object.
    if (!lines.some(isIt)) return shop
    const goods_info = lines.flatMap((line) => (!isIt(line) ? line : change ? { ...line, ...change } : []))
    // A shop that has lost its last line goes too. Otherwise its mark is worked out anew: ticking
    // the last unticked line makes it 1, unticking any line makes it -1.
    return goods_info.length ? { ...shop, goods_info, shop_is_select: goods_info.every(isTicked) ? 1 : -1 } : []
  })

/** The goods whose number, summed over their specifications, is another than before. */
export function changedGoods(before: CartShop[], now: CartShop[]) {
  const [was, is] = [before, now].map(numbersOf)
  // The keys of both carts are needed: goods that are gone appear only in `was` and are reported
  // with 0, new ones only in `is`.
  return [...new Map([...was, ...is]).keys()]
    .filter((goods_id) => was.get(goods_id) !== is.get(goods_id))
    .map((goods_id) => ({ goods_id, goods_num: is.get(goods_id) ?? 0 }))
}

function numbersOf(shops: CartShop[]) {
  // Keys are compared as they are, so both carts must give a `goods_id` in the same type: 7 and
  // '7' would be two goods.
  const numbers = new Map<Id, number>()
  for (const { goods_id, goods_num } of linesOf(shops))
    numbers.set(goods_id, (numbers.get(goods_id) ?? 0) + (int(goods_num) || 0))
  return numbers
}

const OUT_OF_STOCK = '商品库存不足'

/**
 * Asked before one piece is added. The limit is checked first, so with 5 pieces, a limit of 5 and
 * a stock of 5 the message names the limit.
 */
export function stepUpRefusal({ goods_num, limit_buy_num, goods_stock }: CartLine) {
  if (int(limit_buy_num) > 0 && int(goods_num) === int(limit_buy_num)) return `商品限购${limit_buy_num}件`
  if (int(goods_num) >= int(goods_stock)) return OUT_OF_STOCK
}

/** What becomes of a typed number, and why it can't be more. Without stock that is 0. */
export function allowedNumber({ limit_buy_num, goods_stock }: CartLine, wanted: number) {
  const [limit, stock] = [int(limit_buy_num), int(goods_stock)]
  const isStockLower = stock < limit
  // The limit speaks only if the stock covers it: 8 wanted at a limit of 5 gives 5 with a stock of
  // 9, but falls through to the stock when that is 3.
  if (limit > 0 && wanted >= limit && !isStockLower) return { number: limit, notice: `商品限购${limit}件` }
  if (wanted >= stock) return { number: stock, notice: OUT_OF_STOCK }
  return { number: wanted }
}

/**
 * Kinds of activity that can't be settled from the cart. Any other kind finds no entry here and
 * passes.
 */
const BOUGHT_ALONE: Record<number, string> = {
  [GoodsActivity.presale]: '预售',
  [GoodsActivity.seckill]: '秒杀',
  [GoodsActivity.crowdfunding]: '众筹',
}

export function settleRefusal(shops: CartShop[]) {
  if (!shops.length) return '您的购物车空空如也, 快去选购商品吧'
  if (!linesOf(shops).some(isTicked)) return '请选择您将要结算的商品'
  // Unticked lines don't count, and the first ticked one that is barred ends the search.
  for (const shop of shops)
    for (const { activity_type, goods_name } of listOf(shop.goods_info).filter(isTicked)) {
      const kind = BOUGHT_ALONE[int(activity_type)]
      if (kind) return `抱歉${shop.shop_name}中的${kind}商品${goods_name}不能加入购物车购买，请移除！`
    }
}
