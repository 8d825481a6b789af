import { useCallback } from 'react'
import { useScreen } from '../../hooks/useScreen'
import { system } from '../../platform/system'
import { askFor } from '../../router/screens'
import { askPermission } from '../dialogs/askPermission'
import { Locator } from './Locator'

/** Gives a function that asks for the permission if need be, and ends with a fix or with nothing. It never rejects. */
export function usePosition() {
  const screen = useScreen()
  return useCallback((onNoPosition?: () => void) => askFor(screen, () => locate(onNoPosition)), [screen])
}

// On an iPhone the locator asks by itself, and offers the settings after a refusal.
const locate = async (onNoPosition?: () => void) =>
  system === 'ios' || (await askPermission('location')) ? Locator.fix(onNoPosition) : undefined
