import { useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonStyles } from '../../styles'
import { SH } from '../../utils/ScreenUtils'
import { FailedView } from './EmptyView'
import { Guard } from './Guard'
import { LoadingIndicator } from './LoadingIndicator'

/**
 * A page whose code is loaded when it is first drawn. React.lazy would hold each new one back for 300 ms. One that is
 * `Loaded` already is drawn at once. `head` stands above whatever is shown in the page's place.
 */
export function onDemand<Props extends object>(
  code: () => Promise<{ default: ComponentType<Props> }>,
  Loaded?: ComponentType<Props>,
  head?: ReactNode,
) {
  const failed = (retry: () => void) => (
    <View style={CommonStyles.container}>
      {head}
      <FailedView retry={retry} style={styles.failed} />
    </View>
  )
  return function OnDemand(props: Props) {
    const [, setIsLoaded] = useState(!!Loaded)
    const [hasFailed, setHasFailed] = useState(false)
    const load = async () => {
      setHasFailed(false)
      try {
        Loaded = (await code()).default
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
          <Loaded {...props} />
        </Guard>
      )
    if (hasFailed) return failed(load)
    return (
      <View style={CommonStyles.container}>
        {head}
        <View style={styles.loading}>
          <LoadingIndicator type={1} />
        </View>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', paddingTop: SH(300) },
  failed: { marginTop: SH(160) },
})
