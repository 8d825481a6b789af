/*
 * Makes two logs of home services, one `userLog` call each.
 */
import type { HomeService } from './services'
import { userLog } from './userLog'

export const collected = userLog<HomeService>()
export const viewed = userLog<HomeService>()
