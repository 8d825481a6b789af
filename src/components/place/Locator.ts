import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { locationClient } from '@/platform/location'
import { LocationError, type LocationReport } from '@/platform/location/types'
import { $popRef, alert } from '@/platform/overlays'
import { permissions } from '@/platform/permissions'
import { system } from '@/platform/system'
import { keepAsker } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import type { AddressInfo, LatLong } from '@/store/slices/event'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { int, type Id } from '@/utils/values'
import { compareVersions } from '@/utils/versions'
import { addressOf, MAP_SUCCESS, type Regeocode } from './address'

interface Fix {
  latLong: LatLong
  addressInfo: AddressInfo
}

type Outcome = { fix?: Fix; hasPosition: boolean }

/** Indoors a phone may search for ever. */
const MOST_MS = 20_000

let search: Promise<Outcome> | undefined

/** Where the user is. Each fix, whoever asked for it, is stored and told with REFRESH_ADDRESS. */
export const Locator = {
  /** A fresh position with its address, or nothing. Those who ask meanwhile share it. It never rejects. */
  async fix(onNoPosition?: () => void) {
    search ??= locate().finally(() => (search = undefined))
    const { fix, hasPosition } = await keepAsker(search)
    if (!hasPosition) onNoPosition?.()
    return fix
  },

  /** For a screen that only listens for the events. It asks for nothing, but tells of a missing permission. */
  async start() {
    if (system === 'ios' || (await permissions.has('location').catch(() => false))) return void Locator.fix()
    alert('提示', '您未开启定位权限，请前往设置-应用管理-权限设置 开启定位权限。', [
      { text: '我知道了', onPress: permissions.openAppSettins },
    ])
  },
}

async function locate(): Promise<Outcome> {
  // An iPhone asks its user at the first search; on Android the callers say why before.
  const isAllowed = system !== 'ios' || (await permissions.request('location').catch(() => false))
  const report = isAllowed ? await firstReport() : { errorCode: LocationError.forbidden }
  if ('errorCode' in report) {
    if (system === 'ios' && report.errorCode === LocationError.forbidden) void offerSettings()
    return { hasPosition: false }
  }

  const { latitude, longitude } = report
  const key = AppStore.getState().EventReducer.webKey
  const answer = (await answerOf(HomeApi.mapLocation({ key, longitude, latitude }))) as
    { infocode?: Id; regeocode?: Regeocode } | undefined
  if (int(answer?.infocode) !== MAP_SUCCESS || !answer?.regeocode?.addressComponent) return { hasPosition: true }

  const fix = { latLong: { lat: latitude, long: longitude }, addressInfo: addressOf(answer.regeocode) }
  AppStore.dispatch(AppActions.saveLatLong(fix.latLong))
  AppStore.dispatch(AppActions.saveAddressInfo(fix.addressInfo))
  emitEvent(AppEvents.REFRESH_ADDRESS, fix.latLong)
  return { fix, hasPosition: true }
}

const firstReport = () =>
  new Promise<LocationReport>((resolve) => {
    const end = (report: LocationReport) => {
      clearTimeout(tooLate)
      stopListening()
      locationClient.stop()
      resolve(report)
    }
    const tooLate = setTimeout(() => end({ errorCode: LocationError.notFound }), MOST_MS)
    const stopListening = locationClient.onReport(end)
    locationClient.start()
  })

/** Not in a build that the store has yet to release. */
async function offerSettings() {
  const answer = await answerOf(CommonApi.getAppVersion<{ ios_version?: string | number } | null>())
  const released = answer?.code === 200 && answer.data?.ios_version
  if (!released || compareVersions(DeviceInfo.getVersion(), String(released)) > 0) return
  const openSettings = () => {
    permissions.openAppSettins()
    $popRef.close()
  }
  $popRef.show({
    title: '您没有开启定位权限，请先开启定位！',
    btn: [
      { text: '否', onPress: $popRef.close },
      { text: '是', style: 'active', onPress: openSettings },
    ],
  })
}
