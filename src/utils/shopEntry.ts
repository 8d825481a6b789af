import { Review } from './numberings'
import { int, isOne, type Id } from './values'

/** How far a user has come with opening a shop. */
export interface ShopEntry {
  /** 1: what follows counts. */
  status?: Id
  /** 1: has applied, 0: hasn't. */
  is_entry?: Id
  /** A `Review`. */
  examine_status?: Id
  /** 1: the platform charges a fee. */
  is_pay_entry_fee?: Id
  /** 2: not paid. */
  shop_is_pay_entry_fee?: Id
  /** What home services ask for. */
  shop_entry_fee?: Id
  /** 1: the platform asks for a deposit. */
  is_margin?: Id
  /** 1: paid, 2: not paid. */
  is_pay_margin?: Id
  /** 1: works in someone's shop. */
  staff_status?: Id
  /** What staff may do there, by number. */
  rule?: Id[]
  shop_id?: Id
}

export const owesFee = (entry: ShopEntry) => isOne(entry.is_pay_entry_fee) && int(entry.shop_is_pay_entry_fee) === 2

/** Whose application was approved, wherever else they may work. */
export const ownsShop = (entry: ShopEntry) => isOne(entry.is_entry) && int(entry.examine_status) === Review.approved

/** An owner, or one of a shop's staff. */
export const runsShop = (entry: ShopEntry) =>
  ownsShop(entry) || (int(entry.is_entry) === 0 && isOne(entry.staff_status))

/** Who runs a shop for goods, and owes it no entry fee. */
export function isSeller(entry: ShopEntry) {
  const isDecided = [Review.approved, Review.refused].includes(int(entry.examine_status))
  return (isDecided || !owesFee(entry)) && runsShop(entry)
}
