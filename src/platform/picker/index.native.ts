import type { ImagePickerOptions } from 'expo-image-picker'
import { DeviceInfo } from '../DeviceInfo'
import { system } from '../system'
import type { OpenPicker } from './types'

/** Whether the system's album is gone before the files are there: an iPhone then still copies them and shrinks videos. */
export const closesEarly = system === 'ios'

export const openPicker: OpenPicker = async (source, { kind, most = 1, cropping }) => {
  const picker = await import('expo-image-picker')
  const { MediumQuality, Passthrough } = picker.VideoExportPreset
  const options: ImagePickerOptions = {
    mediaTypes: kind === 'image' ? 'images' : 'videos',
    cameraType: picker.CameraType.back,
    allowsEditing: cropping,
    aspect: [1, 1],
    allowsMultipleSelection: most > 1 && !cropping,
    selectionLimit: most,
    orderedSelection: true,
    videoExportPreset: source === 'album' ? MediumQuality : Passthrough, // an iPhone's films are huge
    // An iPhone's own formats can't be shown everywhere.
    preferredAssetRepresentationMode: picker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...(DeviceInfo.getModel().startsWith('MI ') && { quality: 0.99 }),
  }
  const { assets } = await (source === 'album' ? picker.launchImageLibraryAsync : picker.launchCameraAsync)(options)
  return (assets ?? []).map(({ uri, fileSize: size = 0, mimeType, width, height }) => ({
    uri,
    size,
    mimeType,
    width,
    height,
  }))
}
