import { StyleSheet, View } from 'react-native'
import { Text } from '../components/basics/Text'
import { Image } from '../platform/Image'
import { Pressable } from '../platform/Pressable'
import { NavigationService } from '../router/NavigationService'
import type { MenuItem } from '../store/menus'
import { useAppState } from '../store/useAppState'
import { color, CommonStyles } from '../styles'
import { SH } from '../utils/ScreenUtils'
import { AppEvents, emitEvent } from '../utils/AppEvents'

/** The shell's bottom bar. */
export function BottomNav({ curRouter }: { curRouter: string }) {
  const { bottomData, activeIndex } = useAppState((state) => state.BottomTabReducer)

  const press = ({ router }: MenuItem) => {
    if (router) NavigationService.open(router, { routeName: router, a: 1 })
    else emitEvent(AppEvents.CLICK_PUBLIC_BUTTON, curRouter)
  }
  return (
    <View role="tablist" style={styles.bar}>
      {bottomData.map((item) => {
        const isActive = item.id === activeIndex
        const { title, icon, iconSelect, iconWidth: width, iconHeight: height } = item
        return (
          <Pressable
            key={item.id}
            role="tab"
            aria-selected={isActive}
            aria-label={title || '发布'}
            style={styles.item}
            onPress={() => press(item)}
          >
            <Image uri={isActive ? iconSelect : icon} resizeMode="contain" style={{ width, height }} />
            {!!title && <Text style={[CommonStyles.elevenTeenFont, isActive && styles.active]}>{title}</Text>}
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: SH(98),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SH(6) },
  active: { color: color.themeColor, fontWeight: '700' },
})
