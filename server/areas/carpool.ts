// The carpool's posts as everybody reads them, and who may offer a vehicle there.
import { CarApi } from '../../src/api/CarApi'
import { CarpoolApi } from '../../src/api/CarpoolApi'
import { Review } from '../../src/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { control, lengthControl } from '../controls'
import { drivers, lorryTypes } from '../drivers'
import { lengthen, setShown } from '../records/lists'
import { userNamed } from '../records/people'
import { comingRides, contacted, rideDetail, rideRecord, rides, typeOfRide } from '../records/rides'
import { byId } from '../region'

// The list itself is a search without words: see search.ts.

// Whoever has called about a ride still finds it once it has left.
serve(CarpoolApi.publishInfo, ({ id }) => {
  const listed = rides().filter(({ state }) => !state)
  return rideDetail(byId(listed, id))
})

serveUser(CarApi.addRecentContact, ({ publish_id }, user) => contacted.add(user, byId(rides(), publish_id)))

/** With those that are gone by now: opened, they say so. */
serveUser(CarpoolApi.contactList, ({ page, limit, type }, user) => {
  const known = contacted.of(user).filter(({ row }) => typeOfRide(row) === Number(type))
  return pageOf(
    known.map(({ log_id, row }) => ({ ...rideRecord(row), id: log_id, publish_id: row.id })),
    page,
    limit,
  )
})

serve(CarApi.getTrunkClassifyList, () => new TopLevel({ list: lorryTypes }))

serveUser(CarApi.UserIdentity, (_, { id }) => {
  const driver = drivers.get(id)
  return { user_identity: driver ? driver.vehicle.car_type + 1 : 1, examine_status: driver?.review ?? 0 }
})

serveUser(CarApi.carApplyInfo, (_, { id }) => {
  const driver = drivers.get(id)
  return { is_apply: driver ? 1 : 0, examine_status: driver?.review ?? 0, refuse_reason: driver?.refuse_reason ?? '' }
})

control<{ user: string; answer: keyof typeof Review; reason?: string }>('reviewVehicle', {
  title: 'Review the vehicle that somebody wants to offer in the carpool',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'homeProvider', answer: ['approved', 'refused', 'waiting'], reason: '' },
  run({ user, answer, reason }) {
    const driver = drivers.get(userNamed(user).id)
    if (!driver || !Object.hasOwn(Review, answer)) throw new Refusal(400, 'Expected who has applied, and an answer')
    driver.review = Review[answer]
    driver.refuse_reason = answer === 'refused' ? reason || '行驶证照片不清晰，请重新上传。' : undefined
  },
})

lengthControl('carpool', 'rides and freight', (count) => {
  setShown(rides(), count > 0)
  lengthen(rides(), comingRides(), typeOfRide, count)
})
