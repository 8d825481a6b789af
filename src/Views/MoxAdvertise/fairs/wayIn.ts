import { isSum } from '@/utils/values'
import type { Terms } from '../components/sales'

/** How somebody gets into a fair; nothing while nobody knows what that costs. Only companies have a `count` of entries. */
export function wayIn({ price, count }: Terms) {
  if (isSum(price) && Number(price) === 0) return 'free'
  if (Number(count) > 0) return 'quota'
  return isSum(price) ? 'paid' : undefined
}
