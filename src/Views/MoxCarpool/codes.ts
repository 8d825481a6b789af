import { carpoolKinds } from '../../components/cards/CarpoolItemCard'
import { CarpoolKind, ModuleType, Review } from '../../utils/numberings'
import { int, type Id } from '../../utils/values'

/** A tab for each kind of post. */
export const kindTabs = Array.from(carpoolKinds, ([type_id, { name }]) => ({ type_id, type_name: name }))

/** A post's `car_order_status`. */
export const PostStatus = { listed: 1, off: 2, unpaid: 3, cancelled: 4, waiting: 5, refused: 6 } as const

/** The fee for a post. */
export const feeOf = (order_id: Id) => ({ line: ModuleType.carpool, order_id })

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

/** A registered vehicle's `car_type`. */
export const VehicleType = { car: 1, lorry: 2 } as const
