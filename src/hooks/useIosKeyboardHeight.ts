import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { system } from '@/platform/system'
import { footRoom } from '@/styles'

/** How much of the page it covers. For Android's keyboard the shell makes room. */
export function useIosKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    if (system !== 'ios') return
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])
  return Math.max(0, height - footRoom)
}
