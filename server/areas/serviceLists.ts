// Home services and their shops near the user, and the collections that the platform has made of the services.
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { pageOf, serve } from '../answers'
import { withAdverts } from '../records/adverts'
import { isOneOf } from '../records/classes'
import { homeShopRecord, homeShopsOfType } from '../records/homeShops'
import { hasWords, lowestFirst, nearestFirst } from '../records/lists'
import { serviceCollections } from '../records/serviceCollections'
import { homeServiceRecord, homeServices, inOrder, sellerOf, type HomeService } from '../records/services'
import type { Shop } from '../records/shops'
import { byId } from '../region'

/**
 * A request's order code picks a sorting function from a map, one map for shops and one for
 * services, and the position travels along for sorting by distance. The lists take the same path:
 * choose the records, sort them, turn them into rows, add adverts where the list has them, and cut
 * out the page last.
 */
type Place = [lng: string, lat: string]

/**
 * lowestFirst sorts upwards, so a minus sign puts the highest first: scores of 4.8 and 4.2 become
 * -4.8 and -4.2, and 4.8 leads.
 */
const shopOrders = new Map<string, (shops: Shop[], ...place: Place) => Shop[]>([
  ['1', (shops) => lowestFirst(shops, ({ score }) => -score)],
  ['2', (shops) => lowestFirst(shops, ({ score }) => score)],
  ['3', (shops, ...place) => nearestFirst(shops, (shop) => shop, ...place)],
  ['4', (shops) => lowestFirst(shops, ({ sales }) => -sales)],
])

serve(FamilyShopApi.getNearbyShopList, ({ page, limit, order, entry_type, lng, lat }, user) => {
  const shops = homeShopsOfType(entry_type)
  // An order that the map doesn't know skips the call, and the shops stay as homeShopsOfType gave
  // them.
  const rows = (shopOrders.get(order)?.(shops, lng, lat) ?? shops).map((shop) => homeShopRecord(shop, lng, lat, user))
  // Adverts go into the complete list before it is paged, so paging counts them like other rows.
  return pageOf(withAdverts(rows, '到家'), page, limit)
})

const mostBooked = (services: HomeService[]) => lowestFirst(services, ({ sold }) => -sold)

/**
 * Distance and score are those of the shop that sells the service, since sellerOf is asked for
 * both.
 */
const serviceOrders = new Map<string, (services: HomeService[], ...place: Place) => HomeService[]>([
  ['1', mostBooked],
  ['2', (services, ...place) => nearestFirst(services, sellerOf, ...place)],
  ['3', (services) => lowestFirst(services, (service) => -sellerOf(service).score)],
])

const found = (services: HomeService[], words?: string) =>
  services.filter(({ name, label }) => hasWords([name, label], words))

serve(FamilyShopApi.getServiceList, ({ page, limit, order, classify_id, keywords, lng, lat }, user) => {
  const services = found(homeServices(), keywords).filter(({ classes }) => isOneOf(classes, classify_id))
  // As with shops, an unknown order leaves the services in the order they were found.
  const sorted = serviceOrders.get(order)?.(services, lng, lat) ?? services
  const rows = sorted.map((service) => homeServiceRecord(service, lng, lat, user))
  return pageOf(withAdverts(rows, '到家'), page, limit)
})

serve(FamilyShopApi.getHotServiceList, ({ page, limit, lng, lat }, user) => {
  const rows = mostBooked(homeServices()).map((service) => homeServiceRecord(service, lng, lat, user))
  return pageOf(withAdverts(rows, '到家'), page, limit)
})

serve(FamilyShopApi.getGoodsCollectionList, (asked, user) => {
  const { page, limit, collection_id, order_type, keywords, lng, lat } = asked
  // The collection's own test, holds, is handed to filter by itself, so it must not depend on
  // `this`.
  const { name, holds } = byId(serviceCollections, collection_id)
  const rows = inOrder(found(homeServices().filter(holds), keywords), order_type, lng, lat).map((service) =>
    homeServiceRecord(service, lng, lat, user),
  )
  // The answer names its rows differently and adds the collection's name, so list and count are
  // taken out of the page first.
  const { list, count } = pageOf(rows, page, limit).inData
  return { collection_goods_list: list, count, collection_name: name }
})
