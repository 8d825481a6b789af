/*
 * Takes the insets once, as the module loads; later changes don't reach them.
 */
import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

export const topInset = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0
export const bottomInset = initialWindowMetrics?.insets.bottom ?? 0
