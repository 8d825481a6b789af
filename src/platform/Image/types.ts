import type { ImageProps as ToolkitProps } from 'react-native'

export interface ImageProps extends Pick<ToolkitProps, 'aria-label' | 'onLoadEnd' | 'style' | 'tintColor'> {
  uri?: string
  resizeMode?: 'cover' | 'contain' | 'stretch'
  onError?(): void
}
