import { carpoolKinds } from '../../components/cards/CarpoolItemCard'
import { ModuleType } from '../../utils/numberings'
import type { Id } from '../../utils/values'

/** A tab for each kind of post. */
export const kindTabs = Array.from(carpoolKinds, ([type_id, { name }]) => ({ type_id, type_name: name }))

/** A post's `car_order_status`. */
export const PostStatus = { listed: 1, off: 2, unpaid: 3, cancelled: 4, waiting: 5, refused: 6 } as const

/** The fee for a post. */
export const feeOf = (order_id: Id) => ({ line: ModuleType.carpool, order_id })
