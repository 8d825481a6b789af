import { AppConfig } from '../../config/AppConfig'
import { Image } from '../../platform/Image'
import type { ImageProps } from '../../platform/Image/types'
import { color } from '../../styles'
import { SW } from '../../utils/ScreenUtils'

interface IconProps extends Omit<ImageProps, 'uri'> {
  /** A path among the app's own pictures, "/home/back.png", or a whole address. */
  picture?: string
  /** In design units. */
  width: number
  height?: number
}

/** A sign or an illustration, fitted into its size. */
export const Icon = ({ picture, width, height = width, style, ...image }: IconProps) => (
  <Image
    resizeMode="contain"
    {...image}
    uri={addressOf(picture)}
    style={[{ width: SW(width), height: SW(height) }, style]}
  />
)

/** A picture of the server. It fills the box that its style gives it, which is grey until it has come. */
export const Photo = ({ uri, style, ...image }: ImageProps) => (
  <Image {...image} uri={addressOf(uri)} style={[ground, style]} />
)

const ground = { backgroundColor: color.inputBackground }

// A record may lack its picture, or hold something else in its place.
function addressOf(picture: unknown) {
  if (!picture || typeof picture !== 'string') return undefined
  return /^\/(?!\/)/.test(picture) ? AppConfig.rootImg + picture : picture
}
