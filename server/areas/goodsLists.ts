// What a buyer has collected and looked at.
import { GoodsApi } from '@/api/GoodsApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { goodsOnSale, goodsRecord, isReduced } from '../records/goods'
import { collected, viewed } from '../records/goodsLogs'
import { isInRange } from '../records/lists'
import { isOfClasses } from '../records/offers'
import { byId, region } from '../region'
import { sampleUser } from '../region/users'

serveUser(GoodsApi.addCollectGoods, ({ goods_id }, user) => {
  const goods = byId(region.goods, goods_id)
  if (byId(region.shops, goods.shop_id).owner_id === user.id) throw new Refusal(2000, '不能收藏自己店铺的商品')
  const msg = collected.toggle(user, goods) ? '收藏成功' : '已取消收藏'
  return new TopLevel({ msg, data: null })
})

serveUser(ShopEntryApi.myCollectGoodsList, (fields, user) => {
  const { page, limit, is_discount, goods_classify_1_id, goods_classify_2_id } = fields
  const rows = collected
    .of(user)
    .filter(({ row }) => isOfClasses(row, goods_classify_1_id, goods_classify_2_id))
    .filter(({ row }) => Number(is_discount) !== 1 || isReduced(row))
    .map(({ log_id, row }) => ({ ...goodsRecord(row, user), log_id }))
  return pageOf(rows, page, limit)
})

serveUser(ShopEntryApi.getMyReadGoodsList, ({ page, limit, time_range }, user) => {
  const rows = viewed
    .of(user)
    .filter(({ at }) => isInRange(at, time_range))
    .map(({ log_id, row }) => ({ ...goodsRecord(row, user), log_id }))
  return pageOf(rows, page, limit)
})

serveUser(ShopEntryApi.delMyCollect, ({ log_id }, user) => collected.remove(user, log_id))
serveUser(ShopEntryApi.delMyReadLog, ({ log_id }, user) => viewed.remove(user, log_id))
serveUser(ShopEntryApi.delAllMyReadLog, (_, user) => viewed.remove(user))

/** Goods from all over the town. */
function fillBuyersLists(count: number) {
  const chosen = goodsOnSale().filter((_, i) => i % 7 === 5)
  for (const log of [collected, viewed]) log.fill(sampleUser('buyer'), chosen.slice(0, count))
}

fillBuyersLists(25)

control<{ count: number }>('goodsLists', {
  group: 'shops',
  title: "Fill the buyer's collected goods and history",
  hint: 'Up to 25; 0 empties them.',
  fields: { count: 25 },
  run: ({ count }) => fillBuyersLists(Number(count)),
})
