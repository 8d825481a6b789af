// What people put up in the carpool, the fee for it, and what its form asks for.
import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { Review, VehicleType } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, serve, serveUser } from '../answers'
import { control } from '../controls'
import { drivers, sizeOf } from '../state/drivers'
import { isAuthOf } from '../state/identity'
import { centsOf, yuanText } from '../money'
import { charge } from '../state/payments'
import { distinct, nameOf, numbered } from '../records/choices'
import { departureOf, numberOf, textOf, type Form } from '../records/forms'
import { isToCome } from '../records/lists'
import { mapped } from '../records/places'
import { feeKey, hasVehicle, kindOfType, rides, ridesOf, stopAt, type Ride, type Stop } from '../records/rides'
import { atNow, byId, idsAfter, region } from '../region'
import type { User } from '../region/users'
import { offer } from './serveChoices'

const OTHER = '其他'
/**
 * Rides without a class count as OTHER and are dropped here, so that OTHER can be added exactly
 * once, at the end of the choices. This is worked out once, when the module loads; classes that
 * come up later don't appear.
 */
const classes = region.rides.flatMap(({ goods_class = OTHER }) => (goods_class === OTHER ? [] : goods_class))
const goodsTypes = numbered([...distinct(classes), OTHER])

serve(CarpoolApi.goodsClassifyList, () => offer(goodsTypes, 'classify_id', 'classify_name'))

/** In cents. */
const fees: Record<Ride['kind'], number> = { seats: 200, ride: 200, lorry: 500, load: 500 }
/**
 * Shared by the price info and by stateOnceUp, so both follow a change made through the control
 * below.
 */
let isReviewed = true

control<{ fee: string; reviewed: string }>('carpoolTerms', {
  group: 'carpool',
  title: 'Set on what terms posts go up in the carpool',
  hint: "The fee, in yuan, is that of all kinds. Everybody's first post is free.",
  fields: { fee: '2.00', reviewed: ['yes', 'no'] },
  run({ fee, reviewed }) {
    // An empty fee leaves the fees as they are. '2.00' sets every kind to 200 cents, which also
    // evens out the different defaults.
    if (fee) for (const kind of Object.keys(fees) as Ride['kind'][]) fees[kind] = centsOf(Number(fee))
    // Any word but 'no' turns the review on. Posts that already wait for one keep their state.
    if (reviewed) isReviewed = reviewed !== 'no'
  },
})

const kindIn = (type: string) => needed(kindOfType(type), '请选择发布类别')

serve(CarApi.priceInfo, ({ type }) => ({ price: yuanText(fees[kindIn(type)]), is_examine: isReviewed ? 1 : 2 }))

/**
 * Just an approved vehicle counts. As a new application sets the review back to waiting, a driver
 * who applies again has no vehicle here until the next approval.
 */
const vehicleOf = ({ id }: User) => {
  const driver = drivers.get(id)
  return driver?.review === Review.approved ? driver.vehicle : undefined
}

serveUser(CarApi.carInfo, (_, user) => {
  const vehicle = needed(vehicleOf(user), '您还没有注册车辆信息')
  const { car_classify_name, car_color, plate_number, max_load } = vehicle
  return { car_classify_name, car_color, plate_number, max_load, car_size: sizeOf(vehicle), phone: user.phone }
})

/** A place as somebody has typed it, or taken it from the map. Where the map knows it, it has a position. */
function stopIn(text: string): Stop {
  // The first mapped place whose name occurs in the text lends its position, while the name stays
  // as typed, with any details around it.
  const named = mapped.find(({ name }) => text.includes(name))
  if (named) return { ...stopAt(named), name: text }
  // A place taken from the map arrives as city, district and address joined without spaces, so
  // just an exact match counts. Failing that, the stop has its text and no position.
  const taken = mapped.find(({ city, district, address }) => text === city + district + address)
  return taken ? stopAt(taken) : { name: text, address: '' }
}

interface SentStop {
  province_name: string
  city_name: string
  region_name: string
  address_info: string
}

function stopBetween({ province_name, city_name, region_name, address_info }: SentStop): Stop {
  // Without a detailed address, the region's name stands for the stop. If stopIn finds no address
  // either, province, city and region are joined to fill it.
  const { address, ...stop } = stopIn(needed(address_info.trim() || region_name, '请填写途经地'))
  return { ...stop, address: address || province_name + city_name + region_name }
}

/** What only some kinds tell. */
const PARTS: Record<Ride['kind'], (form: Form) => Partial<Ride>> = {
  seats: (form) => ({ people: numberOf(form, 'people_num', '剩余空位', 1) }),
  ride: (form) => ({ people: numberOf(form, 'people_num', '人数', 1) }),
  lorry: (form) => ({ max_load: String(numberOf(form, 'max_load', '最大载重量', 0.01)) }),
  load(form) {
    const type = needed(nameOf(goodsTypes, form.goods_classify_id), '请选择货物类型')
    // Missing measures are left out: a length of 2 and a width of 3 without a height give '2×3'.
    const size = [form.goods_long, form.goods_width, form.goods_height].filter(Boolean).join('×')
    return { goods: { name: type, class: type, size, weight: numberOf(form, 'goods_weight', '货物重量', 1) } }
  },
}

function rideIn(form: Form, user: User) {
  const kind = kindIn(form.type ?? '')
  // Kinds without a vehicle of their own skip the lookup. For the other two, an unapproved vehicle
  // is undefined and fails the check on its type below, as does one of the wrong type.
  const vehicle = hasVehicle({ kind }) ? vehicleOf(user) : undefined
  if (kind === 'seats') needed(vehicle?.car_type === VehicleType.car, '请先认证小客车')
  if (kind === 'lorry') needed(vehicle?.car_type === VehicleType.lorry, '请先认证货车')
  const part = PARTS[kind](form)
  const phone = needed(checkPhone(form.phone ?? '') && form.phone, '请填写正确的联系电话')
  const leaves = departureOf(form, 'start_time')
  const from = stopIn(textOf(form, 'departure_address', '出发地'))
  const to = stopIn(textOf(form, 'destination_address', '目的地'))
  const between = Object.values((form.pass_by_address ?? {}) as unknown as SentStop[]).map(stopBetween)
  // The route always starts with the departure and ends with the destination, with the stops
  // between in the order sent. Notices to the author rely on this when they name the first and
  // last place.
  return { ...part, kind, vehicle, phone, leaves, route: [from, ...between, to], remarks: form.remarks ?? '' }
}

/**
 * Read anew at each call, so a post gets the terms in force when it goes up, not those from when
 * its form was opened.
 */
const stateOnceUp = () => (isReviewed ? 'review' : undefined)

// The first post is free.
serveUser(CarpoolApi.addUserPublish, (form, user) => {
  needed(isAuthOf(user) === 1, '请先完成实名认证')
  // Deleted, refused and unpaid posts count too, since they stay in rides() with another state.
  // Deleting the first post therefore doesn't earn a second free one. This must be read before the
  // new ride is added.
  const isFree = !rides().some(({ person_id }) => person_id === user.id)
  // rideIn refuses a faulty form before the ride joins the list, so a failed attempt doesn't use
  // up the free post.
  const ride: Ride = {
    ...rideIn(form, user),
    id: idsAfter(rides())(),
    person_id: user.id,
    at: atNow(),
    state: isFree ? stateOnceUp() : 'unpaid',
  }
  rides().unshift(ride) // of those from the same minute the last one comes first
  return { publish_id: ride.id, is_free_count: isFree ? 1 : 2 }
})

serveUser(CarpoolApi.buyPublishNum, ({ publish_id, pay_type }, user) => {
  /** It may be cancelled or deleted while its payment is open, and nobody would find a trip that is over. */
  const payable = () => {
    const ride = byId(ridesOf(user), publish_id)
    needed(ride.state === 'unpaid', '该信息无需支付')
    needed(isToCome(ride), '出发时间已过，请重新发布')
    return ride
  }
  // The same check runs twice: here before a payment is opened, and again as onPaid, when the ride
  // may have changed.
  const ride = payable()
  return charge(pay_type, {
    key: feeKey(ride),
    title: '发布拼车信息',
    cents: fees[ride.kind],
    onPaid: payable,
    // The ride leaves 'unpaid' at the notice, not at the payment. In between, isInReview
    // recognises it by the payment under feeKey, which is why the key must be the same in both
    // places.
    onNotice: () => void (ride.state = stateOnceUp()),
  })
})
