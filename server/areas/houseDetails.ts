// Homes and developments in detail, and what users keep of them.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { HouseRouteKind } from '@/utils/numberings'
import { pageOf, said, serve, serveUser, TopLevel } from '../answers'
import {
  collectedHomes,
  developmentDetail,
  developmentFacts,
  developmentPictures,
  homeDetail,
  homesLike,
  layoutsOf,
  openingNotices,
  priceNotices,
} from '../records/homeDetail'
import { noteRead } from '../records/homeReads'
import { homeOnOffer, homesOnOffer } from '../records/homes'
import { ownHomes } from '../records/listings'
import { reportsOf } from '../records/reports'
import { byId } from '../region'
import type { User } from '../region/users'

/**
 * Unlike detailOf below, this has no way in for the publisher: a development must be on offer.
 */
const developmentOnOffer = (id: string) => byId(homesOnOffer(HouseRouteKind.newDevelopment), id)

type Asked = Record<'lng' | 'lat' | 'page' | 'limit', string>

/**
 * The kind limits the search, so an id of another kind is refused even if that home is on offer.
 * Page and limit apply to the recommended homes, not to the home itself.
 */
function detailOf(kind: number, id: string, { lng, lat, page, limit }: Asked, user?: User) {
  // Who publishes a home finds it before it is approved.
  const home = byId([...homesOnOffer(kind), ...(user ? ownHomes(user, kind) : [])], id)
  // Noted only after the home was found, so a refused request leaves no trace. Guests have no
  // record to note it in.
  if (user) noteRead(user, home.id)
  return { ...homeDetail(home, user, lng, lat), recommend_list: pageOf(homesLike(home), page, limit).inData }
}

serve(HouseApi.secondHouseInfo, (asked, user) => detailOf(HouseRouteKind.secondHandHome, asked.house_id, asked, user))
serve(HouseApi.leaseHouseInfo, (asked, user) => detailOf(HouseRouteKind.rental, asked.house_id, asked, user))
serve(HouseApi.businessHouseInfo, (asked, user) => detailOf(HouseRouteKind.commercial, asked.house_id, asked, user))
// This path sends the home as `id`, where the three above send `house_id`.
serve(HouseApi.transferDetailInfo, (asked, user) => detailOf(HouseRouteKind.transfer, asked.id, asked, user))

serve(HouseApi.newHouseInfo, ({ id, page, limit }, user) => {
  const home = developmentOnOffer(id)
  if (user) noteRead(user, home.id)
  // The recommendations sit inside a larger answer, so only the inner part of the page is taken.
  // They are named recommend_house here and recommend_list for the other kinds.
  return { ...developmentDetail(home, user), recommend_house: pageOf(homesLike(home), page, limit).inData }
})
serve(HouseApi.newHouseDetailInfo, ({ id }) => developmentFacts(developmentOnOffer(id)))
serve(HouseApi.newHousePicInfo, ({ id }) => developmentPictures(developmentOnOffer(id)))
serve(HouseApi.newHouseTypeInfo, ({ id }) => new TopLevel({ list: layoutsOf(developmentOnOffer(id)) }))

// The five paths share one handler and one set of collected homes, and the lookup goes by id
// alone. Calling again takes the home out, and the message follows from the state that toggle
// returns.
for (const collect of [
  HouseApi.addCollectSecondHouse,
  HouseApi.addCollectLeaseHouse,
  HouseApi.addCollectBusinessHouse,
  HouseApi.addCollectTransferHouse,
  HouseApi.addCollectNewHouse,
]) {
  serveUser(collect, ({ id }, user) =>
    said(collectedHomes.toggle(user, homeOnOffer(id).id) ? '收藏成功' : '已取消收藏'),
  )
}

// Each pair of paths writes to its own set of notices. The wanted state is given outright instead
// of toggled, so a repeated subscription stays on and a repeated cancellation stays off.
for (const [notices, subscribe, cancel] of [
  [openingNotices, HouseApi.openTimeToUser, HouseApi.cancelOpenTimeToUser],
  [priceNotices, HouseApi.cutPriceToUser, HouseApi.cancelCutPriceToUser],
] as const) {
  serveUser(subscribe, ({ house_id }, user) => {
    notices.set(user, developmentOnOffer(house_id).id, true)
    return said('订阅成功')
  })
  serveUser(cancel, ({ house_id }, user) => {
    notices.set(user, developmentOnOffer(house_id).id, false)
    return said('已取消订阅')
  })
}

const reports = reportsOf('房源')

// The home is looked up before the report is added, so a report needs a home that is on offer.
serveUser(HouseAgencyApi.addReportHouse, ({ house_id, reason_id }, user) =>
  reports.add(user, homeOnOffer(house_id).id, reason_id),
)
