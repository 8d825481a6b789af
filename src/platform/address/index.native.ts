/*
 * Hands both questions straight to React Native's `Linking`, with no filter of its own.
 */
import { Linking } from 'react-native'
import type { Address } from './types'

export const address: Address = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: (url) => Linking.openURL(url),
}
