import { isOpenModule, type Switches } from '@/components/modules/ModuleHelpers'
import { t } from '@/i18n'
import type { RouteName, RouteTable } from '@/router/routes'
import { ModuleType, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'

export interface UserProfile {
  user_id: Id
  user_name: string
  user_pic: string
  /** 1 certified, 2 not. */
  is_auth: Id
  user_wallet_money: Id
  user_integral: Id
  cash_coupon_count: Id
  coupon_count: Id
  is_shop: Id
  is_shop_staff: Id
  is_family_shop: Id
  is_family_staff: Id
  is_car: Id
  is_clerk: Id
  is_service: Id
  job_is_firm: Id
  /** As whom they deal with homes: 1 a private person, 2 an agent, 3 an agency. */
  agent_identity: Id
  shopkeeper_examine_status: Id
}

export interface Target {
  routerName: RouteName
  parmas?: object
  /** What opens instead once the line has closed: what was bought there can still be seen. */
  orders?: RouteName
}

export interface MenuEntry extends Target {
  title: string
  icon: string
  iconStyle: { width: number; height: number }
  /** The line whose switch must be on. */
  MODULE_TYPE?: number
  /** Whether the user's roles allow it. */
  isShow?: boolean
  num?: Id
}

/** What the centre has been told. Any of it may be missing. */
interface Known {
  userInfo: Partial<UserProfile>
  switches: Switches
  is_start_broke_news?: Id
  job_activity_num?: Id
}

export const isShopkeeper = (userInfo: Partial<UserProfile>) =>
  int(userInfo.shopkeeper_examine_status) === Review.approved

export const APPLY_SHOPKEEPER: Target = { routerName: 'ApplyShopkeeper' }

const entry = <Name extends RouteName>(
  title: string,
  icon: string,
  routerName: Name,
  more?: Partial<MenuEntry> & { parmas?: RouteTable[Name] },
): MenuEntry => ({
  title,
  icon: `/home/Mine/${icon}.png`,
  iconStyle: { width: 60, height: 60 },
  routerName,
  ...more,
})
const of = <Params extends object>(MODULE_TYPE: number, parmas?: Params) => ({ MODULE_TYPE, parmas })
const sized = (width: number, height: number) => ({ iconStyle: { width, height } })
const when = (...flags: unknown[]) => ({ isShow: flags.some(isOne) })

/** The groups that this user sees on this platform, each with its entries. */
export function menusOf({ userInfo: user, switches, is_start_broke_news, job_activity_num }: Known) {
  const { shops, homeServices, errands, professional, secondHand, houses, circle, jobs, carpool, news } = ModuleType
  const seeker = { isShow: !isOne(user.job_is_firm) }
  // prettier-ignore
  const groups = [
    { title: '我的订单', columns: 4, entries: [
      entry(t('Eorder'), 'order_icon_1', 'LocalECommerceMine', { orders: 'LocalECommerceMyOrder', ...sized(46, 46) }),
      entry(t('HomeOrder'), 'order_icon_2', 'ReachHomeIndex', { parmas: { type: 4 }, orders: 'ReachHomeServiceOrder', ...sized(52, 50) }),
      entry(t('deliveryOrder'), 'order_icon_3', 'TakeDeliveryMine', { orders: 'TakeDeliveryMyOrder', ...sized(56, 46) }),
      entry(t('professionalServices'), 'order_icon_5', 'ProfessionalServicesMine', { orders: 'ProfessionalServicesMyOrder', ...sized(48, 48) }),
    ] },
    { title: '我的发布', columns: 4, entries: [
      entry(t('fleaMarket'), 'public_icon_1', 'SmMyRelase', of(secondHand)),
      entry(t('OvaniDelivery'), 'public_icon_3', 'TakeDeliveryMyOrder', of(errands, { type: 2, order_status: 0 })),
      entry(t('propertyInformation'), 'public_icon_5', 'MyHousing', of(houses, { is_developer: 1, userType: user.agent_identity })),
      entry(t('OvaniCircles'), 'public_icon_6', 'MyTidings', of(circle)),
    ] },
    { title: '我的求职', columns: 5, entries: [
      entry(t('ReceivedInterview'), 'advertise_1', 'AdvertiseInterview', { ...of(jobs), ...seeker }),
      entry(t('myResume'), 'advertise_2', 'AdvertiseMyResume', { ...of(jobs), ...seeker }),
      entry(t('myCollect'), 'advertise_3', 'AdvertiseJobCollect', { ...of(jobs), ...seeker }),
      entry(t('browerLog'), 'advertise_4', 'AdvertisePositionView', { ...of(jobs), ...seeker }),
      entry(t('deliveryRecord'), 'advertise_5', 'AdvertiseHistory', { ...of(jobs), ...seeker }),
    ] },
    { title: '我的工作平台', columns: 5, entries: [
      entry(t('StoreManagement'), 'platform_1', 'LocalECommerceMyShop', { ...of(shops), ...when(user.is_shop, user.is_shop_staff) }),
      entry(t('reachHome'), 'platform_2', 'ReachHomeMyServiceShop', { ...of(homeServices), ...when(user.is_family_shop, user.is_family_staff) }),
      entry(t('OvaniCarpools'), 'platform_3', 'CarpoolMine', { ...of(carpool), ...when(user.is_car) }),
      entry(t('OvaniDelivery'), 'platform_4', 'TakeDeliveryMine', { ...of(errands), ...when(user.is_clerk) }),
      entry(t('professionalServices'), 'platform_5', 'ProfessionalServicesMine', { ...of(professional), ...when(user.is_service) }),
      entry(t('RecruitmentManagement'), 'platform_6', 'AdvertiseMine', { ...of(jobs), ...when(user.job_is_firm) }),
      entry(t('IntermediaryManagement'), 'platform_7', 'HouseMine', { ...of(houses), isShow: int(user.agent_identity) > 1 }),
      entry(t('ShopkeeperCenter'), 'more_4', 'ShopkeeperCenter', { isShow: isShopkeeper(user) }),
    ] },
    { title: '', columns: 5, entries: [
      entry(t('ShopkeeperRecruitment'), 'more_1', 'ApplyShopkeeper', { isShow: !isShopkeeper(user) }),
      entry(t('share'), 'more_2', 'ComprehensiveShare'),
      entry(t('aboutUs'), 'more_3', 'AboutUs'),
      entry(t('Feedback'), 'more_5', 'Feedback'),
      entry(t('contactUs'), 'more_6', 'ContactPlatform'),
      entry(t('brokeNews'), 'more_7', 'BrokeNews', { ...of(news), ...when(is_start_broke_news) }),
      entry(t('helpCenter'), 'more_8', 'HelpCenter'),
      entry(t('PromotionMakeMoney'), 'promontion', 'PromotionMakeMoney', { num: job_activity_num }),
    ] },
  ]
  const isOffered = ({ isShow = true, MODULE_TYPE }: MenuEntry) => isShow && isOpenModule(MODULE_TYPE, switches)
  return groups
    .map((group) => ({ ...group, entries: group.entries.filter(isOffered) }))
    .filter(({ entries }) => entries.length)
}
