// What was ordered, as it stood when the order was placed.
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { goodsOrders } from '../state/orderBook'
import { sellerOf, type OrderLine } from '../state/orders'
import { blocksOf, Description, paragraph, richTextOf } from '../records/goodsDetail'
import { lineRecord } from '../records/orders'
import { inTown, metresApart } from '../records/places'
import { addressOf, worksAt } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'

/** The buyer sees all of an order's lines, a shop's people their own. */
function linesOf(order_id: string, user: User) {
  const order = byId(goodsOrders(), order_id)
  // For an order with lines from shops A and B, the buyer gets both, while someone working at A
  // gets only A's.
  const lines = order.lines.filter((line) => order.user_id === user.id || worksAt(user, sellerOf(line)))
  // Having no visible line means having no business with the order, so it is refused rather than
  // answered with an empty list.
  if (!lines.length) throw new Refusal(2000, '无权查看该订单')
  return lines
}

serveUser(GoodsOrderApi.getSnapshotList, ({ order_id }, user) => {
  const list = linesOf(order_id, user).map((line) => ({ order_id: Number(order_id), ...lineRecord(line) }))
  return new TopLevel({ list })
})

/** A suit is described by a block for each of its goods. */
function descriptionOf({ ware, members }: OrderLine) {
  // Only a suit has members; a line without them is described by the rich text of its own ware.
  if (!members.length) return { goods_desc_type: Description.richText, detail: richTextOf(ware) }
  // Just the first block of each member is used, so every ware in a suit must have at least one.
  const detail = members.map((member) => ({
    service_desc: `${member.ware.name}：${blocksOf(member.ware)[0].text}`,
    service_pic: [lineRecord(member).cover_pic],
  }))
  return { goods_desc_type: Description.blocks, detail }
}

serveUser(GoodsOrderApi.getSnapshotInfo, ({ order_id, goods_id, goods_spec_id }, user, { position }) => {
  // No specification counts as 0 on both sides: a line without one matches a request that sends
  // '', '0' or nothing.
  const line = linesOf(order_id, user).find(
    (one) => one.ware.id === Number(goods_id) && (one.goods_spec_id ?? 0) === Number(goods_spec_id || 0),
  )
  if (!line) throw new Refusal(2000, '订单里没有该商品')
  const { sold, activity, notice } = line.ware
  const shop = sellerOf(line)
  // The distance is in kilometres with one decimal, so 1240 metres read '1.2'. Without a position
  // it is measured from the region's first place.
  return {
    ...lineRecord(line),
    ...descriptionOf(line),
    sold_num: sold,
    address_info: addressOf(shop),
    distance: (metresApart(shop, inTown(position ?? region.places[0])) / 1000).toFixed(1),
    activity_title: activity?.title ?? '',
    buy_notice: paragraph(notice ?? shop.notice),
  }
})
