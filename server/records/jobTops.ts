/*
 * Sets up four priced places at the top of the job list and hands them to `tops` with three
 * bookings.
 */
import { note } from '../notes'
import { byId, region } from '../region'
import type { Job } from './jobs'
import { tops, type Position } from './tops'

/**
 * Place 1 has id 91 at 15, and place 4 id 94 at 0.
 */
const positions: Position[] = [15, 10, 6, 0].map((price, i) => ({ id: 91 + i, position: i + 1, price }))
note('jobs', 'Places at the top of a list', 'are sold by the day; the fourth costs nothing')

const job = (id: number) => byId(region.jobs, id)
const at = (id: number) => byId(positions, id)

export const jobTops = tops<Job, Position>(positions, () => [
  [job(2013), at(91), '-1d', '+2d'],
  [job(2002), at(92), '-15d', '-9d'],
  [job(2001), at(91), '-30d', '-24d'],
])
