import { centsOf, yuanText } from '../money'
import { emblem, photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { isLeader, isShopkeeper } from '../state/shopkeepers'
import { activityOf, coverOf, listPriceOf, priceOf, specificationsOf, type Goods } from './goods'
import { commissionOf } from './goodsDetail'
import { distanceText, lowestFirst, nearestFirst } from './lists'
import { specIdOf } from './specifications'

type Offered = 'name' | 'shop_id' | 'classes' | 'label' | 'price' | 'sold' | 'photos'
export type HomeService = Fact<'services'> & Required<Pick<Fact<'services'>, Offered>>

/** What the shops do at their customers' homes, in every state, without what residents ask for. */
export const allHomeServices = () => region.services.filter((one): one is HomeService => one.kind === 'service')

/** What customers find. */
export const homeServices = () => allHomeServices().filter(({ state }) => !state)

export const sellerOf = ({ shop_id }: HomeService) => byId(region.shops, shop_id)

/** What is never counted doesn't run out. */
export const PLENTY = 999

/** In the shape of goods, for what treats both alike. */
export const asGoods = (service: HomeService) =>
  ({
    stock: PLENTY,
    ...service,
    class: service.classes[1],
    specifications: service.specifications?.map((one) => ({ stock: PLENTY, ...one })),
  }) as unknown as Goods

export const serviceSpecifications = (service: HomeService) => specificationsOf(asGoods(service))

export const listPriceOfService = (service: HomeService) => String(listPriceOf(asGoods(service)))

/** The one of this id, as it is kept. */
export const specificationOf = (service: HomeService, id?: number) =>
  service.specifications?.find((_, index) => specIdOf(asGoods(service), index) === id)

/** A home service as a row of a list. Who earns by recommending it sees how much. */
export function homeServiceRecord(service: HomeService, lng?: string, lat?: string, user?: User) {
  const shop = sellerOf(service)
  const { bank_offers = [] } = service
  const price = priceOf(service)
  return {
    id: service.id,
    service_name: service.name,
    goods_label: service.label,
    cover_pic: coverOf(service),
    goods_price: String(price),
    activity_type: activityOf(service).activity_type,
    deal_num: service.sold,
    logo: photo(shop.photos[0], shop.id),
    shop_name: shop.name,
    shop_score: shop.score,
    distance: distanceText(shop, lng, lat) || '',
    is_ad: 2,
    is_bank_activity_goods: bank_offers.length ? 1 : 2,
    bank_activity: bank_offers.map(({ bank, amount }, place) => ({
      bank_name: bank,
      bank_logo: emblem('yen-banknote', place),
      coupon_fee: String(amount),
    })),
    ...(user &&
      isShopkeeper(user) && {
        shopkeeper_profit: yuanText(commissionOf(centsOf(price))),
        shopkeeper_leve: isLeader(user) ? 1 : 2,
      }),
  }
}

/** The cheapest, nearest or most booked first, or last: the platform's `order_type` from 1 to 6. */
export function inOrder(services: HomeService[], order_type: string, lng?: string, lat?: string) {
  const order = Number(order_type)
  if (!order) return services
  const bestFirst =
    order <= 2
      ? lowestFirst(services, priceOf)
      : order <= 4
        ? nearestFirst(services, sellerOf, lng, lat)
        : lowestFirst(services, ({ sold }) => -sold)
  return order % 2 ? bestFirst : bestFirst.toReversed()
}
