import { Image } from 'react-native'
import { SW } from './ScreenUtils'

/** The points that a picture takes when shown `width` units wide; one that can't be read takes the least. */
export const computeImageSize = (uri: string, width: number) =>
  new Promise<{ width: number; height: number }>((resolve) =>
    Image.getSize(
      uri,
      (w, h) => resolve({ width: SW(width), height: SW((width * h) / w) }),
      () => resolve({ width: SW(0), height: SW(0) }),
    ),
  )
