import { byId, region, type Fact } from '../region'
import { newestFirst } from './lists'
import { authorRecord } from './people'

export type Wanted = Fact<'homesWanted'> & { state?: string }

export const wantedHomes: Wanted[] = region.homesWanted

export const wantedOnOffer = () => newestFirst(wantedHomes.filter(({ state, review }) => !state && !review))

/** What somebody looks for, as a row of a list. */
export function wantedRecord({ id, kind, person_id, title, place_id, price, area, text }: Wanted) {
  const { user_name, user_pic } = authorRecord(person_id)
  const toRent = kind === 'rent'
  return {
    id,
    is_ad: 2,
    publish_type: toRent ? 1 : 2,
    title,
    examine_status: 2,
    linkman: user_name,
    user_pic,
    phone: byId(region.people, person_id).phone,
    house_rent: `${price}${toRent ? '元/月' : '万'}`,
    house_area: `${area}m²`,
    residential_quarters: byId(region.places, place_id).name,
    requirement: text,
  }
}
