import { useLayoutEffect, useState } from 'react'
import { KeyboardAvoidingView, StatusBar, StyleSheet, View } from 'react-native'
import { Guard } from '@/components/basics/Guard'
import { OverlayLayer } from '@/components/dialogs/Overlay'
import { UpdateChecker } from '@/components/update/UpdateChecker'
import { AppConfig } from '@/config/AppConfig'
import { bottomInset } from '@/platform/insets'
import { system } from '@/platform/system'
import { NavigationService } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'
import { color, footRoom } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'
import HomeIndex from '@/Views/Home/home/HomeIndex'
import { BottomNav } from './BottomNav'
import { LoadingOverlay } from './LoadingOverlay'
import { PopupLayer } from './PopupLayer'
import { Router } from './Router'
import { RouterTest } from './routes'
import { StartAdvert } from './SplashAdvert'
import { useStartUp } from './startUp'
import { UnreadMessages } from './UnreadMessages'

const { dispatch, getState } = AppStore

/** Sets the bottom bar as the route asks. Its screen may change it afterwards. */
function showMenu(route: RouteName) {
  const { bottomMenuType } = RouterTest[route].navigationOptions
  dispatch(AppActions.showBottomNav(!!bottomMenuType))
  if (!bottomMenuType) return
  const menu = getState().BottomTabReducer[bottomMenuType]
  dispatch(AppActions.bottomMenuState(menu))
  dispatch(AppActions.bottomNavigate(menu.findIndex(({ router }) => router === route)))
}

/** Test builds look for a newer one whenever the user comes here. */
const VERSION_CHECKS = ['LocalECommerceHome', 'HomeUser', 'AdvertiseIndex']

/** What stays for the whole run: the stack of screens, the bar below it, and what lies over every screen. */
export function MainShell() {
  const first = useStartUp()
  const [top, setTop] = useState<RouteName>()
  const [statusBarType, setStatusBarType] = useState(1)
  const showBottomNav = useAppState((state) => state.BottomTabReducer.showBottomNav)

  useLayoutEffect(() => {
    dispatch(AppActions.bottomMenuState(getState().BottomTabReducer.indexBottomData))
  }, [])

  const onTop = (route: RouteName) => {
    setTop(route)
    NavigationService.currentPageName = route
    if (route === 'HomeIndex') void Storage.remove('HomeModule')
    if (!AppConfig.IS_RELEASE && system === 'android' && VERSION_CHECKS.includes(route))
      emitEvent(AppEvents.UPDATE_APP_EVENT, '2')
    showMenu(route)
    setStatusBarType((before) => RouterTest[route].navigationOptions.statusBarType ?? before)
  }

  return (
    // Newer Androids open the keyboard over the app. An iPhone's scrolling views make room by themselves.
    <KeyboardAvoidingView
      behavior="padding"
      enabled={system === 'android'}
      keyboardVerticalOffset={-bottomInset}
      style={styles.whole}
    >
      <View style={styles.shell}>
        <StatusBar animated barStyle={statusBarType === 1 ? 'light-content' : 'dark-content'} />
        <Router first={first} Home={HomeIndex} onTop={onTop} />
        <Guard retryOn={top}>{showBottomNav && <BottomNav curRouter={top ?? first} />}</Guard>
        <OverlayLayer value="advert">
          <StartAdvert />
        </OverlayLayer>
        <LoadingOverlay />
        <OverlayLayer value="popup">
          <PopupLayer />
        </OverlayLayer>
        <OverlayLayer value="update">
          <UpdateChecker />
          <UnreadMessages />
        </OverlayLayer>
      </View>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  shell: {
    flex: 1,
    // An iPhone's own bar needs less room than the system names.
    paddingBottom: footRoom,
    backgroundColor: color.white,
  },
})
