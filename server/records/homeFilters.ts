// What the filters and forms of homes offer, and how a home fits what was chosen.
import { region } from '../region'
import { bands, distinct, isSet, nameOf, numbered } from './choices'
import { isIn } from './country'
import { floorName, mediaOf, placeOf, rightOf, saleStatusOf, type Home } from './homes'
import { fieldsOf, hasWords } from './lists'

const told = (field: 'tags' | 'fittings' | 'type' | 'nature' | 'industry') =>
  numbered(distinct(region.homes.flatMap((home) => home[field] ?? [])))

/** By the field of the facts that they are about. */
export const homeChoices = {
  facing: numbered(['南', '南北', '东南', '西南', '东西', '东', '西', '北']),
  decoration: numbered(['毛坯', '简装', '精装', '豪装']),
  right: numbered(['70年', '50年', '40年']),
  use: numbered(['普通住宅', '高档住宅', '公寓']),
  tags: told('tags'),
  fittings: told('fittings'),
  type: told('type'),
  nature: told('nature'),
  industry: told('industry'),
}
type Field = keyof typeof homeChoices

function valuesOf(home: Home, field: Field): string[] {
  if (field === 'right') return [rightOf(home)]
  if (field === 'use') return [home.use ?? '普通住宅']
  return [home[field] ?? []].flat()
}

const builtIn = region.places.flatMap(({ kind, year }) => (kind === 'estate' ? `${year}年` : []))

/** What only forms offer. */
export const formChoices = {
  year: numbered(distinct(builtIn).sort()),
  floor: numbered([...Array.from({ length: 33 }, (_, i) => i + 1), -1, -2].map(floorName)),
  way: numbered(['整租', '合租']),
  lease: numbered(['半年', '1年', '2年', '3年', '5年']),
  condition: numbered(['空置', '自用', '出租中']),
  deposit: numbered(['押一', '押二', '押三']),
  payment: numbered(['付一', '付三', '付六', '付十二']),
}

/** What there is to choose among these homes. */
export const choicesAmong = (homes: Home[], field: Field) =>
  homeChoices[field].filter(({ name }) => homes.some((home) => valuesOf(home, field).includes(name)))

/** The ids come one by one or joined by commas. */
const has = (home: Home, field: Field, ids = '') =>
  ids
    .split(',')
    .filter(isSet)
    .every((id) => valuesOf(home, field).includes(nameOf(homeChoices[field], id)!))

export const salePrices = bands('万', 10, 30, 50, 80, 120)
export const rents = bands('元', 500, 1000, 1500, 2000, 3000)
export const areas = bands('m²', 50, 80, 100, 120, 150, 300, 1000)

/** What is negotiable lies in no band. */
const isWithin = ({ bandOf }: typeof rents, sums: number[], id?: string) =>
  !isSet(id) || sums.some((sum) => sum > 0 && bandOf([sum])?.id === Number(id))

/** In 万元. A development costs what its flats do. */
const salePricesOf = ({ price = 0, fee, layouts }: Home) =>
  layouts?.map(({ area }) => (price * area) / 10_000) ?? [fee ?? price]

/** Rooms, halls and bathrooms, each chosen by its number. */
const hasRooms = ({ rooms = [] }: Home, ids = '') =>
  ids.split(',').every((id, place) => !isSet(id) || rooms[place] === Number(id))

const FROM_OWNER = '1'

/** By the field of a request: what the facts call it. */
const CHOSEN: [string, Field][] = [
  ['orientation_id', 'facing'],
  ['renovation_id', 'decoration'],
  ['property_right_id', 'right'],
  ['label_id', 'tags'],
  ['type_id', 'use'],
  ['house_type_id', 'type'],
  ['nature_id', 'nature'],
  ['industry_id', 'industry'],
]

/** The conditions of any list of homes, as they stand in its request. */
export function homeFits(home: Home, conditions: object) {
  const { more, ...rest } = fieldsOf(conditions)
  const asked = { ...rest, ...fieldsOf(more) }
  const place = placeOf(home)
  const isRental = home.kind === 'rent'
  return (
    hasWords([home.title, place.name, place.address ?? '', ...(home.tags ?? [])], asked.keywords) &&
    isIn(place, asked) &&
    isWithin(isRental ? rents : salePrices, isRental ? [home.price!] : salePricesOf(home), asked.price_id) &&
    isWithin(areas, [home.area ?? 0], asked.area_id) &&
    hasRooms(home, asked.house_type) &&
    (!isSet(asked.house_mold) || (asked.house_mold === FROM_OWNER) === !!home.owner_id) &&
    (!isSet(asked.is_has_video) || !!mediaOf(home).video) &&
    (!isSet(asked.house_status) || saleStatusOf(home) === Number(asked.house_status)) &&
    CHOSEN.every(([field, fact]) => has(home, fact, asked[field]))
  )
}
