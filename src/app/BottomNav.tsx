/*
 * Feeds the bar from the store's tab state and turns a press into a new screen or an event.
 */
import { BottomBar } from '@/components/bars/BottomBar'
import { NavigationService } from '@/router/NavigationService'
import type { MenuItem } from '@/store/menus'
import { useAppState } from '@/store/useAppState'
import { AppEvents, emitEvent } from '@/utils/AppEvents'

/** The shell's bottom bar. */
export function BottomNav({ curRouter }: { curRouter: string }) {
  const { bottomData, activeIndex } = useAppState((state) => state.BottomTabReducer)

  const press = ({ router, params }: MenuItem) => {
    // The item's params are spread last, so they win over `routeName` and `a`. An item without a
    // router only emits the event.
    if (router) NavigationService.open(router, { routeName: router, a: 1, ...params })
    else emitEvent(AppEvents.CLICK_PUBLIC_BUTTON, curRouter)
  }
  return <BottomBar items={bottomData} activeIndex={activeIndex} onPress={press} />
}
