import { HouseRouteKind } from '../../src/utils/numberings'
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import { newestFirst } from './lists'

/** What sets the kinds apart: their number, and how the price is told. */
function offerOf({ kind, price = 0, fee, area = 0, offer, layouts }: Fact<'homes'>) {
  switch (kind) {
    case 'sale':
      return {
        type: HouseRouteKind.secondHandHome,
        price: `${price}万`,
        unit_price: `${Math.round((price * 10_000) / area)}元/m²`,
        area,
      }
    case 'rent':
      return { type: HouseRouteKind.rental, price: price.toFixed(2), area }
    case 'commercial':
      return {
        type: HouseRouteKind.commercial,
        ...(offer === 'sale'
          ? { publish_type_name: '售', price: `${price}万` }
          : { publish_type_name: '租', price: `${price}元/月` }),
      }
    case 'transfer':
      return { type: HouseRouteKind.transfer, price: fee ? `${fee}万` : '面议' }
    default: {
      const areas = layouts!.map((layout) => layout.area)
      return {
        type: HouseRouteKind.newDevelopment,
        average_price: `${price}元/m²`,
        house_area: `${Math.min(...areas)}-${Math.max(...areas)}m²`,
      }
    }
  }
}

/** A listing as a row of a list. */
export function homeRecord(home: Fact<'homes'>) {
  const place = home.place_id ? byId(region.places, home.place_id) : home
  return {
    id: home.id,
    title: home.title,
    // Nearly every flat begins with its sofa.
    covers: photo(home.photos?.[home.rooms ? home.id % home.photos.length : 0] ?? home.title, home.id),
    house_mold: home.owner_id ? '个人' : '中介',
    label_name: home.tags ?? [],
    house_type_name: home.rooms && `${home.rooms[0]}室${home.rooms[1]}厅`,
    area: home.area && `${home.area}m²`,
    orientation_name: home.facing,
    city_name: '澄溪市',
    region_name: place.district,
    street_name: place.street,
    ...offerOf(home),
  }
}

export const homesOnOffer = () => newestFirst(region.homes.filter(({ state }) => !state))
