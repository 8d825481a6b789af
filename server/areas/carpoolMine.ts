// What people have put up in the carpool: how it stands, and what they and the platform do about that.
import { CarpoolApi } from '@/api/CarpoolApi'
import { CarpoolFilter, CarpoolStatus, Shelf } from '@/utils/numberings'
import { needed, pageOf, said, serveUser } from '../answers'
import { control } from '../controls'
import { notify } from '../state/notices'
import { isPaid, payBack } from '../state/payments'
import { DELETED, isToCome } from '../records/lists'
import { feeKey, rideDetail, rideRecord, rides, ridesOf, typeOfRide, type Ride } from '../records/rides'
import { byId } from '../region'

/**
 * A ride without a state is one that everybody can see. The other states must be keys of
 * CarpoolStatus and CarpoolFilter, which are read by this name.
 */
const stateOf = ({ state = 'listed' }: Ride) => state as keyof typeof CarpoolStatus

/** The id of the order by which a post's fee is paid: one that no post has. */
const orderIdOf = ({ id }: Ride) => 100_000 + id

const standing = (ride: Ride) => ({
  order_id: orderIdOf(ride),
  car_order_status: CarpoolStatus[stateOf(ride)],
  examine_reason: ride.reason ?? '',
})

// A type or status that is 0 or absent turns into 0 or NaN, both of which switch that filter off.
serveUser(CarpoolApi.MyPublishList, ({ page, limit, type, status }, user) => {
  const found = ridesOf(user).filter(
    (ride) =>
      (!Number(type) || typeOfRide(ride) === Number(type)) &&
      (!Number(status) || CarpoolFilter[stateOf(ride)] === Number(status)),
  )
  return pageOf(
    found.map((ride) => ({ ...rideRecord(ride), ...standing(ride) })),
    page,
    limit,
  )
})

serveUser(CarpoolApi.myPublishInfo, ({ id }, user) => {
  const ride = byId(ridesOf(user), id)
  return { ...rideDetail(ride), ...standing(ride) }
})

const tellAuthor = ({ person_id, route }: Ride, title: string, text: string) =>
  notify({
    module: 'system',
    person_id,
    title,
    text: `“${route[0].name}到${route.at(-1)!.name}”：${text}`,
    to: { line: '我的拼车' },
  })

/** Whoever withdraws a post in its review gets the fee back. Once it is approved, nobody does. */
const isInReview = (ride: Ride) => ride.state === 'review' || (ride.state === 'unpaid' && isPaid(feeKey(ride)))

serveUser(CarpoolApi.delUserPublish, ({ id, status }, user) => {
  // Deleting is for the author alone, as the ride is looked up among the user's own, even for an
  // administrator.
  if (Number(status) === Shelf.deleted) {
    const ride = byId(ridesOf(user), id)
    // The refund is settled before the state changes, because isInReview reads the state: set to
    // DELETED first, the ride would never qualify.
    const fee = isInReview(ride) ? payBack(feeKey(ride)) : ''
    ride.state = DELETED
    return said(`删除成功${fee}`)
  }
  needed(Number(status) === Shelf.off, '操作有误')
  // An administrator can take down anybody's ride, and its author is then told. Others reach just
  // their own.
  const isPlatform = user.role === 'administrator'
  const ride = byId(isPlatform ? rides() : ridesOf(user), id)
  // Only a listed ride, one without a state, can be taken down, so this never moves a ride out of
  // its review.
  needed(!ride.state, '该信息未上架')
  ride.state = 'off'
  if (isPlatform) tellAuthor(ride, '您的拼车信息已被下架', '经核实含有违规内容。')
  return said('下架成功')
})

// The order id is the ride's id plus 100,000, so order 100007 is ride 7. Unlike deletion,
// cancelling is refused outside the review, and the ride stays in the records as 'cancelled'.
serveUser(CarpoolApi.cancelOrder, ({ order_id }, user) => {
  const ride = needed(
    ridesOf(user).find((one) => String(orderIdOf(one)) === order_id),
    '订单不存在',
  )
  needed(isInReview(ride), '该信息不在审核中，无法取消')
  ride.state = 'cancelled'
  return said(`取消成功${payBack(feeKey(ride))}`)
})

control<{ id?: number | ''; answer?: string; reason?: string }>('reviewRide', {
  group: 'carpool',
  title: 'Review posts of the carpool',
  hint: 'Without an id, all that wait. What waits for its fee is not reviewed, and whoever has left by now is refused.',
  fields: { id: '', answer: ['approved', 'refused'], reason: '' },
  run({ id, answer = 'approved', reason }) {
    const waiting = rides().filter(({ state }) => state === 'review')
    // An empty id is falsy and takes all that wait. waiting is an array of its own, so changing
    // states inside the loop doesn't disturb it.
    for (const ride of id ? [byId(waiting, id)] : waiting) {
      const isOver = !isToCome(ride)
      // A departure that has passed outweighs an 'approved' answer. The refusal also calls
      // payBack, whose text is added to the reason in the notice but not stored on the ride.
      if (answer === 'refused' || isOver) {
        const why = isOver ? '出发时间已过，请重新发布。' : '请写明具体的上车地点。'
        Object.assign(ride, { state: 'refused', reason: reason || why })
        tellAuthor(ride, '您的拼车信息未通过审核', ride.reason + payBack(feeKey(ride)))
      } else {
        // Having no state is what makes a ride listed.
        ride.state = undefined
        tellAuthor(ride, '您的拼车信息已通过审核', '现在大家都能看到它了。')
      }
    }
  },
})
