/*
 * Numbers the paid places of each kind of homes and hands them to `tops`, together with the homes
 * that hold or held one. An id is ten times the kind plus the position, so 12 is position 2 of
 * kind 1.
 */
import { HouseRouteKind } from '@/utils/numberings'
import { note } from '../notes'
import { byId, region } from '../region'
import type { Home } from './homes'
import { tops, type Position } from './tops'

/** Each kind of homes has lists of its own. */
const positions = [
  { kind: HouseRouteKind.secondHandHome, prices: [20, 12, 8] },
  { kind: HouseRouteKind.rental, prices: [10, 6, 4] },
  { kind: HouseRouteKind.commercial, prices: [30, 18, 0] },
  { kind: HouseRouteKind.transfer, prices: [8.8, 5] },
].flatMap(({ kind, prices }) =>
  prices.map((price, i): Position & { kind: number } => ({ id: 10 * kind + i + 1, kind, position: i + 1, price })),
)
note('homes', 'Places at the top of a list', 'are sold by the day; the third for commercial homes costs nothing')

const home = (id: number) => byId(region.homes, id)
const at = (id: number) => byId(positions, id)

/**
 * Times are offsets in days: the first booking still runs for three days, the other two are over.
 */
export const homeTops = tops<Home, (typeof positions)[number]>(positions, () => [
  [home(3001), at(12), '-2d', '+3d'],
  [home(3015), at(11), '-12d', '-6d'],
  [home(3004), at(11), '-20d', '-14d'],
])
