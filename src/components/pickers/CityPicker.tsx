import type { Id } from '@/utils/values'
import { WheelOverlay } from './WheelOverlay'

interface Place {
  id: Id
  name: string
}
interface District extends Place {
  children: Place[]
}
interface City extends Place {
  children: District[]
}

interface Props {
  cityData: City[]
  sureSelect(names: string[], ids: { city_id: Id; region_id: Id; street_id: Id }): void
  /** The user wants another province. */
  exchangeProvince(): void
  closePicker(): void
}

/** Asks for a city, a district of it and a street there. It is open while it is rendered. */
export const CityPicker = ({ cityData, sureSelect, exchangeProvince, closePicker }: Props) => (
  <WheelOverlay
    data={cityData.map((city) => ({
      [city.name]: city.children.map((district) => ({ [district.name]: district.children.map(({ name }) => name) })),
    }))}
    title={cityData[0]?.name}
    widths={[1, 1, 1]}
    cancelText="切换"
    onSure={(names, [city, district, street]) => {
      const { id: city_id, children } = cityData[city]
      const { id: region_id, children: streets } = children[district]
      sureSelect(names, { city_id, region_id, street_id: streets[street].id })
    }}
    onCancel={exchangeProvince}
    onOutside={closePicker}
  />
)
