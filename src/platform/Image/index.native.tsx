import { Image as Plain } from 'react-native'
import type { ImageProps } from './types'

export const Image = ({ uri, ...image }: ImageProps) => <Plain {...image} source={uri ? { uri } : undefined} />
