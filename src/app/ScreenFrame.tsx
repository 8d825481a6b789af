import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useRef, type ReactNode } from 'react'
import { Waits } from '@/components/dialogs/Waits'
import { NavigationService } from '@/router/NavigationService'
import { forgetAsker, IsOnTop, ScreenKey } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { TitleBar } from './TitleBar'

/** Once the login screen is left, even before its code has come, the next login that runs out may open it again. */
function letLoginOpen() {
  if (!AppStore.getState().LoginReducer.loginErrCount || NavigationService.isOpen('HomeLogin')) return
  AppStore.dispatch(AppActions.setLoginErrCount(0))
}

/** What the stack draws around each screen. */
export function ScreenFrame({ id, navTitle, children }: { id: string; navTitle?: string; children: ReactNode }) {
  const isOnTop = useIsFocused()
  useLayoutEffect(forgetAsker, []) // what it asks for is its own, even if an answer to another screen has opened it
  useEffect(() => () => void setTimeout(letLoginOpen), []) // the screen below hears first that it is back
  const wasOnTop = useRef(isOnTop)
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) emitEvent(AppEvents.SHOWN_AGAIN, id)
    wasOnTop.current = isOnTop
  }, [id, isOnTop])
  return (
    <ScreenKey value={id}>
      <IsOnTop value={isOnTop}>
        <TitleBar navTitle={navTitle} />
        {children}
        <Waits />
      </IsOnTop>
    </ScreenKey>
  )
}
