// The carpool's posts as everybody reads them.
import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { pageOf, serve, serveUser, TopLevel } from '../answers'
import { lengthControl } from '../controls'
import { lorryTypes } from '../state/drivers'
import { lengthen, setShown } from '../records/lists'
import { comingRides, contacted, rideDetail, rideRecord, rides, typeOfRide } from '../records/rides'
import { byId } from '../region'

// The list itself is a search without words: see search.ts.

// Whoever has called about a ride still finds it once it has left.
serve(CarpoolApi.publishInfo, ({ id }) => {
  const listed = rides().filter(({ state }) => !state)
  return rideDetail(byId(listed, id))
})

serveUser(CarApi.addRecentContact, ({ publish_id }, user) => contacted.add(user, byId(rides(), publish_id)))

/** Rides that are over or were taken off stay in this list. */
serveUser(CarpoolApi.contactList, ({ page, limit, type }, user) => {
  const known = contacted.of(user).filter(({ row }) => typeOfRide(row) === Number(type))
  return pageOf(
    known.map(({ log_id, row }) => ({ ...rideRecord(row), id: log_id, publish_id: row.id })),
    page,
    limit,
  )
})

serve(CarApi.getTrunkClassifyList, () => new TopLevel({ list: lorryTypes }))

lengthControl('carpool', 'carpool', 'rides and freight', (count) => {
  setShown(rides(), count > 0)
  lengthen(rides(), comingRides(), typeOfRide, count)
})
