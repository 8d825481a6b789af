import { useEffect, useEffectEvent } from 'react'
import { useScreen } from './useScreen'

/**
 * For parameters that ask a screen for something, as for a tab or its publish menu, also when it is open already: each
 * call is heeded once. They are taken out of the route, or the next call, whatever it is for, would bring them back.
 */
export function useWish<Wish extends object>(wish: Wish, heed: (wish: Wish) => void) {
  const { forget } = useScreen()
  const take = useEffectEvent(() => {
    const names = Object.entries(wish).flatMap(([name, value]) => (value === undefined ? [] : name))
    if (!names.length) return
    forget(names)
    heed(wish)
  })
  const asked = JSON.stringify(wish)
  useEffect(() => take(), [asked])
}
