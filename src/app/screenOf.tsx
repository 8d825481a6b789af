import type { ComponentType, ReactNode } from 'react'
import { onDemand } from '../components/basics/onDemand'
import type { Route } from '../router/routes'
import { ToCome } from './ToCome'

interface Opened {
  route: { name: string; params?: object }
}

/** What the stack draws for a route: its screen, whose code is loaded when it is first opened, unless it is `Loaded`. */
export function screenOf({ screen }: Route, Loaded?: ComponentType<object>): (opened: Opened) => ReactNode {
  if (!screen) return ToCome
  const Page = onDemand(screen as () => Promise<{ default: ComponentType<object> }>, Loaded)
  return function Screen({ route }: Opened) {
    return <Page {...route.params} />
  }
}
