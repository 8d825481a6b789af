/*
 * Defines the collections of goods and finds what is in each. A short list of ids, in display
 * order, gives what a feed shows, while a test on goods decides what else belongs to the full
 * collection. The full list starts with the feed's goods and adds those on sale that pass the
 * test.
 */
import { byId, region, type Fact } from '../region'
import { goodsOnSale } from './goods'
import { lotteryGoodsIds } from './lotteries'

export interface Collection {
  id: number
  name: string
  /** The goods that a feed shows. */
  goods_ids: number[]
  /** What else belongs to it. */
  holds(goods: Fact<'goods'>): unknown
}

/**
 * `satisfies` checks each entry and types the parameter of `holds`, yet keeps the exact keys.
 */
export const collections = {
  giftPacks: {
    id: 117,
    name: '走亲访友礼包',
    goods_ids: [2170, 2151, 2008],
    holds: (goods) => ['礼盒', '节日', '花篮', '腊味'].includes(goods.class),
  },
  local: {
    id: 118,
    name: '澄溪好物',
    goods_ids: [2001, 2146, 2032, 2164, 2007, 2025],
    holds: ({ sold }) => sold >= 1000,
  },
  deals: { id: 119, name: '今日特惠', goods_ids: [2048, 2009, 2141, 2038], holds: (goods) => goods.former_price },
  inShops: { id: 121, name: '到店好物', goods_ids: [2006, 2037, 2122, 2039], holds: ({ uses }) => uses },
  withLottery: { id: 122, name: '核销有奖', goods_ids: lotteryGoodsIds, holds: () => false },
  farms: {
    id: 120,
    name: '乡亲们种的养的',
    goods_ids: [2161, 2139, 2133, 2157, 2169, 2148],
    holds: ({ shop_id }) => byId(region.shops, shop_id).classes[0] === '生鲜',
  },
} satisfies Record<string, Collection>

export const firstGoodsOf = ({ goods_ids }: Collection) => goods_ids.map((id) => byId(region.goods, id))

/**
 * The picked goods skip both the test and the check for being on sale. The set keeps an object's
 * first place, so a repeat of it is dropped.
 */
export const goodsOfCollection = (collection: Collection) => [
  ...new Set([...firstGoodsOf(collection), ...goodsOnSale().filter(collection.holds)]),
]
