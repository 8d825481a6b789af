import { clipboard } from './clipboard'
import { host, isIos } from './host'
import { all, fire, textOf, type View } from './views'

/** Set by the script. */
declare const RN$AppRegistry: { runApplication(name: string, options: object): void }
declare const RN$stopSurface: (rootTag: number) => void

let windowTag = 0

/** The screen on top and what lies over it, from back to front. */
function shown() {
  const views = [...all()]
  const top = views.findLastIndex(({ name }) => name === 'RNSScreen')
  return top < 0 ? views : views.slice(top)
}
const nameOf = (view: View) => view.props.accessibilityLabel ?? textOf(view)

/** What the one who holds the phone sees and does. What isn't there can't be pressed or filled, and that is told. */
export const user = (emit: (...event: unknown[]) => void) => ({
  /** Opens the app's window: by the icon, or by a link. The script may have been running before. */
  openWindow(link: string | null = null) {
    host.link = link
    RN$AppRegistry.runApplication('main', { rootTag: ++windowTag, initialProps: {} })
  },
  /** Android ends the last window once the next one is there. */
  closeFormerWindow: () => RN$stopSurface(windowTag - 1),
  clipboard,
  /** Android tells an open window of the link by which the user comes back, and gives it the focus last. */
  comeBack(link?: string) {
    emit('appStateDidChange', { app_state: 'background' })
    clipboard.hasFocus = false
    if (link) emit('url', { url: link })
    emit('appStateDidChange', { app_state: 'active' })
    clipboard.hasFocus = true
    if (!isIos) emit('appStateFocusChange', true)
  },
  /** All texts, those of fields and web pages too. */
  read: () =>
    shown().flatMap(({ props: { text, placeholder, newSource } }) => {
      const { html, uri } = (newSource ?? {}) as Record<string, string | undefined>
      return text || placeholder || html || uri || []
    }) as string[],
  /** What the views have of one property. */
  valuesOf: (property: string) => [...all()].map(({ props }) => props[property]),
  press(name: string) {
    const view = shown().findLast((view) => view.props.onClick && nameOf(view) === name)
    if (view) fire(view, 'topClick')
    return !!view
  },
  type(placeholder: string, text: string) {
    const field = shown().findLast(({ props }) => props.placeholder === placeholder)
    if (field) fire(field, 'topChange', { text, eventCount: 1 })
    return !!field
  },
  back() {
    if (!isIos) return emit('hardwareBackPress')
    // A swipe from the edge: the system takes the screen away, and tells the app afterwards.
    const [screen] = shown()
    if (screen.props.gestureEnabled !== false) fire(screen, 'topDismissed', { dismissCount: 1 })
  },
})
export type User = ReturnType<typeof user>
