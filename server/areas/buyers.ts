// The buyer's own page.
import { GoodsApi } from '../../src/api/GoodsApi'
import { ShopClassifyApi } from '../../src/api/ShopClassifyApi'
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import { ShopOrFamily } from '../../src/utils/numberings'
import { pageOf, serveUser } from '../answers'
import { countUsable } from '../records/coupons'
import { authorRecord } from '../records/people'
import { followers, goodsShops, shopRecord, shopsOfType, worksAt, type Shop } from '../records/shops'
import { byId } from '../region'
import { sampleUser, type User } from '../region/users'
import { shoppingShares } from './shareLists'

const followedBy = (user: User, shops: Shop[]) => shops.filter(({ id }) => followers.has(user, id))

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

serveUser(GoodsApi.addUserFocusShop, ({ shop_id }, user) => {
  const { id } = byId(goodsShops(), shop_id)
  followers.set(user, id, !followers.has(user, id))
})

/** Who has applied for a shop and has none yet: one waits, one was refused, one still owes the entry fee. */
const applications = new Map<number, object>([
  [sampleUser('carOwner').id, { is_entry: 1, examine_status: 1 }],
  [sampleUser('expert').id, { is_entry: 1, examine_status: 3 }],
  [sampleUser('courier').id, { is_entry: 1, examine_status: 1, is_pay_entry_fee: 1, shop_is_pay_entry_fee: 2 }],
])

serveUser(ShopClassifyApi.shopExamineStatusInfo, (_, user) => {
  const shop = goodsShops().find((one) => worksAt(user, one))
  const isOwner = shop?.owner_id === user.id
  return {
    shop_id: shop?.id,
    is_entry: isOwner ? 1 : 0,
    examine_status: isOwner ? 2 : 0,
    staff_status: shop && !isOwner ? 1 : 2,
    is_pay_entry_fee: 2,
    // 2 would say that a fee is still open.
    shop_is_pay_entry_fee: 1,
    ...applications.get(user.id),
  }
})
