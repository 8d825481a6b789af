import type { Due } from '@/components/payment/paidOrders'
import { ModuleType } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** The fee for having a listing of this `HouseListKind` on the lists, new or again. */
export const shelfFee = (id?: Id, kind?: Id): Due => ({
  line: ModuleType.houses,
  order_id: id,
  part: `shelf ${kind}`,
})
