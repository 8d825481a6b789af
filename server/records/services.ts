import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import { activityOf, coverOf, priceOf } from './goods'
import { distanceText } from './lists'

type Offered = 'name' | 'shop_id' | 'classes' | 'label' | 'price' | 'sold' | 'photos'
export type HomeService = Fact<'services'> & Required<Pick<Fact<'services'>, Offered>>

/** What the shops do at their customers' homes, in every state, without what residents ask for. */
export const allHomeServices = () => region.services.filter((one): one is HomeService => one.kind === 'service')

/** What customers find. */
export const homeServices = () => allHomeServices().filter(({ state }) => !state)

/** A home service as a row of a list. */
export function homeServiceRecord(service: HomeService, lng?: string, lat?: string) {
  const shop = byId(region.shops, service.shop_id)
  return {
    id: service.id,
    service_name: service.name,
    goods_label: service.label,
    cover_pic: coverOf(service),
    goods_price: String(priceOf(service)),
    activity_type: activityOf(service).activity_type,
    deal_num: service.sold,
    logo: photo(shop.photos[0], shop.id),
    shop_name: shop.name,
    shop_score: shop.score,
    distance: distanceText(shop, lng, lat) || '',
  }
}
