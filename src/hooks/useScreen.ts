import { use, useEffect, useEffectEvent, useMemo, useRef } from 'react'
import { NavigationService } from '../router/NavigationService'
import { IsOnTop, ScreenKey } from '../router/screens'

/** `close`, `replace` and `isOnTop` of the component's own screen, whatever has been opened since. */
export function useScreen() {
  const key = use(ScreenKey)
  return useMemo(() => NavigationService.screen(key), [key])
}

/** Hears the screen come back into view after others have covered it. */
export function useOnReturn(listener?: () => void) {
  const isOnTop = !listener || use(IsOnTop) // who doesn't listen isn't drawn anew
  const wasOnTop = useRef(isOnTop)
  const hear = useEffectEvent(() => listener?.())
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) hear()
    wasOnTop.current = isOnTop
  }, [isOnTop])
}
