import { Platform, StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import type { PhoneIn, System } from './types'

export const system: System = Platform.OS === 'ios' ? 'ios' : 'android'

/** Whether the system itself can run an animation. */
export const hasNativeAnimations = true

/** The points at the upper edge that the status bar covers. */
export const topInset = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0

/** The points at the lower edge that the system's own bar covers. */
export const bottomInset = initialWindowMetrics?.insets.bottom ?? 0

export const phoneIn: PhoneIn = (width, height) => ({ width, height })
