// An exchange on both of its sides: the benefits' own, and the shops', where a placed one is shown first.
import { CartType, Distribution, ExchangeOrderStatus, GoodsOrderStatus, Way } from '@/utils/numberings'
import { firmOf, isSent, lastUseOf, type Exchange } from '../state/exchanges'
import { yuanText } from '../money'
import { photo } from '../pictures/photo'
import { qrCode } from '../pictures/qrCode'
import { dayText, timeText } from '../region'
import { platform } from '../region/users'
import { addressRecord } from './addresses'
import { carrierOf, sampleParcel } from './carriers'
import { pageIdOf } from './shops'

/** An amount in points. */
const IN_POINTS = 3
/**
 * The shops' side counts in money, so each amount there is zero; what was given in points or bags
 * shows only in `goods_spec_name`.
 */
const FREE = yuanText(0)

/** What an item costs, before and after it is ordered. */
export const costOf = ({ points, bags }: Pick<Exchange, 'points' | 'bags'>) =>
  points
    ? { order_type: IN_POINTS, order_amount: points }
    : { order_type: 1, order_amount: bags ? `${bags}个福袋` : '免费' }

const goodsOf = (exchange: Exchange) => ({
  cover_pic: photo(exchange.item.photos?.[0] ?? '礼包', exchange.item.id),
  goods_name: exchange.item.name,
  goods_type: isSent(exchange.item) ? Way.delivered : Way.atStore,
  goods_num: 1,
})

/** None for what is delivered, or was cancelled. */
const codeOf = (exchange: Exchange) =>
  !isSent(exchange.item) &&
  exchange.status !== ExchangeOrderStatus.cancelled && {
    goods_code: exchange.code,
    goods_code_pic: qrCode(exchange.code),
    code_is_use: exchange.status === ExchangeOrderStatus.done ? 1 : 2,
    use_start_time: dayText(exchange.history[0].time),
    use_end_time: dayText(lastUseOf(exchange)),
  }

/** While it is on its way. The newest step comes first. */
function trackOf({ status, history }: Exchange) {
  // An empty list, not a missing one, before it is shipped and once it is received.
  if (status !== ExchangeOrderStatus.toReceive) return []
  // While the status is `toReceive`, the newest entry of the history gives the time, and both
  // steps share it.
  const AcceptTime = timeText(history[history.length - 1].time)
  return ['快件已由澄溪市临禾区营业点揽收，正在运输中', `${platform.name}已发货`].map((AcceptStation) => ({
    AcceptStation,
    AcceptTime,
  }))
}

/**
 * The id follows the digits of the first time, so two exchanges begun at the same moment still get
 * different numbers. The history must hold at least one entry. The address and `logistics` appear
 * only where there is an address.
 */
const summaryOf = (exchange: Exchange) => ({
  order_sn: timeText(exchange.history[0].time).replace(/\D/g, '') + exchange.id,
  user_note: exchange.note,
  time_list: exchange.history.map(({ title, time }) => ({ title, time: timeText(time) })),
  ...(exchange.address && { ...addressRecord(exchange.address), logistics: trackOf(exchange) }),
})

/**
 * `codeOf` gives `false` for what is sent or cancelled, and spreading `false` adds nothing: such a
 * record has no `goods_code` at all rather than an empty one.
 */
export const exchangeRecord = (exchange: Exchange) => ({
  ...goodsOf(exchange),
  ...costOf(exchange),
  ...codeOf(exchange),
  ...summaryOf(exchange),
  order_id: exchange.id,
  goods_spec_name: exchange.item.label ?? '',
  order_status: exchange.status,
  shop_cancel_reason: exchange.cancelReason ? `（${exchange.cancelReason}）` : '',
})

/**
 * Typed by plain numbers, so the compiler doesn't notice a status without a row here;
 * `exchangeAsGoods` would then send an undefined `order_status`.
 */
const ON_THE_SHOPS_SIDE: Record<number, number> = {
  [ExchangeOrderStatus.toShip]: GoodsOrderStatus.toShip,
  [ExchangeOrderStatus.toReceive]: GoodsOrderStatus.toReceive,
  [ExchangeOrderStatus.toUse]: GoodsOrderStatus.toUse,
  [ExchangeOrderStatus.done]: GoodsOrderStatus.done,
  [ExchangeOrderStatus.cancelled]: GoodsOrderStatus.cancelled,
}

/** As a goods order has it. It costs no money, and its goods have no page. */
export function exchangeLine(exchange: Exchange) {
  // Points go before bags, as in `costOf`: 200 points read `200积分兑换`, 3 bags without points
  // `3个福袋兑换`, and neither means a prize.
  const { points, bags } = exchange
  return {
    ...goodsOf(exchange),
    ...codeOf(exchange),
    goods_id: 0,
    order_goods_id: exchange.id,
    cart_type: CartType.goods,
    goods_spec_name: points ? `${points}积分兑换` : bags ? `${bags}个福袋兑换` : '活动奖品',
    goods_price: FREE,
  }
}

export function exchangeAsGoods(exchange: Exchange) {
  // Without a firm the item is the platform's own: `shop_id` 0, the platform's name, and express
  // instead of a write-off in the shop.
  const firm = firmOf(exchange.item)
  // Worked out for each exchange but sent only while it is on its way; the carrier is derived from
  // this same number, so the two agree.
  const { courier_number } = sampleParcel(exchange)
  return {
    ...summaryOf(exchange),
    id: exchange.id,
    order_status: ON_THE_SHOPS_SIDE[exchange.status],
    refund_status: 0,
    distribution_type: firm ? Distribution.writeOff : Distribution.express,
    ...(exchange.status === ExchangeOrderStatus.toReceive && {
      courier_number,
      express_code: courier_number,
      express_company: carrierOf(courier_number),
    }),
    shop_list: [
      {
        shop_id: firm ? pageIdOf(firm) : 0,
        shop_name: firm?.name ?? platform.name,
        goods_list: [exchangeLine(exchange)],
      },
    ],
    total_num: 1,
    total_goods_price: FREE,
    pay_order_money: FREE,
  }
}
