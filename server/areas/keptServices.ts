// The home services that a customer has collected and looked at.
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { pageOf, said, serveUser } from '../answers'
import { control } from '../controls'
import { isClass } from '../records/classes'
import { activityOf, isReduced } from '../records/goods'
import { isInRange } from '../records/lists'
import { collected, viewed } from '../records/serviceLogs'
import { homeServiceRecord, homeServices, type HomeService } from '../records/services'
import { byId } from '../region'
import { sampleUser } from '../region/users'

/**
 * Either its own price is reduced or an activity applies to it; a type of 0 means no activity.
 */
const isOnOffer = (service: HomeService) => isReduced(service) || activityOf(service).activity_type > 0

// One call both collects and uncollects. What toggle returns is the state afterwards, and it
// chooses the message.
serveUser(FamilyShopApi.addCollectService, ({ service_id }, user) => {
  return said(collected.toggle(user, byId(homeServices(), service_id)) ? '收藏成功' : '已取消收藏')
})

// The filters run before the paging, so pages are counted over what matches. The two class fields
// are compared with the first and second level of the service's classes, and is_discount narrows
// the list when it is 1.
serveUser(FamilyEntryApi.getMyCollectList, (fields, user) => {
  const { page, limit, lng, lat, is_discount, goods_classify_1_id, goods_classify_2_id } = fields
  const rows = collected
    .of(user)
    .filter(({ row }) => isClass(row.classes[0], goods_classify_1_id) && isClass(row.classes[1], goods_classify_2_id))
    .filter(({ row }) => Number(is_discount) !== 1 || isOnOffer(row))
    .map(({ log_id, row }) => ({ ...homeServiceRecord(row, lng, lat, user), log_id }))
  return pageOf(rows, page, limit)
})

// No position is sent with this list, so the records are made without longitude and latitude. The
// log_id added to each is what delMyReadLog expects back.
serveUser(FamilyEntryApi.getMyReadLogList, ({ page, limit, time_range }, user) => {
  const rows = viewed
    .of(user)
    .filter(({ at }) => isInRange(at, time_range))
    .map(({ log_id, row }) => ({ ...homeServiceRecord(row, undefined, undefined, user), log_id }))
  return pageOf(rows, page, limit)
})

serveUser(FamilyEntryApi.delMyCollect, ({ log_id }, user) => collected.remove(user, log_id))
serveUser(FamilyEntryApi.delMyReadLog, ({ log_id }, user) => viewed.remove(user, log_id))
// Without a log_id, remove clears the user's whole history.
serveUser(FamilyEntryApi.delAllMyReadLog, (_, user) => viewed.remove(user))

/** Twelve of the collected services are reduced. */
function fillBuyersLists(count: number) {
  const buyer = sampleUser('buyer')
  const services = homeServices()
  // A service qualifies by having a former price or by its place: 2, 6, 10 and so on. This mixes
  // reduced services with ordinary ones, which gives the discount filter something to leave out.
  collected.fill(buyer, services.filter(({ former_price }, i) => former_price || i % 4 === 2).slice(0, count))
  viewed.fill(buyer, services.filter((_, i) => i % 2).slice(0, count))
}

// Runs as the module loads, so the buyer has both lists before anyone uses the control below.
fillBuyersLists(30)

control<{ count: number }>('serviceLogs', {
  group: 'home services',
  title: "Fill the buyer's collected home services and history",
  hint: 'Up to 25 and 30; 0 empties them.',
  fields: { count: 30 },
  run: ({ count }) => fillBuyersLists(Number(count)),
})
