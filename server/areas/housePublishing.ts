// What people, agents and agencies publish: homes and wanted posts.
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { convert, HouseListKind, HouseRouteKind } from '../../src/utils/numberings'
import { pageOf, serveUser } from '../answers'
import { listingRecord, listings, ownWanted, ownWantedRecord } from '../records/listings'

serveUser(
  [HouseAgencyApi.userPublishHouseList, HouseAgencyApi.agentPublishHouseList, HouseAgencyApi.intermediaryMyHouseList],
  ({ page, limit, type }, user) =>
    pageOf(
      listings(user, convert(type, HouseListKind, HouseRouteKind)).map((home) => listingRecord(home, user)),
      page,
      limit,
    ),
)

serveUser(HouseAgencyApi.userRankBuyList, ({ page, limit, publish_type }, user) =>
  pageOf(
    ownWanted(user)
      .map(ownWantedRecord)
      .filter((post) => post.publish_type === Number(publish_type)),
    page,
    limit,
  ),
)
