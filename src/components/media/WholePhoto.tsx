import { useEffect, useState } from 'react'
import { computeImageSize } from '@/utils/computeImageSize'
import { SW } from '@/utils/ScreenUtils'
import { Photo } from './Picture'

/** A photo as wide as this, in design units, and as high as it really is: square until that is known. */
export function WholePhoto({ uri, width }: { uri: string; width: number }) {
  const [size, setSize] = useState({ width: SW(width), height: SW(width) })
  useEffect(() => void computeImageSize(uri, width).then(setSize), [uri, width])
  return <Photo uri={uri} style={size} />
}
