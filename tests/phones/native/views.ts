import { later } from './host'

// React Native hands the system a tree of views, and hears of events by a view's handle.

type Props = Record<string, unknown>
export interface View {
  name: string
  props: Props
  handle: unknown
  children: View[]
}

/** What each window shows, from back to front. */
const windows = new Map<number, View[]>()
let hear: (handle: unknown, type: string, event: object) => void

export const fire = (view: View, type: string, event: object = {}) => hear(view.handle, type, event)

/** Nothing is measured here. With these heights lists draw some of their rows, and think that there are more. */
const frameOf = (name = '') => ({ x: 0, y: 0, width: 390, height: name.includes('Scroll') ? 700 : 60 })
const { x, y, width, height } = frameOf()

const changed = (view: View, props: Props) => ({ ...view, props: { ...view.props, ...props } })

export const nativeFabricUIManager = {
  createNode(_tag: number, name: string, _window: number, props: Props | null, handle: unknown): View {
    const view = { name, props: props ?? {}, handle, children: [] }
    if (props?.onLayout) later(() => fire(view, 'topLayout', { layout: frameOf(name) }))
    return view
  },
  cloneNodeWithNewProps: changed,
  cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
  cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => ({ ...changed(view, props), children: [] }),
  createChildSet: (): View[] => [],
  appendChild(view: View, child: View) {
    view.children.push(child)
    return view
  },
  appendChildToSet: (views: View[], child: View) => void views.push(child),
  completeRoot: (window: number, views: View[]) => void windows.set(window, views),
  registerEventHandler: (handler: typeof hear) => void (hear = handler),

  measure: (_view: View, tell: (...frame: number[]) => void) => later(() => tell(x, y, width, height, x, y)),
  measureInWindow: (_view: View, tell: (...frame: number[]) => void) => later(() => tell(x, y, width, height)),
  measureLayout: (_view: View, _from: View, _fail: () => void, tell: (...frame: number[]) => void) =>
    later(() => tell(x, y, width, height)),
  getBoundingClientRect: () => [x, y, width, height],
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

/** Every view, each before those within it. */
export function* all(views = [...windows.values()].flat()): Generator<View> {
  for (const view of views) {
    yield view
    yield* all(view.children)
  }
}

export const textOf = (view: View) =>
  [...all([view])].map(({ name, props }) => (name === 'RCTRawText' ? props.text : '')).join('')
