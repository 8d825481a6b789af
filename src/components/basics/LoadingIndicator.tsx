import { ActivityIndicator, View } from 'react-native'
import { color } from '@/styles'

/** The waiting mark: a large spinner for type 1 and 2, room for it otherwise. */
export const LoadingIndicator = ({ type }: { type?: number }) => (
  <View style={{ alignItems: 'center' }}>
    {(type === 1 || type === 2) && <ActivityIndicator size="large" color={color.themeColor} />}
  </View>
)
