// The buyer's own page.
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { GoodsApi } from '@/api/GoodsApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { ShopOrFamily } from '@/utils/numberings'
import { pageOf, said, serveUser } from '../answers'
import { countUsable } from '../records/coupons'
import { followers } from '../records/followers'
import { authorRecord } from '../records/people'
import { goodsShops, shopRecord, shopsOfType, type Shop } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { shoppingShares } from './shareLists'

/**
 * The result keeps the order of the shops passed in, not the order in which the user followed
 * them.
 */
const followedBy = (user: User, shops: Shop[]) => shops.filter(({ id }) => followers.has(user, id))

// The number of followed shops covers goodsShops alone, while the list below takes the shops of
// whichever entry_type is asked for, so the two can differ.
serveUser(ShopEntryApi.getMyBaseInfo, (_, user) => {
  const { coupons, vouchers } = countUsable(user, ShopOrFamily.shops)
  return {
    ...authorRecord(user.id),
    coupon_num: coupons,
    cash_coupon_num: vouchers,
    share_num: shoppingShares.of(user).length,
    focus_num: followedBy(user, goodsShops()).length,
  }
})

serveUser(ShopEntryApi.getMyFocusShopList, ({ page, limit, entry_type }, user, { position }) => {
  const rows = followedBy(user, shopsOfType(entry_type)).map((shop) =>
    shopRecord(shop, String(position?.lng), String(position?.lat)),
  )
  return pageOf(rows, page, limit)
})

// One operation both follows and unfollows: toggle flips the state, and its result picks the
// message. Both APIs share this handler and the same followers. byId comes first, so the id that
// gets toggled is that of a listed shop.
serveUser([GoodsApi.addUserFocusShop, FamilyShopApi.addUserFocusShop], ({ shop_id }, user) =>
  said(followers.toggle(user, byId(region.shops, shop_id).id) ? '关注成功' : '已取消关注'),
)
