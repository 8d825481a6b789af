/*
 * Builds flat, display-ready records from a stored order. The list row merges partial records for
 * what was ordered, who comes and how the order may end, and a spread further down wins where keys
 * meet. The detail record starts from that same row and adds codes, note, price breakdown and
 * history. Both take their amounts from `totalsOf`, and `history[0]` must exist, since the order
 * number is made from its time.
 */
import { HomeOrderStatus, RefundStatus } from '@/utils/numberings'
import { secondsUntil } from '../clock'
import { isNeed, totalsOf, type HomeOrder } from '../state/homeOrders'
import { yuanText } from '../money'
import { byId, region, timeText } from '../region'
import { addressRecord } from './addresses'
import { coverOf } from './goods'
import { authorRecord } from './people'

/**
 * Thirty minutes in milliseconds, counted from the first entry of the order's history.
 */
const TIME_TO_PAY = 30 * 60_000
const EDITABLE = ['unpaid', 'open', 'agreed']

/** What was ordered. Shops are told of a need as of a service. */
function lineOf(order: HomeOrder) {
  // `bought` wins if present. Without it `need` is taken for granted, so an order with neither
  // throws.
  const { bought, need } = order
  if (bought)
    return {
      cover_pic: coverOf(bought.service),
      service_name: bought.service.name,
      spec_name: bought.spec_name,
      goods_label: bought.service.label,
      goods_price: yuanText(bought.cents),
      goods_num: bought.count,
    }
  // The second class serves twice, as the spec and as the finer class.
  const [first, second] = need!.classes
  return {
    cover_pic: need!.pictures[0],
    service_name: need!.text,
    spec_name: second,
    goods_num: 1,
    goods_money: yuanText(totalsOf(order).price),
    need_content: need!.text,
    goods_classify_1_name: first,
    goods_classify_2_name: second,
    is_difference_price: order.state === 'open' && need!.bids.length ? 1 : 2,
  }
}

/** Who comes, once that is settled. */
function staffOf({ shop_id, staff_id }: HomeOrder) {
  // The names change to `deliver_*` because the row also spreads the customer's author record,
  // whose `user_pic` would otherwise be overwritten.
  const { user_id, user_pic } = staff_id ? authorRecord(staff_id) : { user_id: '', user_pic: '' }
  const person = staff_id ? byId(region.people, staff_id) : undefined
  const shop = shop_id ? byId(region.shops, shop_id) : undefined
  return {
    shop_id: shop?.id ?? 0,
    shop_name: shop?.name ?? '',
    shop_phone: shop?.phone ?? '',
    deliver_id: user_id,
    deliver_pic: user_pic,
    deliver_name: person?.name ?? '',
    deliver_phone: person?.phone ?? '',
  }
}

function endingOf({ state, history, cancelling }: HomeOrder) {
  // An unpaid order created at 12:00 runs out at 12:30, even if a cancelling has its own due time.
  // Other states use that due time, and without one the row says 0.
  const deadline = state === 'unpaid' ? history[0].time + TIME_TO_PAY : cancelling?.due
  return {
    refund_status: cancelling?.refund ?? 0,
    // 2: the money is still to come.
    cancel_order_type: cancelling ? (cancelling.refund === RefundStatus.underWay ? 2 : 1) : 0,
    cancel_order_reason: cancelling?.reason ?? '',
    order_expire_time: deadline ? secondsUntil(deadline) : 0,
  }
}

/** What is ordered for somebody's home, as the lists of both sides tell it. */
export const homeOrderRow = (order: HomeOrder) => {
  const { id, state, user_id, day, hours, address } = order
  const totals = totalsOf(order)
  // Either a written review or stars will do. Bought services still get 0 as
  // `user_evaluate_status`, which only needs use.
  const isJudged = !!(order.review || order.stars)
  return {
    order_id: id,
    id,
    order_type: isNeed(order) ? 2 : 1,
    order_sn: `DJ${timeText(order.history[0].time).replace(/\D/g, '')}${id}`,
    order_status: HomeOrderStatus[state],
    evaluate_status: isJudged ? 2 : 1,
    user_evaluate_status: isNeed(order) ? (isJudged ? 2 : 1) : 0,
    ...authorRecord(user_id),
    user_phone: address.phone,
    user_score: 5,
    ...lineOf(order),
    ...staffOf(order),
    ...endingOf(order),
    ...addressRecord(address),
    service_time_day: day,
    service_time_hour: hours,
    service_date: `${day} ${hours}`,
    is_can_edit_service_time: EDITABLE.includes(state) ? 1 : 2,
    difference_price: yuanText(totals.added),
    order_amount: yuanText(totals.due),
  }
}

/** The same with all that its page shows. */
export const homeOrderDetail = (order: HomeOrder) => {
  const totals = totalsOf(order)
  return {
    ...homeOrderRow(order),
    start_write_off_code: order.codes[0],
    end_write_off_code: order.codes[1],
    user_note: order.bought?.note ?? order.need?.text,
    total_order_money: yuanText(totals.price),
    activity_coupon_money: yuanText(0),
    coupon_money: yuanText(totals.coupon),
    cash_coupon_money: yuanText(totals.voucher),
    time_list: order.history.map(({ title, time }) => ({ title, time: timeText(time) })),
  }
}
