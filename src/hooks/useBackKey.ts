import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { backKey } from '@/platform/backKey'
import { system } from '@/platform/system'
import { useScreen } from './useScreen'

/** The back key closes what is open within a screen, before the screen itself. An iPhone's swipe does nothing meanwhile. */
export function useBackKey(close: () => void) {
  const { isOnTop } = useScreen()
  const back = useEffectEvent(() => {
    if (!isOnTop()) return false
    close()
    return true
  })
  useEffect(() => backKey.onPress(() => back()), [])

  const stack = use(NavigationContext)
  useEffect(() => {
    if (system !== 'ios') return
    stack?.setOptions({ gestureEnabled: false })
    return () => stack?.setOptions({ gestureEnabled: true })
  }, [stack])
}
