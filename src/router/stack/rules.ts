import {
  StackActions,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native'
import { isSame } from '../../utils/values'
import type { Route } from '../routes'

type Rules<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>
type Params = Record<string, unknown>

const isAnotherPage = (identity: string[] = [], open: Params = {}, asked: Params = {}) =>
  identity.some((name) => asked[name] !== undefined) && identity.some((name) => !isSame(open[name], asked[name]))

/**
 * A route is opened once: navigating to an open one goes back to its lowest screen and merges the parameters. Where
 * they ask for another page, that takes the screen's place.
 */
export const openedOnce =
  (table: Record<string, Pick<Route, 'identity'>>) =>
  <Action extends NavigationAction>(original: Rules<Action>): Partial<Rules<Action>> => ({
    getStateForAction(state, action, options) {
      const { name, params } = (action.payload ?? {}) as { name: string; params?: Params }
      const index = state.routes.findIndex((route) => route.name === name)
      if (action.type !== 'NAVIGATE' || index < 0) return original.getStateForAction(state, action, options)

      const open = state.routes[index]
      const routes = [...state.routes.slice(0, index), { ...open, params: { ...open.params, ...params } }]
      const back = { ...state, routes, index }
      if (!isAnotherPage(table[name].identity, open.params as Params, params)) return back
      return original.getStateForAction(back, StackActions.replace(name, params) as Action, options)
    },
  })
