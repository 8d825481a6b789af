// The home of the errand line, its map of couriers and its user centre.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { needed, serve, serveUser, TopLevel } from '../answers'
import { isCourier } from '../state/couriers'
import { courierPositions, errandsCarriedBy, type ErrandOrder } from '../state/errandBook'
import { TO_BE_SERVED } from '../state/errandSteps'
import { isAuthOf } from '../state/identity'
import { authorRecord } from '../records/people'
import { inTown, metresApart } from '../records/places'
import { byId, region } from '../region'

const onlyOf = (kind: string) => region.errands.filter((one) => one.kind === kind)

// All three numbers come from the errands this user has carried, not from those they have
// published. count takes several states because "to be served" covers a group of them.
serveUser(DeliverOrderApi.getUserInfo, (_, user) => {
  const taken = errandsCarriedBy(user)
  const count = (...states: ErrandOrder['state'][]) => taken.filter(({ state }) => states.includes(state)).length
  return {
    ...authorRecord(user.id),
    is_auth: isAuthOf(user),
    to_be_served_num: count(...TO_BE_SERVED),
    complete_num: count('delivered'),
    cancelled_num: count('cancelled'),
  }
})

serveUser(DeliverOrderApi.updateCargoManPosition, (sent, user) => {
  needed(isCourier(user), '您还不是捎货员')
  const [lat, lng] = [sent.lat, sent.lng].map((degrees) => needed(Number(degrees), '未获取到定位信息'))
  // Keeps one position for each courier: a new one replaces the last.
  courierPositions.set(user.id, inTown({ lat, lng }))
})

/** In metres. */
const NEAR = 5000

serve(DeliverOrderApi.nearbyCargoMan, (_, user, { position }) => {
  // Without a position there is nothing to measure from, so the list is empty rather than the
  // request refused.
  if (!position) return new TopLevel({ list: [] })
  const here = inTown(position)
  // The asker is left out of their own map. Nobody need be signed in: user may then be missing,
  // and nobody is left out.
  const list = onlyOf('courier')
    .filter(({ person_id }) => person_id !== user?.id)
    .map(({ person_id }) => {
      const { nickname, place_id } = byId(region.people, person_id)
      // Who hasn't opened the line yet is at home.
      const { lat, lng } = courierPositions.get(person_id) ?? byId(region.places, place_id)
      return { username: nickname, lat, lng }
    })
    .filter((courier) => metresApart(courier, here) < NEAR)
  return new TopLevel({ list })
})
