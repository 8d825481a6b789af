import {
  StackActions,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native'
import { isSame } from '@/utils/values'
import { lastWritten } from '../kept'
import type { Route } from '../routes'

type Rules<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>
type Params = Record<string, unknown>

/** A thing's own page, as that of goods, a post or a user: these lead into each other. */
const isOfOneThing = (identity: string[]) => identity.some((name) => /(^|_)id$/.test(name))

/**
 * A thing's page opens above whatever led to it, so that back leads through; pressed twice, it opens once. Asked for
 * without a thing, as a form for a new one, it goes back only to a screen that was opened so. What is to hand something
 * back opens above whoever asks: below it may still be open for another. Any other route is open once: navigating to it
 * goes back to its lowest screen and merges the parameters. Where they ask for another page, that takes the screen's place.
 * Only on the way home is a screen closed on which something is `written`; who asks for just that one gets back to it.
 */
export const openedOnce =
  (table: Record<string, Pick<Route, 'identity'>>) =>
  <Action extends NavigationAction>(original: Rules<Action>): Partial<Rules<Action>> => ({
    getStateForAction(state, action, options) {
      const { name, params = {} } = (action.payload ?? {}) as { name: string; params?: Params }
      const { identity = [] } = table[name] ?? {}
      const asksForPage = identity.some((one) => params[one] !== undefined)
      const isAsked = (open?: object) => identity.every((one) => isSame((open as Params)?.[one], params[one]))
      const backTo = (index: number) => {
        const open = state.routes[index]
        const routes = [...state.routes.slice(0, index), { ...open, params: { ...open.params, ...params } }]
        return { ...state, routes, index }
      }

      const isNavigating = action.type === 'NAVIGATE'
      const isThing = isOfOneThing(identity)
      const handsBack = Object.values(params).some((param) => typeof param === 'function')
      const isIt = ({ params }: { params?: object }) => !asksForPage || isAsked(params)
      const kept = lastWritten(state.routes)
      const isInReach = ({ params: open }: { params?: object }, at: number) =>
        !at || at > kept || (at === kept && isSame(open ?? {}, params))
      const index = state.routes.findIndex(
        (route, at) => route.name === name && isInReach(route, at) && (!isThing || isAsked(route.params)),
      )
      if (action.type === 'PUSH' || (isNavigating && (index < 0 || handsBack || (isThing && asksForPage)))) {
        const top = state.routes[state.index]
        if (top.name === name && isAsked(top.params)) return backTo(state.index)
        return original.getStateForAction(state, StackActions.push(name, params) as Action, options)
      }
      if (!isNavigating) return original.getStateForAction(state, action, options)
      if (isIt(state.routes[index])) return backTo(index)
      return original.getStateForAction(backTo(index), StackActions.replace(name, params) as Action, options)
    },
  })
