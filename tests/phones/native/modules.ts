import { host, isIos, later } from './host'

type Pairs = [string, string | null][]
type Tell = (value: unknown) => void
type Animation = { iterations?: number; toValue?: number }
const constants = (values: object) => ({ getConstants: () => values })

const screen = { ...host.window, scale: 3 }
const pixels = { ...screen, width: screen.width * 3, height: screen.height * 3, densityDpi: 480 }
const isShort = screen.height < 700
// Short iPhones have a button for the way home, and short Androids mostly a bar with three.
const [top, bottom] = isIos ? (isShort ? [20, 0] : [59, 34]) : [24, isShort ? 48 : 24]
export const insets = { top, bottom, left: 0, right: 0 }
// The system lays out the window while the script starts.
let isLaidOut = false
later(() => (isLaidOut = true))

const reactNativeVersion = { major: 0, minor: 86, patch: 3, prerelease: null }

const links = {
  getInitialURL: async () => host.link,
  canOpenURL: async () => true,
  openURL: async () => true,
}

/** Where the phone is, by its satellites: in the sample town. */
export const PLACE = { latitude: 30.24, longitude: 112.85 }

/** What React Native and the packages ask of the system, as far as the app needs the answer. */
const modules: Record<string, object | null> = {
  PlatformConstants: constants(
    isIos
      ? { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion }
      : { Version: 36, Release: '16', reactNativeVersion },
  ),
  DeviceInfo: constants({
    Dimensions: isIos ? { window: screen, screen } : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
  }),
  SourceCode: constants({ scriptURL: 'file:///app/index.bundle' }),
  StatusBarManager: { ...constants({ HEIGHT: insets.top }), getHeight: (tell: Tell) => tell({ height: insets.top }) },
  AppState: {
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: (tell: Tell) => tell({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => 'light' },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: isLaidOut ? { insets, frame: { x: 0, y: 0, ...screen } } : null }),
  },
  RNCAsyncStorage: {
    multiGet: (keys: string[], tell: (error: null, pairs: Pairs) => void) =>
      later(() => {
        const pairs = keys.map((key): [string, string | null] => [key, host.storage[key] ?? null])
        tell(null, pairs)
      }),
    multiSet(pairs: [string, string][], tell: Tell) {
      Object.assign(host.storage, Object.fromEntries(pairs))
      later(() => tell(null))
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) delete host.storage[key]
      later(() => tell(null))
    },
  },
  ImageLoader: { getSize: async () => (isIos ? [320, 240] : { width: 320, height: 240 }) },
  IntentAndroid: isIos ? null : links,
  LinkingManager: isIos ? links : null,
  NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
  NativeAnimatedModule: {
    startAnimatingNode: (_id: number, _node: number, { iterations, toValue: value }: Animation, tell: Tell) => {
      if (iterations !== -1) later(() => tell({ finished: true, value }))
    },
  },
  RNCGeolocation: {
    getCurrentPosition: (_wishes: object, tell: Tell) => later(() => tell({ coords: PLACE })),
  },
  ...host.vendors,
}
modules.NativeAnimatedTurboModule = modules.NativeAnimatedModule

/** These too, though it needs none of their answers. */
const OTHERS = [
  'AccessibilityInfo',
  'AccessibilityManager',
  'DeviceEventManager',
  'ExceptionsManager',
  'I18nManager',
  'KeyboardObserver',
  'NativeDOMCxx',
  'NativeReactNativeFeatureFlagsCxx',
  'Networking',
  'RNCWebViewModule',
  'RNViewShot',
  'WebSocketModule',
]
for (const name of OTHERS) modules[name] = {}

/** What else they offer takes any call, and answers nothing. */
const anyCall = {
  get: (module: Record<string, unknown>, name: string) =>
    name in module || name === 'then' ? module[name] : () => (name === 'getConstants' ? {} : undefined),
}
const found = Object.fromEntries(
  Object.entries(modules).map(([name, module]) => [
    name,
    module && new Proxy(module as Record<string, unknown>, anyCall),
  ]),
)
export const moduleOf = (name: string) => found[name] ?? null
