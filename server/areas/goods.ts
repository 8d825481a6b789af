// The page of an article on sale.
import { GoodsApi } from '@/api/GoodsApi'
import { pageOf, Refusal, serve, TopLevel } from '../answers'
import { control } from '../controls'
import { collections, goodsOfCollection } from '../records/collections'
import { couponRecord, couponsToTake } from '../records/coupons'
import { evaluationRecord, isOfType } from '../records/evaluations'
import { goodsRecord } from '../records/goods'
import { goodsDetail } from '../records/goodsDetail'
import { collected, viewed } from '../records/goodsLogs'
import { newestFirst } from '../records/lists'
import { authorRecord } from '../records/people'
import { moveActivity } from '../records/shopActivities'
import { contentsOf, suitRecord, suitsOnSale } from '../records/suits'
import { byId, inSeconds, region } from '../region'
import { NO_PORTRAIT } from '../region/users'
import { sharerOf } from './share'

serve(GoodsApi.generalGoodsDetailInfo, ({ goods_id, goods_spec_id, log_id }, user) => {
  const goods = byId(region.goods, goods_id)
  const sharer = sharerOf(log_id)
  if (user) viewed.add(user, goods)
  return {
    ...goodsDetail(goods, user, goods_spec_id),
    is_collect: collected.flag(user, goods),
    share_user_name: sharer?.nickname ?? '您的好友',
    share_user_pic: sharer ? authorRecord(sharer.id).user_pic : NO_PORTRAIT,
  }
})

serve(GoodsApi.goodsInfoCollectionGoodsList, ({ page, limit }, user) => {
  const rows = goodsOfCollection(collections.local).map((goods) => goodsRecord(goods, user))
  return pageOf(rows, page, limit)
})

serve(GoodsApi.goodsSuitList, ({ page, limit, goods_id }) => {
  const suits = suitsOnSale().filter((suit) => contentsOf(suit).some(({ goods }) => goods.id === Number(goods_id)))
  return pageOf(suits.map(suitRecord), page, limit)
})

serve(GoodsApi.goodsEvaluateList, ({ page, limit, goods_id, evaluate_type }) => {
  const reviews = region.goodsReviews
    .filter((review) => review.goods_id === Number(goods_id))
    .filter((review) => isOfType(review, evaluate_type))
  return pageOf(newestFirst(reviews).map(evaluationRecord), page, limit)
})

serve(GoodsApi.getGoodsCouponList, ({ goods_id }, user) => {
  const list = couponsToTake(byId(region.goods, goods_id), user).map((coupon) => couponRecord(coupon, user))
  return new TopLevel({ list })
})

control<{ goods_id: number; starts: number; ends: number }>('activity', {
  group: 'shops',
  title: "Move the start and the end of an article's activity",
  hint: 'In seconds from now; below 0 it has been.',
  fields: { goods_id: 2021, starts: 10, ends: 30 },
  run({ goods_id, starts, ends }) {
    const { activity } = byId(region.goods, goods_id)
    if (!activity) throw new Refusal(400, 'These goods have no activity')
    if (!Number.isInteger(starts) || !Number.isInteger(ends)) throw new Refusal(400, 'Expected whole seconds')
    const times = { start_at: inSeconds(starts), end_at: inSeconds(ends) }
    Object.assign(activity, times)
    if (activity.id) moveActivity(activity.id, times)
  },
})
