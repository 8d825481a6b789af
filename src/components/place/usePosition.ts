import { useCallback, useEffect, useEffectEvent } from 'react'
import { useScreen } from '@/hooks/useScreen'
import { onAppActive } from '@/platform/appState'
import { permissions } from '@/platform/permissions'
import { system } from '@/platform/system'
import { askFor } from '@/router/screens'
import { AppEvents, onEvent } from '@/utils/AppEvents'
import { askPermission } from '../dialogs/askPermission'
import { Locator } from './Locator'
import { useHasPosition } from './position'

/** Gives a function that asks for the permission if need be, and ends with a fix or with nothing. It never rejects. */
export function usePosition() {
  const screen = useScreen()
  return useCallback((onNoPosition?: () => void) => askFor(screen, () => locate(onNoPosition)), [screen])
}

// On an iPhone the locator asks by itself, and offers the settings after a refusal.
const locate = async (onNoPosition?: () => void) =>
  system === 'ios' || (await askPermission('location')) ? Locator.fix(onNoPosition) : undefined

/**
 * Looks for a missing position once the screen has slid in, on Android asking for the permission if it may, and when the
 * user tries again or comes back from the settings.
 */
export function useMissingPosition(mayAsk = () => true) {
  const locate = usePosition()
  const hasPosition = useHasPosition()
  const look = useEffectEvent(async (isFirst?: boolean) => {
    const isAllowed = await permissions.has('location').catch(() => false)
    if (isAllowed ? !hasPosition : isFirst && system === 'android' && mayAsk()) void locate()
  })
  useEffect(() => {
    const wait = setTimeout(() => void look(true), 500)
    const stopListening = onAppActive((isActive) => isActive && void look())
    const stopHearing = onEvent(AppEvents.TRIED_AGAIN, () => void look())
    return () => {
      clearTimeout(wait)
      stopListening()
      stopHearing()
    }
  }, [])
}
