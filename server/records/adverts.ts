import type { From } from '../answers'
import { bannerPicture } from '../pictures/photo'
import { region } from '../region'
import { linkTo } from './links'
import { isOpen } from './platforms'

/** The banners that hang `on` a place as links, each with its picture of this size in the named field. */
export const linksOn = (on: string, field: 'banner_pic' | 'ad_pic' | 'ad_cover' | 'cover_pic', size: number[]) =>
  hanging(on).map((banner) => ({ id: banner.id, ...linkTo(banner.to), [field]: bannerPicture(banner.id, size) }))

/** The banners across a page, where the open platform's look has them lower. */
export const bannersOn = (on: string, from: From) => linksOn(on, 'banner_pic', [690, isOpen(from) ? 200 : 320])

/** The banners that hang `on` a list, as the adverts between its rows. */
export const advertsOn = (on: string) =>
  hanging(on).map((banner) => ({
    id: banner.id,
    ...linkTo(banner.to),
    is_ad: 1,
    ad_type: 2,
    file_path: [bannerPicture(banner.id, [690, 160])],
    // Among jobs, the search takes it for a company's.
    company_id: banner.to.company_id,
  }))

/** A list with the adverts that hang `on` it: one after the second row, the next a page later. */
export function withAdverts(rows: object[], on: string) {
  const mixed = [...rows]
  advertsOn(on).forEach((advert, i) => rows.length >= 2 + 9 * i && mixed.splice(2 + 10 * i, 0, advert))
  return mixed
}

const hanging = (on: string) => region.banners.filter((banner) => banner.on === on)
