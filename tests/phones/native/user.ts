import { all, nameOf } from '../tree'
import { clipboard } from './clipboard'
import { emit } from './events'
import { splash } from './expo'
import { host, isIos } from './host'
import { unseen } from './unseen'
import { changes, fire, frameOf, shown } from './views'

/** Set by the script. */
declare const RN$AppRegistry: { runApplication(name: string, options: object): void }
declare const RN$stopSurface: (rootTag: number) => void

let windowTag = 0

/** All that is to be seen, from back to front. */
const inSight = () => (splash.isUp ? [] : [...all(shown())])

/** What the one who holds the phone sees and does. What isn't there can't be pressed or filled, and that is told. */
export const user = {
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
  /** An Android takes the focus from the app meanwhile. */
  readNotices() {
    emit('appStateFocusChange', false)
    emit('appStateFocusChange', true)
  },
  /** All texts, those of fields and web pages too. */
  read: () =>
    inSight().flatMap(({ props: { text, placeholder, newSource } }) => {
      const { html, uri } = (newSource ?? {}) as Record<string, string | undefined>
      return text || placeholder || html || uri || []
    }) as string[],
  /** What the views have of one property. */
  valuesOf: (property: string) => inSight().map(({ props }) => props[property]),
  shown,
  frameOf,
  unseen: () => unseen(shown()),
  changes,
  /** What the script of a web page tells the app. */
  tellFromPage(index: number, data: string) {
    const page = inSight().filter(({ name }) => name.includes('WebView'))[index]
    fire(page, 'topMessage', { data, url: 'about:blank' })
  },
  press(name: string) {
    const view = inSight().findLast((view) => view.props.onClick && nameOf(view) === name)
    if (view) fire(view, 'topClick')
    return !!view
  },
  type(placeholder: string, text: string) {
    const field = inSight().findLast(({ props }) => props.placeholder === placeholder)
    if (field) fire(field, 'topChange', { text, eventCount: 1 })
    return !!field
  },
  back() {
    if (!isIos) return emit('hardwareBackPress')
    // A swipe from the edge: the system takes the screen away, and tells the app afterwards.
    const screen = inSight().find(({ name }) => name === 'RNSScreen')!
    if (screen.props.gestureEnabled !== false) fire(screen, 'topDismissed', { dismissCount: 1 })
  },
}
export type User = typeof user
