import { clipboard } from './clipboard'
import { host, isIos, later, type Reply, type Request } from './host'
import { PLACE } from './modules'

type Listener = (...values: unknown[]) => void

class EventEmitter {
  listeners: Record<string, Listener[]> = {}
  addListener(event: string, listener: Listener) {
    ;(this.listeners[event] ??= []).push(listener)
    return { remove: () => this.removeListener(event, listener) }
  }
  removeListener(event: string, listener: Listener) {
    this.listeners[event] = this.listeners[event]?.filter((other) => other !== listener)
  }
  removeAllListeners(event: string) {
    delete this.listeners[event]
  }
  emit(event: string, ...values: unknown[]) {
    for (const listener of this.listeners[event] ?? []) listener(...values)
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

const granted = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' }

const never = () => new Promise(() => {})

/** The picture that the system shows over the app until that has started. */
export const splash = { isUp: false }

/** What the app can't do without. All else answers nothing. */
const answers: Record<string, Record<string, unknown>> = {
  ExpoApplication: { applicationId: 'com.ovani.app', nativeApplicationVersion: '1.0.0' },
  ExpoClipboard: clipboard,
  ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => void bytes.fill(7) },
  ExpoLocation: {
    hasServicesEnabledAsync: async () => true,
    ...(isIos
      ? {
          async watchPositionImplAsync(this: EventEmitter, watchId: number) {
            later(() => this.emit('Expo.locationChanged', { watchId, location: { coords: PLACE } }))
          },
        }
      : // This Android lacks Google's services, as many do.
        { watchPositionImplAsync: never, getCurrentPositionAsync: never, getLastKnownPositionAsync: never }),
  },
  ExpoSplashScreen: {
    preventAutoHideAsync: async () => (splash.isUp = true),
    hide: () => void (splash.isUp = false),
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => host.storage[`safe ${key}`] ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void (host.storage[`safe ${key}`] = value),
  },
}

function offered(name: string, kind: string) {
  if (/AsyncFunction/.test(kind)) return async () => (/permission/i.test(name) ? granted : null)
  return /Function/.test(kind) ? () => null : null
}

function moduleOf(name: string) {
  const offers = host.offers[name]
  if (!offers) return
  const members: Record<string, unknown> = {}
  for (const [member, kind] of Object.entries(offers)) members[member] = offered(member, kind)
  for (const [member, kind] of Object.entries(offers)) {
    if (kind !== 'Class') continue
    const Class = class extends SharedObject {}
    Object.assign(Class.prototype, members)
    members[member] = Class
  }
  return Object.assign(new NativeModule(), members, { ViewPrototypes: {} }, answers[name])
}

class NativeResponse extends SharedObject {
  reply!: Reply
  url = ''
  redirected = false
  statusText = ''
  get status() {
    return this.reply?.status ?? -1
  }
  get _rawHeaders() {
    return this.reply.headers
  }
  text = async () => this.reply.text
  startStreaming = async () => null
  cancelStreaming() {}
}

/** Expo's own `fetch` goes through it. */
class NativeRequest extends SharedObject {
  constructor(private response: NativeResponse) {
    super()
  }
  cancel() {}
  start(url: string, { method, headers }: Request, body?: Uint8Array<ArrayBuffer>) {
    const unfit = headers.find(([, value]) => typeof value !== 'string' || /[^\t\x20-\x7e]/.test(value))
    if (unfit) host.report(`A phone refuses the header ${String(unfit)}`)
    return new Promise<void>((resolve, reject) => {
      void host.send({ url, method, headers, body }, (reply) => {
        if (!reply) return reject(new Error('No connection'))
        Object.assign(this.response, { reply, url })
        resolve()
      })
    })
  }
}

const modules: Record<string, unknown> = { ExpoFetchModule: { NativeRequest, NativeResponse } }

export const expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  modules: new Proxy(modules, { get: (made, name) => (made[String(name)] ??= moduleOf(String(name))) }),
  getViewConfig(module: string, view?: string) {
    const offers = Object.entries(host.offers[module] ?? {})
    if (!offers.some(([name, kind]) => kind === 'View' && (!view || name === view)))
      host.report(`${module} has no view ${view ?? ''}`)
    return {
      validAttributes: Object.fromEntries(offers.filter(([, kind]) => kind === 'Prop')),
      directEventTypes: {},
    }
  },
}
