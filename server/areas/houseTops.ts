// Homes at the top of their kind's lists, for money and by the day.
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { convert, HouseListKind, HouseRouteKind } from '../../src/utils/numberings'
import { pageOf, serveUser, TopLevel } from '../answers'
import { centsOf, yuanText } from '../money'
import { charge } from '../payments'
import { homeRecord } from '../records/homes'
import { homeTops } from '../records/homeTops'
import { ownHomes, ownOnOffer } from '../records/listings'
import { dateOf } from '../records/tops'
import { byId } from '../region'

const { freeDays, offered, place, placements, positionOf } = homeTops

const kindIn = (type: string) => convert(type, HouseListKind, HouseRouteKind)

serveUser([HouseAgencyApi.userHouseTopList, HouseAgencyApi.IntermediaryHouseTopList], ({ page, limit, type }, user) => {
  const own = ownHomes(user, kindIn(type))
  const rows = placements()
    .filter(({ row }) => own.includes(row))
    .map(({ row: home, at, from, to }) => ({
      title: home.title,
      position: at.position,
      total_days: to - from + 1,
      total_money: yuanText(centsOf(at.price) * (to - from + 1)),
      end_time: dateOf(to),
    }))
  return pageOf(rows, page, limit)
})

serveUser(
  HouseAgencyApi.topHousePositionList,
  ({ type }) => new TopLevel({ list: offered(({ kind }) => kind === kindIn(type)) }),
)

serveUser(HouseAgencyApi.selectMyHouseList, ({ page, limit, type }, user) =>
  pageOf(
    ownOnOffer(user, kindIn(type)).map((home) => ({ ...homeRecord(home), type: Number(type) })),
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
  const home = byId(ownOnOffer(user, at.kind), house_id)
  const { from, to, count } = freeDays(at, start_time, end_time)
  const cents = centsOf(at.price) * count
  const onPaid = () => {
    freeDays(at, start_time, end_time) // somebody else may have paid first
    place({ row: home, at, from, to })
  }
  const data = charge(pay_type, { title: `房源置顶${count}天`, cents, onPaid })
  return cents ? data : new TopLevel({ msg: '置顶成功，本次免费', data })
})
