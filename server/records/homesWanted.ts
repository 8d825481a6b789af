/*
 * Keeps the posts of people looking for a home and turns them into list rows. A contact given with
 * the post goes before its author's own name and phone.
 */
import { byId, region, type Fact } from '../region'
import type { Contact } from './homes'
import { newestFirst } from './lists'
import { authorRecord } from './people'

export type Wanted = Omit<Fact<'homesWanted'>, 'place_id'> & {
  state?: string
  place_id?: number
  /** In place of an estate's name, what somebody has typed. */
  estate?: string
  contact?: Contact
}

/**
 * The region's own array under a wider type, not a copy, so a change to either shows in both.
 */
export const wantedHomes: Wanted[] = region.homesWanted

export const wantedOnOffer = () => newestFirst(wantedHomes.filter(({ state, review }) => !state && !review))

/**
 * A post without a typed estate must have a `place_id`.
 */
export const estateWanted = ({ estate, place_id }: Wanted) => estate ?? byId(region.places, place_id!).name

/** What somebody looks for, as a row of a list. */
export function wantedRecord(post: Wanted) {
  const { id, kind, person_id, title, price, area, text, contact } = post
  const { user_name, user_pic } = authorRecord(person_id)
  // Every kind but rent counts as buying, with its price in 万.
  const toRent = kind === 'rent'
  return {
    id,
    is_ad: 2,
    publish_type: toRent ? 1 : 2,
    title,
    examine_status: 2,
    linkman: contact?.name ?? user_name,
    user_pic,
    phone: contact?.phone ?? byId(region.people, person_id).phone,
    house_rent: price ? `${price}${toRent ? '元/月' : '万'}` : '面议',
    house_area: area ? `${area}m²` : '',
    residential_quarters: estateWanted(post),
    requirement: text,
  }
}
