import { Image as Plain } from 'react-native'
import type { ImageProps } from './types'

export const Image = ({ uri, ...image }: ImageProps) => (
  <Plain
    {...image}
    source={uri ? { uri } : undefined}
    fadeDuration={image.onLoadEnd && 0} // Android calls it when the picture only begins to fade in
  />
)
