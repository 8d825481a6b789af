import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { Backdrop } from './Backdrop'
import { Overlay } from './Overlay'
import { Text } from '../basics/Text'

export interface DialogProps {
  modalVisible?: boolean
  /** The heading. */
  name?: string
  /** The message, unless `customMsg` puts the children in its place. */
  title?: ReactNode
  customMsg?: boolean
  children?: ReactNode
  sureText?: string
  cancleText?: string
  hideCancelBtn?: boolean
  hideSureBtn?: boolean
  /** In points. */
  boxWidth?: number
  /** In points. */
  btnPadding?: number
  /** Without it the button takes no press. */
  clickSure?(): void
  /** Also called by the back key, unless it `ignoresBack`. Nothing closes a dialog but its owner. */
  clickCancel?(): void
  ignoresBack?: boolean
  /** The back key, where "取消" stands for something else than giving up. */
  onBack?(): void
  /** A press beside the buttons, on the box as well. */
  backAction?(): void
}

/** How one kind of dialog looks. */
interface Skin {
  /** Above the heading, as wide as the box. */
  top?: ReactNode
  inside: StyleProp<ViewStyle>
  cancel(text: string): ReactNode
  sure(text: string): ReactNode
}

/** What all dialogs share: a box over the darkened screen, with a heading, a message and up to two buttons. */
export function DialogFrame({ skin, ...dialog }: DialogProps & { skin: Skin }) {
  if (!dialog.modalVisible) return null
  const heading = dialog.name || '温馨提示'
  return (
    <Overlay onBack={dialog.onBack ?? (dialog.ignoresBack ? undefined : dialog.clickCancel)}>
      <Backdrop onPress={dialog.backAction}>
        <View role="dialog" aria-label={heading} style={[styles.box, { width: dialog.boxWidth ?? SW(552) }]}>
          <View style={styles.still}>{skin.top}</View>
          <View style={[styles.open, skin.inside]}>
            <Text style={[look.heading, styles.heading]}>{heading}</Text>
            {dialog.customMsg ? (
              dialog.children
            ) : (
              <ScrollView style={styles.message}>
                <Text style={[CommonStyles.fourTeenTextTextH, styles.text]} onPress={dialog.backAction}>
                  {dialog.title}
                </Text>
              </ScrollView>
            )}
            <View
              style={[styles.buttons, dialog.hideCancelBtn && styles.one, { paddingHorizontal: dialog.btnPadding }]}
            >
              {!dialog.hideCancelBtn && (
                <Pressable role="button" hitSlop={SH(20)} onPress={() => dialog.clickCancel?.()}>
                  {skin.cancel(dialog.cancleText || t('no'))}
                </Pressable>
              )}
              {!dialog.hideSureBtn && (
                <Pressable
                  role="button"
                  disabled={!dialog.clickSure}
                  hitSlop={SH(20)}
                  onPress={() => dialog.clickSure?.()}
                >
                  {skin.sure(dialog.sureText || t('yes'))}
                </Pressable>
              )}
            </View>
          </View>
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  // A press on the box itself goes through to the backdrop.
  box: {
    maxWidth: '92%',
    maxHeight: '94%', // in a low window the message scrolls, and the buttons stay in reach
    borderRadius: SW(16),
    overflow: 'hidden',
    backgroundColor: color.white,
    pointerEvents: 'box-none',
  },
  still: { pointerEvents: 'none' },
  open: { flexShrink: 1, pointerEvents: 'box-none' },
  heading: { marginBottom: SH(25), textAlign: 'center', pointerEvents: 'none' },
  message: { flexGrow: 0, maxHeight: SH(700), marginBottom: SH(34) },
  text: { lineHeight: lineOf(SH(40)), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: SH(20), pointerEvents: 'box-none' },
  one: { justifyContent: 'center' },
})
