import { useImperativeHandle, useRef, useState, type ReactNode, type Ref, type RefObject } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type View, type ViewStyle } from 'react-native'
import type { LoadState } from '@/hooks/useLoad'
import { RefreshControl } from '@/platform/RefreshControl'
import { color, CommonStyles } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH } from '@/utils/ScreenUtils'
import { FailedView } from './EmptyView'

export interface PageHandle {
  /** Brings a part of the page to the top, or so many points below it. */
  scrollToPart(part: View | null, below?: number): void
}

interface Props {
  ref?: Ref<PageHandle>
  /** Of what it shows, as `useLoad` and `useEditForm` tell it. */
  state?: LoadState
  /** Why it has failed, as they tell it. */
  refusal?: string
  /** What a refusal means here, told in place of the server's reason. */
  gone?: string
  /** What a pull does. */
  reload?(): void
  isReloading?: boolean
  /** In place of `reload`, for a page that loads again only after a failure. */
  retry?(): void
  /** Shown while it loads, in the shape of what comes. */
  skeleton?: ReactNode
  /** Gets the points that have gone out at the top. */
  onScroll?(offset: number): void
  scrollEnabled?: boolean
  /** Lets the screen's own ground show through. */
  isClear?: boolean
  /** Of the content. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A screen that scrolls as a whole: a text, a record, a form. */
export function Page(props: Props) {
  const { ref, state = 'ready', reload, isReloading, retry = reload, skeleton, onScroll, style, children } = props
  const page = useRef<ScrollView>(null)
  const content = useRef<View>(null) as RefObject<View>
  useImperativeHandle(ref, () => ({
    scrollToPart: (part, below = 0) =>
      part?.measureLayout(content.current, (_, top) => page.current?.scrollTo({ y: top - below })),
  }))

  // The mark is for the user's own pull, not for every reload.
  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !isReloading) setIsPulled(false)
  const again = state === 'failed' ? retry : reload
  const pull = () => {
    setIsPulled(true)
    again?.()
    emitEvent(AppEvents.TRIED_AGAIN) // what has failed within the page, or failed it
  }

  return (
    <ScrollView
      ref={page}
      innerViewRef={content}
      style={[CommonStyles.container, props.isClear && styles.clear]}
      contentContainerStyle={[CommonStyles.clippedAside, style]}
      refreshControl={again && <RefreshControl refreshing={isPulled} onRefresh={pull} color={color.themeColor} />}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
      scrollEnabled={props.scrollEnabled}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {state === 'loading' ? (
        skeleton
      ) : state === 'failed' ? (
        <FailedView retry={retry} refusal={props.refusal} gone={props.gone} style={styles.failed} />
      ) : (
        children
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' }, failed: { marginTop: SH(160) } })
