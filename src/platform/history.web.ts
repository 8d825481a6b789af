/** The window whose address the user sees: where the app is drawn as a phone, the one around it. */
export const page = window.frameElement ? window.parent : window

/** Marks the entries of the browser's history that the app has seen. Only the back button leads to such a one. */
const SEEN = 'seen'
let address = page.location.href

/** Changes the address, without a new entry and without anybody taking it for a link. */
export function setAddress(url = page.location.href) {
  address = url
  page.history.replaceState(SEEN, '', url)
}

/** One more entry with the app's address, for the back button to use up. */
export const addEntry = () => page.history.pushState(SEEN, '', address)

/** Hears of each move to another entry, by the back button or else by a link. Returns the listener's removal. */
export function onMove(listener: (isBack: boolean) => void) {
  const heard = ({ state }: PopStateEvent) => listener(state === SEEN)
  page.addEventListener('popstate', heard)
  return () => page.removeEventListener('popstate', heard)
}
