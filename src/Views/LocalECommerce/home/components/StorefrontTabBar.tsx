import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { Icon } from '../../../../components/media/Picture'
import { Pressable } from '../../../../platform/Pressable'
import { ButtonTexts } from '../../../../store/ButtonTexts'
import { useAppState } from '../../../../store/useAppState'
import { color } from '../../../../styles'
import { ST, SW } from '../../../../utils/ScreenUtils'

export const StorefrontTab = { home: 1, market: 2, live: 3, mine: 5 }

const picturesOf = (name: string) => ({
  selected: `/LocalECommerce/tab/${name}Select.png`,
  plain: `/LocalECommerce/tab/${name}NoSelect.png`,
})

// prettier-ignore
const TABS = [
  { id: StorefrontTab.home, text: '首页', festive: '/home/News/business_tab_home_select.png', selected: '/home/home_select.png', plain: '/home/home.png' },
  { id: StorefrontTab.market, text: '集市', festive: '/home/News/business_tab_jishi.png', ...picturesOf('market') },
  { id: StorefrontTab.live, text: '直播', festive: '/home/News/business_tab_live.png', ...picturesOf('live') },
  { id: StorefrontTab.mine, text: '我的', festive: '/home/News/business_tab_mine.png', ...picturesOf('user') },
]

/** The line's own bottom bar. It is festive while an open platform's home is shown. */
export function StorefrontTabBar({ initSelect, jumpPage }: { initSelect: number; jumpPage(id: number): void }) {
  const [selectedId, setSelectedId] = useState(initSelect)
  const isFestive = useAppState(ButtonTexts.getOpenPlatform) && selectedId === StorefrontTab.home
  const styles = isFestive ? festiveLook : normalLook
  const press = (id: number) => {
    setSelectedId(id)
    jumpPage(id)
  }
  return (
    <View role="tablist" style={styles.bar}>
      {TABS.map(({ id, text, festive, selected, plain }) => (
        <Pressable key={id} role="tab" aria-selected={id === selectedId} style={tab} onPress={() => press(id)}>
          <Icon picture={isFestive ? festive : id === selectedId ? selected : plain} width={40} />
          <Text style={[styles.text, id === selectedId && styles.selected]}>{text}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const tab = { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SW(8) } as const

const festiveLook = StyleSheet.create({
  bar: { flexDirection: 'row', height: SW(117), backgroundColor: color.white },
  text: { fontSize: ST(24), color: '#333333' },
  selected: { color: '#8B93FF' },
})

const normalLook = StyleSheet.create({
  bar: { flexDirection: 'row', height: SW(125), backgroundColor: '#f8f8f8' },
  text: { fontSize: ST(20), color: '#222222' },
  selected: { color: color.themeColor, fontWeight: '700' },
})
