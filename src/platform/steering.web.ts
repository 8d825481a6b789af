import { settings } from '../config/settings'
import type { LatLng } from './location/types'

/** What the local server's page "/test" has made of the phone that the browser plays. */
interface Steering {
  position?: LatLng
  denied?: string[]
}

const isLocal = ['localhost', '127.0.0.1', '[::1]'].includes(new URL(settings.apiUrl).hostname)

export const steering = async (): Promise<Steering> =>
  isLocal
    ? fetch(`${settings.apiUrl}/phone/state`)
        .then((answer) => answer.json())
        .catch(() => ({}))
    : {}
