import type { View } from 'react-native'

export interface Album {
  /** Saves what the view shows as a PNG picture, or rejects. The view needs `collapsable={false}`. */
  saveView(view: View): Promise<void>
}
