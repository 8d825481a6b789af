import { CommonActions, StackActions, type NavigationAction, type NavigationState } from '@react-navigation/native'
import type { ParamsOf, RouteName } from './routes'

/** The app's one stack, handed over when it mounts. Calls made before that are not served. */
interface Navigator {
  dispatch(action: NavigationAction): void
  getRootState(): NavigationState | undefined
}

let navigator: Navigator | undefined
const dispatch = (action: NavigationAction) => navigator?.dispatch(action)
const openRoutes = () => navigator?.getRootState()?.routes.map(({ name }) => name) ?? []

/** Opens screens by their route's name from anywhere: other lines' screens, and code that is no screen. */
export const NavigationService = {
  setTopLevelNavigator(top: Navigator) {
    navigator = top
  },
  /** The route that has last come to the top; none while the first screen is still there. */
  currentPageName: undefined as RouteName | undefined,

  /** Goes back to the lowest screen of this route, which gets the new parameters too, or opens a first one. */
  navigate: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
    dispatch(CommonActions.navigate(route, params)),
  /** As navigate, for a route that a menu, a link or the server names. One that nobody knows changes nothing. */
  open: (route: string, params?: object) => dispatch(CommonActions.navigate(route, params)),
  /** Opens a further screen, also of a route that is open already. */
  push: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
    dispatch(StackActions.push(route, params)),
  replace: <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) =>
    dispatch(StackActions.replace(route, params)),
  goBack: () => dispatch(CommonActions.goBack()),
  /** Returns what closes the screen that is on top now and no other, even when the user has gone elsewhere by then. */
  closerOfTop() {
    const state = navigator?.getRootState()
    const top = state?.routes[state.index].key
    return () => dispatch({ ...CommonActions.goBack(), source: top, target: state?.key })
  },
  popToTop: () => dispatch(StackActions.popToTop()),
  /** Leaves one screen of this route and nothing else. */
  reset: (route: RouteName) => dispatch(CommonActions.reset({ index: 0, routes: [{ name: route, params: {} }] })),

  /** Closes what lies above the lowest screen of this route; nothing when there is none below the current one. */
  popToRouter(route?: RouteName) {
    if (!route) return NavigationService.goBack()
    const open = openRoutes()
    const at = open.indexOf(route)
    if (at >= 0) NavigationService.popToN(open.length - 1 - at)
  },
  /** Closes that many screens, the lowest one never. */
  popToN(count: number) {
    if (count > 0) dispatch(StackActions.pop(count))
  },
}
