import { now } from '../clock'
import { lives } from '../state/lives'
import { photo } from '../pictures/photo'
import { region, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { video } from '../videos/video'
import { isClass } from './classes'
import { couponsOfShop, couponTexts } from './coupons'
import { followers } from './followers'
import { distanceText } from './lists'

/** What was uploaded as its video has a path. Its `state` tells why customers don't find it. */
export type Shop = Fact<'shops'> & { video?: { path?: string }; state?: string }

/** Those that sell goods, not home services. */
export const goodsShops = (): Shop[] => region.shops.filter(({ kind }) => kind !== 'home')
/** Only these have a page in the shops' line. */
export const pageIdOf = ({ id }: { id: number }) => (goodsShops().some((shop) => shop.id === id) ? id : 0)
export const homeShops = (): Shop[] => region.shops.filter(({ kind }) => kind === 'home')

export const shopsOfType = (entry_type: string) =>
  region.shops.filter(({ kind }) => kind === (Number(entry_type) === 2 ? 'market' : 'trade'))

export const isInClasses = ({ classes }: Shop, first?: string, second?: string) =>
  isClass(classes[0], first) && isClass(classes[1], second)

export const worksAt = (user: User | undefined, { owner_id, staff_ids = [] }: Shop) =>
  !!user && [owner_id, ...staff_ids].includes(user.id)

/** The shop where a user works, first of all their own. */
export const workplaceIn = (shops: Shop[], user?: User) =>
  shops.find(({ owner_id }) => owner_id === user?.id) ?? shops.find((shop) => worksAt(user, shop))

export const addressOf = ({ district, street, address }: Pick<Shop, 'district' | 'street' | 'address'>) =>
  `澄溪市${district}${street}${address}`

export const fansOf = ({ id, fans }: Shop) => fans + followers.count(id)

export const WEEKDAYS = ['周一', '周二', '周三', '周四', '周五', '周六', '周日']

/** Hours may come in two spans, and name the days: "08:00-12:00 13:00-18:00 周一、周二". */
function isOpenNow({ hours }: Shop) {
  const [day, time] = timeText(now()).split(' ')
  const opens = (daysAgo: number) =>
    !hours.includes('周') || hours.includes(WEEKDAYS.at(new Date(day).getUTCDay() - 1 - daysAgo)!)
  return (hours.match(/\S+-\S+/g) ?? []).some((span) => {
    const [from, to] = span.split('-')
    if (from < to) return opens(0) && from <= time && time < to
    return (opens(0) && from <= time) || (opens(1) && time < to) // past midnight it is still open since yesterday
  })
}

/** Why a shop has stopped its business for now: a reason's number, and for the last one words. */
export const pauses = new Map<number, { suspend_business_reason: number; suspend_business_content: string }>()

/** Whether it takes orders now. */
export const isTrading = (shop: Shop) => !pauses.has(shop.id) && isOpenNow(shop)

const stateText = (shop: Shop) => (pauses.has(shop.id) ? '暂停营业' : isOpenNow(shop) ? '营业中' : '休息中')

/** What the pages of all shops show. */
export const shopPage = (shop: Shop, user?: User) => ({
  desc: shop.about,
  video: shop.video ? (shop.video.path ?? video(shop.id)) : '',
  video_pic: shop.video ? photo(shop.video.photo, shop.id) : '',
  fans_num: fansOf(shop),
  is_focus: followers.flag(user, shop.id),
  address_info: addressOf(shop),
  lng: shop.lng,
  lat: shop.lat,
  phone: shop.phone,
  business_time: shop.hours,
})

/** The show in which it is live now. */
export const showOf = ({ id }: Shop) => lives().find(({ shop_id, state }) => shop_id === id && state === 'onAir')

/** A shop as every list gives it. */
export const shopRecord = (shop: Shop, lng?: string, lat?: string) => ({
  shop_id: shop.id,
  name: shop.name,
  logo: photo(shop.photos[0], shop.id),
  shop_score: shop.score,
  deal_num: shop.sales,
  business_status: stateText(shop),
  live_status: showOf(shop) ? 1 : 2,
  coupon_list: couponTexts(couponsOfShop(shop.id)),
  distance: distanceText(shop, lng, lat) || '',
  is_ad: 2,
})
