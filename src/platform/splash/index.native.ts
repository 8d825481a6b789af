import { hide, preventAutoHideAsync } from 'expo-splash-screen'
import type { Splash } from './types'

preventAutoHideAsync().catch(console.warn)

export const splash: Splash = { hide }
