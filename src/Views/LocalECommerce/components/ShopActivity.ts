import { NavigationService } from '@/router/NavigationService'
import { UserStatus } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'

/** What a shop, or the platform for many shops, sells at a better price for a while. */
export interface ShopActivity {
  id?: Id
  /** In place of a missing `id`. */
  activity_id?: Id
  /** A `GoodsActivity`. */
  activity_type?: Id
  activity_name?: string
  activity_desc?: string
  start_time?: string
  end_time?: string
  /** An `EventStatus`. */
  activity_status?: Id
  /** A `Review`. */
  examine_status?: Id
  /** 1 = the platform has started it. */
  activity_start_type?: Id
  /** How many goods the shop has in it. */
  shop_goods_num?: Id
  /** 1 = the user runs the shop. */
  user_auth?: Id
  shop_id?: Id
}

/** By the `UserStatus` of the line. */
const GOODS_PAGES = new Map([
  [UserStatus.shops, 'LocalECommerceManagementGoods'],
  [UserStatus.homeServices, 'ReachHomeManGoods'],
] as const)

/** Opens the goods of an activity: to be managed, or only to look at. */
export function openActivityGoods({ id, activity_id, user_auth, shop_id }: ShopActivity, type: Id, titleText?: string) {
  const route = GOODS_PAGES.get(int(type) as 7 | 9)
  if (!route) return
  NavigationService.navigate(route, {
    activity_id: int(id) ? id : activity_id,
    user_auth: !isOne(user_auth),
    shop_id,
    titleText,
  })
}
