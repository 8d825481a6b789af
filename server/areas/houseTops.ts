// Homes at the top of their kind's lists, for money and by the day.
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { convert, HouseListKind, HouseRouteKind } from '../../src/utils/numberings'
import { pageOf, serveUser, TopLevel } from '../answers'
import { centsOf, yuanText } from '../money'
import { charge } from '../payments'
import { agencyOf, agentsOf } from '../records/agencies'
import { homeRecord, homesOnOffer } from '../records/homes'
import { dateOf, freeDays, place, placements, positionOf, positionsFor } from '../records/homeTops'
import { byId } from '../region'
import type { User } from '../region/users'

const kindIn = (type: string) => convert(type, HouseListKind, HouseRouteKind)

/** Whoever answers for an agency sees what its agents have, too. */
function sellersFor({ id }: User) {
  const agency = agencyOf(id)
  return agency?.contact_id === id ? agentsOf(agency) : [id]
}

serveUser([HouseAgencyApi.userHouseTopList, HouseAgencyApi.IntermediaryHouseTopList], ({ page, limit, type }, user) => {
  const buyers = sellersFor(user)
  const rows = placements()
    .filter(({ at, buyer_id }) => at.kind === kindIn(type) && buyers.includes(buyer_id))
    .map(({ home, at, from, to }) => ({
      title: home.title,
      position: at.position,
      total_days: to - from + 1,
      total_money: yuanText(centsOf(at.price) * (to - from + 1)),
      end_time: dateOf(to),
    }))
  return pageOf(rows, page, limit)
})

serveUser(HouseAgencyApi.topHousePositionList, ({ type }) => new TopLevel({ list: positionsFor(kindIn(type)) }))

const ownHomes = (user: User, kind?: number) => {
  const sellers = sellersFor(user)
  return homesOnOffer(kind).filter(({ owner_id, agent_id }) => sellers.includes((owner_id ?? agent_id)!))
}

serveUser(HouseAgencyApi.selectMyHouseList, ({ page, limit, type }, user) =>
  pageOf(
    ownHomes(user, kindIn(type)).map((home) => ({ ...homeRecord(home), type: Number(type) })),
    page,
    limit,
  ),
)

serveUser(HouseAgencyApi.calcHousePositionPrice, ({ position_id, start_time, end_time }) => {
  const at = positionOf(position_id)
  return { price: yuanText(centsOf(at.price) * freeDays(at, start_time, end_time).count) }
})

serveUser(HouseAgencyApi.buyHouseTopPosition, ({ house_id, position_id, start_time, end_time, pay_type }, user) => {
  const at = positionOf(position_id)
  const home = byId(ownHomes(user, at.kind), house_id)
  const { from, to, count } = freeDays(at, start_time, end_time)
  const cents = centsOf(at.price) * count
  const onPaid = () => {
    freeDays(at, start_time, end_time) // somebody else may have paid first
    place({ home, buyer_id: user.id, at, from, to })
  }
  const data = charge(pay_type, { title: `房源置顶${count}天`, cents, onPaid })
  return cents ? data : new TopLevel({ msg: '置顶成功，本次免费', data })
})
