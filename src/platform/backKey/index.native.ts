/*
 * Registers handlers directly with the system, which asks the latest one first.
 */
import { BackHandler } from 'react-native'
import type { BackKey } from './types'

export const backKey: BackKey = {
  onPress(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
    return () => subscription.remove()
  },
}
