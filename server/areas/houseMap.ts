import { HouseApi } from '@/api/HouseApi'
import { serve, TopLevel } from '../answers'
import { cities, within } from '../records/country'
import { homeRecord, homesOnOffer, placeOf, type Home } from '../records/homes'

type Spot = { home: Home } & ReturnType<typeof placeOf>

/** What the map counts. A home without a position has no place there. */
function spotsOf({ region_id, type, keywords = '' }: Record<'region_id' | 'type', string> & { keywords?: string }) {
  const districts = within(cities, region_id).map(({ name }) => name)
  return homesOnOffer(Number(type))
    .map((home): Spot => ({ home, ...placeOf(home) }))
    .filter(({ lng, district }) => lng && districts.includes(district!))
    .filter(({ home, name, street }) => [home.title, name, street].join(' ').includes(keywords.trim()))
}

/** Those that have the same text under this name, with the middle between them. */
function grouped(spots: Spot[], by: 'street' | 'name') {
  const names = [...new Set(spots.map((spot) => spot[by]!))]
  return names.map((name) => {
    const group = spots.filter((spot) => spot[by] === name)
    const middle = (axis: 'lng' | 'lat') => group.reduce((sum, spot) => sum + spot[axis]!, 0) / group.length
    return { name, group, lng: middle('lng').toFixed(5), lat: middle('lat').toFixed(5) }
  })
}

/**
 * In 元 for a square metre, of what is let a month; homes to buy and to let have no price in common. The sheet of an
 * estate adds the unit itself.
 */
function averagePrice(spots: Spot[], unit = '') {
  const priced = spots.map(({ home }) => home).filter(({ price }) => price)
  if (!priced.length || new Set(priced.map(({ offer }) => offer)).size > 1) return '面议'
  const prices = priced.map(({ kind, offer, price = 0, area = 0 }) => {
    if (kind === 'development') return price
    return (kind === 'sale' || offer === 'sale' ? price * 10_000 : price) / area
  })
  const average = prices.reduce((sum, price) => sum + price) / prices.length
  return average.toFixed(average < 100 ? 1 : 0) + unit
}

serve(HouseApi.townshipHouseNum, (asked) => {
  const towns = grouped(spotsOf(asked), 'street')
  return new TopLevel({
    list: towns.map(({ name, group, lng, lat }) => ({ township_name: name, total_num: group.length, lng, lat })),
  })
})

serve(HouseApi.residentialQuartersList, ({ township_name, ...asked }) => {
  const estates = grouped(
    spotsOf(asked).filter(({ street }) => street === township_name),
    'name',
  )
  return new TopLevel({
    list: estates.map(({ name, group, lng, lat }) => ({
      residential_quarters: name,
      average_price: averagePrice(group, '元/m²'),
      lng,
      lat,
    })),
  })
})

serve(HouseApi.residentialQuartersInfo, ({ residential_quarters, ...asked }) => {
  const spots = spotsOf(asked).filter(({ name }) => name === residential_quarters)
  const [first] = spots
  return new TopLevel({
    list: {
      residential_quarters_info: {
        residential_quarters,
        average_price: averagePrice(spots),
        address: first && `${first.district}${first.street}${first.address}`,
      },
      list: spots.map(({ home }) => homeRecord(home)),
    },
  })
})
