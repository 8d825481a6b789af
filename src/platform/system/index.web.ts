import type { System } from './types'

/** In the browser the app poses as an Android phone, or as an iPhone with "?system=ios" in the address. */
export const system: System = new URLSearchParams(location.search).get('system') === 'ios' ? 'ios' : 'android'
export const hasNativeAnimations = false
export const bottomInset = 0
