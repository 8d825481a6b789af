import { byId, region, type Fact } from '../region'
import { goodsRecord } from './goods'
import { goodsDetail } from './goodsDetail'

/** What a line of a cart or an order holds: goods, or a suit, which is priced and stocked as goods are. */
export type Ware = Fact<'goods'> & { goods_ids?: number[] }

export const wareOf = (id: number | string) => byId<Ware>([...region.goods, ...region.suits], id)

/** The goods of a suit, each in its default specification. */
export const membersOf = ({ goods_ids = [] }: Ware) => goods_ids.map((id) => byId(region.goods, id))

export const suitRecord = (suit: Ware) => ({
  suit_id: suit.id,
  suit_name: suit.name,
  suit_price: String(suit.price),
  goods_count: membersOf(suit).length,
  goods_list: membersOf(suit).map((goods) => {
    const { spec_info, goods_price } = goodsDetail(goods)
    return { ...goodsRecord(goods), goods_price, spec_name: spec_info.at(0)?.spec_value_name ?? '', goods_num: 1 }
  }),
})
