import { RefreshControl as SystemControl } from 'react-native'
import type { Refreshing } from './types'

// The scrolling view hands over more than these, for the system's own control.
export const RefreshControl = ({ color, ...rest }: Refreshing) => (
  <SystemControl {...rest} colors={[color]} tintColor={color} />
)
