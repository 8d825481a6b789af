import type { Id } from '@/utils/values'

/** How far away a place is. No line ends within it. */
export const distanceText = (distance: Id) => `距\u2060离\u2060：\u2060(${distance})`
