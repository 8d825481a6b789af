// The page of a shop for home services, and which of them one follows.
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { pageOf, serve, serveUser, signedIn, TopLevel, type From } from '../answers'
import { photo } from '../pictures/photo'
import { couponRecord, couponsOfShop } from '../records/coupons'
import { evaluationOf } from '../records/evaluations'
import { followers } from '../records/followers'
import { activityOf } from '../records/goods'
import { homeShopRecord, homeShopsOfType, servicesOf } from '../records/homeShops'
import { jobRecord, openJobsOf } from '../records/jobs'
import { newestFirst } from '../records/lists'
import { lines, workplaceOf } from '../records/offers'
import { homeServiceRecord } from '../records/services'
import { nameOf } from '../records/shopActivities'
import { homeShops, pauses, shopPage, shopRecord, type Shop } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { mayUse } from '../state/rights'
import { shopForm } from '../state/sellers'
import { homeShares } from './shareLists'

/**
 * Looks among the shops for home services alone, so the id of another sort of shop finds nothing
 * here.
 */
const shopOf = (id: string) => byId(homeShops(), id)

/**
 * The pictures are kept as one text with commas. Splitting an empty text gives one empty piece,
 * which the filter drops, so the result is an empty list. An owner without such a form yields
 * undefined instead.
 */
const licencesOf = ({ owner_id }: Shop) =>
  shopForm('homeServices', byId(region.people, owner_id))?.qualification_pic?.split(',').filter(Boolean)

// Without an id it is the shop where the user works.
serve(FamilyShopApi.getShopDetailInfo, ({ shop_id, lng, lat }, user) => {
  // The user is needed only when no id is given, because signedIn is not reached otherwise. A
  // guest can thus open a shop by its id.
  const shop = shop_id ? shopOf(shop_id) : workplaceOf(lines.services, signedIn(user))
  const services = servicesOf(shop)
  // Gives one name for each service with a running activity, repeats included. Three services in
  // two activities make an activity_num of 3, while the Set below leaves two names in
  // activity_list.
  const activities = services.flatMap((one) =>
    one.activity && activityOf(one).activity_type ? nameOf(one.activity) : [],
  )
  // Later entries win, so the order of the spreads matters: the fields written here override both
  // records, and a pause overrides them in turn. For a shop without a pause, spreading undefined
  // adds nothing. The first photo is left out of `images`.
  return {
    ...shopRecord(shop, lng, lat),
    ...shopPage(shop, user),
    goods_num: services.length,
    activity_num: activities.length,
    share_num: homeShares.count(shop),
    activity_list: [...new Set(activities)],
    images: shop.photos.slice(1).map((name) => photo(name, shop.id)),
    qualification: licencesOf(shop),
    entry_type: shop.personal ? 2 : 1,
    ...pauses.get(shop.id),
  }
})

/**
 * The keys are the values of `type` that the page sends. evaluationsOf can be named here before
 * its declaration because function declarations are hoisted.
 */
const tabs = new Map<string, (shop: Shop, user: User | undefined, from: From) => object[]>([
  [
    '1',
    (shop, user, { position }) =>
      servicesOf(shop).map((one) => homeServiceRecord(one, String(position?.lng), String(position?.lat), user)),
  ],
  ['3', (shop) => openJobsOf(shop).map(jobRecord)],
  ['4', evaluationsOf],
])

// With an unknown `type` the optional call skips its arguments too, so the answer is an empty page
// and the shop is not even looked up.
serve(FamilyShopApi.getHomepageBottomList, ({ page, limit, shop_id, type }, user, from) =>
  pageOf(tabs.get(type)?.(shopOf(shop_id), user, from) ?? [], page, limit),
)

/**
 * The right to reply depends on shop and user, not on the review, so it is worked out once and put
 * on each row, as 1 for yes and 2 for no.
 */
function evaluationsOf(shop: Shop, user?: User) {
  const user_auth = mayUse(FamilyShopManageApi.addShopEvaluateReply, shop, user) ? 1 : 2
  // Each review takes along the name of its service, which would be lost once the lists are
  // joined. They are joined before sorting, so that the newest leads across services.
  const reviews = servicesOf(shop).flatMap(({ name, reviews = [] }) => reviews.map((review) => ({ ...review, name })))
  return newestFirst(reviews).map((review) => ({ ...evaluationOf(review, review.name), user_auth }))
}

// The id is taken from the shop that was found rather than from the request, so the shop must
// exist before its coupons are read. The list comes whole, without pages.
serve(
  FamilyShopApi.getShopAllCouponList,
  ({ shop_id }, user) =>
    new TopLevel({ list: couponsOfShop(shopOf(shop_id).id, user).map((one) => couponRecord(one, user)) }),
)

// The shops keep the order of homeShopsOfType, not the order in which they were followed. The
// position comes with the request's surroundings, as the page does not send one among its fields.
serveUser(FamilyEntryApi.getMyFocusShopList, ({ page, limit, entry_type }, user, { position }) => {
  const rows = homeShopsOfType(entry_type)
    .filter(({ id }) => followers.has(user, id))
    .map((shop) => homeShopRecord(shop, String(position?.lng), String(position?.lat), user))
  return pageOf(rows, page, limit)
})
