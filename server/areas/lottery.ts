// Each write-off of a lottery's goods gives one draw.
import { GoodsApi } from '@/api/GoodsApi'
import { Refusal, serveUser } from '../answers'
import { yuanText } from '../money'
import { ordersOf } from '../state/orderBook'
import { totalsOf, type GoodsOrder } from '../state/orders'
import { photo } from '../pictures/photo'
import { winPrize } from '../state/prizes'
import { collections } from '../records/collections'
import { lotteries } from '../records/lotteries'
import { byId, region } from '../region'

type Lottery = (typeof lotteries)[number]

/**
 * One entry for each draw made, whether it won or not. The order and the lottery are compared as
 * objects, so they must be the very ones that byId finds.
 */
const draws: { order: GoodsOrder; lottery: Lottery }[] = []

const drawsMade = (lottery: Lottery, order: GoodsOrder) =>
  draws.filter((draw) => draw.lottery === lottery && draw.order === order).length

/**
 * Chances are the write-offs of those lines whose goods belong to the lottery. If one such line
 * was redeemed twice and another once, there are 3 chances, and after 3 draws this is false. An
 * order with nothing redeemed has none.
 */
const canDraw = (lottery: Lottery, order: GoodsOrder) =>
  drawsMade(lottery, order) <
  order.lines.filter(({ ware }) => lottery.goods_ids.includes(ware.id)).flatMap((line) => line.redeemedAt).length

function prizeRecord(id: number) {
  const { name, photos, stock } = byId(region.rewards, id)
  return { id, title: name, cover_pic: photo(photos?.[0] ?? '奖品', id), stock }
}

// For the flags, 1 means yes and 2 means no. Looking the order up among the user's own keeps other
// people's orders out.
serveUser(GoodsApi.getShopActivityInfo, ({ activity_id, order_id }, user) => {
  const lottery = byId(lotteries, activity_id)
  const order = byId(ordersOf(user), order_id)
  return {
    activity_name: lottery.name,
    activity_rule: '<p>到店每核销一次，可以抽奖一次。</p><p>抽中的奖品点“领取”，也可以过后到“我的奖品”里领。</p>',
    activity_banner: lottery.photos.map((name) => ({ banner_pic: photo(name, lottery.id) })),
    activity_prize: lottery.prize_ids.map(prizeRecord),
    is_auto_draw: lottery.isAuto ? 1 : 2,
    is_can_draw: canDraw(lottery, order) ? 1 : 2,
    pick_goods_ids: collections.inShops.id,
    order_amount: yuanText(totalsOf(order).due),
  }
})

serveUser(GoodsApi.welfareDraw, ({ activity_id, order_id }, user) => {
  const lottery = byId(lotteries, activity_id)
  const order = byId(ordersOf(user), order_id)
  if (!canDraw(lottery, order)) throw new Refusal(2000, '抽奖次数已用完')
  // Outcomes follow a fixed list and not chance, starting again at its end: with 3 outcomes the
  // fourth draw takes the first. The place is the number of draws already made for this order, so
  // it must be read before the push below.
  const prize_id = lottery.outcomes[drawsMade(lottery, order) % lottery.outcomes.length]
  draws.push({ order, lottery })
  // An outcome without a prize id is a blank: the draw is used up, but winPrize isn't called.
  return { id: prize_id && winPrize(user, prize_id), prize_id, is_prize: prize_id ? 1 : 0 }
})
