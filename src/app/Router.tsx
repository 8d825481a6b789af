import { useNavigationContainerRef } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ComponentType, type ReactNode } from 'react'
import { LogBox, StyleSheet } from 'react-native'
import { backKey } from '@/platform/backKey'
import { NavigationService } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import { createStack, StackContainer } from '@/router/stack'
import { openedOnce } from '@/router/stack/rules'
import { color } from '@/styles'
import { showPlace } from './openLink'
import { RouterTest } from './routes'
import { ScreenFrame } from './ScreenFrame'
import { screenOf } from './screenOf'

LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']) // parameters carry functions

const Stack = createStack()
const rules = openedOnce(RouterTest)
const screensWith = (Home: ComponentType) =>
  Object.entries(RouterTest).map(([name, route]) => (
    <Stack.Screen key={name} name={name} component={screenOf(route, name === 'HomeIndex' ? Home : undefined)} />
  ))

const styles = StyleSheet.create({ screen: { backgroundColor: color.white } })

interface Props {
  first: RouteName
  /** The one screen whose code is there from the start. */
  Home: ComponentType
  /** Hears of each route that comes to the top, but not of the home screen that the app starts with. */
  onTop?(route: RouteName): void
}

/** The app's one stack of screens. */
export function Router({ first, Home, onTop }: Props) {
  const [screens] = useState(() => screensWith(Home))
  const navigator = useNavigationContainerRef()
  // Taken away with the stack: answers still come after the app has ended.
  useLayoutEffect(() => NavigationService.setTopLevelNavigator(navigator), [navigator])
  useEffect(() => {
    const back = () => {
      const hasBack = navigator.canGoBack()
      if (hasBack) navigator.goBack()
      return hasBack
    }
    return backKey.onPress(back, 'stack')
  }, [navigator])

  return (
    <StackContainer
      ref={navigator}
      onStateChange={showPlace}
      onUnhandledAction={() => {}} // a route that nobody knows, or nothing to go back to
    >
      <Stack.Navigator
        initialRouteName={first}
        screenOptions={{ headerShown: false, animation: 'slide_from_right', contentStyle: styles.screen }}
        UNSTABLE_router={rules}
        screenLayout={({ route, children }) => (
          <ScreenFrame id={route.key} navTitle={RouterTest[route.name as RouteName].navigationOptions.navTitle}>
            {children}
          </ScreenFrame>
        )}
        layout={({ state, children }) => {
          const { key, name } = state.routes[state.index]
          return (
            <TopScreen id={key} route={name as RouteName} onChange={onTop}>
              {children}
            </TopScreen>
          )
        }}
      >
        {screens}
      </Stack.Navigator>
    </StackContainer>
  )
}

interface TopScreenProps {
  id: string
  route: RouteName
  onChange?(route: RouteName): void
  children: ReactNode
}

/** Tells of a change before the screen itself hears of its focus: what the screen then sets is what stays. */
function TopScreen({ id, route, onChange, children }: TopScreenProps) {
  const last = useRef(route === 'HomeIndex' ? id : '')
  const change = useEffectEvent(() => onChange?.(route))
  useLayoutEffect(() => {
    if (last.current === id) return
    last.current = id
    change()
  }, [id])
  return children
}
