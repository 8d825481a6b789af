import { carpoolKinds } from '@/components/cards/CarpoolItemCard'
import { isDue } from '@/components/payment/paidOrders'
import { CarpoolFilter, CarpoolKind, CarpoolStatus, ModuleType, Review } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** A tab for each kind of post. */
export const kindTabs = Array.from(carpoolKinds, ([type_id, { name }]) => ({ type_id, type_name: name }))

/** The fee for a post. */
export const feeOf = (order_id: Id) => ({ line: ModuleType.carpool, order_id })

/** How one's own posts can stand, and what the list is `asked` for them by. */
export const standings = [
  { asked: CarpoolFilter.unpaid, status: CarpoolStatus.unpaid, name: '待支付' },
  { asked: CarpoolFilter.review, status: CarpoolStatus.review, name: '待审核' },
  { asked: CarpoolFilter.refused, status: CarpoolStatus.refused, name: '审核未通过' },
  { asked: CarpoolFilter.off, status: CarpoolStatus.off, name: '已下架' },
  { asked: CarpoolFilter.listed, status: CarpoolStatus.listed, name: '已上架' },
  { asked: CarpoolFilter.cancelled, status: CarpoolStatus.cancelled, name: '已取消' },
]

export interface Standing {
  id: Id
  /** A `CarpoolStatus`. */
  car_order_status?: Id
}

/** What was paid here waits for its review, though the server may not have heard of it yet. */
export function standingOf({ id, car_order_status }: Standing) {
  const told = int(car_order_status)
  const isUnpaid = isDue(feeOf(id), told, CarpoolStatus.unpaid)
  const now = told === CarpoolStatus.unpaid && !isUnpaid ? CarpoolStatus.review : told
  return standings.find(({ status }) => status === now)
}

/** As what the carpool knows a user: `user_identity`. An owner's vehicle may still wait for its review, or be refused. */
export const CarpoolUser = { user: 1, carOwner: 2, lorryOwner: 3 } as const

export interface CarpoolIdentity {
  user_identity?: Id
  examine_status?: Id
}

const { seats, ride, lorry, load } = CarpoolKind
const owners = new Map<number, number[]>([
  [CarpoolUser.carOwner, [seats, load, ride]],
  [CarpoolUser.lorryOwner, [load, ride, lorry]],
])

/** What somebody may post, the likeliest first. Only who drives an approved vehicle offers it. */
export const kindsFor = ({ user_identity, examine_status }: CarpoolIdentity) =>
  (int(examine_status) === Review.approved && owners.get(int(user_identity))) || [load, ride]
