import { useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Guard } from '../components/basics/Guard'
import { LoadingIndicator } from '../components/basics/LoadingIndicator'
import { Text } from '../components/basics/Text'
import { Pressable } from '../platform/Pressable'
import type { Route } from '../router/routes'
import { CommonStyles } from '../styles'
import { SH } from '../utils/ScreenUtils'
import { ToCome } from './ToCome'

interface Opened {
  route: { name: string; params?: object }
}

/**
 * What the stack draws for a route: its screen, whose code is loaded when it is first opened. React.lazy would hold
 * each new screen back for 300 ms.
 */
export function screenOf({ screen }: Route): (opened: Opened) => ReactNode {
  if (!screen) return ToCome
  let Loaded: ComponentType<object> | undefined

  return function Screen({ route }: Opened) {
    const [, setIsLoaded] = useState(!!Loaded)
    const [hasFailed, setHasFailed] = useState(false)
    const load = async () => {
      setHasFailed(false)
      try {
        Loaded = (await screen()).default as ComponentType<object>
        setIsLoaded(true)
      } catch (error) {
        console.error(error)
        setHasFailed(true)
      }
    }
    const begin = useEffectEvent(() => Loaded || void load())
    useEffect(() => void begin(), [])

    if (Loaded)
      return (
        <Guard
          instead={(retry) => (
            <View style={styles.page}>
              <Retry onPress={retry} />
            </View>
          )}
        >
          <Loaded {...route.params} />
        </Guard>
      )
    return <View style={styles.page}>{hasFailed ? <Retry onPress={load} /> : <LoadingIndicator type={1} />}</View>
  }
}

const Retry = ({ onPress }: { onPress(): void }) => (
  <Pressable role="button" hitSlop={SH(20)} onPress={onPress}>
    <Text style={CommonStyles.fourTeenTextTextF}>页面没有打开，点此重试</Text>
  </Pressable>
)

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', paddingTop: SH(300) } })
