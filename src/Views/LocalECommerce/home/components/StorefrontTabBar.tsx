import { useState } from 'react'
import { BottomBar } from '../../../../components/bars/BottomBar'
import { AppConfig } from '../../../../config/AppConfig'
import { ButtonTexts } from '../../../../store/ButtonTexts'
import { useAppState } from '../../../../store/useAppState'
import { SW } from '../../../../utils/ScreenUtils'

export const StorefrontTab = { home: 1, market: 2, live: 3, mine: 5 }

const tab = (id: number, title: string, festive: string, icon: string, iconSelect: string) => ({
  id,
  title,
  festive: `${AppConfig.rootImg}/home/News/business_tab_${festive}.png`,
  icon: AppConfig.rootImg + icon,
  iconSelect: AppConfig.rootImg + iconSelect,
  iconSize: SW(44),
})
const ownTab = (id: number, title: string, festive: string, name: string) =>
  tab(id, title, festive, `/LocalECommerce/tab/${name}NoSelect.png`, `/LocalECommerce/tab/${name}Select.png`)

const TABS = [
  tab(StorefrontTab.home, '首页', 'home_select', '/home/home.png', '/home/home_select.png'),
  ownTab(StorefrontTab.market, '集市', 'jishi', 'market'),
  ownTab(StorefrontTab.live, '直播', 'live', 'live'),
  ownTab(StorefrontTab.mine, '我的', 'mine', 'user'),
]

/** The line's own bottom bar. It is festive while an open platform's home is shown. */
export function StorefrontTabBar({ initSelect, jumpPage }: { initSelect: number; jumpPage(id: number): void }) {
  const [selectedId, setSelectedId] = useState(initSelect)
  const isFestive = useAppState(ButtonTexts.getOpenPlatform) && selectedId === StorefrontTab.home
  return (
    <BottomBar
      items={isFestive ? TABS.map((one) => ({ ...one, icon: one.festive, iconSelect: one.festive })) : TABS}
      activeIndex={selectedId}
      tint={isFestive ? '#8B93FF' : undefined}
      onPress={({ id }) => {
        setSelectedId(id)
        jumpPage(id)
      }}
    />
  )
}
