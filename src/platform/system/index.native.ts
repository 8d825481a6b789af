import { Platform } from 'react-native'
import type { System } from './types'

export const system: System = Platform.OS === 'ios' ? 'ios' : 'android'
