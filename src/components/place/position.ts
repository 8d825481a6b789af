import { useEffect, useEffectEvent, useState } from 'react'
import { AppStore } from '@/store/AppStore'
import { useAppState } from '@/store/useAppState'

/** Read when a page is asked for, so that a new position restarts no list. */
export function positionNow() {
  const { long, lat } = AppStore.getState().EventReducer.latLong
  return { lng: long, lat }
}

export const useHasPosition = () =>
  useAppState(({ EventReducer: { latLong } }) => latLong.long !== '' && latLong.lat !== '')

/** Hears of the first position, without which the server knows no distances. */
export function useFirstPosition(listener: () => void) {
  const hasPosition = useHasPosition()
  const [wasMissing] = useState(!hasPosition)
  const hear = useEffectEvent(listener)
  useEffect(() => {
    if (wasMissing && hasPosition) hear()
  }, [wasMissing, hasPosition])
}

let wasAsked = false

/** Whether to ask for a missing position though nobody has pressed anything: once in a run. */
export const mayAskUnbidden = () => !wasAsked && positionNow().lat === '' && (wasAsked = true)
