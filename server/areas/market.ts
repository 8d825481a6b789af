// The shopping line's home, its directory of shops and its collections of goods.
import { GoodsApi } from '@/api/GoodsApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { pageOf, serve, TopLevel } from '../answers'
import { emblem } from '../pictures/photo'
import { advertsOn, bannersOn, linksOn, withAdverts } from '../records/adverts'
import { classRecords } from '../records/classes'
import { collections, firstGoodsOf, goodsOfCollection, type Collection } from '../records/collections'
import { goodsRecord } from '../records/goods'
import { inTown, metresApart } from '../records/places'
import { isOpen } from '../records/platforms'
import { isOfClasses } from '../records/offers'
import { goodsShops, isInClasses, shopRecord, shopsOfType, type Shop } from '../records/shops'
import { byId, region, type Fact } from '../region'

const BUTTONS: [name: string, drawing: string, link: object][] = [
  ['逛商圈', 'convenience-store', { jump_id: 133 }],
  ['赶大集', 'leafy-green', { jump_id: 130 }],
  ['今日特惠', 'red-envelope', { jump_id: 143, detail_id: collections.deals.id }],
  ['到店好物', 'steaming-bowl', { jump_id: 143, detail_id: collections.inShops.id }],
  ['农家直供', 'ear-of-corn', { jump_id: 143, detail_id: collections.farms.id }],
  ['送礼', 'wrapped-gift', { jump_id: 143, detail_id: collections.giftPacks.id }],
  ['便利店', 'shopping-bags', { jump_id: 132, detail_id: 314 }],
  ['看直播', 'camera', { jump_id: 137 }],
  ['我要开店', 'briefcase', { jump_id: 141 }],
  ['同城闪送', 'motor-scooter', { jump_id: 4 }],
]

serve(GoodsApi.getIndexComponentList, (_, user, from) => {
  const goods = (component_id: number, collection: Collection, adverts: object[] = []) => ({
    component_id,
    collection_id: collection.id,
    component_info: {
      collection_id: collection.id,
      collection_name: collection.name,
      collection_goods_list: [...firstGoodsOf(collection).map((one) => goodsRecord(one, user)), ...adverts],
    },
  })
  const buttons = BUTTONS.map(([button_name, drawing, link], place) => ({
    button_name,
    button_pic: emblem(drawing, isOpen(from) ? undefined : place),
    is_jump: 1,
    ...link,
  }))
  const sections = [
    { component_id: 1, component_info: bannersOn('购物', from) },
    { component_id: 2, component_info: buttons },
    goods(4, collections.giftPacks),
    { component_id: 6, component_info: linksOn('购物两栏', 'ad_pic', [340, isOpen(from) ? 120 : 160]) },
    goods(3, isOpen(from) ? collections.withLottery : collections.local),
    { component_id: 7, component_info: linksOn('首页三栏', 'ad_pic', [218, 202]) },
    { component_id: 5, component_info: linksOn('首页通栏', 'ad_pic', [690, 160]) },
    // All goods of an open platform but the gift packs stand under "参与核销抽奖".
    ...(isOpen(from) ? [] : [goods(4, collections.deals, advertsOn('首页好物'))]),
  ]
  // Their order is the `sort`, not the list's.
  const list = sections.map((section, i) => ({ ...section, sort: i + 1 })).reverse()
  return new TopLevel({ list })
})

/** The lowest rank comes first. */
type Rank = (shop: Shop) => number

const best: Rank = ({ score }) => -score
const worst: Rank = ({ score }) => score
const popular: Rank = ({ score, sales }) => -score * sales

/** Without a position all are equally near. */
function nearestTo(lng: string, lat: string): Rank {
  if (!Number(lng) || !Number(lat)) return () => 0
  const from = inTown({ lng: Number(lng), lat: Number(lat) })
  return (shop) => metresApart(shop, from)
}

serve(GoodsApi.getShopList, (fields) => {
  const { page, limit, is_complex, order, entry_type, shop_classify_1, shop_classify_2, lng, lat } = fields
  const rank = (Number(is_complex) !== 1 && [best, worst, nearestTo(lng, lat)][Number(order) - 1]) || popular
  const rows = shopsOfType(entry_type)
    .filter((shop) => isInClasses(shop, shop_classify_1, shop_classify_2))
    .sort((a, b) => rank(a) - rank(b))
    .map((shop) => shopRecord(shop, lng, lat))
  return pageOf(withAdverts(rows, '集市'), page, limit)
})

const sellerOf = ({ shop_id }: Fact<'goods'>) => byId(region.shops, shop_id)

// Across shops, goods have the score and the place of their shop.
serve(GoodsApi.getGoodsCollectionList, (fields, user) => {
  const {
    collection_id,
    page,
    limit,
    goods_classify_1_id,
    goods_classify_2_id,
    order,
    keywords = '',
    lng,
    lat,
  } = fields
  const rank = [best, worst, nearestTo(lng, lat)][Number(order) - 2] ?? (() => 0)
  const rows = goodsOfCollection(byId(Object.values(collections), collection_id))
    .filter((goods) => goods.name.includes(keywords.trim()))
    .filter((goods) => isOfClasses(goods, goods_classify_1_id, goods_classify_2_id))
    .sort((a, b) => rank(sellerOf(a)) - rank(sellerOf(b)))
    .map((goods) => goodsRecord(goods, user))
  return pageOf(rows, page, limit)
})

/** The first level, or the second under a `parent`. */
function classList(field: string, parent?: string) {
  const shops = goodsShops().filter((shop) => isInClasses(shop, parent))
  const names = shops.map(({ classes }) => classes[parent ? 1 : 0])
  return new TopLevel({ list: classRecords(names, field) })
}

serve(ShopClassifyApi.shopFirstClassifyList, () => classList('shop_classify_1'))
serve(ShopClassifyApi.shopSecondClassifyList, (sent) => classList('shop_classify_2', sent.shop_classify_1))
