/*
 * Keeps the buyer's cart: adds, changes and removes lines, ticks what is to be paid for, and sums
 * it up. Requests find a line through lineOf, change its quantity through change, which checks
 * stock and purchase limit, and set its tick through tick, which refuses what can't be bought.
 * Price and stock aren't kept in the line but read from the goods each time, so a line can become
 * unbuyable while it lies in the cart; carList therefore checks the ticks again before it answers.
 */
import { CartApi } from '@/api/CartApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { CartType, GoodsActivity, GoodsOrderStatus } from '@/utils/numberings'
import { Refusal, serve, serveUser, TopLevel } from '../answers'
import { cartOf, countInCart, emptyLine, setQuantity, type CartLine } from '../state/cart'
import { control } from '../controls'
import { centsOf, yuanText } from '../money'
import { orderedBy } from '../state/orderBook'
import { goodsOnSale, goodsRecord, isForSale, limitOf, specificationsOf, stockOf } from '../records/goods'
import { suitRecord, suitsOnSale, wareOf, type Ware } from '../records/suits'
import { byId, region } from '../region'
import { sampleUser, type User } from '../region/users'
import { SampleGoodsApi } from '../SampleGoodsApi'

serve(SampleGoodsApi.goods, ({ ids }, user) => ids.split(',').map((id) => goodsRecord(byId(region.goods, id), user)))

serve(GoodsApi.getGoodDetailSpecInfo, ({ goods_id }) => {
  const spec_list = specificationsOf(byId(region.goods, goods_id))
  // The default is the first specification in stock, or simply the first if all are sold out.
  // Goods without specifications get an empty list.
  const first = spec_list.find(({ goods_stock }) => goods_stock > 0) ?? spec_list[0]
  return { spec_list, spec_goods_info: spec_list, default_spec_info: first ?? [] }
})

serveUser(GoodsOrderApi.checkGoodsPurchaseLimit, ({ is_cart, goods_id, goods_num }, user) => {
  const ticked = cartOf(user).filter(isTicked)
  // For a cart, nothing is added, because isOverLimit already counts what lies in it. For a direct
  // purchase, the wanted number comes on top.
  const over =
    Number(is_cart) === 1
      ? ticked.map((line) => line.goods_id).filter((id) => isOverLimit(user, id, 0))
      : [Number(goods_id)].filter((id) => isOverLimit(user, id, Number(goods_num)))
  const isUnpaid = over.some((id) => orderedBy(user, id, GoodsOrderStatus.unpaid) > 0)
  return { is_limit: over.length ? 1 : 2, is_has_no_pay_order: isUnpaid ? 1 : 2 }
})

// A suit comes without a quantity.
serveUser(CartApi.addNormalCart, ({ goods_id, goods_num = '1', goods_spec_id, cart_type }, user) => {
  const wares: Ware[] = Number(cart_type) === CartType.suit ? suitsOnSale() : goodsOnSale()
  const { id, shop_id, specifications } = byId(wares, goods_id)
  if (byId(region.shops, shop_id).owner_id === user.id) throw new Refusal(2000, '不能添加自己店铺的商品')
  // Goods without specifications give undefined, which matches the lines that have none. If a
  // choice is needed but absent, this is NaN: it equals no line, and change then asks for a
  // specification.
  const specification = specifications && Number(goods_spec_id)
  const line =
    cartOf(user).find((one) => one.goods_id === id && one.goods_spec_id === specification) ??
    emptyLine(user, id, specification)
  if (!(Number(goods_num) > 0)) throw new Refusal(2000, '商品数量不正确')
  // The app can't check out a cart that holds goods of such an activity.
  const { activity_type } = lineRecord(line)
  // Goods without an activity pass, and so do those on promotion. The check comes before change,
  // so a refusal leaves the cart as it was.
  if (activity_type && activity_type !== GoodsActivity.promotion)
    throw new Refusal(2000, '该活动的商品不能加入购物车，请直接购买')
  change(user, line, Number(goods_num))
  // Set directly and not through tick: the goods are on sale, and change has just made sure that
  // the stock covers the quantity.
  line.isTicked = true
  return new TopLevel({ msg: '已加入购物车', data: { cart_id: line.cart_id } })
})

// Type 0 changes the quantity by `goods_num`, type 1 sets it. At 0 the line is gone.
serveUser(CartApi.editCartGoodsNum, ({ cart_id, goods_num, type, shop_id }, user) => {
  const line = lineOf(user, cart_id)
  // change expects a difference, so setting a quantity is turned into one: from 3 to 5 is 2 more.
  // With type 0 the 5 is added as it is, which makes 8.
  change(user, line, Number(goods_num) - (Number(type) === 1 ? line.goods_num : 0))
  return summaryOf(user, shop_id)
})

serveUser(CartApi.delUserCart, ({ cart_ids }, user) => {
  // All lines are looked up before the first is removed, so one unknown id refuses the request and
  // leaves the cart whole.
  const lines = String(cart_ids)
    .split(',')
    .map((id) => lineOf(user, id))
  // Removal skips change and its checks, so a line whose goods are gone can still be deleted.
  for (const line of lines) setQuantity(line, 0)
})

serveUser(CartApi.carList, ({ shop_id }, user) => {
  const lines = linesIn(user, shop_id)
  // This unticks what has been sold out or withdrawn since the last visit. It has to come before
  // the list and the total, which both read the ticks.
  for (const line of lines) tick(line, line.isTicked)
  const list = [...new Set(lines.map(shopIdOf))].map((id) => {
    const own = lines.filter((line) => shopIdOf(line) === id)
    // A shop counts as selected if at least one line is ticked and the rest can't be bought.
    // Without the first condition, a shop with nothing but sold-out goods would look selected.
    return {
      shop_id: id,
      shop_name: byId(region.shops, id).name,
      shop_is_select: own.some(isTicked) && own.every((line) => line.isTicked || obstacleOf(line)) ? 1 : -1,
      goods_info: own.map(lineRecord),
    }
  })
  return new TopLevel({ list, count: summaryOf(user, shop_id).total_price })
})

serveUser(CartApi.getCarList1, ({ shop_id }, user) => summaryOf(user, shop_id))

for (const [isWanted, one, shop, all] of [
  [true, CartApi.selectCartGoods, CartApi.selectCartShop, CartApi.selectAllCartGoods],
  [false, CartApi.cancelSelectCartGoods, CartApi.cancelSelectCartShop, CartApi.cancelSelectAllCartGoods],
] as const) {
  serveUser(one, ({ cart_id, shop_id }, user) => {
    const line = lineOf(user, cart_id)
    tick(line, isWanted)
    // tick leaves a line unticked if something stands in its way, and the buyer is told what.
    // Unticking always succeeds, so this concerns just the selecting operation.
    if (line.isTicked !== isWanted) throw new Refusal(2000, `该商品${obstacleOf(line)}`)
    return summaryOf(user, shop_id)
  })
  serveUser([shop, all], ({ shop_id }, user) => {
    // With a shop_id this covers one shop, without it the whole cart. Lines that can't be bought
    // are passed over in silence, unlike above.
    for (const line of linesIn(user, shop_id)) tick(line, isWanted)
  })
}

// The checkout names no shop: who comes to it from a shop's page must not pay for the others' lines.
serveUser(CartApi.editCartGoodsSelectNumState, ({ shop_id }, user) => {
  // This resets the choice for the whole cart: lines of the shop are ticked even if the buyer had
  // unticked them, and those of other shops are unticked.
  for (const line of cartOf(user)) tick(line, shopIdOf(line) === Number(shop_id))
})

const shopIdOf = ({ goods_id }: CartLine) => wareOf(goods_id).shop_id

/** Without a shop, the whole cart. */
const linesIn = (user: User, shop_id?: string) =>
  cartOf(user).filter((line) => !shop_id || shopIdOf(line) === Number(shop_id))

const specificationOf = ({ goods_id, goods_spec_id }: CartLine) =>
  specificationsOf(wareOf(goods_id)).find((one) => one.goods_spec_id === goods_spec_id)

/** Why a line can't be bought, if so. */
function obstacleOf(line: CartLine) {
  const goods = wareOf(line.goods_id)
  const specification = specificationOf(line)
  // A line whose specification no longer exists finds undefined, which differs from its id.
  // Without specifications both sides are undefined, and the line passes.
  if (!isForSale(goods) || specification?.goods_spec_id !== line.goods_spec_id) return '已下架'
  // The stock is that of the chosen specification, or of the goods if there is none to choose. A
  // line that can be bought gets undefined, which callers use as "no obstacle".
  if (!(specification ?? { goods_stock: stockOf(goods) }).goods_stock) return '已售罄'
}

/** What can't be bought is never ticked: it would keep the others from being settled. */
const tick = (line: CartLine, isWanted: boolean) => void (line.isTicked = isWanted && !obstacleOf(line))

const isTicked = (line: CartLine) => line.isTicked

/**
 * The specification is spread after the goods' own fields, so whatever it also has, such as its
 * stock, takes their place. An obstacle is shown where the specification's name would be.
 */
function lineRecord(line: CartLine) {
  const { cart_id, goods_id, goods_num } = line
  const goods = wareOf(goods_id)
  const { goods_name, cover_pic, goods_price, goods_stock, limit_buy_num, activity_type } = goodsRecord(goods)
  const specification = specificationOf(line)
  return {
    cart_id,
    cart_type: goods.contents ? CartType.suit : CartType.goods,
    suit_item_info: suitRecord(goods).goods_list,
    goods_id,
    goods_name,
    goods_pic: cover_pic,
    goods_price,
    goods_stock,
    activity_type,
    ...specification,
    spec_name: obstacleOf(line) ?? specification?.spec_name ?? '',
    goods_num,
    is_select: line.isTicked ? 1 : -1,
    limit_buy_num,
  }
}

function summaryOf(user: User, shop_id?: string) {
  const ticked = linesIn(user, shop_id).filter(isTicked)
  // Adding up in whole cents avoids the rounding errors of decimals: two at 9.90 are 2 × 990 =
  // 1980 cents, turned into yuan just at the end.
  const cents = ticked.reduce((sum, line) => sum + centsOf(lineRecord(line).goods_price) * line.goods_num, 0)
  return { total_price: yuanText(cents) }
}

function lineOf(user: User, id: string) {
  const line = cartOf(user).find(({ cart_id }) => cart_id === Number(id))
  if (!line) throw new Refusal(2000, '购物车里已没有该商品')
  return line
}

/**
 * Past orders, the cart and the new amount count together. With a limit of 3, 1 ordered and 2 in
 * the cart, 0 more is allowed and 1 more is not. Goods without a limit compare with Infinity.
 */
const isOverLimit = (user: User, goods_id: number, more: number) =>
  orderedBy(user, goods_id) + countInCart(user, goods_id) + more > (limitOf(wareOf(goods_id)).most ?? Infinity)

function change(user: User, line: CartLine, by: number) {
  const goods = wareOf(line.goods_id)
  const stock = goods.specifications ? specificationOf(line)?.goods_stock : stockOf(goods)
  const quantity = line.goods_num + by
  if (stock === undefined) throw new Refusal(2000, '请选择商品规格')
  if (!Number.isInteger(quantity) || quantity < 0) throw new Refusal(2000, '商品数量不正确')
  // Stock and limit matter just when the quantity grows. A buyer with 5 in the cart and 2 left in
  // stock can still go down to 4.
  if (by > 0 && quantity > stock) throw new Refusal(2000, '商品库存不足')
  if (by > 0 && isOverLimit(user, goods.id, by)) throw new Refusal(2000, '该商品已超过限购数量')
  setQuantity(line, quantity)
}

control<{ goods_id: number }>('cart', {
  group: 'shops',
  title: "Put one article or suit into the buyer's cart",
  fields: { goods_id: 2035 },
  run({ goods_id }) {
    const { id, specifications } = wareOf(goods_id)
    // A line without its choice would pass obstacleOf as if the goods had no specifications, so
    // such goods are refused here. Stock and purchase limit aren't looked at, as change isn't
    // called.
    if (specifications) throw new Refusal(400, 'Expected goods without specifications')
    setQuantity(emptyLine(sampleUser('buyer'), id), 1)
  },
})
