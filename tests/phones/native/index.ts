// What a phone offers the app's script: the engine's globals, the system's modules and views. It runs before the script.
import './hermes'
import { callables } from './events'
import { expo } from './expo'
import { host } from './host'
import { moduleOf } from './modules'
import { user } from './user'
import { nativeFabricUIManager } from './views'

Object.assign(globalThis, {
  TextEncoder: class {
    encode = (text: string) => Uint8Array.from(host.encode(text)) // one of this engine's own
  },
  requestAnimationFrame: (run: (time: number) => void) => host.setTimeout(() => run(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  nativePerformanceNow: () => performance.now(),
  nativeLoggingHook: () => {},
  HermesInternal: { hasPromise: () => true },

  __DEV__: false,
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, module: (typeof callables)[string]) => void (callables[name] = module),
  RN$handleException(error: Error) {
    host.report(String(error?.stack ?? error))
    return true
  },
  __turboModuleProxy: moduleOf,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleOf(String(name)) }),
  nativeFabricUIManager,
  __nativeComponentRegistry__hasComponent: () => false, // only the vendors' views are asked for
  expo,

  user,
})
