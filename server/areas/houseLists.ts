/*
 * Answers the public lists of homes, by kind, and the list of wanted posts. For homes the path is
 * the same each time: those on offer of one kind, the ones from homeTops put first, then the
 * filters of homeFits, then records with adverts mixed in, and paging last. New developments are
 * sorted by distance on top of that, and commercial homes are narrowed to one use. Wanted posts
 * are filtered as finished records instead. The control at the end changes the stored homes and
 * posts that these lists are read from.
 */
import { HouseApi } from '@/api/HouseApi'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { pageOf, serve, TopLevel } from '../answers'
import { lengthControl } from '../controls'
import { bannersOn, withAdverts } from '../records/adverts'
import { isSet } from '../records/choices'
import { homeFits } from '../records/homeFilters'
import { commercialUses, homeRecord, homesOnOffer, kindOf, placeOf, type Home } from '../records/homes'
import { homeTops } from '../records/homeTops'
import { wantedHomes, wantedOnOffer, wantedRecord } from '../records/homesWanted'
import { hasWords, lengthen, nearestFirst, setShown } from '../records/lists'
import type { Point } from '../records/places'
import { region } from '../region'

type Paged = Record<'page' | 'limit', string>

/**
 * Adverts go in before the paging, so they take up places within the limit of a page.
 */
const listed = (homes: Home[], { page, limit }: Paged) =>
  pageOf(withAdverts(homes.map(homeRecord), '房产'), page, limit)

/**
 * Filtering keeps the order, so the homes put first stay ahead of the rest among those that fit.
 */
const homesFor = (kind: number, asked: object) =>
  homeTops.first(homesOnOffer(kind)).filter((home) => homeFits(home, asked))

// The request numbers the kinds in its own way, hence the conversion. No filter is applied here.
serve(HouseApi.IndexBottomList, ({ type, ...paged }) =>
  listed(homeTops.first(homesOnOffer(convert(type, HouseListKind, HouseRouteKind))), paged),
)

serve(HouseApi.secondHouseList, (asked) => listed(homesFor(HouseRouteKind.secondHandHome, asked), asked))
serve(HouseApi.leaseHouseList, (asked) => listed(homesFor(HouseRouteKind.rental, asked), asked))
serve(HouseApi.businessTransferList, (asked) => listed(homesFor(HouseRouteKind.transfer, asked), asked))

// Types count from 1 and the array from 0, so type '6' reads index 5. It is taken out of what
// homeFits gets and compared here by the name of the use.
serve(HouseApi.businessHouseList, ({ type, ...asked }) => {
  const use = commercialUses[Number(type) - 1]
  return listed(
    homesFor(HouseRouteKind.commercial, asked).filter((home) => home.use === use),
    asked,
  )
})

// The nature of a development is handed on as type_id, the name under which homeFits is given it.
// Sorting by distance comes after the filter and before the paging, so page 1 holds the nearest of
// all that fit.
serve(HouseApi.newHouseList, ({ lng, lat, nature_id, ...asked }) => {
  const developments = homesFor(HouseRouteKind.newDevelopment, { ...asked, type_id: nature_id })
  return listed(
    nearestFirst(developments, (home) => placeOf(home) as Point, lng, lat),
    asked,
  )
})

serve(HouseApi.newHouseBannerList, (_, __, from) => new TopLevel({ list: bannersOn('新楼盘', from) }))

serve(HouseApi.rentBuyList, ({ page, limit, keywords, publish_type }) => {
  // Turned into records first, because the filters below read fields of the record, such as the
  // numeric publish_type.
  const posts = wantedOnOffer()
    .map(wantedRecord)
    .filter((post) => !isSet(publish_type) || post.publish_type === Number(publish_type))
    .filter((post) => hasWords([post.title, post.residential_quarters, post.requirement], keywords))
  return pageOf(withAdverts(posts, '房产'), page, limit)
})

lengthControl('homes', 'homes', 'homes and wanted posts', (count) => {
  // Shown or hidden for a count above 0 or of 0, before the lists are brought to their length.
  setShown([...region.homes, ...wantedHomes], count > 0)
  // The lengths are kept by group: a home with both an offer and a use is grouped by its use, any
  // other by its kind.
  lengthen(region.homes, homesOnOffer(), (home) => (home.offer && home.use) || kindOf(home), count)
  lengthen(wantedHomes, wantedOnOffer(), ({ kind }) => kind, count)
})
