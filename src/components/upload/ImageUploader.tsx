import { StyleSheet } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { usePictureUpload, type PictureOptions } from './usePictureUpload'

interface Props extends PictureOptions {
  /** For those who can't see the tile beneath. */
  label?: string
  imageAdd?(path: string): void
}

/** Has no look: it fills the tile in which it stands last, and a press there uploads one picture. */
export function ImageUploader({ label = '上传图片', imageAdd, ...options }: Props) {
  const { add } = usePictureUpload(options, (path) => imageAdd?.(path))
  return <Pressable role="button" aria-label={label} style={StyleSheet.absoluteFill} onPress={() => add(1)} />
}
