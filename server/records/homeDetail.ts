/*
 * Turns a stored home into what its page shows, along one path for single homes and another for
 * developments. A single home starts from its list record, over which the facts of its kind are
 * laid, then its contact, media and agency. A development is told in several answers: the page
 * itself, its layouts, its facts and its pictures. The marks held here are looked up by user and
 * home id, to tell whether that user has collected the home or waits for a notice.
 */
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { dayText, timeOf } from '../region'
import type { User } from '../region/users'
import { agencyOf, contactRecord } from './agencies'
import {
  floorName,
  floorsOf,
  homeRecord,
  homesOnOffer,
  kindOf,
  mediaOf,
  picturesOf,
  placeOf,
  rightOf,
  yearOf,
  type Home,
} from './homes'
import { distanceText } from './lists'
import { shareLinkOf } from './shareLinks'

export const collectedHomes = marks()
/** Who hears when a development opens, and when it gets cheaper. */
export const openingNotices = marks()
export const priceNotices = marks()

/** Others of its kind, those in the same place or of the same use first. */
export function homesLike(home: Home) {
  // From 0 to 3: the same place counts 2, so it outweighs the 1 for the same use, industry and
  // number of rooms. The check of `place_id` keeps two homes without a place from counting as
  // neighbours, while a use or industry that both lack does count as equal.
  const closeness = ({ place_id, use, industry, rooms }: Home) =>
    (place_id && place_id === home.place_id ? 2 : 0) +
    (use === home.use && industry === home.industry && rooms?.[0] === home.rooms?.[0] ? 1 : 0)
  // The home itself is left out by identity, so `home` must be the stored object, not a copy.
  // Homes that are equally close keep the order in which they are on offer, as sorting is stable.
  return homesOnOffer(kindOf(home))
    .filter((other) => other !== home)
    .sort((a, b) => closeness(b) - closeness(a))
    .map(homeRecord)
}

/**
 * [3, 2, 1] gives 3室2厅1卫.
 */
const roomsText = ([rooms, halls, baths]: number[]) => `${rooms}室${halls}厅${baths}卫`

function floorText(home: Home) {
  const { floor } = home
  const floors = floorsOf(home)
  // The total is told only for a floor above ground in a building whose height is known; a
  // basement has just its name. Without a floor the result is falsy, and the survey drops it.
  return floor && floor > 0 && floors ? `${floorName(floor)}/共${floors}层` : floor && floorName(floor)
}

/** What only its kind has. The `survey` is told by its titles; what a home lacks is left out. */
function factsOf(home: Home) {
  const { kind, price = 0, area = 0, facing, decoration, terms, type } = home
  const floor = floorText(home)
  const year = yearOf(home)
  const built = year && `${year}年`
  // What is returned beside `survey` replaces fields of the same name in the list record, so each
  // kind sets just what it tells differently.
  switch (kind) {
    case 'sale':
      return {
        survey: {
          单价: homeRecord(home).unit_price,
          朝向: facing,
          楼层: floor,
          装修: decoration,
          年代: built,
          产权: rightOf(home),
        },
      }
    case 'rent': {
      const lessee_way_name = home.shared ? '合租' : '整租'
      return {
        price: price ? `${price}元/月` : '面议',
        lessee_way_name,
        survey: { 方式: lessee_way_name, 面积: `${area}m²`, 楼层: floor, 朝向: facing, 付款: terms, 年代: built },
      }
    }
    case 'commercial':
      // A sale price is in ten thousands of yuan: 90 for 100 m² gives 9000元/m². A rent is by the
      // month and is told by the day: 3650 for 100 m² is 43,800 a year, 120 a day, so 1.20元/m².
      return {
        unit_price:
          home.offer === 'sale'
            ? `${Math.round((price * 10_000) / area)}元/m²`
            : `${((price * 12) / 365 / area).toFixed(2)}元/m²`,
        survey: { 用途: home.use, 类型: type, 楼层: floor, 底层楼高: home.use === '商铺' && '4.2m', 付款: terms },
      }
    default: {
      const { district, street, address } = placeOf(home)
      // A measure that was left empty is 0 and stays so, without a unit. Homes that come here must
      // have a `size`.
      const [width, long, deep] = home.size!.map((metres) => metres && `${metres}m`)
      return {
        house_position: `${district}${street}`,
        street_name: address,
        house_rent: home.rent ? `${home.rent}元/月` : '面议',
        transfer_money: home.fee ? `${home.fee}万` : '面议',
        house_area: `${area}m²`,
        industry_name: home.industry,
        house_type: type,
        floor,
        width,
        long,
        deep,
        lease_term: home.months,
        fee_lease_term: home.free,
        guest_flow: home.guests,
        pay_way: terms,
        survey: {},
      }
    }
  }
}

/** A home as its own page gets it. For a development, see `developmentDetail`. */
export function homeDetail(home: Home, user?: User, lng?: string, lat?: string) {
  const { id, owner_id, agent_id, area, decoration, fittings = [], text } = home
  const place = placeOf(home)
  // An owner goes before an agent. A contact given with the home replaces just the name and the
  // phone; the picture stays that of the person.
  const contact = {
    ...contactRecord((owner_id ?? agent_id)!),
    ...(home.contact && { agent_name: home.contact.name, agent_phone: home.contact.phone }),
  }
  const media = mediaOf(home)
  // A home straight from its owner has no agency, so logo and name below fall back to those of the
  // contact.
  const agency = agent_id ? agencyOf(agent_id) : undefined
  // `survey` is taken out because the page wants it as a list of titles and values, not as the
  // object that `factsOf` gives.
  const { survey, ...facts } = factsOf(home)
  // The order of the spreads matters: facts replace the list record, so a rent of 2000 reads
  // 2000元/月, and `pic` and `video_pic` must follow the media to replace theirs. Without a picture
  // for the video, the covers serve.
  return {
    ...homeRecord(home),
    area: `${area}m²`,
    renovation_name: decoration,
    residential_quarters: place.name,
    distance: place.lng ? distanceText({ lng: place.lng, lat: place.lat! }, lng, lat) || '' : '',
    lng: place.lng ?? '',
    lat: place.lat ?? '',
    ...facts,
    survey: Object.entries(survey).flatMap(([title_name, num_info]) => (num_info ? { title_name, num_info } : [])),
    house_configure_name: fittings,
    desc: text,
    agent_list: [contact],
    ...media,
    pic: picturesOf(home),
    video_pic: media.video_pic || media.covers,
    is_collect: collectedHomes.flag(user, id),
    phone: contact.agent_phone,
    logo: agency?.form.logo || contact.agent_pic,
    intermediary_name: agency?.form.name ?? contact.agent_name,
    share_link_id: shareLinkOf('home_id', id),
  }
}

// Developments

const dateText = (at: string) => dayText(timeOf(at))

/**
 * The order makes the numbers that are sent: waiting is 1 and sold is 4. Moving an entry would
 * change the meaning of those after it; a state that is not listed gives 0.
 */
const STATES = ['waiting', 'onSale', 'halted', 'sold']
const statusOf = (state: string) => STATES.indexOf(state) + 1

/** The next building to open, or the last that did. */
function openingOf({ buildings }: Home) {
  // `map` makes a new list, so sorting leaves the buildings in their own order. With openings in
  // March, June and September, July finds September, and so does October, as the last one. There
  // must be at least one building.
  const times = buildings!.map(({ opens_at }) => opens_at).sort((a, b) => timeOf(a) - timeOf(b))
  return times.find((at) => timeOf(at) > timeOf('now')) ?? times.at(-1)!
}

export function developmentDetail(home: Home, user?: User) {
  const { id, slogan, developer, phone, photos = [], text, agent_ids = [], buildings = [], right, decoration } = home
  const { district, street, address, lng, lat } = placeOf(home)
  const row = homeRecord(home)
  const { video, video_pic, vr_src } = mediaOf(home)
  // Right and decoration belong to the whole development and are repeated for each building. The
  // type follows from the floors: 6 or fewer are 多层, 7 to 18 are 小高层, and from 19 on it is 高层.
  return {
    new_house_info: {
      ...row,
      one_word: slogan,
      cut_price_status: priceNotices.flag(user, id),
      intermediary_name: developer,
      opening_time: dateText(openingOf(home)),
      open_notice_status: openingNotices.flag(user, id),
      detail: `${district}${street}${address}`,
      lng,
      lat,
      property_overview: text,
      vr_src,
      sand_table_pic: photo('新楼盘沙盘', id),
      banner_pic: picturesOf(home),
      model_figure: '',
      logo: photo(photos[0] ?? '新楼盘', id),
      share_link_id: shareLinkOf('home_id', id),
      is_collect: collectedHomes.flag(user, id),
      phone,
    },
    recommend_agent: agent_ids.map(contactRecord),
    property_list: buildings.map((building) => ({
      floor_num: building.number,
      house_status: statusOf(building.state),
      opening_time: dateText(building.opens_at),
      delivery_time: dateText(building.ready_at),
      Echelon: building.lifts,
      units_num: building.entrances,
      total_houses: building.flats,
      property_rights: `${right}年`,
      total_layer: `${building.floors}层`,
      on_sale_num: building.left,
      floor_type: building.floors > 18 ? '高层' : building.floors > 6 ? '小高层' : '多层',
      renovation: decoration,
    })),
    video,
    video_pic,
  }
}

/**
 * A layout named A户型 with rooms [3, 2, 1] becomes "A 3室2厅1卫". Its first photo is used.
 */
export const layoutsOf = ({ id, layouts = [] }: Home) =>
  layouts.map(({ name, rooms, area, facing, state, photos }) => ({
    house_pic: photo(photos[0], id),
    house_type: `${name.replace('户型', '')} ${roomsText(rooms)}`,
    house_area: area,
    house_status: statusOf(state),
    orientation: facing,
  }))

export function developmentFacts(home: Home) {
  const { use, right, buildings = [], land, built, decoration, manager, manage_fee } = home
  const { green, usable, ratio = 0, parking, phone, schools = [], buses = [], nearby, hospital } = home
  // Schools are stored as names alone, so their kind is read from the name.
  const schoolsOf = (kind: RegExp) => schools.filter((name) => kind.test(name)).join('、') || '暂无'
  return {
    nature_name: use,
    property_right_name: `${right}年`,
    tung_num: buildings.length,
    covered_area: land,
    built_up_area: built,
    renovation: decoration,
    property_company: manager,
    property_fee: `${manage_fee}元/m²·月`,
    greening_rate: green,
    room_rate: usable,
    // The app tells it in percent.
    volume_rate: Math.round(ratio * 100),
    parking_num: parking,
    sales_phone: phone,
    kindergarten: schoolsOf(/幼儿园/),
    primary_school: schoolsOf(/小学/),
    junior_high_school: schoolsOf(/中/),
    bus_routes: buses.join('、'),
    metro_line: '暂无',
    living_supporting: nearby,
    medical_package: hospital,
  }
}

/** Its pictures by what they are. */
export function developmentPictures({ id, photos = [] }: Home) {
  // The last three characters decide first, so a name that ends in 鸟瞰图 is an aerial view even if
  // it mentions a 沙盘. What fits nothing counts as a real scene.
  const kindOfPhoto = (name: string) =>
    ({ 效果图: 'effect_info', 鸟瞰图: 'aerial_view_info' })[name.slice(-3)] ??
    (name.includes('沙盘') ? 'other_info' : 'real_scene_info')
  const group = (kind: string) => {
    const pic = photos.filter((name) => kindOfPhoto(name) === kind).map((name) => ({ pic: photo(name, id) }))
    return { count: pic.length, pic }
  }
  // The four groups are there even when empty, with a count of 0, so the page can read each
  // without checking.
  return Object.fromEntries(
    ['effect_info', 'aerial_view_info', 'real_scene_info', 'other_info'].map((kind) => [kind, group(kind)]),
  )
}
