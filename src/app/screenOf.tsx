import type { ComponentType, ReactNode } from 'react'
import { BackHeader } from '@/components/bars/PageHeader'
import { onDemand } from '@/components/basics/onDemand'
import type { Route } from '@/router/routes'

interface Opened {
  route: { name: string; params?: object }
}

/** What the stack draws for a route: its screen, whose code is loaded when it is first opened, unless it is `Loaded`. */
export function screenOf(
  { screen, navigationOptions: { fromLink, navTitle, bottomMenuType } }: Route,
  Loaded?: ComponentType<object>,
): (opened: Opened) => ReactNode {
  // A screen that draws its own header has none before it is there, and with no bar at all there would be no way back.
  const head = navTitle === undefined && !bottomMenuType && <BackHeader navTitle="" showLeftBtn />
  const Page = onDemand(screen as () => Promise<{ default: ComponentType<object> }>, Loaded, head)
  const noTexts = Object.keys(fromLink || {})
  return function Screen({ route }: Opened) {
    const params: Record<string, unknown> = { ...route.params }
    for (const name of noTexts) if (typeof params[name] === 'string') delete params[name]
    return <Page {...params} />
  }
}
