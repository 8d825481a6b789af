// Homes at the top of their kind's lists, for money and by the day.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { pageOf, serveUser, TopLevel } from '../answers'
import { homeRecord } from '../records/homes'
import { homeTops } from '../records/homeTops'
import { ownHomes, ownOnOffer } from '../records/listings'
import { byId } from '../region'

/**
 * Requests number the kinds in the order of the lists, while homes carry the route's numbers.
 * Every comparison with a home's or a position's kind needs this step.
 */
const kindIn = (type: string) => convert(type, HouseListKind, HouseRouteKind)

serveUser([HouseAgencyApi.userHouseTopList, HouseAgencyApi.IntermediaryHouseTopList], ({ page, limit, type }, user) => {
  // Takes all the user's homes of the kind, where choosing and buying below take only those on
  // offer. A placement of a home since withdrawn can thus still be listed.
  const placed = homeTops.placedOf(ownHomes(user, kindIn(type)))
  return pageOf(
    placed.map(({ row, ...placement }) => ({ ...placement, title: row.title })),
    page,
    limit,
  )
})

serveUser(
  HouseAgencyApi.topHousePositionList,
  ({ type }) => new TopLevel({ list: homeTops.offered(({ kind }) => kind === kindIn(type)) }),
)

// `type` is set after the spread, so the rows carry the number that the request used.
serveUser(HouseAgencyApi.selectMyHouseList, ({ page, limit, type }, user) =>
  pageOf(
    ownOnOffer(user, kindIn(type)).map((home) => ({ ...homeRecord(home), type: Number(type) })),
    page,
    limit,
  ),
)

serveUser(HouseAgencyApi.calcHousePositionPrice, homeTops.priceOf)

serveUser(HouseAgencyApi.buyHouseTopPosition, ({ house_id, ...booking }, user) => {
  // The kind comes from the position booked and not from the request. A home of another kind, off
  // offer or not the user's own is not found, and `buy` is never reached.
  const { kind } = homeTops.positionOf(booking.position_id)
  return homeTops.buy(byId(ownOnOffer(user, kind), house_id), '房源', booking)
})
