import { sumOf } from '../money'
import { byId, region, type Fact } from '../region'
import { goodsRecord, isForSale, kindOf, specificationsOf, type Goods } from './goods'
import { goodsDetail } from './goodsDetail'

type Contents = Fact<'suits'>['contents']

/** What a line of a cart or an order holds: goods, or a suit, which is priced and stocked as goods are. */
export type Ware = Goods & { contents?: Contents }

export const wareOf = (id: number | string) => byId<Ware>([...region.goods, ...region.suits], id)

/** The goods of a suit, and how many of each. Some may have left the shelf since. */
export const contentsOf = ({ contents = [] }: Pick<Ware, 'contents'>) =>
  contents.map(({ goods_id, goods_spec_id, count = 1 }) => {
    const goods = byId(region.goods, goods_id)
    const isGone =
      !isForSale(goods) ||
      (!!goods_spec_id && !specificationsOf(goods).some((one) => one.goods_spec_id === goods_spec_id))
    return { goods, goods_spec_id, count, isGone }
  })

/** A suit needs all its goods: without one, or sold out, it leaves the shelf by itself. */
export const isInStock = (suit: Ware) => suit.stock > 0 && !contentsOf(suit).some(({ isGone }) => isGone)

/** What buyers can take. */
export const suitsOnSale = () => region.suits.filter((suit: Ware) => isForSale(suit) && isInStock(suit))

/** Of one suit. */
export const piecesIn = (suit: Ware) => sumOf(contentsOf(suit), ({ count }) => count)

export const suitRecord = (suit: Ware) => ({
  suit_id: suit.id,
  suit_name: suit.name,
  suit_price: String(suit.price),
  goods_count: piecesIn(suit),
  goods_list: contentsOf(suit).map(({ goods, goods_spec_id, count, isGone }) => {
    const { spec_info, goods_price, ...detail } = goodsDetail(goods, undefined, goods_spec_id)
    const specification = specificationsOf(goods).find((one) => one.goods_spec_id === detail.goods_spec_id)
    return {
      ...goodsRecord(goods),
      goods_stock: undefined, // the suit has its own
      goods_price,
      goods_num: count,
      suit_goods_num: count,
      goods_type: kindOf(suit),
      spec_name: isGone ? '已下架' : (spec_info.at(0)?.spec_value_name ?? ''),
      spec_pic: specification?.spec_pic ?? detail.cover_pic,
      goods_spec_id: goods_spec_id ?? detail.goods_spec_id,
    }
  }),
})
