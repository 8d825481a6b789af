import { CartApi } from '../../src/api/CartApi'
import { GoodsApi } from '../../src/api/GoodsApi'
import { GoodsOrderApi } from '../../src/api/GoodsOrderApi'
import { Refusal, serve, serveUser, TopLevel } from '../answers'
import { cartOf, countInCart, emptyLine, setQuantity, type CartLine } from '../cart'
import { goodsOnSale, goodsRecord, specificationsOf } from '../records/goods'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { SampleGoodsApi } from '../SampleGoodsApi'

serve(SampleGoodsApi.goods, ({ ids }, user) => ids.split(',').map((id) => goodsRecord(byId(region.goods, id), user)))

serve(GoodsApi.getGoodDetailSpecInfo, ({ goods_id }) => {
  const spec_list = specificationsOf(byId(region.goods, goods_id))
  const first = spec_list.find(({ goods_stock }) => goods_stock > 0) ?? spec_list[0]
  return { spec_list, spec_goods_info: spec_list, default_spec_info: first ?? [] }
})

serveUser(GoodsOrderApi.checkGoodsPurchaseLimit, ({ is_cart, goods_id, goods_num }, user) => {
  const isOver =
    Number(is_cart) === 1
      ? cartOf(user).some((line) => isOverLimit(user, line.goods_id, 0))
      : isOverLimit(user, Number(goods_id), Number(goods_num))
  return { is_limit: isOver ? 1 : 2, is_has_no_pay_order: 2 }
})

serveUser(CartApi.addNormalCart, ({ goods_id, goods_num, goods_spec_id }, user) => {
  const { id, specifications } = byId(goodsOnSale(), goods_id)
  const specification = specifications && Number(goods_spec_id)
  const line =
    cartOf(user).find((one) => one.goods_id === id && one.goods_spec_id === specification) ??
    emptyLine(user, id, specification)
  change(user, line, Number(goods_num))
  return new TopLevel({ msg: '已加入购物车', data: { cart_id: line.cart_id } })
})

// Type 0 changes the quantity by `goods_num`, type 1 sets it. At 0 the line is gone.
serveUser(CartApi.editCartGoodsNum, ({ cart_id, goods_num, type }, user) => {
  const line = lineOf(user, cart_id)
  change(user, line, Number(goods_num) - (Number(type) === 1 ? line.goods_num : 0))
})

serveUser(CartApi.delUserCart, ({ cart_ids }, user) => {
  const lines = String(cart_ids)
    .split(',')
    .map((id) => lineOf(user, id))
  for (const line of lines) setQuantity(line, 0)
})

function lineOf(user: User, id: string) {
  const line = cartOf(user).find(({ cart_id }) => cart_id === Number(id))
  if (!line) throw new Refusal(2000, '购物车里已没有该商品')
  return line
}

const isOverLimit = (user: User, goods_id: number, more: number) =>
  countInCart(user, goods_id) + more > (byId(region.goods, goods_id).limit ?? Infinity)

function change(user: User, line: CartLine, by: number) {
  const goods = byId(region.goods, line.goods_id)
  const stock = goods.specifications
    ? specificationsOf(goods).find(({ goods_spec_id }) => goods_spec_id === line.goods_spec_id)?.goods_stock
    : goods.stock
  const quantity = line.goods_num + by
  if (stock === undefined) throw new Refusal(2000, '请选择商品规格')
  if (!Number.isInteger(quantity) || quantity < 0) throw new Refusal(2000, '商品数量不正确')
  if (by > 0 && quantity > stock) throw new Refusal(2000, '商品库存不足')
  if (by > 0 && isOverLimit(user, goods.id, by)) throw new Refusal(2000, '该商品已超过限购数量')
  setQuantity(line, quantity)
}
