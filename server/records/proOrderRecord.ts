// An expert's order, as both of its sides read it.
import { ProOrderStatus, ProServiceType } from '@/utils/numberings'
import { now } from '../clock'
import { yuanText } from '../money'
import { isNeed, totalOf, type ProOrder } from '../state/proOrders'
import { timeText } from '../region'
import { authorRecord } from './people'
import { evaluationOf } from './proEvaluations'
import { levelNames, type ProService } from './proServices'

const WAYS: Record<NonNullable<ProService['by']>, number> = { phone: 1, online: 2 }
/**
 * Also what a need gets, and a service that names no way.
 */
const ANY_WAY = 3

/**
 * goods_money is the price of one, order_amount the total for the order.
 */
export const orderedRecord = (order: ProOrder) => ({
  ...levelNames(order.service),
  service_name: order.service.name,
  service_cover: order.service.cover,
  order_amount: yuanText(totalOf(order)),
  goods_money: yuanText(order.service.cents),
  goods_num: order.count,
})

/**
 * Rounds up, so 1500 ms left read as 2 seconds; a past or absent endsAt gives 0.
 */
const secondsLeft = ({ endsAt = 0 }: ProOrder) => Math.max(0, Math.ceil((endsAt - now()) / 1000))

/**
 * A company name alone makes the need type 2; an empty one counts as none.
 */
const needFields = ({ company, name, phone, text, pictures }: NonNullable<ProOrder['need']>) => ({
  need_type: company ? 2 : 1,
  shop_name: company,
  need_user_name: name,
  need_user_phone: phone,
  need_desc: text,
  need_pic: pictures,
})

/**
 * advisory_type falls to ANY_WAY through `||`, which works because no number in WAYS is 0. A
 * difference has pay status 1 just while owed; 2 covers both a settled one and none at all, which
 * the price of 0 tells apart.
 */
export const proOrderRecord = (order: ProOrder) => ({
  ...orderedRecord(order),
  ...authorRecord(order.user_id),
  ...(order.need && needFields(order.need)),
  id: order.id,
  order_sn: timeText(order.history[0].time).replace(/\D/g, '') + order.id,
  order_status: ProOrderStatus[order.state],
  order_type: ProServiceType[order.service.kind],
  advisory_type: (!isNeed(order) && order.service.by && WAYS[order.service.by]) || ANY_WAY,
  surplus_time: secondsLeft(order),
  surplus_conversation_time: order.callSeconds,
  evaluate_status: evaluationOf(order) ? 2 : 1,
  difference_price: yuanText(order.difference?.cents ?? 0),
  difference_price_pay_status: order.difference?.status === 'owed' ? 1 : 2,
  time_list: order.history.map(({ name, time }) => ({ name, time_info: timeText(time) })),
})
