/*
 * Reads and writes through Expo's clipboard; `write` drops the result it gets.
 */
import { getStringAsync, setStringAsync } from 'expo-clipboard'
import type { Clipboard } from './types'

export const clipboard: Clipboard = {
  read: () => getStringAsync(),
  write: async (text) => {
    await setStringAsync(text)
  },
}
