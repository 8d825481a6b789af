import { useEffect, useState } from 'react'
import { BenefitsApi } from '../api/BenefitsApi'
import { CommonApi } from '../api/CommonApi'
import { loadShareDomain } from '../components/share/shareDomain'
import { links } from '../platform/links'
import { push } from '../platform/push'
import { splash } from '../platform/splash'
import { NavigationService } from '../router/NavigationService'
import { AppActions } from '../store/AppActions'
import { AppStore } from '../store/AppStore'
import { AppEvents, emitEvent, onEvent } from '../utils/AppEvents'
import { Storage } from '../utils/Storage'
import { finishInvitation, followLinks, openLink } from './openLink'
import { readLogin } from './readLogin'
import { watchClipboard } from './shareTokens'

const DAILY_VISIT = 7

/** Tells the server that the user is here today. */
const logActivity = () =>
  void Promise.allSettled([BenefitsApi.doTheTask({ type: DAILY_VISIT }), CommonApi.addUserActivityLog()])

/** What each run begins with, once the user has passed the guide. Open screens rely on the order of the events. */
function begin() {
  push.appInfo((token) => AppStore.dispatch(AppActions.setDeviceToken(token)))
  void readLogin().then(() => {
    emitEvent(AppEvents.LOCADATE_HAS_READY)
    if (AppStore.getState().LoginReducer.appUserInfo?.user_token) logActivity()
    loadShareDomain()
    void import('./ImBridge').then(({ startImBridge }) => startImBridge(), console.warn)
    void followLinks()
    watchClipboard()
  })
  emitEvent(AppEvents.INIT_MAP_LOCAL)
}

/** Starts the run. Gives the stack's first screen as soon as it is known. */
export function useStartUp() {
  const [first, setFirst] = useState<'GuidePage' | 'HomeIndex'>()

  useEffect(() => {
    const ends = [
      links.onLink(openLink),
      onEvent(AppEvents.USER_LOGIN_SUCCESS, logActivity),
      onEvent(AppEvents.USER_LOGIN_SUCCESS, () => void finishInvitation()),
      onEvent(AppEvents.GUIDE_LOGIN, () => {
        if (NavigationService.currentPageName !== 'GuidePage') return // pressed twice
        NavigationService.replace('HomeIndex', { initMap: true })
        begin()
      }),
    ]
    void Storage.load('guideLogin').then(
      () => setFirst('HomeIndex'),
      () => setFirst('GuidePage'),
    )
    return () => ends.forEach((end) => end())
  }, [])

  useEffect(() => {
    if (first === 'GuidePage') setTimeout(splash.hide, 1000)
    if (first !== 'HomeIndex') return
    splash.hide()
    emitEvent(AppEvents.UPDATE_APP_EVENT, '1')
    begin()
  }, [first])

  return first
}
