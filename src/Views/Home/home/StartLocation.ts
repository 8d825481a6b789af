import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { askPermission } from '@/components/dialogs/askPermission'
import { confirm } from '@/components/dialogs/confirm'
import { askLocationServices } from '@/components/place/askLocationServices'
import { Locator } from '@/components/place/Locator'
import { mayAskUnbidden } from '@/components/place/position'
import { permissions } from '@/platform/permissions'
import { system } from '@/platform/system'
import { firstRow } from '@/router/firstRow'
import { NavigationService } from '@/router/NavigationService'
import { askFor, type Screen } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { setPlatform, storedRegion, type Platform } from '@/store/setPlatform'
import { AppEvents, emitEvent, onEvent } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'
import { int, isOne, type Id } from '@/utils/values'

const NO_PLATFORM = 2

/** Locates the phone, once in a run. While no region is chosen, the place chooses the platform. */
export async function initMap(home: Screen) {
  const { lat, long } = AppStore.getState().EventReducer.latLong
  if ((lat && long) || !(await isAllowed(home))) return

  const fix = await Locator.fix(() => void withoutPosition(home))
  if (!fix) return
  const isChosen = await storedRegion()
  // `currentPageName` is unset until the stack first changes: an ordinary start has nothing to refresh.
  if (isChosen && NavigationService.currentPageName !== 'HomeIndex') return
  if (!isChosen) await untilSeen(home)
  await choosePlatform(home, fix.addressInfo)
}

/** Another platform changes nothing under whoever is on another page, as that of a link. */
const untilSeen = (home: Screen) =>
  new Promise<void>((resolve) => {
    if (home.isOnTop()) return resolve()
    const end = onEvent(AppEvents.SHOWN_AGAIN, (shown) => {
      if (shown !== home.key) return
      end()
      resolve()
    })
  })

/** On Android our own question comes before the system's, and seldom. */
async function isAllowed(home: Screen) {
  if (await permissions.has('location').catch(() => false)) return true
  if (system === 'ios') return firstRow.then(() => true) // the search asks
  const { permissionsLocation, permissionsTimeout } = AppStore.getState().LoginReducer.permissions
  if (await Storage.load(permissionsLocation).catch(() => false)) return false
  const switches = await answerOf(RecruitmentApi.commonGetHideInfo<{ is_hide_location?: Id } | null>())
  if (switches?.code !== 200 || isOne(switches.data?.is_hide_location) || !mayAskUnbidden()) return false

  const agrees = await ask(home, () =>
    confirm('是否允许获取定位权限用于获取推荐所在地区生活服务类目', { cancleText: '拒绝', sureText: '允许' }),
  )
  Storage.save(permissionsLocation, Date.now(), permissionsTimeout)?.catch(console.warn)
  return agrees && askPermission('location')
}

/** Over the home, not over its skeleton. */
const ask = (home: Screen, question: () => Promise<boolean>) => firstRow.then(() => askFor(home, question))

/** The location services have been found on: a further failure isn't their fault. */
let openGps = false

async function withoutPosition(home: Screen) {
  await firstRow // or the home that is on its way would be asked for anew
  emitEvent(AppEvents.UPDATE_PAGE)
  if (system !== 'android' || openGps) return
  openGps = await ask(home, askLocationServices)
  if (openGps) await initMap(home)
}

async function choosePlatform(home: Screen, { city = '', district = '' } = {}) {
  if (await storedRegion()) return goOn()
  if (!city || !district) return offerOtherRegions(home)
  const answer = await answerOf(
    CommonApi.getSelectPlatformId<(Platform & { is_has_id?: Id }) | null>({ city_name: city, region_name: district }),
  )
  if (answer?.code !== 200 || !answer.data) return
  if (int(answer.data.is_has_id) === NO_PLATFORM) return offerOtherRegions(home)
  setPlatform(answer.data)
  emitEvent(AppEvents.UPDATE_PAGE)
  emitEvent(AppEvents.CLOSE_ADVERTISE)
}

async function offerOtherRegions(home: Screen) {
  const wants = await ask(home, () => confirm('本区域还没有开通服务，请切换其他区域继续使用！', { sureText: '确定' }))
  goOn()
  if (wants) NavigationService.navigate('SelectPlatform', { onRefresh: () => void choosePlatform(home) })
}

function goOn() {
  emitEvent(AppEvents.UPDATE_APP_EVENT, '1')
  emitEvent(AppEvents.UPDATE_PAGE)
}
