import type { ParamsOf, RouteName } from '@/router/routes'
import { HouseRouteKind } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'

/** A link as the server keeps it in banners, grid entries, adverts, push messages and notices. */
export interface JumpRecord {
  /** The kind of target; 0 = none. */
  jump_id?: Id
  /** The target's own id: of the goods, the job, the order, the peer of a chat. */
  detail_id?: Id
  /** 2: the user's platform hasn't opened the target's module. */
  is_jump?: Id
  /** The advert's. */
  id?: Id
  /** Set by whoever shows an advert whose clicks count: 1 a normal one, 2 a fixed one. */
  ad_click_type?: Id
  jump_url?: string
  jump_goods_name?: string
  goods_id?: Id
  activity_type?: Id
  /** 1: the buyer's or customer's side of an order. */
  order_type?: Id
  /** To whom a chat message is addressed. */
  collect_user_id?: Id
  /** 1: the user has a home-services shop already. */
  is_family?: Id
  user_type?: Id
  is_developer?: Id
}

/** The ids whose screen depends on who the user is: see `jumpFlows`. */
export const FLOW_IDS = [83, 91, 92, 93, 94, 124, 141, -1] as const
export const LOGIN_IDS = [...FLOW_IDS, 63, 110, 167, 194]

/** Ids without a route are known, and open nothing. */
type Row = { [Name in RouteName]: [ids: number[], route: Name, ...ParamsOf<Name>] }[RouteName] | [ids: number[]]

/** What each `jump_id` opens, with the parameters that this record gives. */
export function JumpTable(record: JumpRecord): Row[] {
  const { order_type } = record
  const id = record.detail_id ?? ''
  return [
    // Local news
    [[20], 'LocalInformation'],
    [[21, 22], 'LocalInformation', { type: 2 }],
    [[24, 25], 'LocalInformation', { type: 3 }],
    [[23], 'InformationDetail', { id, type: 1 }],
    [[26], 'InformationDetail', { id, type: 3 }],
    [[27, 28], 'LocalInformationVideo'],
    [[29], 'VideoComment', { id }],

    // Second-hand market
    [[30], 'SmHome'],
    [[31, 32], 'SmHome', { goods_type: 1 }],
    [[35], 'SmHome', { goods_type: 2 }],
    [[33, 36], 'SmGoodsDetail', { id }],
    [[219, 220], 'SmPostingDetails', { id }],

    // Carpool
    [[40], 'CarpoolIndex'],
    [[44, 45], 'CarpoolIndex', { type: 1 }],
    [[41, 42], 'CarpoolIndex', { type: 2 }],
    [[50, 51], 'CarpoolIndex', { type: 3 }],
    [[47, 48], 'CarpoolIndex', { type: 4 }],
    [[46], 'CarpoolDetail', { type: 1, id }],
    [[43], 'CarpoolDetail', { type: 2, id }],
    [[52], 'CarpoolDetail', { type: 3, id }],
    [[49], 'CarpoolDetail', { type: 4, id }],
    [[53], 'CarpoolMine'],
    [[54]],

    // Errand delivery
    [[4, 60], 'TakeDeliveryHome'],
    [[61, 194], 'ApplyForResidence'],
    [[62], 'TakeDeliveryMine'],
    [[204], 'TakeDeliveryOrderInfo', { order_id: id }],

    // Recruitment
    [[5, 63], 'AdvertiseIndex'],
    [[64, 65], 'AdvertiseFullTime'],
    [[67, 68], 'AdvertisePartTime'],
    [[66, 75], 'AdvertiseJobDetail', { job_id: id }],
    [[89], 'AdvertiseJobDetail', { job_id: id, type: 2 }],
    [[69], 'AdvertiseJobDetail', { job_id: id, type: 3 }],
    [[86], 'AdvertiseJobDetail', { job_id: id, type: 5 }],
    [[70, 71], 'AdvertiseFindTalent'],
    [[72, 77], 'AdvertiseTalentDetail', { resume_id: id }],
    [[73, 74, 76], 'AdvertiseJobQuick'],
    [[78, 79], 'AdvertiseCompanyZone'],
    [[80], 'AdvertiseCompanyDetail', { company_id: id }],
    [[81, 82], 'AdvertiseJobFair'],
    [[84, 85], 'AdvertiseShop'],
    [[87, 88], 'AdvertiseGeneralZone'],
    [[202], 'AdvertiseInterview'],
    [[207], 'AdvertiseJobManagement'],
    [[210], 'AdvertiseQuickRecruitment'],
    [[215], 'AdvertiseResumeManagement'],
    [[216], 'AdvertiseSelect', { type: 1 }],
    [[222], 'AdvnformationDetail', { id }],

    // Real estate
    [[95], 'HouseHome'],
    [[96, 97], 'HouseTwoHand', { homeType: HouseRouteKind.secondHandHome }],
    [[99, 180], 'HouseLease', { homeType: HouseRouteKind.rental }],
    [[100, 182], 'HouseBusinessProperty', { homeType: HouseRouteKind.commercial }],
    [[101, 184], 'HouseNewBuilt', { homeType: HouseRouteKind.newDevelopment }],
    [[102, 186], 'HouseHirePurchase'],
    [[103, 188], 'HouseBusinessTransfer', { homeType: HouseRouteKind.transfer }],
    [[98], 'HouseInfo', { id, type: HouseRouteKind.secondHandHome }],
    [[181], 'HouseInfo', { id, type: HouseRouteKind.rental }],
    [[183], 'HouseInfo', { id, type: HouseRouteKind.commercial }],
    [[189], 'HouseInfo', { id, type: HouseRouteKind.transfer }],
    [[185], 'HouseNewBuiltInfo', { id }],
    [[190], 'HouseIntermediaryList', { type: 1 }],
    [[192], 'HouseIntermediaryList', { type: 2 }],
    [[191], 'HouseIntermediaryStore', { id }],
    [[193], 'HouseAgentInfo', { id }],
    [[105, 106], 'HouseActive'],
    [[107], 'HouseActiveList', { type: 1 }],
    [[108], 'HouseActiveList', { type: 2 }],
    [[109], 'HouseActiveList', { type: 3 }],
    [[110], 'HouseIntermediaryApply'],
    [[218], 'MyHousing', { userType: record.user_type, is_developer: record.is_developer }],

    // Home services
    [[111], 'ReachHomeIndex'],
    [[123], 'ReachHomeMyServiceShop'],
    [[125], 'ReachHomeHotService', { collection_id: id, navTitle: record.jump_goods_name }],
    [[126], 'ReachHomeServiceDetail', { service_id: id }],
    isOne(order_type) ? [[209], 'ReachHomeServiceOrder', { type: 0 }] : [[209], 'ReachHomeShopOrder', { type: 0 }],

    // Community circle
    [[127], 'GroupIndex'],
    [[128], 'ArticleDetail', { discuss_id: id }],

    // Local e-commerce and live selling
    [[129], 'NewYearHome'],
    [[133, 135], 'LocalECommerceMarket', { goods_type: 1 }],
    [[130, 131], 'LocalECommerceMarket', { goods_type: 2 }],
    [[132, 136, 142], 'LocalECommerceUserShopDetail', { shop_id: id }],
    [[137, 138], 'LiveTeleCast'],
    [[139], 'LocalECommerceLiveUserRoom', { live_id: id }],
    [[143], 'LocalECommerceNormalGood', { collection_id: id, type: 1 }],
    [[144], 'localECommerceGoodDetail', { goods_id: id, activity_type: record.activity_type, source_page_title: '' }],
    [[211], 'LocalECommerceAfterSale', { userStatus: order_type }],
    [[212], 'LocalECommerceSaleOrderDetail', { order_id: id, userStatus: order_type }],
    isOne(order_type) ? [[213], 'LocalECommerceMyOrder', { type: 0 }] : [[213], 'LocalECommerceShopOrder', { type: 0 }],
    isOne(order_type)
      ? [[214], 'LocalECommerceOrderDetail', { order_id: id }]
      : [[214], 'LocalECommerceShopOrderDetail', { order_id: id }],

    // Points, coupons and welfare
    [[145], 'MoxBenefitsIndex'],
    [[147, 196], 'MoreWelfare', { type: 1 }],
    [[146, 195], 'MoreWelfare', { type: 2 }],
    [[148], 'BenefitsRedeem'],
    [[149], 'BenefitsGoodDetail', { goods_id: record.goods_id, exchange_id: id }],
    [[171], 'ActiveWebview', { type: 1 }],
    [[172], 'ActiveWebview', { type: 2 }],
    [[173], 'ActiveWebview', { type: 3 }],
    [[217], 'BenefitsIntegral'],

    // Professional services
    [[150], 'ProfessionalServicesHome'],
    [[158, 159], 'ProfessionalServicesLists', { service_type: 2 }],
    [[152, 155, 156], 'ProfessionalServicesLists', { service_type: 3 }],
    [[153], 'DetailsOfConsultingServices', { service_type: 3, id }],
    [[157], 'ProfessionalServicesDevelopmentDetails', { service_type: 1, id }],
    [[154], 'ProfessionalServicesChooseTheTypeOfStay'],
    [[161, 162], 'ListOfExpertThinkTanks'],
    [[163], 'ProfessionalServicesExpertDetails', { id }],
    [[164, 165]],
    [[198], 'ProfessionalServicesOrderDetails', { type: order_type, order_id: id }],
    [[200], 'NeedOrderInfo', { type: order_type, order_id: id }],

    // Shopkeeper programme
    [[166, 167], 'ApplyShopkeeper'],
    [[318], 'PromotionMakeMoney'],

    // Web pages and the app itself
    [[168], 'Webview', { type: 1, url: record.jump_url }],
    [[169], 'Webview', { type: 2, html_id: id }],
    [[300], 'ContactPlatform'],
    [[15], 'MWToBHome'],
    [[16], 'HomeIndex'],
  ]
}
