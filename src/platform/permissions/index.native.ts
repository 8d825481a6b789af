/*
 * Checks and requests what the app may use. A permission's name picks a loader from `queries`,
 * which imports the module in charge and gives its two calls; `permissions` runs one of them and
 * passes on only `granted`.
 */
import { Linking, Platform } from 'react-native'
import type { Permission, Permissions } from './types'

type Query = () => Promise<{ granted: boolean }>

const free: Query = async () => ({ granted: true })

/** From Android 11 on pictures are picked and saved without one. */
const isAlbumFree = Platform.OS === 'android' && Platform.Version >= 30

// Each module is loaded when it is first asked.
const queries: Record<Permission, () => Promise<{ has: Query; request: Query }>> = {
  camera: async () => {
    const { Camera } = await import('expo-camera')
    return { has: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync }
  },
  location: async () => {
    const { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } = await import('expo-location')
    return { has: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync }
  },
  microphone: async () => {
    const { Camera } = await import('expo-camera')
    return { has: Camera.getMicrophonePermissionsAsync, request: Camera.requestMicrophonePermissionsAsync }
  },
  photos: async () => {
    // Version 29 goes on to ask the media library, as iOS does; from 30 on both calls grant at
    // once, and this path doesn't load the library.
    if (isAlbumFree) return { has: free, request: free }
    const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-media-library')
    return { has: getPermissionsAsync, request: requestPermissionsAsync }
  },
}

export const permissions: Permissions = {
  // The inner await loads the module, the outer one asks it. This reads the present state, while
  // `request` may show the system's dialog.
  has: async (permission) => (await (await queries[permission]()).has()).granted,
  request: async (permission) => (await (await queries[permission]()).request()).granted,
  openAppSettins: () => void Linking.openSettings(),
}
