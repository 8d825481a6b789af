// What a buyer has collected and looked at.
import { GoodsApi } from '../../src/api/GoodsApi'
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { goodsOnSale, goodsRecord, isReduced } from '../records/goods'
import { collected, viewed } from '../records/goodsLogs'
import { isInRange } from '../records/lists'
import { isInClasses } from '../records/shops'
import { byId, region } from '../region'
import { sampleUser } from '../region/users'

serveUser(GoodsApi.addCollectGoods, ({ goods_id }, user) => {
  const goods = byId(region.goods, goods_id)
  if (byId(region.shops, goods.shop_id).owner_id === user.id) throw new Refusal(2000, '不能收藏自己店铺的商品')
  const wasCollected = collected.has(user, goods)
  if (wasCollected) collected.remove(user, (entry) => entry.goods === goods)
  else collected.add(user, goods)
  return new TopLevel({ msg: wasCollected ? '已取消收藏' : '收藏成功', data: null })
})

serveUser(ShopEntryApi.myCollectGoodsList, (fields, user) => {
  const { page, limit, is_discount, goods_classify_1_id, goods_classify_2_id } = fields
  const rows = collected
    .of(user)
    .filter(({ goods }) => isInClasses(byId(region.shops, goods.shop_id), goods_classify_1_id, goods_classify_2_id))
    .filter(({ goods }) => Number(is_discount) !== 1 || isReduced(goods))
    .map(({ log_id, goods }) => ({ ...goodsRecord(goods, user), log_id }))
  return pageOf(rows, page, limit)
})

serveUser(ShopEntryApi.getMyReadGoodsList, ({ page, limit, time_range }, user) => {
  const rows = viewed
    .of(user)
    .filter(({ at }) => isInRange(at, time_range))
    .map(({ log_id, goods }) => ({ ...goodsRecord(goods, user), log_id }))
  return pageOf(rows, page, limit)
})

for (const [operation, log] of [
  [ShopEntryApi.delMyCollect, collected],
  [ShopEntryApi.delMyReadLog, viewed],
] as const) {
  serveUser(operation, ({ log_id }, user) => {
    const ids = String(log_id).split(',').map(Number)
    log.remove(user, (entry) => ids.includes(entry.log_id))
  })
}

serveUser(ShopEntryApi.delAllMyReadLog, (_, user) => viewed.remove(user, () => true))

/** Goods from all over the town. The nth was looked at n² / 2 days ago, so that every range shows another number. */
function fillBuyersLists(count: number) {
  const buyer = sampleUser('buyer')
  const chosen = goodsOnSale().filter((_, i) => i % 7 === 5)
  for (const log of [collected, viewed]) {
    log.remove(buyer, () => true)
    for (const [n, goods] of [...chosen.slice(0, count).entries()].reverse())
      log.add(buyer, goods, `-${Math.floor(n ** 2 / 2)}d`)
  }
}

fillBuyersLists(25)

control<{ count: number }>('goodsLists', {
  title: "Fill the buyer's collected goods and history",
  hint: 'Up to 25; 0 empties them.',
  fields: { count: 25 },
  run: ({ count }) => fillBuyersLists(Number(count)),
})
