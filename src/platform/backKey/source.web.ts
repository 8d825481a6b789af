import type { ListenToBackKey } from './types'

// The browser's own back button leaves the page, so one spare entry of its history stands in for the app's stack.
let page = ''
const spare = () => history.pushState(null, '')

export const listenToBackKey: ListenToBackKey = (press) => {
  if (page) return
  page = location.href
  spare()
  addEventListener('popstate', () => {
    if (page !== location.href) {
      page = location.href // a link opened in this page, not the button
      spare()
    } else if (press()) {
      spare()
    } else {
      history.back()
      setTimeout(spare, 300) // there was nothing to go back to
    }
  })
  // Heard before a text field keeps it to itself; while a word is composed, Escape belongs to that.
  addEventListener('keydown', ({ key, isComposing }) => key === 'Escape' && !isComposing && press(), true)
}
