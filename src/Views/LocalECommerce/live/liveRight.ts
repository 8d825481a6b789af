import { ModuleType } from '@/utils/numberings'

/** Whether a shop may sell live, its `opening_or_renewal`. By the same numbers the right is bought or renewed. */
export const Right = { missing: 1, held: 2 } as const

/**
 * What the shop pays for: the year after the day on which its right ends, if it has one. That day moves when the server
 * hears of the money, and until then nobody pays twice.
 */
export const yearAfter = (live_expire_time?: string) => ({
  line: ModuleType.shops,
  order_id: live_expire_time,
  part: 'live',
})
