import { useEffect, useState } from 'react'
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { loadShareDomain } from '@/components/share/shareDomain'
import { onAppActive } from '@/platform/appState'
import { push } from '@/platform/push'
import { splash } from '@/platform/splash'
import { system } from '@/platform/system'
import { afterFirstRow, showFirstRow } from '@/router/firstRow'
import { NavigationService } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent, onEvent } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'
import { finishInvitation, followLinks, openLink, PUSH_LINK } from './openLink'
import { watchClipboard } from './shareTokens'

const DAILY_VISIT = 7
/** Messages and the rest of the start don't wait for a feed that takes longer. */
const MOST_WAIT = 3000

const today = () => new Date().toDateString()
let lastVisit = ''
let isWatching = false

/** Tells the server that the user is here today. */
function logActivity() {
  lastVisit = today()
  void Promise.allSettled([BenefitsApi.doTheTask({ type: DAILY_VISIT }), CommonApi.addUserActivityLog()])
}

/** Each day counts, and phones keep an app running for many. */
function logFirstOfDay() {
  const isSignedIn = !!AppStore.getState().LoginReducer.appUserInfo?.user_token
  if (isSignedIn && lastVisit !== today()) logActivity()
}

/** Its script may get lost: it is asked for until it comes. */
const joinMessages = () =>
  void import('./ImBridge').then(
    ({ startImBridge }) => startImBridge(),
    () => setTimeout(joinMessages, 5000),
  )

/** What each run begins with, once the user has passed the guide. Open screens rely on the order of the events. */
function begin() {
  emitEvent(AppEvents.UPDATE_APP_EVENT, '1') // the login screen, too, goes by what the version check finds
  push.appInfo((token) => AppStore.dispatch(AppActions.setDeviceToken(token)))
  emitEvent(AppEvents.INIT_MAP_LOCAL)
  emitEvent(AppEvents.LOCADATE_HAS_READY)
  void followLinks()
  setTimeout(showFirstRow, MOST_WAIT)
  afterFirstRow(() => {
    logFirstOfDay()
    void loadShareDomain()
    joinMessages()
    if (isWatching) return // an app that has ended begins anew in the same run
    isWatching = true
    onAppActive((isActive) => isActive && logFirstOfDay())
    watchClipboard()
  })
}

/** Starts the run. Gives the stack's first screen. */
export function useStartUp() {
  const [first] = useState<RouteName>(() => (Storage.known('guideLogin') ? 'HomeIndex' : 'GuidePage'))

  useEffect(() => {
    const ends = [
      push.onTap(() => openLink(PUSH_LINK)),
      onEvent(AppEvents.USER_LOGIN_SUCCESS, logActivity),
      onEvent(AppEvents.USER_LOGIN_SUCCESS, () => void finishInvitation()),
      onEvent(AppEvents.GUIDE_LOGIN, () => {
        if (NavigationService.currentPageName !== 'GuidePage') return // pressed twice
        NavigationService.replace('HomeIndex')
        begin()
      }),
    ]
    if (system === 'android') push.initUm()
    return () => ends.forEach((end) => end())
  }, [])

  useEffect(() => {
    if (first === 'GuidePage') return void setTimeout(splash.hide, 1000)
    splash.hide()
    begin()
  }, [first])

  return first
}
