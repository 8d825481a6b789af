import { NativeModules } from 'react-native'
import type { Track } from './types'

/** The analytics service's own module, in builds that have it. */
const host: { UMAnalyticsModule?: { onEventObject: Track } | null } = NativeModules

export const onEventObject: Track = (event, details) => host.UMAnalyticsModule?.onEventObject(event, details)
