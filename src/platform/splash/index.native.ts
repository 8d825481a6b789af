import { hide, preventAutoHideAsync } from 'expo-splash-screen'
import type { Splash } from './types'

export const splash: Splash = { keep: () => void preventAutoHideAsync().catch(console.warn), hide }
