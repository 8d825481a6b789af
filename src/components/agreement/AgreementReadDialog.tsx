/*
 * Shows an agreement's text over the screen and holds back consent until that text has been read.
 * The kind given in `type` is turned into a source, `useAgreement` loads it, and the text is drawn
 * in a scroll view. The scroll view and the text report their measures into state, from which
 * `isRead` is worked out at each render. Only then does the button at the foot pass a press on to
 * `clickAgree`. Visibility belongs to the owner, who has to lower `modalVisible` after either
 * callback.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { screenW, SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { FailedView } from '../basics/EmptyView'
import { NewsInfoPlaceholder } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { PictureButton } from '../buttons/PictureButton'
import { RoundButton } from '../buttons/RoundButton'
import { Backdrop } from '../dialogs/Backdrop'
import { Overlay } from '../dialogs/Overlay'
import { RichTextView } from '../media/RichTextView'
import { AgreementKind, useAgreement } from './agreements'

interface Props {
  /** Of the agreement. The dialog keeps to the first that it is given. */
  type: Id
  modalVisible: boolean
  /** In points. */
  boxWidth?: number
  /** Of the dimmed layer. */
  style?: StyleProp<ViewStyle>
  clickAgree(): void
  clickCancel(): void
}

/** In points. */
const NEAR_THE_END = 100

/** An errand's agreement, which can be agreed to only once it is read. Nothing closes it but its owner. */
export function AgreementReadDialog(props: Props) {
  const { type, modalVisible, boxWidth = screenW * 0.8, style, clickAgree, clickCancel } = props
  // The initialiser runs at the first render only, so a later `type` changes nothing. Kind 1 gives
  // 24, while a kind that the table lacks, such as 5, gives 23.
  const [source] = useState(() => AgreementKind.AgreementReadDialog(type))
  const { data, state, reload } = useAgreement(source)
  // Asks again when the dialog opens without a text, as after a failed load. A load under way is
  // left alone. As an effect event it sees the latest `state` and `data`, though the effect runs
  // only when `modalVisible` changes.
  const onOpen = useEffectEvent(() => state !== 'loading' && !data.title && reload())
  useEffect(() => void (modalVisible && onOpen()), [modalVisible])

  const [isLaidOut, setIsLaidOut] = useState(false)
  const [room, setRoom] = useState(0)
  const [length, setLength] = useState(0)
  const [hasReachedEnd, setHasReachedEnd] = useState(false)
  // A text that fits needs no scrolling: with a room of 600 and a length of 400 it counts as read
  // at once. `isLaidOut` has to come first, or the short placeholder would pass for a short text.
  const isRead = hasReachedEnd || (isLaidOut && length <= room)
  function onScroll({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) {
    // With a room of 600 and a content of 2000, an offset of 1300 is enough, as 1300 + 600 reaches
    // 2000 - 100. Nothing sets the flag back, so the text stays read when the same dialog is
    // opened again.
    if (isLaidOut && contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR_THE_END)
      setHasReachedEnd(true)
  }
  function sure() {
    // Without a title there is no text to agree to, so a press while loading or after a failure
    // does nothing.
    if (!data.title) return
    if (isRead) clickAgree()
    else toast(`请仔细阅读完《${data.title}》`)
  }

  // The text is laid out anew at each opening.
  if (!modalVisible && isLaidOut) setIsLaidOut(false)
  // This has to stay below all the hooks, which must run in the same order at each render. The
  // state above outlives the closing; the scroll view and its text do not.
  if (!modalVisible) return null
  return (
    <Overlay onBack={clickCancel}>
      <Backdrop style={style}>
        <View role="dialog" aria-label={data.title} style={[styles.box, { width: boxWidth }]}>
          <Text numberOfLines={2} style={[look.heading, styles.title]}>
            {data.title}
          </Text>
          <View style={styles.close}>
            <PictureButton label="关闭" picture="/LocalInformation/closeIcon.png" width={28} onPress={clickCancel} />
          </View>
          <ScrollView
            scrollEventThrottle={16}
            onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
            onContentSizeChange={(_, height) => setLength(height)}
            onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
          >
            {state === 'loading' && <NewsInfoPlaceholder />}
            {state === 'failed' && <FailedView retry={reload} style={styles.failed} />}
            {!!data.title && <RichTextView richText={data.content} isHeight htmlHasReady={() => setIsLaidOut(true)} />}
          </ScrollView>
          <View style={styles.foot}>
            <RoundButton
              title={t('sure')}
              btnWidth={SW(320)}
              btnHeight={SH(64)}
              backColor={isRead ? color.themeColor : '#CCC'}
              sure={sure}
            />
          </View>
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  box: { height: SH(800), maxHeight: '94%', borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  title: { minHeight: SW(44), marginVertical: SW(30), marginHorizontal: SW(72), textAlign: 'center' },
  close: { position: 'absolute', top: SW(38), right: SW(30) },
  failed: { marginTop: SH(100) },
  foot: { alignItems: 'center', paddingVertical: SW(30) },
})
