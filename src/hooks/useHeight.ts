import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** The height of the view that gets the second value as its `onLayout`, 0 until it is measured. */
export function useHeight() {
  const [height, setHeight] = useState(0)
  return [height, ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)] as const
}
