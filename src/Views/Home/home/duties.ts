import { useEffect, useRef } from 'react'
import { answerOf } from '@/api/client/ApiClient'
import { HomeApi } from '@/api/HomeApi'
import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useScreen } from '@/hooks/useScreen'
import { onAppActive } from '@/platform/appState'
import { backKey } from '@/platform/backKey'
import { topInset } from '@/platform/insets'
import { $popRef, exitOnSecondPress } from '@/platform/overlays'
import { WechatModule } from '@/platform/payment'
import { push } from '@/platform/push'
import { isStartedByLink } from '@/platform/startLink'
import { system } from '@/platform/system'
import { loadURLAndPhone } from '@/platform/testBuild'
import { afterFirstRow } from '@/router/firstRow'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { storedRegion } from '@/store/setPlatform'
import type { AppUserInfo } from '@/store/slices/login'
import { AppEvents } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'
import { aliasOf } from '../account/pushAlias'

/** What the home does for the whole app, since it is there for as long as that runs. */
export function useAppDuties() {
  useEffect(() => {
    AppStore.dispatch(AppActions.getStatusBarHeight(topInset))
    afterFirstRow(() => {
      if (system === 'android') {
        if (!AppConfig.IS_RELEASE) void reportTestBuild()
        WechatModule.registerApp(settings.wechatAppId)
      }
      void addPushAlias()
    })
    return onAppActive(async (isActive) => {
      if (!isActive || (await answerOf(HomeApi.addLoginLog()))) $popRef.close()
    })
  }, [])
}

async function addPushAlias() {
  const user = await Storage.load<AppUserInfo | null>('AppUserInfo').catch(() => null)
  if (!user?.user_id) return
  push.addAlias(...aliasOf(user.user_id))
  askToNotify()
}

/** A moment later, since the login may still be on its way out, and over no question of the app. */
function askToNotify() {
  setTimeout(() => (backKey.isOverScreens() ? askToNotify() : push.askToNotify()), 1000)
}

async function reportTestBuild() {
  const [user, url] = await Promise.all([
    Storage.load<AppUserInfo | null>('AppUserInfo').catch(() => null),
    Storage.load<string>('ApiConfigURL').catch(() => AppConfig.RELEASE_URL),
  ])
  loadURLAndPhone(AppConfig.URL_LIST.find((one) => one.url === url)?.tag ?? '', user?.phone ?? 'null')
}

/** Locates in the regional layout, and in either while no region is chosen. */
export function useStartLocation(isOpenPlatform: boolean) {
  const home = useScreen()
  const isDue = useRef(true) // a home that follows the guide or a login has missed the event
  useAppEvent(AppEvents.INIT_MAP_LOCAL, () => (isDue.current = true))
  useEffect(() => {
    let isGone = false
    const locate = async () => {
      if (isGone || (isOpenPlatform && (await storedRegion())) || !isDue.current) return
      isDue.current = false
      await (await import('./StartLocation')).initMap(home)
    }
    const begin = () => void locate().catch(console.warn)
    // Without a platform the home shows another region's, whose pictures would hold up what finds the right one. Below the
    // page of a link it shows nothing yet.
    if (isStartedByLink || AppStore.getState().LoginReducer.appUserInfo?.present_platform_id) afterFirstRow(begin)
    else begin()
    return () => void (isGone = true)
  }, [home, isOpenPlatform])
}

export function useBackTwiceToExit() {
  const screen = useScreen()
  useEffect(() => {
    if (system !== 'android') return
    // The press that ends the app stays unused: a browser goes on to the page before it.
    return backKey.onPress(() => screen.isOnTop() && !exitOnSecondPress())
  }, [screen])
}
