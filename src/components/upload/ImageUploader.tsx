import { StyleSheet } from 'react-native'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { usePictureUpload, type PictureOptions } from './usePictureUpload'

interface Props extends PictureOptions {
  /** For those who can't see the tile beneath. */
  label?: string
  imageAdd?(path: string): void
}

/**
 * Has no look: it fills the tile in which it stands last, and a press there uploads one picture. The next one waits for
 * it, or a slow upload would take the newer picture's place.
 */
export function ImageUploader({ label = '上传图片', imageAdd, ...options }: Props) {
  const { add, onTheirWay } = usePictureUpload(options, (path) => imageAdd?.(path))
  const press = () => (onTheirWay ? toast('正在上传，请稍候') : add(1))
  return <Pressable role="button" aria-label={label} style={StyleSheet.absoluteFill} onPress={press} />
}
