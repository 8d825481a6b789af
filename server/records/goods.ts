import { EITHER_WAY, GoodsActivity, SellerWaresType, WaresType, Way } from '@/utils/numberings'
import { cartOf, countInCart } from '../state/cart'
import { now } from '../clock'
import { centsOf, sumOf } from '../money'
import { emblem, photo } from '../pictures/photo'
import { byId, dayText, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'
import { appliesTo, couponsOfShop, couponTexts } from './coupons'
import { lotteryGoodsIds } from './lotteries'
import { specIdOf, specNameOf } from './specifications'

export type Goods = Fact<'goods'> & Days

/** What shops may have set for goods that are used there, as their form sends it: days, or empty texts. */
interface Days {
  sales_start_time?: string
  sales_end_time?: string
  use_start_time?: string
  use_end_time?: string
}

/** Copies to the goods what their activity is, and when. */
export const tellActivity = (goods: Goods, { id, kind, title, start_at, end_at }: Fact<'shopActivities'>) =>
  Object.assign(goods.activity!, { id, kind, title, start_at, end_at })

for (const goods of region.goods)
  if (goods.activity?.id) tellActivity(goods, byId(region.shopActivities, goods.activity.id))

/** Its `GoodsActivity`, by the `kind` of an activity. Group buying and friends' help are none. */
export const activityTypeOf = (kind = '') => GoodsActivity[kind as keyof typeof GoodsActivity] ?? GoodsActivity.none

const WARES_TYPES: Record<string, number> = { groupBuy: WaresType.groupBuy, helpPrice: WaresType.assistance }

/** A `SellerWaresType`. */
export const waresTypeOf = ({ wares_type, activity }: Pick<Goods, 'wares_type' | 'activity'>) =>
  wares_type ?? (activity?.kind === 'crowdfunding' ? SellerWaresType.crowdfunded : SellerWaresType.normal)

/** Goods that never cost more still have a list price, unless their shop has left it empty: then it is 0. */
export const listPriceOf = ({ price, former_price }: Goods) => former_price ?? Math.ceil(price * 1.1)

export function kindOf({ way, uses }: Goods) {
  if (way) return way === 'either' ? EITHER_WAY : Way.inWeChat
  return uses ? Way.atStore : Way.delivered
}

/**
 * Neither in review nor off the shelf, nor too early or too late to be bought or used. What is crowdfunded is for sale
 * only in its activity.
 */
export function isForSale(goods: Goods) {
  if (goods.state || (waresTypeOf(goods) === SellerWaresType.crowdfunded && !activityOf(goods).activity_type))
    return false
  if (!goods.uses) return true
  const today = dayText(now())
  const { sales_start_time: first, sales_end_time, use_end_time } = goods
  return (first || today) <= today && [sales_end_time, use_end_time].every((last) => (last || today) >= today)
}

/** What buyers see. */
export const goodsOnSale = () => region.goods.filter(isForSale)

export const coverOf = ({ id, cover, photos }: Pick<Goods, 'id' | 'cover' | 'photos'>) => photo(cover ?? photos[0], id)

/** Goods as every list gives them. With a `user` they tell what of them lies in the cart. */
export function goodsRecord(goods: Goods, user?: User) {
  const { id, specifications, uses, bank_offers = [] } = goods
  const price = priceOf(goods)
  const line = cartOf(user).findLast(({ goods_id }) => goods_id === id)
  return {
    goods_id: id,
    shop_id: goods.shop_id,
    goods_name: goods.name,
    goods_label: goods.label,
    cover_pic: coverOf(goods),
    spec_pic: coverOf(goods),
    goods_price: String(price),
    market_price: String(listPriceOf(goods)),
    goods_stock: stockOf(goods),
    total_sales_num: goods.sold,
    goods_type: kindOf(goods),
    goods_spec: specifications ? 2 : 1,
    wares_type: WARES_TYPES[goods.activity?.kind ?? ''] ?? WaresType.normal,
    write_off_max_num: uses ?? 0,
    is_write_off_activity_goods: lotteryGoodsIds.includes(id) ? 1 : 2,
    limit_buy_num: limitOf(goods).most ?? 0,
    is_end: 2,
    status: isForSale(goods) ? 1 : 2,
    is_ad: 2,
    coupon_list: couponTexts(couponsOfShop(goods.shop_id, user).filter((coupon) => appliesTo(coupon, goods))),
    is_shop_publish: user?.id === byId(region.shops, goods.shop_id).owner_id ? 1 : 2,
    is_bank_activity_goods: bank_offers.length ? 1 : 2,
    bank_activity: bank_offers.map(({ bank, amount }, i) => ({
      bank_name: bank,
      bank_logo: emblem('yen-banknote', i),
      coupon_fee: String(amount),
    })),
    ...activityOf(goods),
    cart_id: line?.cart_id ?? 0,
    cart_num: countInCart(user, id),
  }
}

export const specificationIn = (goods: Goods, id?: number) =>
  goods.specifications?.find((_, index) => specIdOf(goods, index) === id)

/** What buyers can choose from. An activity takes the same sum off each, or has a price for each that takes part. */
export const specificationsOf = (goods: Goods) => {
  const { activity_type } = activityOf(goods)
  const priced = activity_type ? goods.activity?.specifications : undefined
  return (goods.specifications ?? []).flatMap((one, index) => {
    const spec_name = specNameOf(goods.shop_id, one)
    if (spec_name === undefined) return []
    const goods_spec_id = specIdOf(goods, index)
    const own = priced?.find(({ id }) => id === goods_spec_id)
    const surcharge = centsOf(one.price) - centsOf(goods.price)
    const cents = priced ? centsOf(own?.price ?? one.price) : surcharge + centsOf(priceOf(goods))
    return {
      goods_spec_id,
      spec_name,
      spec_pic: one.photo ? photo(one.photo, goods.id) : coverOf(goods),
      goods_price: String(cents / 100),
      market_price: String(one.former_price ?? (surcharge + centsOf(listPriceOf(goods))) / 100),
      goods_stock: Math.min(one.stock, own?.stock ?? Infinity),
      activity_type: priced && !own ? 0 : activity_type,
    }
  })
}

/** What goods and home services have in common. */
type Offer = Pick<Goods, 'price' | 'former_price' | 'sold' | 'activity'>

/** An activity's price is shown from its announcement to its end. */
export const priceOf = (offer: Offer) => termsOf(offer)?.price || offer.price

export const isReduced = (offer: Offer) => priceOf(offer) < (offer.former_price ?? offer.price)

/** How many buyers can still have. */
export function stockOf(goods: Goods) {
  const terms = termsOf(goods)
  return goods.specifications && terms?.specifications
    ? sumOf(specificationsOf(goods), ({ goods_stock }) => goods_stock)
    : Math.min(goods.stock, terms?.stock ?? Infinity)
}

/** How many each buyer may have: in all, or in the activity that says so. */
export function limitOf(goods: Goods) {
  const terms = termsOf(goods)
  return terms?.limit === undefined ? { most: goods.limit } : { most: terms.limit || undefined, activity_id: terms.id }
}

/** How many a buyer must take at least. */
export function leastOf(goods: Goods, specId?: number) {
  const terms = termsOf(goods)
  return (terms?.specifications?.find(({ id }) => id === specId) ?? terms)?.least ?? 0
}

/** Those of the activity that is announced or runs. */
const termsOf = (offer: Offer) => (activityOf(offer).activity_type ? offer.activity : undefined)

/** Until then goods are sold as ever: once it is announced, they wait for its price. */
const ANNOUNCED_BEFORE = 24 * 3_600_000

export function activityOf({ activity, sold }: Offer) {
  const activity_type = activityTypeOf(activity?.kind)
  if (!activity_type || !activity?.start_at || !activity.end_at || timeOf(activity.end_at) <= now())
    return { activity_type: GoodsActivity.none }
  const wait = timeOf(activity.start_at) - now()
  if (wait > ANNOUNCED_BEFORE) return { activity_type: GoodsActivity.none }
  return {
    activity_type,
    is_start: wait <= 0 ? 1 : 2,
    surplus_time: Math.ceil((wait > 0 ? wait : timeOf(activity.end_at) - now()) / 1000),
    progress: activity.goal && Math.floor(((activity.raised ?? activity.sold ?? sold) / activity.goal) * 100),
    support_num: activity.raised && (activity.sold ?? sold),
  }
}
