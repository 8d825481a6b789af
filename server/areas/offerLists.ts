// Goods and home services as their shops look through them, put them on the shelf and delete them.
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { Shelf } from '@/utils/numberings'
import { pageOf, serveUser, TopLevel } from '../answers'
import { now } from '../clock'
import { lengthControl } from '../controls'
import { homeOrders } from '../state/homeOrderBook'
import { isBought, type ServiceOrder } from '../state/homeOrders'
import { centsOf, sumOf, yuanText } from '../money'
import { goodsOrders } from '../state/orderBook'
import { isIn, keptLines, usesLeft, type GoodsOrder } from '../state/orders'
import { withAdverts } from '../records/adverts'
import { coverOf, waresTypeOf } from '../records/goods'
import { firstFeeOf } from '../records/freight'
import { hasWords, lowestFirst } from '../records/lists'
import { isInActivity, lines, newOfferId, offersOf, stateOf, type Line, type Offer } from '../records/offers'
import { HOTLINE } from '../records/platforms'
import { moveOnShelf, takeOffPlatform } from '../records/shelf'
import { byId, region } from '../region'
import { sampleUser, type User } from '../region/users'

/**
 * Thirty days in milliseconds, 2,592,000,000, and not a calendar month.
 */
const MONTH = 30 * 24 * 3_600_000

/** What goods had brought in before the first order that is on record, in cents. */
const earlierSales = new Map(region.goods.map(({ id, price, sold }) => [id, centsOf(price) * sold]))

/**
 * The first entry of the history decides, so an order doesn't become recent through a later step.
 * Goods orders and service orders both fit, as only `history` is read.
 */
const isOfLastMonth = ({ history }: Pick<GoodsOrder, 'history'>) => history[0].time > now() - MONTH

/** By the orders on record. */
function salesOf({ id, sold }: Offer) {
  // Gathers the lines of this offer out of whole orders. By default it looks at the kept lines;
  // the caller can pass another choice of lines.
  const linesIn = (orders: GoodsOrder[], linesOf = keptLines) =>
    orders.flatMap(linesOf).filter(({ ware }) => ware.id === id)
  // An order without a pay_type has not been paid and counts in none of the figures below, apart
  // from `sold`, which the offer keeps itself.
  const paid = goodsOrders().filter(({ pay_type }) => pay_type)
  const sales = linesIn(paid)
  const latest = linesIn(paid.filter(isOfLastMonth))
  const usable = linesIn(paid.filter((order) => !isIn(order, 'expired')))
  // Expired orders are read through all their lines instead of the kept ones, and their unused
  // codes count as invalid, not as waiting.
  const expired = linesIn(
    paid.filter((order) => isIn(order, 'expired')),
    ({ lines }) => lines,
  )
  // The price is per piece, but both deductions are per line and come off once: 2 pieces at 1300
  // cents with 200 of promotion give 2400, not 2200.
  const cents = sumOf(sales, (line) => line.cents * line.goods_num - line.promotionCents - line.helpCents)
  // The sum on record is added to what was sold before it. Goods put up after the start are not in
  // earlierSales and begin at 0.
  return {
    month_sales_num: sumOf(latest, ({ goods_num }) => goods_num),
    total_sales_num: sold,
    not_confirm_num: sumOf(usable, usesLeft),
    confirm_num: sumOf(sales, ({ redeemedAt }) => redeemedAt.length),
    invalid_confirm_num: sumOf(expired, usesLeft),
    goods_sales_money: yuanText((earlierSales.get(id) ?? 0) + cents),
  }
}

/** The same of a home service. */
function bookingsOf({ id, sold }: Offer) {
  // isBought has to come first, because the next filter reads `bought.service`. Unpaid and
  // cancelled bookings drop out before anything is counted.
  const orders = homeOrders()
    .filter(isBought)
    .filter(({ bought, pay_type, state }) => bought.service.id === id && pay_type && state !== 'cancelled')
  // Counts what was booked, not the orders: two orders with a count of 1 and 3 make 4.
  const countIn = (some: ServiceOrder[]) => sumOf(some, ({ bought }) => bought.count)
  // What is paid and not done is still to come, so the waiting number is a difference: 5 booked
  // with 2 done leave 3.
  const done = countIn(orders.filter(({ state }) => state === 'done'))
  return {
    month_sales_num: countIn(orders.filter(isOfLastMonth)),
    total_sales_num: sold,
    not_confirm_num: countIn(orders) - done,
    confirm_num: done,
  }
}

/** What a buyer pays for the delivery, unless it is used in the shop. */
function freightOf(offer: Offer) {
  // The offer's own fee goes before the shop's delivery fee, and 0 is the last resort. With `??` a
  // fee of 0 is a valid answer and isn't passed over.
  const fee = firstFeeOf(offer) ?? byId(region.shops, offer.shop_id).delivery?.fee ?? 0
  return yuanText(centsOf(offer.uses ? 0 : fee))
}

/**
 * One record serves both lines: the id and name fields take their names from the line, and the
 * figures come from bookings for services and from goods orders otherwise.
 */
const offerRecord = (line: Line, offer: Offer) => ({
  [line.fields.id]: offer.id,
  [line.fields.name]: offer.name,
  ...stateOf(offer),
  ...(line === lines.services ? bookingsOf(offer) : salesOf(offer)),
  is_ad: 2,
  wares_type: waresTypeOf(offer),
  cover_pic: coverOf(offer),
  goods_price: String(offer.price),
  goods_stock: offer.stock ?? '不限',
  first_freight_fee: freightOf(offer),
  review_num: line.reviewsOf(offer).length,
  read_num: line.viewsOf(offer),
  collect_num: line.collectionsOf(offer),
})

/** By the `order` that the app asks for; else the newest come first. */
const SORTS = new Map<string, (offer: Offer) => number>([
  ['2', ({ sold }) => -sold],
  ['3', ({ price }) => price],
  ['4', ({ stock = Infinity }) => stock],
])

/**
 * Set by the control at the end of the file. The offers stay on record while it is true; only the
 * shops' lists show none.
 */
let isEmptied = false

/**
 * Missing filters fall back to empty text, which lets offers of either wares type through.
 */
function recordsOf(line: Line, user: User, { order = '', keywords = '', wares_type = '' }) {
  const offers = offersOf(line, user)
    .filter(({ name }) => !isEmptied && hasWords([name], keywords))
    .filter((offer) => !wares_type || waresTypeOf(offer) === Number(wares_type))
  // The keys rank from low to high, so -sold puts 300 sold (-300) before 20 sold (-20), and an
  // offer without a stock counts as Infinity and goes behind limited ones. An unknown order gives
  // the same key, 0, to all.
  return lowestFirst(offers, SORTS.get(order) ?? (() => 0)).map((offer) => offerRecord(line, offer))
}

// Page and limit are split off before the filters are applied, so the pages are cut from the
// filtered and sorted list.
serveUser(ShopManageApi.getShopGoodsList, ({ page, limit, ...asked }, user) =>
  pageOf(recordsOf(lines.goods, user, asked), page, limit),
)
serveUser(FamilyShopManageApi.getManageServiceList, ({ page, limit, ...asked }, user) =>
  pageOf(withAdverts(recordsOf(lines.services, user, asked), '到家'), page, limit),
)

function setShelf(line: Line, id: string, status: string, user: User) {
  // Only taking down is special for an administrator, and it reaches the offers of all shops. With
  // another status the call goes on like a shop's own.
  if (user.role === 'administrator' && Number(status) === Shelf.off) {
    // An offer that has a state, such as 'review' or 'refused', isn't on sale and can't be taken
    // down by the platform here.
    const onSale = line.offers().filter(({ state }) => !state)
    return takeOffPlatform(user, byId(onSale, id))
  }
  const offer = byId(offersOf(line, user), id)
  // Deleting is stopped only while the offer is in an activity. Other moves, and other deletions,
  // go to moveOnShelf.
  if (Number(status) !== Shelf.deleted || !isInActivity(offer)) return moveOnShelf(offer, status)
  const msg = `“${offer.name}”正在参加活动，请先联系平台退出活动，再删除。`
  // This is a normal answer and not a Refusal: the data carries status 1 and the phone number
  // along with the message.
  return new TopLevel({ msg, data: { status: 1, phone: HOTLINE } })
}

serveUser(ShopManageApi.setShopGoods, ({ goods_id, status }, user) => setShelf(lines.goods, goods_id, status, user))
serveUser(FamilyShopManageApi.setShopService, ({ service_id, status }, user) =>
  setShelf(lines.services, service_id, status, user),
)

// A count of 0 only hides the offers through isEmptied, and a later count above 0 shows them
// again. Nothing is removed, so a count below what a shop already has adds nothing.
lengthControl('shops', 'offers', 'what the shopOwner and the homeProvider sell', (count) => {
  isEmptied = count === 0
  for (const [line, role] of [
    [lines.goods, 'shopOwner'],
    [lines.services, 'homeProvider'],
  ] as const) {
    const own = offersOf(line, sampleUser(role))
    // Copies go through the shop's own offers in turn. Each needs a new id, as offers are looked
    // up by it. The copy is shallow, so nested objects are shared with the original.
    for (let i = own.length; i < count; i++) line.add({ ...own[i % own.length], id: newOfferId() })
  }
})
