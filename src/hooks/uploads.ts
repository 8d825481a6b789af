import { useLayoutEffect } from 'react'
import type { Screen } from '@/router/screens'
import { useKept, useScreen } from './useScreen'

/** Each busy uploader's screen. A form and its uploaders find each other by it, however the page is laid out. */
const busy = new Set<Screen>()

/** Keeps the forms of this screen from being sent without what is still on its way. */
export function useHoldForm(isBusy: boolean) {
  const screen = useScreen()
  useKept(isBusy)
  useLayoutEffect(() => {
    if (!isBusy) return
    busy.add(screen)
    return () => void busy.delete(screen)
  }, [isBusy, screen])
}

export const isUploading = ({ key }: Screen) => [...busy].some((screen) => screen.key === key)
