import type { Splash } from './types'

/** A browser shows none. */
export const splash: Splash = { keep() {}, hide() {} }
