// What was ordered, as it stood when the order was placed.
import { GoodsOrderApi } from '../../src/api/GoodsOrderApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { yuanText } from '../money'
import { goodsOrders, type OrderLine } from '../orders'
import { photo } from '../pictures/photo'
import { blocksOf, Description, paragraph, richTextOf } from '../records/goodsDetail'
import { inTown, metresApart } from '../records/places'
import { addressOf, worksAt } from '../records/shops'
import { CartType } from '../records/suits'
import { byId, region } from '../region'
import type { User } from '../region/users'

const sellerOf = ({ ware }: OrderLine) => byId(region.shops, ware.shop_id)

/** The buyer sees all of an order's lines, a shop's people their own. */
function linesOf(order_id: string, user: User) {
  const order = byId(goodsOrders(), order_id)
  const lines = order.lines.filter((line) => order.user_id === user.id || worksAt(user, sellerOf(line)))
  if (!lines.length) throw new Refusal(2000, '无权查看该订单')
  return lines
}

const rowOf = ({
  order_goods_id,
  ware,
  goods_spec_id = 0,
  goods_spec_name,
  cents,
  goods_num,
  redeemed,
}: OrderLine) => ({
  order_goods_id,
  cart_type: CartType.goods,
  goods_id: ware.id,
  goods_spec_id,
  cover_pic: photo(ware.photos[0], ware.id),
  goods_name: ware.name,
  goods_spec_name,
  goods_price: yuanText(cents),
  goods_num,
  refund_status: 0,
  ...(ware.uses && { success_write_off_num: redeemed, write_off_surplus_num: ware.uses * goods_num - redeemed }),
})

serveUser(GoodsOrderApi.getSnapshotList, ({ order_id }, user) => {
  const list = linesOf(order_id, user).map((line) => ({
    order_id: Number(order_id),
    ...rowOf(line),
    ...(line.members.length > 0 && {
      cart_type: CartType.suit,
      suit_name: line.ware.name,
      suit_goods_num: line.members.length,
      goods_list: line.members.map(rowOf),
    }),
  }))
  return new TopLevel({ list })
})

/** A suit is described by a block for each of its goods. */
function descriptionOf({ ware, members }: OrderLine) {
  if (!members.length) return { goods_desc_type: Description.richText, detail: richTextOf(ware) }
  const detail = members.map((member) => ({
    service_desc: `${member.ware.name}：${blocksOf(member.ware)[0].text}`,
    service_pic: [rowOf(member).cover_pic],
  }))
  return { goods_desc_type: Description.blocks, detail }
}

serveUser(GoodsOrderApi.getSnapshotInfo, ({ order_id, goods_id, goods_spec_id }, user, { position }) => {
  const line = linesOf(order_id, user).find(
    (one) => one.ware.id === Number(goods_id) && (one.goods_spec_id ?? 0) === Number(goods_spec_id || 0),
  )
  if (!line) throw new Refusal(2000, '订单里没有该商品')
  const { sold, activity, notice } = line.ware
  const shop = sellerOf(line)
  return {
    ...rowOf(line),
    ...descriptionOf(line),
    sold_num: sold,
    address_info: addressOf(shop),
    distance: (metresApart(shop, inTown(position ?? region.places[0])) / 1000).toFixed(1),
    activity_title: activity?.title ?? '',
    buy_notice: paragraph(notice ?? shop.notice),
  }
})
