import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { lateCode } from '@/hooks/lateCode'
import { CommonStyles } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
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
  const usePage = lateCode(code, Loaded && { default: Loaded })
  return function OnDemand(props: Props) {
    const { code, hasFailed, retry } = usePage()
    if (code)
      return (
        <Guard instead={failed}>
          <code.default {...props} />
        </Guard>
      )
    if (hasFailed) return failed(retry)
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
