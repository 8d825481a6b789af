// A shop's own page.
import { ChatApi } from '@/api/ChatApi'
import { GoodsApi } from '@/api/GoodsApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { EventStatus } from '@/utils/numberings'
import { pageOf, serve, serveUser, signedIn, TopLevel } from '../answers'
import { photo } from '../pictures/photo'
import { sidesWithShop } from '../records/chatSides'
import { classRecords, isClass } from '../records/classes'
import { couponRecord, couponsOfShop, takeCoupon } from '../records/coupons'
import { evaluationRecord } from '../records/evaluations'
import { goodsOnSale, goodsRecord } from '../records/goods'
import { secondsUntil } from '../records/goodsDetail'
import { jobRecord, openJobs } from '../records/jobs'
import { newestFirst } from '../records/lists'
import { lines, offersOf, workplaceOf } from '../records/offers'
import { entriesOnSale, isApproved, statusOf } from '../records/shopActivities'
import { fansOf, goodsShops, pauses, shopPage, shopRecord, showOf, worksAt, type Shop } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { mayUse } from '../state/rights'
import { lastPaidDay, shopForm } from '../state/sellers'
import { shoppingShares } from './shareLists'

/**
 * Answers what a shop's page asks for: its details, classes, goods, activities, jobs, evaluations,
 * coupons and the two sides of a chat. Most handlers take a shop id, resolve it among goodsShops()
 * and narrow the region's data to that shop. The user may be absent in those that need no sign-in,
 * and is handed on so that the records can suit whoever is looking. pageRecord builds what any
 * visitor gets, and ownRecord lays over it what the shop's own people see.
 */
const shopOf = (id: string | number) => byId(goodsShops(), id)
const goodsOf = (shop: Shop) => goodsOnSale().filter(({ shop_id }) => shop_id === shop.id)
/**
 * Looks among all goods, unlike goodsOf, so an evaluation or a chat about something no longer on
 * sale still finds its shop.
 */
const sellerOf = (goods_id: string | number) => shopOf(byId(region.goods, goods_id).shop_id)

// Type 2 asks for the user's own shop.
serve(GoodsApi.getShopDetailInfo, ({ shop_id, type }, user) =>
  Number(type) === 2 ? ownRecord(signedIn(user)) : pageRecord(shopOf(shop_id), user),
)

/** As its owner has shown them to the platform. */
const licencesOf = ({ owner_id }: Shop) => shopForm('shops', byId(region.people, owner_id))?.license_pic?.split(',')

/** A shop as its page shows it. */
function pageRecord(shop: Shop, user?: User) {
  // Later spreads replace earlier ones, so shopPage wins over shopRecord. The Set keeps a title
  // once when several running activities share it. images leaves out the first photo: three photos
  // give two pictures, a single one gives an empty list.
  return {
    ...shopRecord(shop),
    ...shopPage(shop, user),
    live_id: showOf(shop)?.id ?? 0,
    degree_heat_num: fansOf(shop),
    activity_list: [...new Set(activitiesOf(shop, user).map(({ activity_name }) => activity_name))],
    images: shop.photos.slice(1).map((name) => photo(name, shop.id)),
    qualification: licencesOf(shop),
  }
}

/** The same with what only those who work there see. */
function ownRecord(user: User) {
  // The shop comes from where the user works, so a shop_id sent along with type 2 plays no part.
  // activity_num counts activities, not names: two with the same title give 2 here but one entry
  // in activity_list. The pause fields come last, with 0 and an empty text for a shop that is not
  // paused.
  const shop = workplaceOf(lines.goods, user)
  return {
    ...pageRecord(shop, user),
    entry_type: shop.kind === 'market' ? 2 : 1,
    entry_fee_expire_time: lastPaidDay(shop.owner_id),
    goods_num: offersOf(lines.goods, user).length,
    activity_num: activitiesOf(shop, user).length,
    share_num: shoppingShares.count(shop),
    license_pic: licencesOf(shop),
    ...(pauses.get(shop.id) ?? { suspend_business_reason: 0, suspend_business_content: '' }),
  }
}

serve(ShopClassifyApi.getShopLevel1, ({ shop_id }) => {
  const classes = goodsOf(shopOf(shop_id)).map((goods) => goods.class)
  return new TopLevel({ list: classRecords(classes, 'goods_classify_1_id') })
})

serve(GoodsApi.getGoodsList, ({ page, limit, shop_id, goods_classify_1_id, keywords = '' }, user) => {
  // Every name includes the empty string, so a missing keyword, or one of spaces only, filters
  // nothing out.
  const rows = goodsOf(shopOf(shop_id))
    .filter((goods) => isClass(goods.class, goods_classify_1_id) && goods.name.includes(keywords.trim()))
    .map((goods) => goodsRecord(goods, user))
  return pageOf(rows, page, limit)
})

/**
 * The functions named here are declared further down; being function declarations, they are
 * hoisted and already usable when this map is built.
 */
const tabs = new Map<string, (shop: Shop, user?: User) => object[]>([
  ['2', activitiesOf],
  ['3', jobsOf],
  ['4', evaluationsOf],
])

serve(GoodsApi.getHomepageBottomList, ({ page, limit, shop_id, type }, user) =>
  pageOf(tabs.get(type)?.(shopOf(shop_id), user) ?? [], page, limit),
)

/** Those that are running, with the goods that this shop has in them. */
function activitiesOf(shop: Shop, user?: User) {
  // An activity must be approved and running and hold something that this shop has on sale. The
  // last condition is tested after the mapping, once goods_list is known. user_auth is 1 for
  // people who work at the shop and 2 for everyone else, including visitors who are not signed in.
  return region.shopActivities
    .filter((activity) => isApproved(activity) && statusOf(activity) === EventStatus.running)
    .map((activity) => ({
      id: activity.id,
      shop_id: shop.id,
      activity_name: activity.title,
      expire_time: secondsUntil(activity.end_at),
      goods_list: entriesOnSale(shop, activity).map(({ goods_id }) => goodsRecord(byId(region.goods, goods_id), user)),
      user_auth: worksAt(user, shop) ? 1 : 2,
    }))
    .filter(({ goods_list }) => goods_list.length)
}

function jobsOf(shop: Shop) {
  return openJobs()
    .filter(({ shop_id }) => shop_id === shop.id)
    .map(jobRecord)
}

function evaluationsOf(shop: Shop, user?: User) {
  // Shops are compared by identity, so the argument has to be the very object that goodsShops()
  // yields; a copy would match no evaluation.
  const reviews = region.goodsReviews.filter(({ goods_id }) => sellerOf(goods_id) === shop)
  // Worked out once, as it depends on the user and the shop and not on the single evaluation. It
  // asks for the right to the same operation that sends a reply.
  const user_auth = mayUse(ShopManageApi.addShopEvaluateReply, shop, user) ? 1 : 2
  return newestFirst(reviews).map((review) => ({ ...evaluationRecord(review), user_auth }))
}

serve(
  GoodsApi.getShopAllCouponList,
  ({ shop_id }, user) =>
    new TopLevel({ list: couponsOfShop(shopOf(shop_id).id, user).map((one) => couponRecord(one, user)) }),
)

serveUser(GoodsApi.addUserGetCoupon, ({ coupon_id }, user) => {
  // takeCoupon throws when the user already has the coupon or none are left, so the message of
  // success is reached only after it was really taken.
  const user_coupon_id = takeCoupon(user, byId(region.coupons, coupon_id))
  return new TopLevel({ msg: '领取成功', data: { user_coupon_id } })
})

// Type 1 asks about goods, type 2 about the shop. Its owner answers.
serveUser(ChatApi.getShopChatInfo, ({ type, goods_id, shop_id }, user) => {
  // For type 1 the goods decide the shop and shop_id is ignored; for any other type it is the
  // other way round.
  const shop = Number(type) === 1 ? sellerOf(goods_id) : shopOf(shop_id)
  return sidesWithShop(user, shop)
})
