// The home of the home services: what is offered near the user, and in which categories.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { pageOf, serve, TopLevel } from '../answers'
import { lengthControl } from '../controls'
import { emblem, photo } from '../pictures/photo'
import { withAdverts } from '../records/adverts'
import { classRecords, classTrees, isClass, isOneOf } from '../records/classes'
import { homeShopRecord, homeShopsOfType, servicesOf } from '../records/homeShops'
import { hasWords, isWithin, lengthen, lowestFirst, setShown } from '../records/lists'
import { serviceCollections } from '../records/serviceCollections'
import { allHomeServices, homeServiceRecord, homeServices, inOrder, sellerOf } from '../records/services'
import { fansOf, homeShops, type Shop } from '../records/shops'
import { region } from '../region'

/**
 * The position in serviceCollections decides where a button lands, as the first four are sliced
 * into one component and the rest into another. Reordering the collections therefore moves buttons
 * between the two. The detail_id is the id of the collection itself.
 */
const BUTTONS = serviceCollections.map(({ id, name, drawing }, place) => ({
  button_name: name,
  button_pic: emblem(drawing, place),
  detail_id: id,
}))

/**
 * The ids count from 1, so 上门服务 is 1 and 个人商家 is 3. Inserting a name in the middle would renumber
 * those after it.
 */
const KINDS = ['上门服务', '企业工商户', '个人商家'].map((nav, place) => ({ id: place + 1, nav }))

serve(FamilyClassifyApi.templateComponent, () => [
  { component_id: 10, component_info: BUTTONS.slice(0, 4) },
  { component_id: 1, component_info: [] },
  { component_id: 2, component_info: BUTTONS.slice(4) },
  { component_id: 1, component_info: [] },
  { component_id: 11, component_info: KINDS },
])

// Categories

const firstNames = classTrees.services.map(({ classify_name }) => classify_name)
/**
 * The test is on the first level, and the names that come back are those of its children. Several
 * matching first levels are joined in the order of the tree.
 */
const secondNames = (first?: string) =>
  classTrees.services
    .filter(({ classify_name }) => isClass(classify_name, first))
    .flatMap(({ children }) => children.map(({ classify_name }) => classify_name))

/** The photo of one of its services. */
const pictureOf = (name: string) => {
  // The second entry of `classes` is the second-level name, so the first service of that class
  // lends its leading photo. A class that no service carries gets the toolbox emblem, and thus
  // there is a picture either way.
  const service = homeServices().find(({ classes }) => classes[1] === name)
  return service ? photo(service.photos[0], service.id) : emblem('toolbox', 0)
}

const RECOMMENDED = ['日常保洁', '家电维修', '管道疏通', '水电安装', '居民搬家', '开锁', '上门做饭', '钟点工']

const listOf = (names: string[], field: string) => new TopLevel({ list: classRecords(names, field) })

serve(FamilyClassifyApi.getServiceFirstClassifyList, () => listOf(firstNames, 'id'))
serve(FamilyClassifyApi.getFirstCategoryList, () => listOf(firstNames, 'first_category_id'))
serve(FamilyClassifyApi.getSecondCategoryList, ({ first_category_id }) =>
  listOf(secondNames(first_category_id), 'second_category_id'),
)

// Only the home names `is_all`: it has room for a few.
serve(
  [FamilyClassifyApi.getServiceSecondClassifyList, FamilyClassifyApi.getServiceSecondClassifyList_z],
  ({ pid, keywords, ...asked }) => {
    // `in` looks for the key and not its value, so even an `is_all` of 0 picks the recommended
    // names and leaves `pid` unread. The keywords narrow whichever names were picked.
    const names = ('is_all' in asked ? RECOMMENDED : secondNames(pid)).filter((name) => hasWords([name], keywords))
    // The picture is spread in last, so it wins over a classify_pic that the record might bring.
    const list = classRecords(names, 'id').map((one) => ({ ...one, classify_pic: pictureOf(one.classify_name) }))
    return new TopLevel({ list })
  },
)

// Lists

/** The lowest comes first. */
type Rank = (shop: Shop, deals: number) => number

/** By the `order` that is asked for. */
const ORDERS = new Map<string, Rank>([
  ['1', ({ score }) => -score],
  ['2', (_, deals) => -deals],
  ['3', (shop) => -fansOf(shop)],
  ['4', fansOf],
])
/**
 * Used when `order` is none of the four keys. Score and deals are multiplied, so 4.5 with 100
 * deals gives -450 and comes before 5 with 80 deals at -400. Without deals the score makes no
 * difference.
 */
const usual: Rank = ({ score }, deals) => -score * deals

// The filters run first, then the sorting, then the records, and the cut into pages comes last.
// Paging earlier would sort and fill each page by itself.
serve(FamilyClassifyApi.homeGetServiceList, (asked, user) => {
  const { page, limit, lng, lat, order, order_type, distance, goods_classify_2_id, keywords } = asked
  const found = homeServices()
    .filter(({ classes }) => isOneOf(classes, goods_classify_2_id))
    .filter(({ name, label }) => hasWords([name, label], keywords))
    .filter((service) => isWithin(sellerOf(service), distance, lng, lat))
  // An `order_type` that is missing, empty or 0 is falsy as a number and leaves the sorting to
  // `order`. A number other than 0 goes to inOrder, and `order` is then ignored. In the second
  // branch score and fans are those of the seller, while the deals are the service's own `sold`.
  const sorted = Number(order_type)
    ? inOrder(found, order_type, lng, lat)
    : lowestFirst(found, (service) => (ORDERS.get(order) ?? usual)(sellerOf(service), service.sold))
  const rows = sorted.map((service) => homeServiceRecord(service, lng, lat, user))
  return pageOf(withAdverts(rows, '到家'), page, limit)
})

// The services decide whether a shop fits the class, and one that matches is enough. A shop with
// no services is left out even when no class is asked for, since `some` is false for an empty
// list.
serve(FamilyClassifyApi.homeGetShopList, (asked, user) => {
  const { page, limit, lng, lat, order, entry_type, distance, classify_id } = asked
  const found = homeShopsOfType(entry_type)
    .filter((shop) => servicesOf(shop).some(({ classes }) => isOneOf(classes, classify_id)))
    .filter((shop) => isWithin(shop, distance, lng, lat))
  // The ranks are shared with the list of services, but here the shop's total `sales` stand for
  // the deals.
  const rows = lowestFirst(found, (shop) => (ORDERS.get(order) ?? usual)(shop, shop.sales)).map((shop) =>
    homeShopRecord(shop, lng, lat, user),
  )
  return pageOf(withAdverts(rows, '到家'), page, limit)
})

lengthControl('home services', 'homeServices', 'home services and their shops', (count) => {
  // A count of 0 hides the services and shops and then returns, which leaves both arrays at their
  // length. A positive count shows them again before more are made.
  setShown(allHomeServices(), count > 0)
  setShown(homeShops(), count > 0)
  if (!count) return
  // Noted before the list grows, so that the slice below starts at the first new service and the
  // earlier ones keep their shops.
  const before = region.services.length
  lengthen(region.shops, homeShopsOfType('1').concat(homeShopsOfType('2')), ({ kind }) => kind, count)
  lengthen(region.services, homeServices(), ({ kind }) => kind, count)
  // Or the new shops would sell nothing.
  const shops = homeShops()
  // The new services are dealt out in turn. With three shops, five new services go to the shops at
  // 0, 1, 2, 0 and 1. The shops are read after their own list was lengthened, so that new ones
  // take part.
  for (const [place, service] of region.services.slice(before).entries())
    service.shop_id = shops[place % shops.length].id
})
