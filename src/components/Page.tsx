import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { LoadState } from '../hooks/useLoad'
import { RefreshControl } from '../platform/RefreshControl'
import { color, CommonStyles } from '../styles'
import { SH } from '../utils/ScreenUtils'
import { EmptyView } from './EmptyView'

interface Props {
  /** Of what it shows, as `useLoad` and `useEditForm` tell it. */
  state?: LoadState
  reload?(): void
  /** Shown while it loads, in the shape of what comes. */
  skeleton?: ReactNode
  /** Of the content. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A screen that scrolls as a whole: a text, a record, a form. When it could not load, a pull tries again. */
export function Page({ state = 'ready', reload, skeleton, style, children }: Props) {
  const hasFailed = state === 'failed'
  return (
    <ScrollView
      style={CommonStyles.container}
      contentContainerStyle={style}
      refreshControl={
        hasFailed && reload ? (
          <RefreshControl refreshing={false} onRefresh={reload} color={color.themeColor} />
        ) : undefined
      }
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {state === 'ready' ? children : hasFailed ? <EmptyView style={styles.failed} /> : skeleton}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ failed: { marginTop: SH(160) } })
