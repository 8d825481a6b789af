import { cartOf, countInCart } from '../cart'
import { now } from '../clock'
import { centsOf } from '../money'
import { emblem, photo } from '../pictures/photo'
import { byId, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'
import { appliesTo, couponsOfShop, couponTexts } from './coupons'
import { lotteryGoodsIds } from './lotteries'
import { specNameOf } from './specifications'

type Goods = Fact<'goods'>

const ACTIVITY_TYPES: Record<string, number> = { presale: 1, seckill: 2, promotion: 3, crowdfunding: 4 }
const WARES_TYPES: Record<string, number> = { groupBuy: 3, helpPrice: 4 }

/** The `wares_type` by which their shop knows such goods. */
export const CROWDFUNDED = 2

/** Goods that never cost more still have a list price, unless their shop has left it empty: then it is 0. */
const listPriceOf = ({ price, former_price }: Goods) => former_price ?? Math.ceil(price * 1.1)

/** How goods reach their buyer. */
export const Way = { delivered: 1, store: 2, wechat: 4 } as const
export const EITHER_WAY = '1,2'

export function kindOf({ way, uses }: Goods) {
  if (way) return way === 'either' ? EITHER_WAY : Way.wechat
  return uses ? Way.store : Way.delivered
}

/** What buyers see: neither in review nor off the shelf, and what is crowdfunded only in its activity. */
export const goodsOnSale = () =>
  region.goods.filter(({ state, wares_type, activity }) => !state && (wares_type !== CROWDFUNDED || activity))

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
    goods_stock: goods.stock,
    total_sales_num: goods.sold,
    goods_type: kindOf(goods),
    goods_spec: specifications ? 2 : 1,
    wares_type: WARES_TYPES[goods.activity?.kind ?? ''] ?? 1,
    write_off_max_num: uses ?? 0,
    is_write_off_activity_goods: lotteryGoodsIds.includes(id) ? 1 : 2,
    limit_buy_num: goods.limit ?? 0,
    is_end: 2,
    status: goods.state ? 2 : 1,
    is_ad: 2,
    coupon_list: couponTexts(couponsOfShop(goods.shop_id).filter((coupon) => appliesTo(coupon, goods))),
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

/** Those of the town are the goods' own with two more digits; what shops change later keeps its id. */
export const specIdOf = ({ id, specifications = [] }: Goods, index: number) =>
  specifications[index].id ?? id * 100 + index + 1

/** What buyers can choose from. An activity takes the same sum off each. */
export const specificationsOf = (goods: Goods) =>
  (goods.specifications ?? []).flatMap((one, index) => {
    const spec_name = specNameOf(goods.shop_id, one)
    if (spec_name === undefined) return []
    const surcharge = centsOf(one.price) - centsOf(goods.price)
    return {
      goods_spec_id: specIdOf(goods, index),
      spec_name,
      spec_pic: one.photo ? photo(one.photo, goods.id) : coverOf(goods),
      goods_price: String((surcharge + centsOf(priceOf(goods))) / 100),
      market_price: String(one.former_price ?? (surcharge + centsOf(listPriceOf(goods))) / 100),
      goods_stock: one.stock,
    }
  })

/** What goods and home services have in common. */
type Offer = Pick<Goods, 'price' | 'sold' | 'activity'>

/** An activity's price is shown from its announcement to its end. */
export const priceOf = (offer: Offer) => (activityOf(offer).activity_type && offer.activity?.price) || offer.price

export const isReduced = (goods: Goods) => priceOf(goods) < (goods.former_price ?? goods.price)

export function activityOf({ activity, sold }: Offer) {
  const activity_type = ACTIVITY_TYPES[activity?.kind ?? '']
  if (!activity_type || !activity?.start_at || !activity.end_at || timeOf(activity.end_at) <= now())
    return { activity_type: 0 }
  const isRunning = timeOf(activity.start_at) <= now()
  return {
    activity_type,
    is_start: isRunning ? 1 : 2,
    surplus_time: Math.ceil((timeOf(isRunning ? activity.end_at : activity.start_at) - now()) / 1000),
    progress: activity.goal && Math.floor(((activity.raised ?? sold) / activity.goal) * 100),
    support_num: activity.raised && sold,
  }
}
