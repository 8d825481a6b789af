import { note } from '../notes'
import { byId, region } from '../region'
import { sampleUser, type User } from '../region/users'
import { provinces, type Place } from './country'
import { places } from './places'

export interface Address {
  id: number
  user_id: number
  linkman: string
  phone: string
  /** From the province down, as far as the country is divided there. */
  area: Place[]
  detail: string
  isDefault: boolean
}

/** An order's copy of an address. A shop that changes it sends the whole area as one name. */
export type Destination = Omit<Address, 'area'> & { area: Pick<Place, 'name'>[] }

/** All users' addresses, by the line that keeps them. */
export const addresses = {
  shops: new Set<Address>(),
  errands: new Set<Address>(),
  homes: new Set<Address>(),
  /** Where employers receive people. */
  interviews: new Set<Address>(),
}
export type AddressLine = keyof typeof addresses
let lastId = 9800
export const newAddressId = () => ++lastId

/** The default one first, then the newest. */
export const addressBookOf = (user: User, line: AddressLine) =>
  [...addresses[line]]
    .filter(({ user_id }) => user_id === user.id)
    .sort((a, b) => Number(b.isDefault) - Number(a.isDefault) || b.id - a.id)

/** Goes down from the provinces for as long as a place of that level `fits`. */
export function areaWhere(fits: (place: Place, level: number) => boolean, among = provinces, level = 0): Place[] {
  const place = among.find((one) => fits(one, level))
  return place ? [place, ...areaWhere(fits, place.within, level + 1)] : []
}

/** In the town, down to the district or street of that name. */
export const townArea = (...names: string[]) => areaWhere(({ name }) => ['澄江省', '澄溪市', ...names].includes(name))

/** As told from outside, where the town has no ids. */
export type Area = { id: Place['id'] | ''; name: string }[]

const LEVELS = ['province', 'city', 'region', 'street']

/** An area in the fields of a form: with "hope_", these are `hope_city_id`, `hope_city_name` and so on. */
export const areaFields = (area: Area, before = '') =>
  Object.fromEntries(
    LEVELS.flatMap((level, i) => [
      [`${before}${level}_id`, area.at(i)?.id ?? ''],
      [`${before}${level}_name`, area.at(i)?.name ?? ''],
    ]),
  )

type Form = Record<string, string | undefined>

export const areaById = (form: Form, before = '') =>
  areaWhere(({ id }, level) => id === Number(form[`${before}${LEVELS[level]}_id`]))

export const areaByName = (form: Form, before = ''): Area =>
  LEVELS.map((level) => ({ id: '', name: form[`${before}${level}_name`] ?? '' }))

const holds = (place: Place, id: number): boolean => place.id === id || place.within.some((one) => holds(one, id))

/** Down to the place of this id, whatever its level. */
export const areaDownTo = (id?: string) => areaWhere((place) => holds(place, Number(id)))

/** The place that it names, else one in its street or district; nothing outside the town. */
export function positionOf({ area, detail }: Pick<Address, 'area' | 'detail'>) {
  const near = places.filter(({ district, street }) => [district, street].includes(area.at(-1)?.name ?? ''))
  return near.find(({ name, address }) => detail.includes(name) || detail.includes(address)) ?? near.at(0)
}

export const areaText = ({ area }: Pick<Destination, 'area'>) => area.map(({ name }) => name).join('')

export const addressRecord = (address?: Destination) => ({
  address_id: address?.id ?? '',
  linkman: address?.linkman ?? '',
  phone: address?.phone ?? '',
  address_info: address ? areaText(address) + address.detail : '',
})

function addSample(line: AddressLine, user: User, place_id = user.place_id, room = user.room) {
  const { district, street, address, name } = byId(region.places, place_id)
  const area = townArea(district, street)
  const detail = address + name + room
  addresses[line].add({
    id: newAddressId(),
    user_id: user.id,
    linkman: user.name,
    phone: user.phone,
    area,
    detail,
    isDefault: place_id === user.place_id,
  })
}

// The buyer's home and school, and the courier's home. Nobody else has an address yet.
const buyer = sampleUser('buyer')
for (const line of ['shops', 'errands'] as const) {
  addSample(line, buyer)
  addSample(line, buyer, 139, '门卫室')
}
addSample('errands', sampleUser('courier'))
note('orders', 'The buyer', 'has two addresses for goods, nobody else has one')
// Home services go to her parents too.
addSample('homes', buyer)
addSample('homes', buyer, 139, '门卫室')
addSample('homes', buyer, 121, '5栋2单元301')
// The employer's company receives people in its office, or downtown. Below the district these addresses are one text.
const employer = sampleUser('employer')
const downtown = byId(region.places, 136)
for (const { id, where, room } of [
  { id: 9101, where: byId(region.companies, 501), room: '办公楼二楼人事部' },
  { id: 9102, where: downtown, room: `${downtown.name}一楼服务台` },
])
  addresses.interviews.add({
    id,
    user_id: employer.id,
    linkman: employer.name,
    phone: employer.phone,
    area: townArea(where.district),
    detail: where.street + where.address + room,
    isDefault: id === 9101,
  })
