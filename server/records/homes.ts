// Homes of every kind: one store for their lists and pages, the search and the chats.
import { HouseRouteKind } from '@/utils/numberings'
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import { video } from '../videos/video'
import { newestFirst } from './lists'

/** The addresses of a home's pictures and films, under the names that its forms and its page have for them. */
export interface Media {
  covers: string
  pic: string[]
  model_figure: string
  video: string
  video_pic: string
  vr_src: string
}

export interface Contact {
  name: string
  phone: string
  /** 1 = a man, 2 = a woman. */
  sex: number
}

/** Only the forms ask for what stands here: the town's own homes have none of it. */
export type Home = Fact<'homes'> & {
  province?: string
  city?: string
  /** In place of that of its estate. */
  year?: number
  /** Whom to ask, who may be somebody else than its publisher. */
  contact?: Contact
  media?: Media
  /** No other agent takes it among their own. */
  isPrivate?: boolean
}

const KINDS = new Map<string, number>([
  ['sale', HouseRouteKind.secondHandHome],
  ['rent', HouseRouteKind.rental],
  ['commercial', HouseRouteKind.commercial],
  ['transfer', HouseRouteKind.transfer],
  ['development', HouseRouteKind.newDevelopment],
])

/** Its `HouseRouteKind`. */
export const kindOf = ({ kind }: Home) => KINDS.get(kind)!

/** What a commercial home is for, in the order in which requests count them. */
export const commercialUses = ['商铺', '写字楼', '厂房', '仓库', '土地', '车位']

/** For how long the land is one's own. */
export const rightOf = ({ right = 70 }: Home) => `${right}年`

const estateOf = ({ place_id }: Home) => (place_id ? byId(region.places, place_id) : undefined)

/** Where it is, and what the town calls that. One home has no position. */
export function placeOf(home: Home) {
  const place = estateOf(home) ?? { ...home, name: home.address! }
  const { district, street, address, lng, lat } = place
  const name = home.kind === 'development' ? home.title : place.name
  return { name, province: home.province, city: home.city, district, street, address, lng, lat }
}

export const floorName = (floor: number) => (floor < 0 ? `地下${-floor}层` : `${floor}层`)

export const floorsOf = (home: Home) => home.floors ?? estateOf(home)?.floors
export const yearOf = (home: Home) => home.year ?? estateOf(home)?.year

/** Of this `HouseRouteKind` or of all, the latest first. */
export const homesOnOffer = (kind?: number) =>
  newestFirst(region.homes.filter((home) => !home.state && !home.review && (!kind || kindOf(home) === kind)))

/** Refuses a home that is sold, let or taken down. */
export const homeOnOffer = (id: number | string) => byId(homesOnOffer(), id)

/** As filters count them; none of the town's has stopped selling. */
const SaleStatus = { waiting: 1, onSale: 2, soldOut: 4 } as const

export function saleStatusOf({ buildings = [] }: Home) {
  if (buildings.some(({ state }) => state === 'onSale')) return SaleStatus.onSale
  return buildings.some(({ state }) => state === 'waiting') ? SaleStatus.waiting : SaleStatus.soldOut
}

/** How the price is told, which differs by kind. */
function offerOf({ kind, price = 0, fee, area = 0, offer, layouts }: Home) {
  switch (kind) {
    case 'sale':
      return price
        ? { price: `${price}万`, unit_price: `${Math.round((price * 10_000) / area)}元/m²`, area }
        : { price: '面议', area }
    case 'rent':
      return { price: price.toFixed(2), area }
    case 'commercial':
      return offer === 'sale'
        ? { publish_type_name: '售', price: `${price}万` }
        : { publish_type_name: '租', price: `${price}元/月` }
    case 'transfer':
      return { price: fee ? `${fee}万` : '面议' }
    default: {
      const areas = layouts!.map((layout) => layout.area)
      return {
        average_price: price ? `${price}元/m²` : '面议',
        house_area: `${[...new Set([Math.min(...areas), Math.max(...areas)])].join('-')}m²`,
      }
    }
  }
}

export function mediaOf({ id, rooms, photos = [], plan, video: still, tour, media }: Home): Media {
  if (media) return media
  // Nearly every flat's photos begin with the sofa, which would look dull in a list.
  const cover = rooms ? id % photos.length : 0
  const pic = [...photos.slice(cover), ...photos.slice(0, cover)].map((name) => photo(name, id))
  return {
    covers: pic[0] ?? '',
    pic,
    model_figure: plan ? photo(plan, id) : '',
    video: still ? video(id) : '',
    video_pic: still ? photo(still, id) : '',
    vr_src: tour ? `/ovani/tour/${id}` : '',
  }
}

/** Its cover first. */
export function picturesOf(home: Home) {
  const { covers, pic } = mediaOf(home)
  return [...new Set([covers, ...pic])].filter(Boolean)
}

/** A home as a row of a list. */
export function homeRecord(home: Home) {
  const { city = '澄溪市', district, street } = placeOf(home)
  return {
    id: home.id,
    is_ad: 2,
    type: kindOf(home),
    title: home.title,
    covers: picturesOf(home)[0] ?? '',
    // A development is sold by who builds it.
    house_mold: home.owner_id ? '个人' : home.agent_id ? '中介' : '',
    label_name: home.tags ?? [],
    house_type_name: home.rooms && `${home.rooms[0]}室${home.rooms[1]}厅`,
    area: home.area && `${home.area}m²`,
    orientation_name: home.facing,
    city_name: city,
    region_name: district,
    street_name: street,
    ...offerOf(home),
  }
}
