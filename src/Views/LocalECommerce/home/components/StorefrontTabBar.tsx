import { BottomBar } from '@/components/bars/BottomBar'
import { AppConfig } from '@/config/AppConfig'
import { ButtonTexts } from '@/store/ButtonTexts'
import { menuSets } from '@/store/menus'
import { useAppState } from '@/store/useAppState'

/** By their ids in the line's menu, whose cart has no place here. */
export const StorefrontTab = { home: 0, market: 1, live: 2, mine: 4 }

const TABS = menuSets.LocalECommerceBottomData.filter(({ id }) => Object.values(StorefrontTab).includes(id))
const FESTIVE = ['home_select', 'jishi', 'live', 'mine']

const festiveTabs = TABS.map((tab, place) => {
  const icon = `${AppConfig.rootImg}/home/News/business_tab_${FESTIVE[place]}.png`
  return { ...tab, icon, iconSelect: icon }
})

/** The line's own bottom bar. It is festive while an open platform's home is shown. */
export function StorefrontTabBar({ selectedId, jumpPage }: { selectedId: number; jumpPage(id: number): void }) {
  const isFestive = useAppState(ButtonTexts.getOpenPlatform) && selectedId === StorefrontTab.home
  return (
    <BottomBar
      items={isFestive ? festiveTabs : TABS}
      activeIndex={selectedId}
      tint={isFestive ? '#8B93FF' : undefined}
      onPress={({ id }) => jumpPage(id)}
    />
  )
}
