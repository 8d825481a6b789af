import { CommonActions, StackActions, type NavigationAction, type NavigationState } from '@react-navigation/native'

/** The app's one stack, handed over when it mounts. Calls made before that are not served. */
interface Navigator {
  dispatch(action: NavigationAction): void
  getRootState(): NavigationState | undefined
}

let navigator: Navigator | undefined
const dispatch = (action: NavigationAction) => navigator?.dispatch(action)

/** Opens screens by their route's name from anywhere: other lines' screens, and code that is no screen. */
export const NavigationService = {
  setTopLevelNavigator(top: Navigator) {
    navigator = top
  },
  navigate: (route: string, params?: object) => dispatch(CommonActions.navigate(route, params)),
  /** Opens a further screen, also of a route that is open already. */
  push: (route: string, params?: object) => dispatch(StackActions.push(route, params)),
  replace: (route: string, params?: object) => dispatch(StackActions.replace(route, params)),
  goBack: () => dispatch(CommonActions.goBack()),
  popToTop: () => dispatch(StackActions.popToTop()),
  /** Leaves one screen of this route and nothing else. */
  reset: (route: string) => dispatch(CommonActions.reset({ index: 0, routes: [{ name: route, params: {} }] })),

  /** Closes what lies above the lowest screen of this route; nothing when there is none below the current one. */
  popToRouter(route?: string) {
    if (!route) return NavigationService.goBack()
    const open = navigator?.getRootState()?.routes.map(({ name }) => name) ?? []
    const at = open.indexOf(route)
    if (at >= 0) NavigationService.popToN(open.length - 1 - at)
  },
  /** Closes that many screens, the lowest one never. */
  popToN(count: number) {
    if (count > 0) dispatch(StackActions.pop(count))
  },
}
