import { useEffect, useEffectEvent } from 'react'
import { backKey } from '../platform/backKey'
import { useScreen } from './useScreen'

/** The back key closes what is open within a screen, before the screen itself. */
export function useBackKey(close: () => void) {
  const { isOnTop } = useScreen()
  const back = useEffectEvent(() => {
    if (!isOnTop()) return false
    close()
    return true
  })
  useEffect(() => backKey.onPress(() => back()), [])
}
