import { isText, textOf, type View } from '../tree'
import { host, isIos, later, type Frame } from './host'

// React Native hands the system a tree of views, and hears of events by a view's handle.

type Props = View['props']
type Tell = (...frame: number[]) => void

/** What each window shows, from back to front. */
const windows = new Map<number, View[]>()
let hear: (handle: object, type: string, event: object) => void

export const fire = (view: View, type: string, event: object = {}) => hear(view.handle, type, event)

const NOWHERE: Frame = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 }
/** By the views' handles. */
const frames = new WeakMap<object, Frame>()
let isLaidOut = true
let drawings = 0
/** How often the app has drawn something. */
export const changes = () => drawings

/** Where a view lies. What the app has drawn is laid out when that is first asked for. */
export function frameOf({ handle }: View) {
  layOut()
  return frames.get(handle) ?? NOWHERE
}

/** Without the screens that lie under another. */
const onTop = (view: View): View => {
  const children = view.children.filter(({ name }, index, all) => name !== 'RNSScreen' || index === all.length - 1)
  return { ...view, children: children.map(onTop) }
}
/** What is to be seen in the newest window. */
export const shown = () => ([...windows.values()].at(-1) ?? []).map(onTop)

function layOut() {
  if (isLaidOut) return
  isLaidOut = true
  host.layOut(shown(), (view, frame) => {
    const { x, y, width, height } = frame
    const former = frames.get(view.handle)
    frames.set(view.handle, frame)
    if (
      view.props.onLayout &&
      String([x, y, width, height]) !== String(former && [former.x, former.y, former.width, former.height])
    )
      later(() => fire(view, 'topLayout', { layout: { x, y, width, height } }))
  })
}

/** What React Native and the packages can draw. Expo's views are looked up in their sources. */
const KNOWN = new Set([
  'RCTView',
  'RCTText',
  'RCTVirtualText',
  'RCTRawText',
  'RCTImageView',
  'RCTScrollView',
  'RNCSafeAreaProvider',
  'RNCWebView',
  'RNSScreen',
  'RNSScreenContentWrapper',
  'RNSScreenStack',
  'RNSScreenStackHeaderConfig',
  ...(isIos
    ? [
        'RCTSinglelineTextInputView',
        'RCTMultilineTextInputView',
        'RCTScrollContentView',
        'RCTRefreshControl',
        'RCTActivityIndicatorView',
      ]
    : [
        'AndroidTextInput',
        'AndroidHorizontalScrollView',
        'AndroidHorizontalScrollContentView',
        'AndroidSwipeRefreshLayout',
        'AndroidProgressBar',
      ]),
])

const changed = (view: View, props: Props) => ({ ...view, props: { ...view.props, ...props } })

export const nativeFabricUIManager = {
  createNode(_tag: number, name: string, _window: number, props: Props | null, handle: object): View {
    if (!KNOWN.has(name) && !name.startsWith('ViewManagerAdapter_'))
      host.report(`No known package has the view ${name}, see views.ts`)
    return { name, props: props ?? {}, handle, children: [] }
  },
  cloneNodeWithNewProps: changed,
  cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
  cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => ({ ...changed(view, props), children: [] }),
  createChildSet: (): View[] => [],
  appendChild(view: View, child: View) {
    if (child.name === 'RCTRawText' && !isText(view)) host.report(`"${textOf(child)}" stands outside of a text`)
    view.children.push(child)
    return view
  },
  appendChildToSet: (views: View[], child: View) => void views.push(child),
  completeRoot(window: number, views: View[]) {
    windows.set(window, views)
    isLaidOut = false
    drawings++
    later(layOut)
  },
  registerEventHandler: (handler: typeof hear) => void (hear = handler),

  measure(view: View, tell: Tell) {
    const { x, y, width, height, pageX, pageY } = frameOf(view)
    later(() => tell(x, y, width, height, pageX, pageY))
  },
  measureInWindow(view: View, tell: Tell) {
    const { width, height, pageX, pageY } = frameOf(view)
    later(() => tell(pageX, pageY, width, height))
  },
  measureLayout(view: View, from: View, _fail: () => void, tell: Tell) {
    const { width, height, pageX, pageY } = frameOf(view)
    const { pageX: left, pageY: top } = frameOf(from)
    later(() => tell(pageX - left, pageY - top, width, height))
  },
  getBoundingClientRect(view: View) {
    const { width, height, pageX, pageY } = frameOf(view)
    return [pageX, pageY, width, height]
  },
  dispatchCommand() {},
  setNativeProps() {},
  setIsJSResponder() {},
  sendAccessibilityEvent() {},

  unstable_getCurrentEventPriority: () => 32,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 0x10000000,
}
