import { carpoolKinds } from '@/components/cards/CarpoolItemCard'
import { isDue } from '@/components/payment/paidOrders'
import { CarpoolKind, ModuleType, Review } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** A tab for each kind of post. */
export const kindTabs = Array.from(carpoolKinds, ([type_id, { name }]) => ({ type_id, type_name: name }))

/** A post's `car_order_status`. */
export const PostStatus = { listed: 1, off: 2, unpaid: 3, cancelled: 4, waiting: 5, refused: 6 } as const

/** The fee for a post. */
export const feeOf = (order_id: Id) => ({ line: ModuleType.carpool, order_id })

/** What `delUserPublish` is to do, its `status`. */
export const Removal = { delete: -1, takeDown: 2 } as const

/** How one's own posts can stand, and what the list is `asked` for them by as `status`: that isn't a post's. */
export const standings = [
  { asked: 1, status: PostStatus.unpaid, name: '待支付' },
  { asked: 2, status: PostStatus.waiting, name: '待审核' },
  { asked: 3, status: PostStatus.refused, name: '审核未通过' },
  { asked: 4, status: PostStatus.off, name: '已下架' },
  { asked: 5, status: PostStatus.listed, name: '已上架' },
  { asked: 6, status: PostStatus.cancelled, name: '已取消' },
]

export interface Standing {
  id: Id
  /** A `PostStatus`. */
  car_order_status?: Id
}

/** What was paid here waits for its review, though the server may not have heard of it yet. */
export function standingOf({ id, car_order_status }: Standing) {
  const told = int(car_order_status)
  const isUnpaid = isDue(feeOf(id), told, PostStatus.unpaid)
  const now = told === PostStatus.unpaid && !isUnpaid ? PostStatus.waiting : told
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
