import { useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FailedView } from '../components/basics/EmptyView'
import { Guard } from '../components/basics/Guard'
import { LoadingIndicator } from '../components/basics/LoadingIndicator'
import type { Route } from '../router/routes'
import { CommonStyles } from '../styles'
import { SH } from '../utils/ScreenUtils'
import { ToCome } from './ToCome'

interface Opened {
  route: { name: string; params?: object }
}

/**
 * What the stack draws for a route: its screen, whose code is loaded when it is first opened. React.lazy would hold
 * each new screen back for 300 ms. One that is `Loaded` already is drawn at once.
 */
export function screenOf({ screen }: Route, Loaded?: ComponentType<object>): (opened: Opened) => ReactNode {
  if (!screen) return ToCome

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
        <Guard instead={failed}>
          <Loaded {...route.params} />
        </Guard>
      )
    if (hasFailed) return failed(load)
    return (
      <View style={styles.page}>
        <LoadingIndicator type={1} />
      </View>
    )
  }
}

const failed = (retry: () => void) => (
  <View style={CommonStyles.container}>
    <FailedView retry={retry} style={styles.failed} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: SH(300) },
  failed: { marginTop: SH(160) },
})
