import { useEffect, useEffectEvent } from 'react'
import { onEvent, type EventName } from '@/utils/AppEvents'

/** Hears an event of the app for as long as the screen is there. */
export function useAppEvent<Payload>(name: EventName<Payload>, listener: (payload: Payload) => void) {
  const hear = useEffectEvent(listener)
  useEffect(() => onEvent(name, (payload) => hear(payload)), [name])
}
