// How the pages talk with the app that shows them, and with the server.

const { ReactNativeWebView: phone } = window as { ReactNativeWebView?: { postMessage(text: string): void } }

export const isInApp = !!phone || parent !== window

/** Asks the app to do something. */
export function tell(eventName: string, parameter: object = {}, activity_type?: number) {
  const text = JSON.stringify({ eventName, parameter, activity_type })
  if (phone) phone.postMessage(text)
  else parent.postMessage(text, '*') // there is nothing secret in it
}

/** Comes from the app once the page has loaded. */
const login = new Promise<string>((resolve) => {
  const hear = ({ source, data }: MessageEvent) => {
    if (source && source !== parent) return
    try {
      const { token } = JSON.parse(data)
      if (token) resolve(token)
    } catch {} // a browser's extensions write to every page
  }
  addEventListener('message', hear)
  document.addEventListener('message', hear as EventListener) // Android's
})

const LOGIN_NEEDED = 5002
const MOST_MS = 20_000

export class Refused extends Error {
  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message)
  }
  get needsLogin() {
    return this.code === LOGIN_NEEDED
  }
}

export async function ask<Answer = void>(path: string, fields: Record<string, string> = {}): Promise<Answer> {
  const usertoken = await login
  const body = new URLSearchParams(fields)
  const signal = AbortSignal.timeout(MOST_MS)
  const response = await fetch(`/activities/${path}`, { method: 'POST', headers: { usertoken }, body, signal })
  const { code, msg, data } = await response.json()
  if (code) throw new Refused(msg, code)
  return data
}
