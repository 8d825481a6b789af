/*
 * Creates two separate user logs of goods: collected and viewed.
 */
import type { Fact } from '../region'
import { userLog } from './userLog'

export const collected = userLog<Fact<'goods'>>()
export const viewed = userLog<Fact<'goods'>>()
