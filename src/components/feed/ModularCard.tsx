/*
 * Draws one record as the card of its service line. The `cards` table maps a kind to a small
 * function that picks the card, sets its fixed props and gives it the function that opens the
 * record. `Place` carries what depends on where the card stands. `ModularCard` is the default
 * export because `HomeModularTabs` loads it through `lazy`, which needs one.
 */
import type { ReactNode } from 'react'
import { JobKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { CarpoolItemCard, type CarpoolPost } from '../cards/CarpoolItemCard'
import { HouseItemCard, type HouseListItem } from '../cards/HouseItemCard'
import { HouseWantedCard, type HouseWantedPost } from '../cards/HouseWantedCard'
import { JobCallCard, JobItemCard, type JobListItem } from '../cards/JobCards'
import { openCarpool } from '../cards/openCarpool'
import { openHouse } from '../cards/openHouse'
import { openProService } from '../cards/openProService'
import { openSecondhand } from '../cards/openSecondhand'
import { SecondhandPostCard, type SecondhandPost } from '../cards/SecondhandPostCard'
import { ServiceItemCard, type ProServiceItem } from '../cards/ServiceItemCard'
import { RowOrAdvert } from '../lists/RowOrAdvert'
import type { OrAdvert } from '../media/AdvertItem'
import { ModularTabKind } from './modularLines'

/**
 * Handed to each card function, which takes from it only what its card needs.
 */
interface Place {
  /** Among the home's tabs, in place of a list. */
  isHome?: boolean
  /** With it approved, jobs tell what they pay a shopkeeper. */
  shopkeeper_examine_status?: Id
}

/**
 * `int` makes the type a number before the strict comparison, so "2" and 2 count alike. Only the
 * ordinary job card receives the place, and with it the shopkeeper's status.
 */
const jobCard = (job: JobListItem, place: Place) =>
  int(job.position_type) === JobKind.partTime ? (
    <JobCallCard jobItem={job} type={JobKind.partTime} />
  ) : (
    <JobItemCard jobItem={job} type={job.position_type} {...place} />
  )

/**
 * Records of this line may be adverts, hence the wrapper. `space` is the opposite of `isHome`: on
 * the home the card is told to leave it out.
 */
const serviceCard = (service: OrAdvert<ProServiceItem>, { isHome }: Place) => (
  <RowOrAdvert row={service}>
    <ServiceItemCard content={service} space={!isHome} handleClick={openProService} />
  </RowOrAdvert>
)

/**
 * The `type` of a house record that is drawn as a wanted post.
 */
const WANTED = 5

/**
 * Offers and wanted posts come in one list, so the parameter joins both shapes. A `type` of "5"
 * becomes 5 and gives a `HouseWantedCard`; 1 gives a `HouseItemCard`, which also gets the type and
 * the opener.
 */
const houseCard = (house: HouseListItem & HouseWantedPost & { type: Id }, { isHome }: Place) =>
  int(house.type) === WANTED ? (
    <HouseWantedCard info={house} isHome={isHome} />
  ) : (
    <HouseItemCard content={house} type={house.type} isHome={isHome} hasBline handleClick={openHouse} />
  )

/**
 * Ignores the place, so this card is the same on the home and in a list.
 */
const carpoolCard = (post: CarpoolPost) => <CarpoolItemCard item={post} showType={1} jumpDetail={openCarpool} />

const secondhandCard = (post: SecondhandPost, { isHome }: Place) => (
  <SecondhandPostCard content={post} goods_type={1} isHome={isHome} jumpInfo={openSecondhand} />
)

/**
 * The `never` parameter lets functions with different record types share one table. The compiler
 * thus cannot check that a record fits its kind; the caller must pass the two as a matching pair.
 */
const cards: Record<number, (record: never, place: Place) => ReactNode> = {
  [ModularTabKind.jobs]: jobCard,
  [ModularTabKind.professional]: serviceCard,
  [ModularTabKind.houses]: houseCard,
  [ModularTabKind.carpool]: carpoolCard,
  [ModularTabKind.secondHand]: secondhandCard,
}

interface Props extends Place {
  /** A `ModularTabKind`. */
  kind?: number
  /**
   * Typed loosely because its real shape follows from `kind`.
   */
  record: object
}

/** A record of one of the lines that have a tab on the home. */
export default function ModularCard({ kind = -1, record, isHome, shopkeeper_examine_status }: Props) {
  // A kind without an entry in the table gives `undefined`, and nothing is drawn. The cast is what
  // the table's `never` parameter asks for.
  return cards[kind]?.(record as never, { isHome, shopkeeper_examine_status })
}
