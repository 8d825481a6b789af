/*
 * Turns what landlords entrust to the agencies into wire rows, taking the contact's name and phone
 * from the region's people by `person_id`.
 */
import { byId, region, timeOf, timeText, type Fact } from '../region'
import { numbered } from './choices'
import { commercialUses } from './homes'

export type Entrustment = Fact<'entrustments'> & { linkman?: string; phone?: string }

/** What landlords hand to the agencies instead of publishing it. */
export const entrustments: Entrustment[] = region.entrustments

export const entrustedUses = numbered(['住宅', ...commercialUses])

/**
 * `typed` is spread last, so a `linkman` or `phone` typed with the entrustment replaces the
 * person's own.
 */
export function entrustmentRecord({ id, person_id, offer, use, address, area, price, at, ...typed }: Entrustment) {
  const { name, phone } = byId(region.people, person_id)
  return {
    id,
    publish_type: offer === 'rent' ? 1 : 2,
    house_type: use,
    house_price: price ?? '面议',
    publish_time: timeText(timeOf(at)).slice(0, 16),
    linkman: name,
    phone,
    house_area: `${area}m²`,
    address,
    ...typed,
  }
}
