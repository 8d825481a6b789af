import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'

const HOME = 1
const ITEMS = [
  { index: HOME, label: '首页', picture: 'home' },
  { index: 2, label: '购物', picture: 'shop' },
  { index: 3, label: '', picture: 'add' },
  { index: 4, label: '掌柜', picture: 'shopkeeper' },
  { index: 5, label: '我的', picture: 'mine' },
]

/** The home's own bottom bar on an open platform. All but its first item lead away, so only that gets selected. */
export function OpenPlatformTabBar({ initSelect, jumpPage }: { initSelect: number; jumpPage?(index: number): void }) {
  const [selected, setSelected] = useState(initSelect)
  const press = (index: number) => {
    if (index === HOME) setSelected(index)
    jumpPage?.(index)
  }
  return (
    <View role="tablist" style={styles.bar}>
      {ITEMS.map(({ index, label, picture }) => (
        <Pressable
          key={index}
          role="tab"
          aria-selected={index === selected}
          aria-label={label || '发布'}
          style={styles.item}
          onPress={() => press(index)}
        >
          {label ? (
            <>
              <Icon picture={`/home/News/tab_${picture}${index === selected ? '_select' : ''}.png`} width={40} />
              <Text style={[styles.label, index === selected && styles.selected]}>{label}</Text>
            </>
          ) : (
            <View style={styles.raised}>
              <Icon picture={`/home/News/tab_${picture}.png`} width={75} />
            </View>
          )}
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: SW(117), backgroundColor: color.white },
  item: { flex: 1, alignItems: 'center', gap: SW(10), paddingTop: SW(18) },
  label: { fontSize: ST(24), color: '#222222' },
  selected: { color: '#FE804D', fontWeight: '700' },
  raised: {
    marginTop: -SW(36),
    padding: SW(10),
    borderRadius: SW(50),
    backgroundColor: color.white,
    boxShadow: `0 ${SW(8)}px ${SW(20)}px rgba(250, 100, 0, 0.2)`,
  },
})
