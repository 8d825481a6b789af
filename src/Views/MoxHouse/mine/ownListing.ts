import type { HouseListItem } from '@/components/cards/HouseItemCard'
import { paidBy } from '@/components/payment/paidOrders'
import { convert, HouseListKind, HouseRouteKind, Review, Shelf } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { shelfFee } from '../components/shelfFee'

export interface OwnListing extends HouseListItem {
  /** A `Review`. */
  examine_status?: Id
  /** On the shelf or off it, as `Shelf` has it. */
  status?: Id
  /** 1: the platform has taken it down, and hears an appeal. */
  off_house_type?: Id
  /** How many refreshes its agent or agency still has for free. */
  refresh_num?: Id
  /** 1: the agent has it from the agency's listings. */
  is_record?: Id
  /** How many agents have it. */
  record_num?: Id
  /** 2: the agency's agents may have it. */
  is_private?: Id
  /** Of a commercial one: 1 shop, 2 office, 3 factory. */
  publish_house_type?: Id
}

const SHARED = 2

const isApproved = ({ examine_status }: OwnListing) => int(examine_status) === Review.approved
export const isTakenDown = (listing: OwnListing) => isApproved(listing) && int(listing.status) === Shelf.off
export const isRefused = ({ examine_status }: OwnListing) => int(examine_status) === Review.refused
export const isShared = ({ is_private }: OwnListing) => int(is_private) === SHARED

const REVIEWS = new Map([
  [Review.waiting, '待审核'],
  [Review.refused, '审核拒绝'],
])

/**
 * The word for how a listing of this `HouseRouteKind` stands. Call it for those on the shelf, too: that makes the phone
 * forget that their fee was paid.
 */
export function stateOf(listing: OwnListing, kind: number) {
  const fee = shelfFee(listing.id, convert(kind, HouseRouteKind, HouseListKind))
  if (paidBy(fee, isTakenDown(listing) ? Shelf.off : Shelf.on, Shelf.off)) return '上架中'
  return REVIEWS.get(int(listing.examine_status)) ?? (isTakenDown(listing) ? '下架' : '上架')
}

/** What its owner can do with a listing of this `HouseRouteKind`. Dealers are agents and agencies. */
export function rightsTo(listing: OwnListing, kind: number, isDealer: boolean) {
  const isOn = isApproved(listing) && int(listing.status) === Shelf.on
  return {
    refresh: isDealer ? int(listing.status) !== Shelf.off : isOn,
    takeDown: isOn,
    putUp: isTakenDown(listing),
    appeal: isDealer && isTakenDown(listing) && isOne(listing.off_house_type),
    giveBack: isDealer && isOne(listing.is_record) && isShared(listing),
    edit: kind !== HouseRouteKind.newDevelopment,
    remove: isDealer || !isOne(listing.examine_status),
  }
}
