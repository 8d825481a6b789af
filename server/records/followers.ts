/*
 * Holds marks of who follows which shop, starting with one sample buyer's.
 */
import { sampleUser } from '../region/users'
import { marks } from '../state/marks'

/** Who follows which shop. */
export const followers = marks()
for (const id of [301, 302, 314, 320, 324, 332, 333, 334, 340]) followers.set(sampleUser('buyer'), id, true)
