import { createDecipheriv, createHash } from 'node:crypto'
import type { HonoRequest } from 'hono'
import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import type { From } from './answers'
import { now } from './clock'

/** Phones' clocks go wrong, and that is no reason to show nothing. */
const DAY = 24 * 3_600_000

function decrypt(sign: string) {
  const key = createHash('sha256').update(settings.passPhrase).digest()
  const decipher = createDecipheriv('aes-256-cbc', key, settings.ivText.slice(0, 16))
  const text = decipher.update(sign, 'base64', 'utf8') + decipher.final('utf8')
  return Object.fromEntries(text.split('&').map((field) => field.split(/=(.*)/s)))
}

/** A guest has no token to sign and writes "undefined" for it. */
const sameToken = (signed: string, sent: string) => signed === sent || (signed === 'undefined' && sent === '')

/** Why the platform's server refuses this request before it looks at what it asks; nothing when it is in order. */
export function fault(request: HonoRequest) {
  const header = (name: string) => request.header(name) ?? ''
  if (!header('content-type').startsWith('application/x-www-form-urlencoded')) return 'the body is no form'
  if (!request.query('_timestamp')) return 'the query has no _timestamp'
  if (request.query(`PRE${AppConfig.PRE}`) === undefined) return 'the query names no version'

  let signed
  try {
    signed = decrypt(header('sign'))
  } catch {
    return 'the signature cannot be read'
  }
  if (signed.appkey !== settings.appKey) return 'the signature has another app key'
  if (signed.url !== request.path) return 'the signature is for another path'
  if (!(Math.abs(now() - Number(signed.timestamp)) < DAY)) return 'the signature is from another day'
  if (!sameToken(signed.usertoken, header('usertoken'))) return 'the signature is for another token'
  if (signed.platformid !== header('platformid')) return 'the signature is for another platform'
}

/** The app sends nothing, or 0, for what it doesn't know. */
export function fromOf(request: HonoRequest): From {
  const number = (name: string) => Number(request.header(name)) || undefined
  const [lng, lat] = [number('lng'), number('lat')]
  return {
    platformId: number('platformid'),
    governmentId: number('governmentid'),
    position: lng && lat ? { lng, lat } : undefined,
    token: request.header('usertoken'),
    origin: new URL(request.url).origin,
  }
}
