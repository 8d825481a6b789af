import { use, useEffect, useEffectEvent, useRef } from 'react'
import type { LoadState } from '@/hooks/useLoad'
import { IsOnTop } from '@/router/screens'

const FIRST_MS = 1000
const LONGEST_MS = 15_000

interface Loaded {
  state: LoadState
  isReloading: boolean
  reload(): void
}

/**
 * Loads again, with growing pauses, for as long as the server knows of no payment and the screen is in view. Its notice
 * may be late, and a friend may pay meanwhile.
 */
export function useAskAgain({ state, isReloading, reload }: Loaded, isUnpaid: boolean) {
  const isDue = use(IsOnTop) && isUnpaid && state !== 'loading' && !isReloading
  const pause = useRef(FIRST_MS)
  const ask = useEffectEvent(() => {
    pause.current = Math.min(pause.current * 2, LONGEST_MS)
    reload()
  })
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => ask(), pause.current)
    return () => clearTimeout(timer)
  }, [isDue])
}
