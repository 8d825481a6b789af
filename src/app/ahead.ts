// The browser has this in a script of its own and runs it while it compiles the rest: it may reach little code.
import { sendAhead } from '@/api/client/send'
import { HomeApi } from '@/api/HomeApi'
import { AppConfig } from '@/config/AppConfig'
import { isStartedByLink } from '@/platform/startLink'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import type { AppUserInfo } from '@/store/slices/login'
import { Storage } from '@/utils/Storage'
import { showFrame } from './frame'

/**
 * The start's one read of the storage. By its end the login is in the store, and `Storage.known` has what the first
 * drawing needs. Nothing is asked before: it would go out as a guest's.
 */
async function readStorage() {
  await Storage.readAhead(
    'hasAgreePri',
    'guideLogin',
    'AppUserInfo',
    'platformCity',
    'curPlatformName',
    'paidOrders',
  ).catch(
    console.warn, // a login that can't be opened any more: a guest
  )
  const appUserInfo = Storage.known<AppUserInfo>('AppUserInfo')
  const curPlatformName = appUserInfo && Storage.known<string>('curPlatformName')
  // The platform was lost with the record: without its region it is chosen anew.
  if (!appUserInfo && Storage.known('platformCity')) void Storage.remove('platformCity').catch(console.warn)
  AppStore.dispatch(
    AppActions.setStoredLogin({
      ...(appUserInfo && { appUserInfo }),
      ...(curPlatformName && { curPlatformName }),
      readStorageStatus: false,
    }),
  )
}

/** Who has been here before will see the home, unless a link leads them on. Ends with the answer, whatever it is. */
function askForFeed() {
  if (process.env.EXPO_PUBLIC_GALLERY || isStartedByLink) return
  if (!Storage.known('hasAgreePri') || !Storage.known('guideLogin')) return
  return sendAhead(AppConfig.BASE_URL + HomeApi.getComponentInfo.path, {}).catch(() => {}) // the feed hears of it
}

/** This page is only the frame around the app. */
export const isFrame = showFrame()

const stored = isFrame ? undefined : readStorage()
const feed = stored?.then(askForFeed)

const wait = async () => {
  await stored
  await Promise.race([feed, new Promise((resolve) => setTimeout(resolve, 100))])
}
let waiting: Promise<void> | undefined

/** Nothing is drawn before it ends. The first drawing then has the feed's rows, unless they take long. */
export const firstData = () => (waiting ??= wait())
