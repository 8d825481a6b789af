import { sumOf } from '../money'
import { byId, region, type Fact } from '../region'
import { goodsRecord, specificationsOf } from './goods'
import { goodsDetail } from './goodsDetail'

type Contents = Fact<'suits'>['contents']

/** What a line of a cart or an order holds: goods, or a suit, which is priced and stocked as goods are. */
export type Ware = Fact<'goods'> & { contents?: Contents }

export const wareOf = (id: number | string) => byId<Ware>([...region.goods, ...region.suits], id)

/** The goods of a suit, and how many of each. */
export const contentsOf = ({ contents = [] }: Ware) =>
  contents.map(({ goods_id, goods_spec_id, count = 1 }) => ({
    goods: byId(region.goods, goods_id),
    goods_spec_id,
    count,
  }))

/** What buyers can take. One that is sold out leaves the shelf by itself. */
export const suitsOnSale = (): Ware[] => region.suits.filter(({ state, stock }) => !state && stock > 0)

export const suitRecord = (suit: Ware) => ({
  suit_id: suit.id,
  suit_name: suit.name,
  suit_price: String(suit.price),
  goods_count: sumOf(contentsOf(suit), ({ count }) => count),
  goods_list: contentsOf(suit).map(({ goods, goods_spec_id, count }) => {
    const { spec_info, goods_price, goods_stock, ...detail } = goodsDetail(goods, undefined, goods_spec_id)
    const specification = specificationsOf(goods).find((one) => one.goods_spec_id === detail.goods_spec_id)
    return {
      ...goodsRecord(goods),
      ...{ goods_price, goods_stock, goods_num: count },
      spec_name: spec_info.at(0)?.spec_value_name ?? '',
      spec_pic: specification?.spec_pic ?? detail.cover_pic,
      goods_spec_id: detail.goods_spec_id,
    }
  }),
})
