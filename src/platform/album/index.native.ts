import { system } from '../system'
import type { Album } from './types'

export const album: Album = {
  async saveView(view) {
    const [{ captureRef, releaseCapture }, { Asset, requestPermissionsAsync }] = await Promise.all([
      import('react-native-view-shot'),
      import('expo-media-library'),
    ])
    // An iPhone asks in words of its own, here only for adding pictures.
    if (system === 'ios') await requestPermissionsAsync(true)
    const file = await captureRef(view, { format: 'png' })
    try {
      await Asset.create(file.startsWith('/') ? `file://${file}` : file)
    } finally {
      releaseCapture(file)
    }
  },
}
