import { int, type Id } from './values'

// The pages on the platform's website that stand for the app's own. {…} is a field of the shared object.
const PAGES: Record<number, string> = {
  1: 'Views/LocalInformation/Page/InformationDetail/InformationDetail?&id={id}&type={type}&is_interaction={is_interaction}',
  2: 'Views/VideoComment/VideoComment?id={id}',
  3: 'Views/MoxGroup/Page/ArticleDetail/ArticleDetail?discuss_id={id}',
  4: 'Views/ProfessionalServices/Page/DevelopmentDetails/ProfessionalServicesDevelopmentDetails?id={id}&service_type={service_type}',
  5: 'Views/ProfessionalServices/Page/DetailsOfConsultingServices/DetailsOfConsultingServices?id={id}&service_type={service_type}',
  6: 'Views/ProfessionalServices/Page/ExpertDetails/ExpertDetails?id={id}',
  7: 'Views/SecondhandMarket/Page/GoodsDetail/SmGoodsDetail?id={id}',
  8: 'Views/MoxHouse/Page/HouseInfo/HouseInfo?id={id}&type={type}',
  9: 'Views/MoxHouse/Page/NewBuiltInfo/NewBuiltInfo?id={id}',
  10: 'Views/MoxHouse/Page/HouseHirePurchase/HouseHirePurchase',
  11: 'Views/MoxHouse/Page/IntermediaryStore/HouseIntermediaryStore?id={id}',
  12: 'Views/MoxHouse/Page/AgentInfo/HouseAgentInfo?id={id}',
  13: 'Views/MoxAdvertise/Page/AdvertiseJobDetail/AdvertiseJobDetail?job_id={job_id}&type={type}',
  14: 'Views/MoxAdvertise/Page/AdvertiseCompanyDetail/AdvertiseCompanyDetail?company_id={company_id}',
  15: 'Views/LocalceOrder/Page/GoodDetail/GoodDetail?goods_id={goods_id}&activity_type={good_type}',
  16: 'Views/LocalECommerce/Page/GoodDetail/LocalECommerceRaiseDetail?goods_id={goods_id}&activity_type={good_type}',
  17: 'Views/LocalECommerce/Page/LiveSharePage/LiveUserRoom?live_id={live_id}',
  18: 'Views/LocalECommerceUserShopDetail/Page/UserShopDetail/LocalECommerceUserShopDetail?shop_id={shop_id}',
  19: 'Views/BoxDetail/ServiceDetail/ReachHomeServiceDetail?service_id={service_id}&service_type={service_type}',
  20: 'Views/ReachHome/Page/ReachHomeUserShopDetail/ReachHomeUserShopDetail?shop_id={shop_id}',
  21: 'Views/MoxTakeDelivery/Page/Home/TakeDeliveryHome',
  22: 'Views/Home/Page/Home/Home?platform_id={platform_id}&shopkeeper_id={shopkeeper_id}',
  23: 'Views/Home/Comprehensive/ComprehensiveShare/ComprehensiveShare?log_id={log_id}&user_pic={user_pic}&user_name={user_name}',
}

const ACTIVITY_PAGES: Record<number, string> = {
  1: 'luckyBag',
  2: 'smashingGoldenEggs',
  3: 'bigTurntable',
  4: 'couponSharing',
  5: 'assistance?goods_id={goods_id}&assistance_id={assistance_id}&user_id={user_id}&needHelp={needHelp}',
}

type Ids = Record<string, unknown>

/** A name with "&" or "#" would cut the link, and a "/" would hide the page's name from the app that opens it. */
const encode = (value: unknown) => String(value).replace(/[%&=#?+/]/g, encodeURIComponent)

const fill = (page = '', ids: Ids) => page.replace(/\{(\w+)\}/g, (_, field: string) => encode(ids[field]))

/** Paths of share links, to stand behind the store's `shareBaseLink` or `shareActivityLink`. */
export const SharePaths = {
  getPath: (kind: Id, ids: Ids = {}) => fill(PAGES[int(kind)], ids),
  getActiveH5Path: (kind: Id, ids: Ids = {}) => fill(ACTIVITY_PAGES[int(kind)], ids),
}
