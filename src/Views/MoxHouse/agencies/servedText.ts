import { int, type Id } from '@/utils/values'

const MANY = 10_000

/** How many people an agent has served, beyond ten thousand in whole ones: "1万+". */
export const servedText = (count?: Id | null) =>
  int(count) > MANY ? `${Math.floor(int(count) / MANY)}万+` : String(count ?? 0)
