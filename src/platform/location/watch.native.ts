import type { LocationSubscription } from 'expo-location'
import { LocationError, type LocationServices, type Watch } from './types'

export const watch: Watch = (report) => {
  let subscription: LocationSubscription | undefined
  let ended = false
  const begin = async () => {
    const { Accuracy, getForegroundPermissionsAsync, watchPositionAsync } = await import('expo-location')
    if (!(await getForegroundPermissionsAsync()).granted) return report({ errorCode: LocationError.forbidden })
    subscription = await watchPositionAsync({ accuracy: Accuracy.High }, ({ coords }) => report(coords))
    if (ended) subscription.remove()
  }
  begin().catch(() => report({ errorCode: LocationError.notFound }))
  return () => {
    ended = true
    subscription?.remove()
  }
}

export const locationServices: LocationServices = {
  areOn: () => import('expo-location').then((phone) => phone.hasServicesEnabledAsync()).catch(() => false),
  switchOn: () =>
    import('expo-location')
      .then((phone) => phone.enableNetworkProviderAsync())
      .then(
        () => true,
        () => false,
      ),
}
