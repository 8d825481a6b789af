// The codes that a buyer shows at the counter.
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ExchangeOrderStatus } from '@/utils/numberings'
import { Refusal, serve, serveUser, signedIn, TopLevel, type From } from '../answers'
import { takeCode } from '../state/codes'
import { control } from '../controls'
import { exchangeOf, firmOf, isExchange } from '../state/exchanges'
import { goodsOrders, ordersOf } from '../state/orderBook'
import {
  isDelivered,
  isIn,
  keptLines,
  sellerOf,
  storesOf,
  usesLeft,
  usesOf,
  validityOf,
  type OrderLine,
} from '../state/orders'
import { qrCode } from '../pictures/qrCode'
import { exchangeLine } from '../records/exchanges'
import type { Firm } from '../records/firms'
import { distanceText } from '../records/lists'
import { lotteryIdOf } from '../records/lotteries'
import { lineRecord } from '../records/orders'
import { addressOf, pageIdOf } from '../records/shops'
import { byId, region } from '../region'

/**
 * The distance is -1 when `distanceText` yields nothing. Without a position it is given the text
 * "undefined" for both coordinates.
 */
const storeRecord = (shop: Firm, { position }: From) => ({
  shop_id: pageIdOf(shop),
  shop_name: shop.name,
  business_time: shop.hours,
  distance: distanceText(shop, String(position?.lng), String(position?.lat)) || -1,
  shop_address_detail: addressOf(shop),
  shop_phone: shop.phone,
  shop_lng: shop.lng,
  shop_lat: shop.lat,
})

// The stores that take goods on sale, or an order's first code. For delivered goods there are none.
serve(GoodsApi.getWriteOffGoodsShopList, ({ goods_id, order_id }, user, from) => {
  // A missing order, 0 or text that is no number means goods on sale, which can be asked about
  // without signing in.
  if (!Number(order_id)) {
    const goods = byId(region.goods, goods_id)
    const stores = goods.uses ? storesOf(goods) : []
    return new TopLevel({ list: stores.map((shop) => ({ ...storeRecord(shop, from), write_off_num: goods.uses })) })
  }
  if (isExchange(order_id)) {
    // Unlike goods on sale, an exchange needs a signed-in user. It has a single use, so spent and
    // left are 1 and 0 or the reverse.
    const { item, status } = exchangeOf(signedIn(user), order_id)
    const firm = firmOf(item)
    const used = status === ExchangeOrderStatus.done ? 1 : 0
    const uses = { write_off_num: 1, success_write_off_num: used, surplus_write_off_num: 1 - used }
    return new TopLevel({ list: firm ? [{ ...storeRecord(firm, from), ...uses }] : [] })
  }
  // Whoever isn't signed in has an empty list of orders to look in.
  const { lines } = byId(user ? ordersOf(user) : [], order_id)
  // The first line with uses speaks for the whole order. If no line has any, the first one does.
  const line = lines.find(usesOf) ?? lines[0]
  // The spent uses are counted for this store alone, while the total and what is left belong to
  // the line and are the same at each store. A delivered line gets none of the three.
  const list = storesOf(line.ware).map((shop) => ({
    ...storeRecord(shop, from),
    ...(!isDelivered(line) && {
      write_off_num: usesOf(line),
      success_write_off_num: line.redeemedAt.filter(({ shop_id }) => shop_id === shop.id).length,
      surplus_write_off_num: usesLeft(line),
    }),
  }))
  return new TopLevel({ list })
})

serveUser(GoodsOrderApi.getWriteOffGoodsInfo, ({ order_goods_id }, user) => {
  if (isExchange(order_goods_id)) return exchangeLine(exchangeOf(user, order_goods_id))
  // The lines of all orders are laid out in one list, each with its own `id` for `byId` and with
  // its order, which the payment and the validity are read from.
  const lines = ordersOf(user).flatMap((order) => order.lines.map((line) => ({ id: line.order_goods_id, order, line })))
  const { order, line } = byId(lines, order_goods_id)
  // Payment is checked before anything of the code is given out. A delivered line comes after that
  // and answers null, as it has no code for the counter.
  if (!order.pay_type) throw new Refusal(2000, '订单尚未支付')
  if (isDelivered(line)) return null
  // Fields further down replace those of the same name from the two spreads. `code_is_use` is 2
  // while a use is left and the line isn't refunded, otherwise 1.
  return {
    ...lineRecord(line),
    ...validityOf(order, line),
    goods_code: line.code,
    goods_code_pic: qrCode(line.code),
    code_is_use: usesLeft(line) && !line.isRefunded ? 2 : 1,
    activity_id: lotteryIdOf([line]),
    business_time: sellerOf(line).hours,
    shop_address_info: addressOf(sellerOf(line)),
  }
})

control<{ order_id: number; order_goods_id?: number; shop_id?: number }>('writeOff', {
  group: 'orders',
  title: 'Write a code off once, as a shop',
  hint: "With 0 for the line: the code of a delivery on its way, else the first with a use left. With 0 for the shop: the goods' own.",
  fields: { order_id: 8007, order_goods_id: 0, shop_id: 0 },
  run({ order_id, order_goods_id, shop_id }) {
    const order = byId(goodsOrders(), order_id)
    // While the order waits to be received, the delivered line is meant, otherwise one with a use
    // left.
    const isIt = (line: OrderLine) => (isIn(order, 'toReceive') ? isDelivered(line) : usesLeft(line) > 0)
    // A line named by its number is taken without the test in `isIt`. Only 0 leaves the choice to
    // that test, and then the first match wins.
    const line = keptLines(order).find((one) => (order_goods_id ? one.order_goods_id === order_goods_id : isIt(one)))
    if (!line) throw new Refusal(400, 'The order has no such code')
    // 0 becomes undefined, so that it isn't taken for the number of a shop.
    takeCode(order, line, { shop_id: shop_id || undefined })
  },
})
