import { addEntry, onMove, page, setAddress } from '../history.web'
import type { ListenToBackKey } from './types'

// The browser's own back button leaves the page, so one spare entry of its history stands in for the app's stack.
let isListening = false
let stay: ReturnType<typeof setTimeout>

export const listenToBackKey: ListenToBackKey = (press) => {
  if (isListening) return
  isListening = true
  setAddress()
  addEntry()
  onMove((isBack) => {
    clearTimeout(stay)
    if (!isBack) return setAddress() // a link's entry is the spare one now
    if (press()) return addEntry()
    page.history.back()
    stay = setTimeout(addEntry, 300) // there was nothing to go back to
  })
  // Heard before a text field keeps it to itself; while a word is composed, Escape belongs to that.
  addEventListener('keydown', ({ key, isComposing }) => key === 'Escape' && !isComposing && press(), true)
}
