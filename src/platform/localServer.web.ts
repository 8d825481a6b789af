import { settings } from '../config/settings'
import type { LatLng } from './location/types'

/** Whether the app talks to a server on this machine. Only there do controls stand in for the world outside. */
export const isLocal = ['localhost', '127.0.0.1', '[::1]'].includes(new URL(settings.apiUrl, location.href).hostname)

let orders: EventSource | undefined

/** Hears what the page "/test" sends to the phone under this name. Returns the listener's removal. */
export function onOrder(name: string, listener: (text: string) => void) {
  if (isLocal) orders ??= new EventSource(`${settings.apiUrl}/phone/orders`)
  const heard = ({ data }: MessageEvent<string>) => listener(data)
  orders?.addEventListener(name, heard)
  return () => orders?.removeEventListener(name, heard)
}

/** Where the page "/test" has moved the phone, and which permissions it refuses. */
export const steering = async (): Promise<{ position?: LatLng; denied?: string[] }> =>
  isLocal
    ? fetch(`${settings.apiUrl}/phone/state`)
        .then((answer) => answer.json())
        .catch(() => ({}))
    : {}
