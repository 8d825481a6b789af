import { BottomBar } from '@/components/bars/BottomBar'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { NavigationService } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import type { MenuItem } from '@/store/menus'
import { MessageModule } from '@/utils/numberings'
import type { Id } from '@/utils/values'

interface Props {
  /** Nothing while nobody knows as what the user acts. */
  bottomData?: MenuItem[]
  /** The screen's own route, whose item is marked if there is one. */
  route?: RouteName
  /** The job fair to which the opened screens belong. */
  fair_id?: Id
  /** Gets the items that open no route by themselves, but for "消息": each screen has its own. */
  clickNav?(item: MenuItem): void
}

/**
 * The line's bottom bar. Its items depend on who looks, so its screens draw it, and not the shell. Guests get none, and
 * users an empty one until it is known as what they act.
 */
export function RecruitBottomBar({ bottomData = [], route, fair_id, clickNav }: Props) {
  const isSignedIn = useIsSignedIn()
  if (!isSignedIn && !bottomData.length) return null
  return (
    <BottomBar
      items={bottomData}
      activeIndex={bottomData.find((item) => opens(item) && item.router === route)?.id ?? -1}
      onPress={(item) => {
        if (opens(item)) NavigationService.open(item.router, { fair_id })
        else if (item.id === MESSAGES) NavigationService.navigate('SystemMsg', { modular_type: MessageModule.jobs })
        else clickNav?.(item)
      }}
    />
  )
}

const opens = ({ isJump }: MenuItem) => isJump === 1

const MESSAGES = 3
