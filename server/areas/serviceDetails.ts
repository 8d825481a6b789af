// A home service's own page, and the way from there to its checkout.
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { BusinessStatus } from '@/utils/numberings'
import { pageOf, serve, TopLevel } from '../answers'
import { couponRecord, couponsToTake } from '../records/coupons'
import { serviceDetail, specificationsToChoose } from '../records/serviceDetail'
import { collected, viewed } from '../records/serviceLogs'
import { asGoods, homeServiceRecord, homeServices, listPriceOfService } from '../records/services'
import { homeShops, isTrading } from '../records/shops'
import { byId } from '../region'

/**
 * Handlers find a home service by the id in the request and shape it for its page: details,
 * specifications, coupons, other services to recommend, and whether its shop is trading. They are
 * registered with serve, so the user may be missing and guests get an answer too.
 */
const serviceOf = (id: string) => byId(homeServices(), id)

serve(FamilyShopApi.getServiceDetailInfo, ({ service_id, lng, lat }, user) => {
  const service = serviceOf(service_id)
  // Only a known user has a log of viewed services to add to.
  if (user) viewed.add(user, service)
  return { ...serviceDetail(service, user, lng, lat), is_collect: collected.flag(user, service) }
})

// Customers choose one of the specifications, the shop those that a coupon is for.
serve(FamilyShopApi.getServiceDetailSpecInfo, ({ service_id }) => {
  const choice = specificationsToChoose(serviceOf(service_id))
  return { ...choice, spec_goods_info: choice.spec_list.map((one) => ({ ...one, service_id: Number(service_id) })) }
})

serve(FamilyShopApi.getGoodsCouponList, ({ service_id }, user) => {
  // Coupons are worked out for goods, so the service is put into that shape first.
  const list = couponsToTake(asGoods(serviceOf(service_id)), user).map((coupon) => couponRecord(coupon, user))
  return new TopLevel({ list })
})

const RECOMMENDED = 24

serve(FamilyShopApi.serviceInfoCollectionGoodsList, ({ page, limit }, user) => {
  // toSorted sorts a copy, so the array that homeServices returned keeps its order.
  const best = homeServices().toSorted((a, b) => b.sold - a.sold)
  // The cut comes before paging: with a limit of 10, the third page holds at most 4 rows. This
  // request brings no position, hence the two undefined arguments.
  const rows = best.slice(0, RECOMMENDED).map((service) => ({
    ...homeServiceRecord(service, undefined, undefined, user),
    market_price: listPriceOfService(service),
  }))
  return pageOf(rows, page, limit)
})

serve(FamilyShopApi.getShopIsBusiness, ({ shop_id }) => ({
  business_status: isTrading(byId(homeShops(), shop_id)) ? BusinessStatus.open : BusinessStatus.paused,
}))
