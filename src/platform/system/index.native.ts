import { Platform } from 'react-native'
import type { PhoneIn, System } from './types'

export const system: System = Platform.OS === 'ios' ? 'ios' : 'android'

/** Whether the system itself can run an animation. */
export const hasNativeAnimations = true

/** By how much a browser enlarges all letters. Of phones the toolkit tells it. */
export const letterScale = () => 1

export const phoneIn: PhoneIn = (width, height) => ({ width, height })
