import type { PhoneIn, System } from './types'

/** In the browser the app poses as an Android phone, or as an iPhone with "?system=ios" in the address. */
export const system: System = new URLSearchParams(location.search).get('system') === 'ios' ? 'ios' : 'android'
export const hasNativeAnimations = false

/** Within other apps Android's browser goes by the phone's setting, and tells it only this way. */
export function letterScale() {
  const text = document.createElement('p')
  text.style.fontSize = '100px'
  document.body.append(text)
  const size = parseFloat(getComputedStyle(text).fontSize)
  text.remove()
  return size / 100
}

/** An upright phone, also where the browser's bars take much of the height or the window lies flat. */
export const phoneIn: PhoneIn = (width, height) => {
  const shorter = Math.min(width, height)
  return { width: shorter, height: Math.max(height, Math.ceil((shorter * 16) / 9)) }
}
