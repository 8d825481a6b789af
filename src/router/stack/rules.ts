import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native'

type Rules<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>

/** A route is opened once: navigating to an open one goes back to its lowest screen and merges the parameters. */
export const openedOnce = <Action extends NavigationAction>(original: Rules<Action>): Partial<Rules<Action>> => ({
  getStateForAction(state, action, options) {
    const { name, params } = (action.payload ?? {}) as { name?: string; params?: object }
    const at = state.routes.findIndex((route) => route.name === name)
    if (action.type !== 'NAVIGATE' || at < 0) return original.getStateForAction(state, action, options)
    const route = state.routes[at]
    const routes = [...state.routes.slice(0, at), { ...route, params: { ...route.params, ...params } }]
    return { ...state, routes, index: at }
  },
})
