// The buyer's orders at the start. Each has gone the way that any order goes.
import { CancelledBy, Distribution, GoodsOrderStatus, PayType, RefundStatus } from '@/utils/numberings'
import {
  cancelOrder,
  countSales,
  expire,
  hold,
  isDelivered,
  keptLines,
  markPaid,
  newOrder,
  orderLine,
  receive,
  redeemReceipt,
  sellerOf,
  ship,
  writeOff,
  type GoodsOrder,
} from './orders'
import { addressBookOf } from '../records/addresses'
import { sampleParcel } from '../records/carriers'
import { wareOf } from '../records/suits'
import { applyForRefund, closeRefund } from './refunds'
import { note } from '../notes'
import { timeOf } from '../region'
import { sampleUser } from '../region/users'

type Step = (order: GoodsOrder, time: number) => void
/**
 * Everything after the goods id is handed on to orderLine as it stands, so the order of these
 * members must match its parameters.
 */
type Item = [goods_id: number, goods_num: number, goods_spec_id?: number]

const BETWEEN_STEPS = 10 * 60_000

const paid: Step = (order, time) => markPaid(order, PayType.wechat, time)
const shipped: Step = (order, time) => ship(order, sampleParcel(order), time)
/**
 * Spread into several stories below. Steps that need the goods to have arrived, or that change the
 * plan, go after or before it.
 */
const received = [paid, shipped, receive]
/**
 * The shop of the first line reads the code, so this suits orders whose goods come from one shop.
 */
const receiptRead: Step = (order, time) => redeemReceipt(order, { shop_id: order.lines[0].ware.shop_id, time })
const cancelled: Step = (order, time) => cancelOrder(order, CancelledBy.buyer, time)
/**
 * Writes off one use of the last line. A story that uses a code must therefore list those goods
 * last, as 8001 does with 2006, and name this step once for each use.
 */
const used: Step = (order, time) => writeOff(order, order.lines[order.lines.length - 1], { time })
/**
 * This and the next two close a refund in three ways. Each stands behind a claim in the stories,
 * as there has to be a request to close.
 */
const agreed: Step = (order, time) => closeRefund(order, RefundStatus.refunded, '', time)
const refused: Step = (order, time) =>
  closeRefund(order, RefundStatus.refused, '已经在路上了，收到后不满意再联系我们。', time)
const failed: Step = (order, time) => closeRefund(order, RefundStatus.failed, '', time)

/**
 * Changes only the plan and ignores the time. The stories put it first, so that the plan is fixed
 * before the order is paid and shipped.
 */
const byExpress: Step = (order) => void (order.plan = Distribution.express)
const byErrand: Step = (order) => void (order.plan = Distribution.errand)

/**
 * Builds a step that claims the first lines of an order, up to the given number. Without a number,
 * slice gets undefined as its end and takes all lines.
 */
const claim =
  (most?: number): Step =>
  (order, time) => {
    const reasons = { refund_reason: '买多了/买错了', user_refund_reason: '家里人已经买过了，麻烦退一下。' }
    // The list is new, but the lines in it are the order's own objects, not copies.
    applyForRefund(order, { lines: order.lines.slice(0, most), refund_type: 1, pic: [], ...reasons }, time)
  }
const claimed = claim()
/**
 * For 8042, where the first of two lines is paid back and the other is still to be brought.
 */
const firstClaimed = claim(1)

/**
 * Has a fixed time and ignores that of the step. It fits order 8012, placed on the same day at
 * 11:40 and with its receipt read at 12:01; used for another order, the time may have to change.
 */
const reviewed: Step = (order) => {
  const review = {
    person_id: order.user_id,
    at: '-7d 19:05',
    stars: 5,
    text: '切得薄，味道正，送到还是温的。',
    photos: ['牛肉'],
  }
  // Each line gets a review with the same words. The id of the line serves as the id of the review
  // as well, which keeps the reviews of one order apart.
  order.reviews = order.lines.map(({ ware, order_goods_id }) => ({
    ...review,
    id: order_goods_id,
    order_goods_id,
    goods_id: ware.id,
  }))
}

/** Shop 301 delivers itself, 312 by express, 320 and 321 by errand. */
const stories: [id: number, placed: string, items: Item[], steps: Step[], text: string][] = [
  [
    8001,
    '-6d 07:20',
    [
      [2001, 2, 200102],
      [2282, 1],
      [2006, 1],
    ],
    [...received, used, used],
    'received, with a suit and a code that has three of five uses left',
  ],
  [8002, '-2m', [[2003, 2]], [], 'unpaid'],
  [
    8003,
    '-35m',
    [
      [2002, 2],
      [2003, 1],
    ],
    [paid],
    'to be brought by the staff',
  ],
  [8004, '-50m', [[2005, 1]], [paid, shipped], "on its way; whoever brings it reads the buyer's code"],
  [8005, '-2d 20:14', [[2047, 1]], [paid, shipped], 'on its way by express'],
  [8006, '-70m', [[2130, 2]], [paid, shipped], 'on its way as an errand'],
  [8007, '-3h', [[2006, 1]], [paid], 'to be used: a code with five uses'],
  [
    8008,
    '-5h',
    [
      [2041, 1],
      [2042, 1],
    ],
    [paid],
    'to be used, with two codes; a lottery follows that draws by itself and wins',
  ],
  [
    8009,
    '-4d 07:02',
    [[2012, 1]],
    [paid, used, used, used],
    'in use, in any of three shops; a lottery follows, whose second draw wins nothing',
  ],
  [
    8010,
    '-2h',
    [
      [2131, 3],
      [2133, 2],
      [2136, 1],
    ],
    [paid],
    'to be sent, by two shops',
  ],
  [
    8011,
    '-1d 11:32',
    [
      [2002, 1],
      [2003, 1],
    ],
    received,
    'received, to be judged',
  ],
  [8012, '-7d 11:40', [[2005, 1]], [paid, shipped, receiptRead, reviewed], 'judged'],
  [8013, '-3d 12:05', [[2003, 1]], [cancelled], 'cancelled'],
  [8014, '-100d 15:30', [[2037, 1]], [paid, expire], 'expired unused'],
  [8015, '-4h', [[2005, 2]], [paid, claimed], 'to be paid back, once the shopOwner says yes'],
  [8016, '-8d 09:12', [[2114, 1]], [paid, claimed, agreed], 'paid back'],
  [8017, '-3d 21:08', [[2046, 1]], [paid, shipped, claimed, refused], 'on its way, a refund was refused'],
  [8018, '-9d 10:26', [[2127, 1]], [paid, claimed, failed], 'to be used; a refund has failed'],
  [8019, '-5d 22:10', [[2180, 1]], [paid], 'to be redeemed in WeChat'],
  [8020, '-10d 16:45', [[2122, 1]], [paid, used], 'used'],
  [
    8021,
    '-12d 13:20',
    [
      [2045, 1],
      [2047, 1],
    ],
    received,
    'received by express',
  ],
  [
    8022,
    '-11d 08:15',
    [
      [2132, 1],
      [2133, 2],
    ],
    [paid, claimed, agreed],
    'several goods paid back at once',
  ],
  // What else shop 301 needs to have every state and every way.
  [
    8023,
    '-13d 09:10',
    [[2005, 2]],
    [byExpress, paid],
    "waits for a parcel's number; those from CJ…, LH… and YF… have a carrier",
  ],
  [8024, '-13d 08:40', [[2005, 1]], [byErrand, paid], 'waits for an errand'],
  [8025, '-14d 10:15', [[2005, 3]], [byExpress, paid, shipped], 'sent by express'],
  [8026, '-14d 09:30', [[2005, 1]], [byErrand, paid, shipped], 'sent as an errand'],
  [8027, '-15d 18:20', [[2005, 2]], [byExpress, ...received], 'received by express'],
  [8028, '-16d 12:10', [[2005, 1]], [paid, claimed, agreed], 'paid back'],
  [
    8029,
    '-17d 11:25',
    [
      [2005, 1],
      [2130, 2],
    ],
    [paid],
    'to be sent, by two shops',
  ],
  [8030, '-101d 08:05', [[2006, 1]], [paid, expire], 'expired unused'],
  [
    8031,
    '-18d 10:40',
    [
      [2042, 1],
      [2041, 2],
    ],
    [paid, used],
    "in use: one of a code's two uses is left",
  ],
  // Codes for the counter of shop 301.
  [8032, '-19d 12:30', [[2186, 1]], [paid], 'to be used: a code with one use'],
  [8033, '-19d 12:10', [[2186, 3]], [paid], 'to be used: a code with three uses'],
  [8034, '-20d 13:05', [[2186, 1]], [paid, used], 'used: its code has no use left'],
  [
    8041,
    '-21d 11:50',
    [[2006, 5]],
    [paid, ...Array(22).fill(used)],
    'in use: three of 25 uses are left; pages of write-off records',
  ],
  [
    8042,
    '-22d 11:15',
    [
      [2002, 1],
      [2005, 2],
    ],
    [paid, firstClaimed, agreed],
    'to be brought without what was paid back',
  ],
]
// Runs once, when the module is loaded. The seller named is that of the first goods only, so for
// an order from two shops such as 8010 the other one does not appear.
for (const [id, , [[goods_id]], , text] of stories)
  note('orders', `${id} ${sellerOf({ ware: wareOf(goods_id) }).name}`, text)

export const readyOrders = () =>
  stories.map(([id, placed, items, steps]) => {
    const buyer = sampleUser('buyer')
    // The item [2001, 2, 200102] becomes orderLine(ware, 2, 200102). Where an item has no
    // specification, the argument is left out.
    const lines = items.map(([goods_id, ...choice]) => orderLine(wareOf(goods_id), ...choice))
    // One delivered line is enough for the order to need an address. Orders with nothing to
    // deliver get none. The copy keeps the order's address apart from the buyer's address book.
    const address = lines.some(isDelivered) ? structuredClone(addressBookOf(buyer, 'shops').at(0)) : undefined
    // Notes are kept by the id of the shop they are meant for. Only 8003 has one, for shop 301.
    const notes = new Map(id === 8003 ? [[301, '少放辣，到了放门卫室就行']] : [])
    const order = newOrder(id, buyer, { lines, address, notes }, timeOf(placed))
    // Comes before the steps, as in them lines may be cancelled or paid back. The call with false
    // further down is its counterpart, for the lines that are kept to the end.
    hold(order, true)
    // The first step comes a minute after the order and each further one ten minutes later: 8004,
    // placed 50 minutes ago, is paid 49 and shipped 39 minutes ago. Nothing shortens these gaps
    // for a recent order, so a new story must be placed long enough ago for all its steps, or the
    // last would lie in the future.
    steps.forEach((step, place) => step(order, timeOf(placed) + 60_000 + place * BETWEEN_STEPS))
    // The town's figures count it already.
    const kept = { lines: order.status === GoodsOrderStatus.cancelled ? [] : keptLines(order) }
    // Concerns only what the order still keeps after all its steps. For a cancelled order the list
    // is empty, so nothing of it is released or counted here.
    hold(kept, false)
    // Orders without a pay type have sold nothing and are passed over. For the others the kept
    // lines are counted with -1, so that the sales do not appear twice.
    if (order.pay_type) countSales(kept.lines, -1)
    return order
  })
