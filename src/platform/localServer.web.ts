import { settings } from '@/config/settings'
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

/** Tells the local server what a phone would tell a service outside. */
export function report(name: string, details: object) {
  if (isLocal) navigator.sendBeacon(`${settings.apiUrl}/phone/reports`, JSON.stringify({ name, ...details }))
}

interface Steering {
  position?: LatLng
  denied?: string[]
  /** The open ids of who is signed in to the social apps. */
  social?: { wechat: string; qq: string }
}

/** What the page "/test" has made of the phone. */
export const steering = async (): Promise<Steering> =>
  isLocal
    ? fetch(`${settings.apiUrl}/phone/state`)
        .then((answer) => answer.json())
        .catch(() => ({}))
    : {}
