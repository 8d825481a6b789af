/*
 * Stands in for the navigation container: it registers itself with NavigationService, takes the
 * actions dispatched there and shows them as text instead of opening screens. Each action becomes
 * one line, and the latest lines stay until pressed away.
 */
import type { NavigationAction } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * JSON leaves functions out, so callbacks are written as `()`: `{ id: 3, onRefresh }` gives
 * `{"id":3,"onRefresh":"()"}`.
 */
const readable = (_: string, value: unknown) => (typeof value === 'function' ? '()' : value)

/** `HouseInfo {"id":3}`; what is no plain navigation has its kind in front: `REPLACE ChatPages {…}`, `GO_BACK`. */
function wordsFor({ type, payload }: NavigationAction) {
  // Going back carries no name or params; both are then undefined and drop out of the line.
  const { name, params } = (payload ?? {}) as { name?: RouteName; params?: object }
  // No stack keeps the current page here, so it is set by hand.
  NavigationService.currentPageName = name
  return [type !== 'NAVIGATE' && type, name, JSON.stringify(params, readable)].filter(Boolean).join(' ')
}

/** The gallery has no stack: this names what would open. A press clears it. */
export function Navigator() {
  const [opened, setOpened] = useState<string[]>([])
  // A layout effect runs before ordinary effects, so a widget that navigates in one already finds
  // this navigator.
  useLayoutEffect(() => {
    NavigationService.setTopLevelNavigator({
      dispatch(action) {
        const words = wordsFor(action)
        // The last two lines and the new one: at most three are shown.
        setOpened((before) => [...before.slice(-2), words])
      },
      getRootState: () => undefined,
    })
  }, [])

  if (!opened.length) return null
  return (
    <Pressable testID="opened" style={styles.box} onPress={() => setOpened([])}>
      <Text style={[look.secondary, styles.words]}>{opened.join('\n')}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { padding: SW(24), backgroundColor: color.textGrayColor },
  words: { color: color.white },
})
