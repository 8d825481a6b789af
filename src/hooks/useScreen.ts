import { use, useEffect, useEffectEvent, useMemo, useRef } from 'react'
import type { Answer } from '@/api/client/operation'
import { written } from '@/router/kept'
import { NavigationService } from '@/router/NavigationService'
import { asker, askFor, ScreenKey } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { AppEvents } from '@/utils/AppEvents'
import { useAppEvent } from './useAppEvent'

/** `close`, `replace` and `isOnTop` of the component's own screen, whatever has been opened since. */
export function useScreen() {
  const key = use(ScreenKey)
  return useMemo(() => NavigationService.screen(key), [key])
}

/** While something is written on the screen, what else is opened doesn't close it. A `useEditForm` sees to that itself. */
export function useKept(isWritten: boolean) {
  const screen = useScreen()
  useEffect(() => {
    if (!isWritten) return
    written.add(screen)
    return () => void written.delete(screen)
  }, [isWritten, screen])
}

/** The server refuses. Asked for a record it does so once that no longer exists, seldom for another reason. */
export const GONE = 2000

/** Closes the screen once the server has answered that what it shows no longer exists, as its toast then says. */
export function useCloseWhenGone(code?: Answer['code']) {
  const screen = useScreen()
  const isGone = code === GONE
  useEffect(() => {
    if (isGone) screen.close()
  }, [isGone, screen])
  return isGone
}

/** Hears the screen come back into view after others have covered it, and what was still being done there end. */
export function useOnReturn(listener?: () => void) {
  const key = use(ScreenKey)
  useAppEvent(AppEvents.SHOWN_AGAIN, (shown) => {
    if (shown === key) askFor({ ...asker(), loads: 'unbidden' }, () => listener?.())
  })
}

/**
 * Does it when the screen opens, when `reason` changes, and when it comes back into view, but never while it is covered.
 * Unlike `IsOnTop` this draws nothing anew, and so holds up no screen that opens above.
 */
export function useWhileOnTop(act: () => void, reason?: unknown) {
  const { isOnTop } = useScreen()
  const begin = useEffectEvent(() => isOnTop() && act())
  useEffect(() => void begin(), [reason])
  useOnReturn(act)
}

/** Whoever has left the login is back at what they had: loaded again by itself, it would lead there at once. */
export const hasLeftLogin = () => asker().loads === 'unbidden' && AppStore.getState().LoginReducer.loginErrCount > 0

/** Loads again what the screen shows when it comes back into view: always, or only where it may be out of date. */
export function useReloadOnReturn(reload: () => void, always = false) {
  const isOutOfDate = useRef(false)
  const doubt = () => void (isOutOfDate.current = true)
  useAppEvent(AppEvents.OUT_OF_DATE, doubt)
  // A guest has seen neither what is theirs nor what they have liked.
  useAppEvent(AppEvents.USER_LOGIN_SUCCESS, doubt)
  useOnReturn(() => {
    if (!always && !isOutOfDate.current) return
    isOutOfDate.current = false
    reload()
  })
}
