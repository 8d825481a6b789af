/*
 * Runs the native `watch` as on Android with the permission granted, over faked native modules,
 * and compares its first report with the expected one.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { LocationError, type LocationReport } from './types'
import { watch } from './watch'

jest.mock('../system', () => ({ system: 'android' }))
jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: async () => ({ granted: true }) }))

const here = { latitude: 30.24, longitude: 112.85 }
const events = { addListener() {}, removeListeners() {} }

let hasNetwork: boolean
type Take = (answer?: object) => void
NativeModules.RNCGeolocation = {
  ...events,
  setConfiguration() {},
  // Satellites fail here as they do indoors. Without a network both ways fail, and `watch` may
  // report `notFound` only after the second failure.
  getCurrentPosition(way: { enableHighAccuracy: boolean }, found: Take, fail: Take) {
    if (hasNetwork && !way.enableHighAccuracy) found({ coords: here })
    else fail()
  },
}

const mapService = {
  ...events,
  init: async () => {},
  start() {
    // The empty pair comes first and has to be dropped, or it would be taken for the result.
    for (const report of [{ longitude: '', latitude: '' }, here]) DeviceEventEmitter.emit('onReport', report)
  },
  stop() {},
}

test.each([
  ['only the network knows the place', true, null, here],
  ['nothing knows it', false, null, { errorCode: LocationError.notFound }],
  ['the map service has a module of its own', true, mapService, { ...here, isOnMap: true }],
])('on Android, when %s', async (_, network, module, expected) => {
  hasNetwork = network
  NativeModules.AMapLocation = module
  // `watch` serves as the promise's executor: `resolve` is its `report`, so the first report
  // counts and later ones change nothing.
  expect(await new Promise<LocationReport>(watch)).toEqual(expected)
})
