// A home as the forms of its publisher send it, and as they get it back.
import { checkPhone } from '@/utils/validators'
import { needed, Refusal } from '../answers'
import { byId, region } from '../region'
import { areaDownTo, areaWhere, positionOf } from './addresses'
import { idOf, nameOf, type Choice } from './choices'
import { chosenOf, numberOf, textOf, type Form } from './forms'
import { formChoices, homeChoices } from './homeFilters'
import { floorName, floorsOf, mediaOf, placeOf, rightOf, yearOf, type Contact, type Home } from './homes'

/** Some fields of a form: what they say of a home, and what they hold when it is edited. */
interface Part {
  /**
   * Throws a `Refusal` when a field is missing or wrong. The results of all parts are merged, so
   * parts of one form must not set the same fact.
   */
  read(form: Form): Partial<Home>
  /**
   * Uses the common field names; `homeForm` adds those that a form calls differently.
   */
  write(home: Home): object
}

/**
 * The name is checked before the phone, so a form that lacks both is refused for the name.
 */
export function contactIn(form: Form, nameField: string): Contact {
  const name = textOf(form, nameField, '联系人')
  const phone = textOf(form, 'phone', '手机号')
  if (!checkPhone(phone)) throw new Refusal(2000, '请填写正确的手机号')
  return { name, phone, sex: Number(form.sex) }
}

/**
 * Stands in for a home that has no contact of its own, in the same shape as `contactIn` gives.
 */
export function contactOf(personId: number): Contact {
  const { name, phone, gender } = byId(region.people, personId)
  return { name, phone, sex: gender === '女' ? 2 : 1 }
}

type Field = keyof Home

/**
 * Without `least`, `numberOf` falls back to 0. A fact that is not set is written as empty text,
 * while 0 stays 0.
 */
const number = (fact: Field, field: string, called: string, least?: number): Part => ({
  read: (form) => ({ [fact]: numberOf(form, field, called, least) }),
  write: (home) => ({ [field]: home[fact] ?? '' }),
})

/** Forms speak of yuan, where a home knows ten thousands of them. */
const yuan = (fact: 'price' | 'fee', field: string, called: string): Part => ({
  // 850000 in the form is kept as 85.
  read: (form) => ({ [fact]: numberOf(form, field, called) / 10_000 }),
  // Rounded, because the division and multiplication may leave a fraction of a yuan.
  write: (home) => ({ [field]: Math.round((home[fact] ?? 0) * 10_000) }),
})

const text = (fact: Field, field: string, called: string): Part => ({
  read: (form) => ({ [fact]: textOf(form, field, called) }),
  write: (home) => ({ [field]: home[fact] }),
})

/** One of the `rows`, whose name the form shows. A fact that is no text is `told` as one. */
const choice = (
  fact: Field,
  [id, name]: [id: string, name: string],
  called: string,
  rows: Choice[],
  told = (home: Home) => home[fact] as string | undefined,
  factOf: (name: string) => unknown = (chosen) => chosen,
): Part => ({
  // The form sends an id, but the home keeps the name behind it, or what `factOf` makes of that
  // name.
  read: (form) => ({ [fact]: factOf(chosenOf(rows, form, id, called)) }),
  // The id is looked up by name, so `told` must give exactly the text of a row: a right that was
  // read as 70 has to be told as 70年 again.
  write: (home) => ({ [id]: idOf(rows, told(home)), [name]: told(home) ?? '' }),
})

/**
 * `of` may take the floor from elsewhere than the fact, as `floorsOf` does for the total. Reading
 * turns the name back into a number: one that starts with 地下2 gives -2, one that starts with 5
 * gives 5.
 */
const floor = (fact: Field, fields: [string, string], called: string, of: (home: Home) => number | undefined) =>
  choice(
    fact,
    fields,
    called,
    formChoices.floor,
    (home) => (of(home) ? floorName(of(home)!) : undefined),
    (name) => (name.startsWith('地下') ? -parseInt(name.slice(2)) : parseInt(name)),
  )

/** Any number of them. */
const chips = (fact: 'tags' | 'fittings', field: string): Part => ({
  // Ids without a row are dropped rather than refused. A field that was not sent leaves the fact
  // undefined.
  read: (form) => ({ [fact]: form[field]?.split(',').flatMap((id) => nameOf(homeChoices[fact], id) ?? []) }),
  write: (home) => ({ [field]: (home[fact] ?? []).map((name) => idOf(homeChoices[fact], name)).join() }),
})

const place: Part = {
  read(form) {
    const area = areaDownTo(form.street_id)
    // Province, city and district are needed; the street may be missing.
    if (area.length < 3) throw new Refusal(2000, '请选择区域')
    const [province, city, district, street] = area.map(({ name }) => name)
    const address = textOf(form, 'residential_quarters', '具体位置')
    const chosen = { lng: Number(form.lng), lat: Number(form.lat) }
    // The point on the map counts only if both coordinates are there and not 0, as a missing one
    // becomes NaN. Otherwise the address is looked up, and if that finds nothing both stay
    // undefined.
    const { lng, lat } = (chosen.lng && chosen.lat ? chosen : positionOf({ area, detail: address })) ?? {}
    // `place_id` is given as undefined rather than left out, so that assigning this to a home
    // clears the place it had, which would contradict the new address.
    return { province, city, district, street, address, lng, lat, place_id: undefined }
  },
  write(home) {
    const { name, province = '澄江省', city = '澄溪市', district, street, lng = '', lat = '' } = placeOf(home)
    // The area is found again by its names, because `read` keeps those and not the street's id.
    const area = areaWhere((one) => [province, city, district, street].includes(one.name))
    return {
      street_id: area.at(-1)!.id,
      street_name: area.map((one) => one.name).join(''),
      residential_quarters: name,
      lng: String(lng),
      lat: String(lat),
    }
  },
}

const contact: Part = {
  read: (form) => ({ contact: contactIn(form, 'user_name') }),
  write(home) {
    // The home's own contact goes first, then its owner, then its agent.
    const { name, ...rest } = home.contact ?? contactOf((home.owner_id ?? home.agent_id)!)
    return { ...rest, user_name: name, username: name }
  },
}

const media: Part = {
  read({ covers = '', pic, model_figure = '', video = '', video_pic = '', vr_src = '' }) {
    // At least one photo is needed; the other media may be missing and are then empty texts.
    const pictures = needed(pic, '请上传房屋照片').split(',')
    return { media: { covers, pic: pictures, model_figure, video, video_pic, vr_src } }
  },
  write: mediaOf,
}

const privacy: Part = {
  // Anything but '2' makes the home private, a missing field included.
  read: ({ is_private }) => ({ isPrivate: is_private !== '2' }),
  write: ({ isPrivate }) => ({ is_private: isPrivate ? 1 : 2 }),
}

const layout: Part = {
  read({ house_type = '' }) {
    const rooms = house_type.split(',').map(Number)
    // There must be at least one room, while halls and bathrooms may be 0: "1,0,1" passes, "0,1,1"
    // does not. Text that is no number becomes NaN and fails the comparison.
    if (rooms.length < 3 || !rooms[0] || !rooms.every((count) => count >= 0)) throw new Refusal(2000, '请选择户型')
    return { rooms }
  },
  write({ rooms = [] }) {
    const [room_num, drawing_room_num, toilet_num] = rooms
    return { house_type: rooms.join(), room_num, drawing_room_num, toilet_num }
  },
}

/** "押一付三" */
const terms: Part = {
  read({ pay_way = '' }) {
    const [deposit, payment] = pay_way.split(',')
    const pledge = needed(nameOf(formChoices.deposit, deposit), '请选择押金')
    // Kept as one text, deposit first; `write` depends on that order.
    return { terms: pledge + needed(nameOf(formChoices.payment, payment), '请选择付款方式') }
  },
  write({ terms: told = '' }) {
    // Each deposit has two characters, so cutting after the second also works for the longer 付十二.
    const [pledge, pay] = [told.slice(0, 2), told.slice(2)]
    const ids = [idOf(formChoices.deposit, pledge), idOf(formChoices.payment, pay)]
    return { pay_way: ids.join(), pay_type_pledge: ids[0] && pledge, pay_type_pay: ids[1] && pay }
  },
}

const months = (fact: 'months' | 'free', [id, name]: [string, string], called: string, none: string): Part => ({
  read: (form) => ({ [fact]: numberOf(form, id, called) }),
  // 6 reads 6个月, while 0 reads as `none`, such as 不限.
  write: (home) => ({ [id]: home[fact], [name]: home[fact] ? `${home[fact]}个月` : none }),
})

/** Both may stay empty. */
const extent: Part = {
  // A measure left empty becomes 0, which keeps the three in their places; `write` turns it back
  // into empty text.
  read: (form) => ({
    size: ['width', 'long', 'deep'].map((field) => (form[field] ? numberOf(form, field, '规格') : 0)),
    guests: form.guest_flow,
  }),
  write({ size: [width, long, deep] = [], guests }) {
    return { width: width || '', long: long || '', deep: deep || '', guest_flow: guests }
  },
}

const lease = choice('lease', ['lease_term', 'lease_term_name'], '租期', formChoices.lease)

/** Of a commercial home. Only what is to let has a lease. */
const deal: Part = {
  read(form) {
    // Lease and terms are named as undefined, so that a home that was to let loses them when it is
    // assigned this. A sale is thus not refused for lacking them either.
    if (form.publish_type === '2') return { offer: 'sale', lease: undefined, terms: undefined }
    return { offer: 'rent', ...lease.read(form), ...terms.read(form) }
  },
  // Lease and terms are written for a sale too, so the form has their fields if the publisher
  // switches to letting.
  write: (home) => ({ publish_type: home.offer === 'sale' ? 2 : 1, ...lease.write(home), ...terms.write(home) }),
}

/**
 * Two parts for the same field that differ in unit: a sale at 850000 is kept as 85, a rent of 3000
 * as 3000.
 */
const [salePrice, rent] = [yuan, number].map((part) => part('price', 'price', '价格'))
/**
 * Must make the same choice as `deal`, or a price would be kept in the wrong unit for its offer.
 */
const dealPrice: Part = {
  read: (form) => (form.publish_type === '2' ? salePrice : rent).read(form),
  write: (home) => (home.offer === 'sale' ? salePrice : rent).write(home),
}

const head = [text('title', 'title', '标题'), place]
const flat = [
  choice('decoration', ['renovation_id', 'renovation_name'], '装修', homeChoices.decoration),
  choice('use', ['type_id', 'type_name'], '类型', homeChoices.use, ({ use = '普通住宅' }) => use),
  choice('facing', ['orientation_id', 'orientation_name'], '朝向', homeChoices.facing),
  layout,
]
/**
 * Stands last in each form, so what is particular to a kind is refused before these.
 */
const foot = [
  floor('floor', ['floor_id', 'floor_name'], '所在层', (home) => home.floor),
  floor('floors', ['total_layer', 'total_layer_name'], '总楼层', floorsOf),
  number('area', 'area', '面积', 1),
  contact,
  media,
  chips('tags', 'label_ids'),
  text('text', 'desc', '房源描述'),
  privacy,
]

/**
 * By the `kind` of a home. The order of the parts is the order in which they are read, and so
 * decides which of several missing fields a refusal names.
 */
const PARTS = new Map<string, Part[]>([
  [
    'sale',
    [
      ...head,
      ...flat,
      choice('right', ['property_right_id', 'property_right_name'], '产权', homeChoices.right, rightOf, parseInt),
      choice(
        'year',
        ['architectural_age_id', 'architectural_age_name'],
        '建筑年代',
        formChoices.year,
        (home) => `${yearOf(home)}年`,
        parseInt,
      ),
      yuan('price', 'price', '售价'),
      ...foot,
    ],
  ],
  [
    'rent',
    [
      ...head,
      ...flat,
      choice(
        'shared',
        ['lessee_way_id', 'lessee_way_name'],
        '承租方式',
        formChoices.way,
        ({ shared }) => (shared ? '合租' : '整租'),
        (name) => name === '合租',
      ),
      terms,
      number('price', 'house_rent', '租金'),
      chips('fittings', 'house_configure_id'),
      ...foot,
    ],
  ],
  [
    'commercial',
    [
      ...head,
      deal,
      choice('type', ['house_type_id', 'type_name'], '房源类型', homeChoices.type),
      choice('nature', ['nature_id', 'nature_name'], '性质', homeChoices.nature),
      choice('condition', ['house_status', 'house_status_name'], '状态', formChoices.condition),
      dealPrice,
      ...foot,
    ],
  ],
  [
    'transfer',
    [
      ...head,
      choice('industry', ['industry_id', 'industry_name'], '行业', homeChoices.industry),
      choice('type', ['house_type', 'type_name'], '房屋类型', homeChoices.type),
      months('months', ['lease_term', 'lease_term_name'], '剩余租期', '不限'),
      months('free', ['fee_lease_term', 'fee_lease_term_name'], '免租期', '无'),
      terms,
      extent,
      number('rent', 'house_rent', '租金'),
      yuan('fee', 'transfer_money', '转让费'),
      chips('fittings', 'house_configure_id'),
      ...foot,
    ],
  ],
])

/** What two of the forms call in their own way. */
const OTHER_NAMES = new Map(
  Object.entries({
    commercial: { floor_id: 'floor' },
    transfer: {
      residential_quarters: 'house_position',
      floor_name: 'place_floor',
      total_layer_name: 'total_floor',
      area: 'house_area',
      user_name: 'linkman',
      pic: 'banner_pic',
      desc: 'house_desc',
      house_configure_id: 'dispose_ids',
    },
  }).map(([kind, names]) => [kind, Object.entries(names)]),
)

/** What a form has sent, or a refusal that names the first thing that it lacks. */
export function homeIn(kind: string, sent: Form): Partial<Home> {
  // A kind without names of its own uses the common ones.
  const names = OTHER_NAMES.get(kind) ?? []
  // The form's own names are copied to the common ones before any part reads them: for a transfer
  // `linkman` becomes `user_name`. The copy replaces a common field even when the own one is
  // missing.
  const form = { ...sent, ...Object.fromEntries(names.map(([name, other]) => [name, sent[other]])) }
  // `kind` must be one that `PARTS` has. The first part that throws ends the reading, so no
  // half-read home is returned.
  const home: Partial<Home> = Object.assign({}, ...PARTS.get(kind)!.map((part) => part.read(form)))
  // Basements are negative and pass: -1 of 6 is fine, 7 of 6 is refused.
  if (home.floors! < home.floor!) throw new Refusal(2000, '总楼层不能低于所在层')
  return home
}

export function homeForm(home: Home) {
  const form: Record<string, unknown> = Object.assign({}, ...PARTS.get(home.kind)!.map((part) => part.write(home)))
  const names = OTHER_NAMES.get(home.kind) ?? []
  // The reverse of the renaming in `homeIn`. The common names stay beside the form's own.
  return { ...form, ...Object.fromEntries(names.map(([name, other]) => [other, form[name]])) }
}
