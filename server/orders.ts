import { centsOf } from './money'
import { specificationsOf } from './records/goods'
import { goodsDetail } from './records/goodsDetail'
import { membersOf, wareOf, type Ware } from './records/suits'
import { sampleUser } from './region/users'

export interface OrderLine {
  order_goods_id: number
  /** A copy, made when the order was placed: what the shop changes later doesn't reach it. */
  ware: Ware
  /** Missing where the goods have no specifications. */
  goods_spec_id?: number
  goods_spec_name: string
  /** Of one piece. */
  cents: number
  goods_num: number
  /** How many of the goods' `uses` are spent. */
  redeemed: number
  /** The goods of a suit. */
  members: OrderLine[]
}

export interface GoodsOrder {
  id: number
  user_id: number
  at: string
  lines: OrderLine[]
}

let lastLineId = 8500

export function orderLine(ware: Ware, goods_num: number, specId?: number): OrderLine {
  const { goods_price, goods_spec_id } = goodsDetail(ware, undefined, specId)
  const specification = specificationsOf(ware).find((one) => one.goods_spec_id === goods_spec_id)
  return {
    order_goods_id: ++lastLineId,
    ware: structuredClone(ware),
    goods_spec_id: specification?.goods_spec_id,
    goods_spec_name: specification?.spec_name ?? '',
    cents: centsOf(goods_price),
    goods_num,
    redeemed: 0,
    members: membersOf(ware).map((goods) => orderLine(goods, goods_num)),
  }
}

const sampleOrders = (): GoodsOrder[] => [
  {
    id: 8001,
    user_id: sampleUser('buyer').id,
    at: '-6d 07:20',
    lines: [
      orderLine(wareOf(2001), 2, 200102),
      orderLine(wareOf(2282), 1),
      { ...orderLine(wareOf(2006), 1), redeemed: 2 },
    ],
  },
]

let orders: GoodsOrder[] | undefined

/** Made when first asked for: a price needs the region's time, which a test may still want to set. */
export const goodsOrders = () => (orders ??= sampleOrders())
