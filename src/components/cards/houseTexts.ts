/*
 * Turns a house listing into the texts of its card. `houseTexts` picks title, details and price by
 * kind; homes for sale and for rent share one base and differ only in the price. A unit price is
 * given only for these two, and only beside a price above 0.
 */
import { HouseRouteKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

export interface HouseListItem {
  id: Id
  type?: Id
  title?: string
  covers?: string
  /** Who offers it: an agency or its owner. */
  house_mold?: string
  label_name?: string[]
  house_type_name?: string
  area?: Id
  house_area?: Id
  orientation_name?: string
  price?: Id
  unit_price?: string
  average_price?: Id
  /** "售" or "租". */
  publish_type_name?: string
  lessee_way_name?: string
  street_name?: string
  city_name?: string
  region_name?: string
  share_cover_pic?: string
}

export interface HouseTexts {
  title?: string
  /**
   * May hold false, undefined or empty entries for what the listing lacks; they have to be dropped
   * before display.
   */
  details: unknown[]
  price?: Id
  besidePrice?: string
}

/** A price of 0 is none. */
export const negotiable = (price?: Id) => (int(price) === 0 ? '面议' : price)

/** How it is let stands before the title. */
export const letTitle = ({ lessee_way_name, title }: HouseListItem) =>
  lessee_way_name ? `${lessee_way_name}  |  ${title}` : title

/** What a card says of a listing, by its `HouseRouteKind`. */
export function houseTexts(house: HouseListItem, kind: number): HouseTexts {
  const { title, price, area, street_name } = house
  const wholeArea = house.house_area || area
  // Reads the leading number: "86万" gives 86 and "1300.50" gives 1300.5, which is why rents lose
  // their trailing zeros. An empty or missing price gives NaN, which fails `> 0` just as 0 does.
  const amount = parseFloat(String(price))
  const home = {
    title,
    details: [house.house_type_name, int(area) >= 0 && `${int(area)}m²`, house.orientation_name],
    besidePrice: amount > 0 ? house.unit_price : undefined,
  }
  switch (kind) {
    case HouseRouteKind.secondHandHome:
      return { ...home, price }
    case HouseRouteKind.rental:
      return { ...home, price: amount > 0 ? `${amount}元/月` : '面议' }
    case HouseRouteKind.commercial:
      return {
        title: letTitle(house),
        details: [area, street_name],
        price: negotiable(price),
      }
    case HouseRouteKind.newDevelopment:
      return {
        title,
        details: [house.city_name, house.region_name, wholeArea && `建面${wholeArea}`],
        price: negotiable(house.average_price),
      }
    default:
      return { title, details: [wholeArea, street_name], price }
  }
}
