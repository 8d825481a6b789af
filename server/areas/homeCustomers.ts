// The customer's own page of the home services.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopOrFamily } from '@/utils/numberings'
import { serveUser } from '../answers'
import { homeOrdersOf } from '../state/homeOrderBook'
import type { HomeOrderState } from '../state/homeOrders'
import { isAuthOf } from '../state/identity'
import { pointsOf } from '../state/points'
import { countUsable } from '../records/coupons'
import { followers } from '../records/followers'
import { authorRecord } from '../records/people'
import { homeShops } from '../records/shops'
import { homeShares } from './shareLists'

serveUser(FamilyEntryApi.getUserBaseInfo, (_, user) => {
  const { user_name: username, ...author } = authorRecord(user.id)
  return {
    ...author,
    username,
    is_auth: isAuthOf(user),
    coupon_num: countUsable(user, ShopOrFamily.homeServices).coupons,
    user_score: pointsOf(user),
    share_num: homeShares.of(user).length,
    focus_num: homeShops().filter(({ id }) => followers.has(user, id)).length,
  }
})

serveUser(FamilyClassifyApi.getUserCountBaseInfo, (_, user) => {
  const own = homeOrdersOf(user)
  const count = (wanted: HomeOrderState) => own.filter(({ state }) => state === wanted).length
  return {
    un_paid_num: count('unpaid'),
    pending_order_num: count('open'),
    waiting_for_service: count('agreed'),
    in_service_num: count('begun'),
    completed_num: count('done'),
  }
})
