import type { LocationSubscription } from 'expo-location'
import type { Watch } from './types'

export const watch: Watch = (report) => {
  let subscription: LocationSubscription | undefined
  let ended = false
  const begin = async () => {
    const { Accuracy, getForegroundPermissionsAsync, watchPositionAsync } = await import('expo-location')
    if (!(await getForegroundPermissionsAsync()).granted) return report({ errorCode: 12 })
    subscription = await watchPositionAsync({ accuracy: Accuracy.High }, ({ coords }) => report(coords))
    if (ended) subscription.remove()
  }
  begin().catch(() => report({ errorCode: 4 }))
  return () => {
    ended = true
    subscription?.remove()
  }
}
