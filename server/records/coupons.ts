import { CouponCondition, CouponRange, CouponStatus, CouponType, ShopOrFamily } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { centsOf, yuanText } from '../money'
import { note } from '../notes'
import { spendPoints } from '../state/points'
import { byId, dayText, region, timeOf, timeText, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'
import { followers } from './followers'
import { specIdOf } from './specifications'

export type Coupon = Fact<'coupons'>

/** Someone's own copy of a coupon or voucher. */
export interface Copy {
  user_coupon_id: number
  user_id: number
  /** Who had it first. A gift changes its owner, but earns nobody a second one. */
  taker_id: number
  coupon: Coupon
  /** An order has taken it. */
  isSpent?: boolean
}

const FIRST_ID = 9501
const copies: Copy[] = []

/** All that a user has ever held. */
export const copiesOf = (user?: User) => copies.filter(({ user_id }) => user_id === user?.id)

/** What no order has taken, expired or not. */
export const walletOf = (user?: User) => copiesOf(user).filter(({ isSpent }) => !isSpent)

/** Whoever holds them. */
export const copiesTakenOf = (coupon: Coupon) => copies.filter((copy) => copy.coupon === coupon)

export function giveCoupon(user: User, coupon: Coupon) {
  const user_coupon_id = FIRST_ID + copies.length
  copies.push({ user_coupon_id, user_id: user.id, taker_id: user.id, coupon })
  return user_coupon_id
}

export const hasHad = (user: User | undefined, coupon: Coupon) =>
  !!user && copies.some((copy) => copy.coupon === coupon && [copy.user_id, copy.taker_id].includes(user.id))

export const isOver = ({ end_at }: Coupon) => timeOf(end_at) <= now()

/** Its `CouponStatus`. */
export const statusOf = ({ coupon, isSpent }: Copy) =>
  isSpent ? CouponStatus.used : isOver(coupon) ? CouponStatus.expired : CouponStatus.usable

const ofBuyer = (coupon: Coupon) => giveCoupon(sampleUser('buyer'), coupon)
for (const id of [2502, 2509, 2512, 2506, 2527, 2515, 2524]) ofBuyer(byId(region.coupons, id))
copies[3].isSpent = true
// Of each that was over before today, the buyer has used three and missed one. `isOver` would ask for the time, which a
// test may still want to set.
const past = region.coupons.filter(({ end_at }) => end_at.startsWith('-'))
for (const isSpent of [true, false, true, true])
  for (const coupon of past) copies[ofBuyer(coupon) - FIRST_ID].isSpent = isSpent

// Good for whatever is done at home.
ofBuyer(byId(region.coupons, 2568))

note('shops', "The buyer's coupons", 'are of every kind: usable, expired, and pages of used ones')

/** The first and the last moment at which it can be taken. */
export const takingTimeOf = ({ start_at, end_at, take_start_at = start_at, take_end_at = end_at }: Coupon) =>
  [take_start_at, take_end_at].map(timeOf)

/** Whether buyers see it: the platform has approved it, it isn't one that shops have yet to join, and it is for something. */
const isOpen = ({ state, shop_id, shop_share, goods_ids }: Coupon) =>
  !state && (!!shop_id || shop_share === undefined) && goods_ids?.length !== 0

/** Why nobody gets it now. */
function obstacleOf(coupon: Coupon) {
  const [start, end] = takingTimeOf(coupon)
  if (!isOpen(coupon)) return '优惠券已下架'
  if (end <= now()) return '优惠券已过期'
  if (now() < start) return `${timeText(start)}开始领取`
  if (coupon.taken >= coupon.total) return '来晚了，优惠券已被领完'
}

export const isVoucher = ({ kind }: Coupon) => kind === 'voucher'

export const isOnOffer = (coupon: Coupon) => !isVoucher(coupon) && !obstacleOf(coupon)
export const isVoucherOnSale = (coupon: Coupon) => isVoucher(coupon) && !obstacleOf(coupon)

export function takeCoupon(user: User, coupon: Coupon) {
  if (isVoucher(coupon)) throw new Refusal(2000, '代金券需要购买')
  const obstacle = hasHad(user, coupon) ? '您已经领过这张券了' : obstacleOf(coupon)
  if (obstacle) throw new Refusal(2000, obstacle)
  if (coupon.points) spendPoints(user, coupon.points, `兑换优惠券“${coupon.title}”`)
  coupon.taken++
  return giveCoupon(user, coupon)
}

/**
 * What a shop gives to a user, also what has run out or is still to come. What costs points or a first follow, only the
 * benefits offer: they ask before.
 */
export const couponsOfShop = (id: number, user?: User) =>
  region.coupons.filter(
    (coupon) =>
      coupon.shop_id === id &&
      !isVoucher(coupon) &&
      !coupon.points &&
      (!coupon.follow || followers.has(user, id)) &&
      isOpen(coupon) &&
      takingTimeOf(coupon)[1] > now(),
  )

/** Without a specification, whether it is for any of the goods'. */
export function appliesTo({ classes, goods_ids }: Coupon, goods: Fact<'goods'>, specId?: number) {
  const specIds = specId ? [specId] : goods.specifications?.map((_, i) => specIdOf(goods, i))
  const ids = [goods.id, ...(specIds ?? [])]
  return (classes?.includes(goods.class) ?? true) && (goods_ids?.some((id) => ids.includes(id)) ?? true)
}

/** Only those for these goods that the user can still take. */
export const couponsToTake = (goods: Fact<'goods'>, user?: User) =>
  couponsOfShop(goods.shop_id, user).filter(
    (coupon) => appliesTo(coupon, goods) && isOnOffer(coupon) && !hasHad(user, coupon),
  )

/** Those that can be taken now, as the chips on a card: "满20减3". */
export const couponTexts = (coupons: Coupon[]) =>
  coupons.filter(isOnOffer).map(({ min_spend, min_items, amount, discount }) => {
    const condition = min_items ? `${min_items}件` : `满${min_spend}`
    return condition + (discount ? `享${discount}折` : `减${amount}`)
  })

const dayOf = (relative: string) => dayText(timeOf(relative))

/** For what it can be used: a `ShopOrFamily`. */
export function lineOf({ shop_id, use_in }: Coupon) {
  const isForHome = shop_id ? byId(region.shops, shop_id).kind === 'home' : use_in === '到家'
  return isForHome ? ShopOrFamily.homeServices : ShopOrFamily.shops
}

export function couponRecord(coupon: Coupon, user?: User) {
  // A voucher of one shop is limited too: one that is sold as good for everything must hold in every shop.
  const isLimited = coupon.classes || (isVoucher(coupon) && coupon.shop_id)
  return {
    id: coupon.id,
    coupon_id: coupon.id,
    coupon_title: coupon.title,
    coupon_type: coupon.discount ? CouponType.discount : CouponType.amountOff,
    coupon_money: String(coupon.discount ?? coupon.amount),
    condition_type: coupon.min_items ? CouponCondition.count : CouponCondition.amount,
    condition_money: String(coupon.min_spend ?? 0),
    condition_num: coupon.min_items ?? 0,
    use_start_time: dayOf(coupon.start_at),
    use_end_time: dayOf(coupon.end_at),
    use_time: `${dayOf(coupon.start_at)} 至 ${dayOf(coupon.end_at)}`,
    cash_coupon_price: coupon.price === undefined ? undefined : yuanText(centsOf(coupon.price)),
    is_receive: hasHad(user, coupon) ? 1 : 2,
    shop_or_family: lineOf(coupon),
    coupon_range_type: coupon.goods_ids ? CouponRange.goods : isLimited ? CouponRange.classes : CouponRange.all,
  }
}

/** How many of each kind the user can still use, in one line (a `ShopOrFamily`) or in all. */
export function countUsable(user: User, line?: number) {
  const valid = walletOf(user).filter(({ coupon }) => !isOver(coupon) && (!line || lineOf(coupon) === line))
  const vouchers = valid.filter(({ coupon }) => coupon.kind === 'voucher').length
  return { coupons: valid.length - vouchers, vouchers }
}
