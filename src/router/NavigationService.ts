import { CommonActions, StackActions, type NavigationAction, type NavigationState } from '@react-navigation/native'
import { lastWritten } from './kept'
import type { ParamsOf, RouteName } from './routes'

/** Whatever is needed to open it again. */
export type OpenScreen = Pick<NavigationState['routes'][number], 'name' | 'params'>

/** The app's one stack, handed over when it mounts. Calls made before that are not served. */
interface Navigator {
  dispatch(action: NavigationAction): void
  getRootState(): NavigationState | undefined
}

let navigator: Navigator | undefined
const dispatch = (action: NavigationAction) => navigator?.dispatch(action)
const openScreens = () => navigator?.getRootState()?.routes ?? []
const openRoutes = () => openScreens().map(({ name }) => name)

/** One screen of the stack, whatever has been opened since. Without a key there is none to close or to be covered. */
function screen(key?: string) {
  const here = (action: NavigationAction) =>
    dispatch(key ? { ...action, source: key, target: navigator?.getRootState()?.key } : action)
  // The first screen is there before the stack can tell of it.
  const isAmong = (screens: { key: string }[]) => !key || !screens.length || screens.some((one) => one.key === key)
  return {
    key,
    close: () => void (key && here(StackActions.pop())),
    /** Closes the screen right under it, if that is of this route. */
    closeBelow(route: RouteName) {
      const below = openScreens()[openScreens().findIndex((one) => one.key === key) - 1]
      if (below?.name === route) screen(below.key).close()
    },
    replace: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
      here(StackActions.replace(route, params)),
    /** Gives its route other parameters, besides those that stay. The browser's address follows. */
    setParams: (params: object) => here(CommonActions.setParams(params)),
    /** Takes these parameters back out of its route. */
    forget: (names: string[]) =>
      here(CommonActions.setParams(Object.fromEntries(names.map((name) => [name, undefined])))),
    isOnTop: () => isAmong(openScreens().slice(-1)),
    isOpen: () => isAmong(openScreens()),
  }
}

/** Opens screens by their route's name from anywhere: other lines' screens, and code that is no screen. */
export const NavigationService = {
  /** Returns what takes it away again, unless the app's next window has brought its own by then. */
  setTopLevelNavigator(top: Navigator) {
    navigator = top
    return () => {
      if (navigator === top) navigator = undefined
    }
  },
  /** The route that has last come to the top; none while the first screen is still there. */
  currentPageName: undefined as RouteName | undefined,
  isOpen: (route: RouteName) => openRoutes().includes(route),
  openScreens,
  screen,
  topScreen: () => screen(openScreens().at(-1)?.key),

  /**
   * Goes back to the lowest screen of this route, which gets the new parameters too, or opens a first one. The page of
   * one thing, as of goods, opens above the others, and so does what would close a form that somebody is writing.
   */
  navigate: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
    dispatch(CommonActions.navigate(route, params)),
  /** As navigate, for a route that a menu, a link or the server names. One that nobody knows changes nothing. */
  open: (route: string, params?: object) => dispatch(CommonActions.navigate(route, params)),
  /** Opens a further screen, also of a route that is open already, unless that very page is on top. */
  push: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
    dispatch(StackActions.push(route, params)),
  replace: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
    dispatch(StackActions.replace(route, params)),
  goBack: () => dispatch(CommonActions.goBack()),
  popToTop: () => dispatch(StackActions.popToTop()),
  /** Begins anew at the home, below these screens: those that are open stay as they are. */
  restart: (above: OpenScreen[]) =>
    dispatch(CommonActions.reset({ index: above.length, routes: [{ name: 'HomeIndex' }, ...above] })),

  /** Closes what lies above the lowest screen of this route; nothing when there is none below the current one. */
  popToRouter(route?: RouteName) {
    if (!route) return NavigationService.goBack()
    const open = openRoutes()
    const at = open.indexOf(route)
    if (at >= 0) NavigationService.popToN(open.length - 1 - at)
  },
  /** Closes what lies above this one of the open screens, but nothing that somebody is writing. */
  backTo(index: number) {
    const open = openScreens()
    NavigationService.popToN(open.length - 1 - Math.max(index, lastWritten(open)))
  },
  /** Closes that many screens, the lowest one never. */
  popToN(count: number) {
    if (count > 0) dispatch(StackActions.pop(count))
  },
}
