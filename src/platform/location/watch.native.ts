import { Linking, NativeEventEmitter, NativeModules, type NativeModule } from 'react-native'
import { settings } from '@/config/settings'
import { onAppActive } from '../appState'
import { system } from '../system'
import { LocationError, type LocationReport, type LocationServices, type Watch } from './types'

/** The map service's own module, in builds that have it. Its event "onReport" carries one of these. */
interface AMapReport {
  /** 0 or none for a position. */
  errorCode?: number
  /** Empty until they are known. */
  latitude?: number | ''
  longitude?: number | ''
}

interface AMapLocation extends NativeModule {
  init(keys: { ios: string; android: string }): Promise<void>
  start(): void
  stop(): void
}

const host: { AMapLocation?: AMapLocation | null } = NativeModules

/** Gives what ends it, if it doesn't end by itself. */
type Search = (report: (report: LocationReport) => void) => Promise<(() => void) | void>

export const watch: Watch = (report) => {
  let hasEnded = false
  const tell = (one: LocationReport) => {
    if (!hasEnded) report(one)
  }
  const searching = search(tell).catch(() => tell({ errorCode: LocationError.notFound }))
  return () => {
    hasEnded = true
    void searching.then((end) => end?.())
  }
}

const search: Search = async (report) => {
  const { getForegroundPermissionsAsync } = await import('expo-location')
  if (!(await getForegroundPermissionsAsync()).granted) return report({ errorCode: LocationError.forbidden })
  if (host.AMapLocation) return byMapService(host.AMapLocation)(report)
  return system === 'android' ? byAndroid(report) : byIphone(report)
}

const byMapService =
  (module: AMapLocation): Search =>
  async (report) => {
    await module.init({ ios: settings.mapIosKey, android: settings.mapAndroidKey })
    const take = ({ errorCode, latitude, longitude }: AMapReport) => {
      if (errorCode) report({ errorCode })
      else if (latitude && longitude) report({ latitude, longitude, isOnMap: true })
    }
    const heard = new NativeEventEmitter(module).addListener('onReport', take)
    module.start()
    return () => {
      heard.remove()
      module.stop()
    }
  }

/** On Android `expo-location` asks Google's services alone, and where they are missing it never answers. */
const byAndroid: Search = async (report) => {
  const { default: phone } = await import('@react-native-community/geolocation')
  phone.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' })
  // Satellites are silent indoors, and some phones know nothing else. The module's own watch hears only one of the two.
  const ways = [{ enableHighAccuracy: true }, { enableHighAccuracy: false }]
  let failures = 0
  const fail = () => {
    if (++failures === ways.length) report({ errorCode: LocationError.notFound })
  }
  // The module takes nothing vaguer than a position of the last two minutes, so that one will do.
  const limits = { maximumAge: 120_000, timeout: 20_000 }
  for (const way of ways) phone.getCurrentPosition(({ coords }) => report(coords), fail, { ...way, ...limits })
}

const byIphone: Search = async (report) => {
  const { Accuracy, watchPositionAsync } = await import('expo-location')
  const subscription = await watchPositionAsync({ accuracy: Accuracy.High }, ({ coords }) => report(coords))
  return () => subscription.remove()
}

/** Once the user has left the app and is back. */
const comeBack = () =>
  new Promise<void>((resolve) => {
    const stop = onAppActive((isActive) => {
      if (!isActive) return
      stop()
      resolve()
    })
  })

export const locationServices: LocationServices = {
  areOn: () => import('expo-location').then((phone) => phone.hasServicesEnabledAsync()).catch(() => false),
  switchOn: () =>
    Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS')
      .then(comeBack)
      .then(locationServices.areOn, () => false),
}
