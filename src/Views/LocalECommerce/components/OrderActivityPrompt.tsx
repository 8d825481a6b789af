/*
 * Lays a dialog over the page: a countdown line, a picture if there is one, and below them the
 * buttons that `type` chooses, where a missing `type` counts as 2. It holds no state and closes
 * nothing itself. Presses and the back action only call the owner's handlers, so the prompt stays
 * until its owner stops rendering it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { SmallButton } from '@/components/buttons/small'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props {
  /**
   * When it is missing or empty only the picture is left out; the countdown and the buttons stay.
   */
  imageURL?: string
  /** 1 = before ordering, 2 = before a refund. */
  type?: 1 | 2
  /** The time left, "4s". Its owner counts, and closes it. */
  close_time_info: string
  /**
   * Shared by `onBack`, the backdrop and, for type 1, the close button. Type 2 has no such button,
   * so there the first two are the ways to dismiss it without choosing.
   */
  closeBox?(): void
  /** "不再提示". */
  promptAgain?(): void
  /**
   * For type 2 alone, as is `toUse`. Neither press calls `closeBox` as well, so the handler also
   * has to hide the prompt.
   */
  goRefund?(): void
  toUse?(): void
}

/** The picture with which a shop's activity speaks to who orders its goods, or wants to give them back. */
export const OrderActivityPrompt = ({ imageURL, type = 2, close_time_info, ...on }: Props) => (
  <Overlay onBack={on.closeBox}>
    <Backdrop onPress={on.closeBox}>
      <View role="dialog" aria-label="活动提示" style={styles.frame}>
        <View style={styles.still}>
          <Text style={[look.body, styles.white, styles.time]}>{close_time_info}后关闭</Text>
          {!!imageURL && <Photo uri={imageURL} style={styles.picture} />}
        </View>
        {type === 1 && (
          <>
            <SmallButton onPress={() => on.promptAgain?.()}>
              <Text style={[look.body, styles.white, styles.underlined]}> 不再提示 </Text>
            </SmallButton>
            <PictureButton
              label="关闭"
              picture="/LocalECommerce/myShop/closeWhite.png"
              style={styles.close}
              onPress={() => on.closeBox?.()}
            />
          </>
        )}
        {type === 2 && (
          <View style={styles.strip}>
            <SmallButton style={styles.button} onPress={() => on.goRefund?.()}>
              <Text style={look.link}>我要退款</Text>
            </SmallButton>
            <SmallButton style={[styles.button, styles.filled]} onPress={() => on.toUse?.()}>
              <Text style={[look.link, styles.white]}>去使用</Text>
            </SmallButton>
          </View>
        )}
      </View>
    </Backdrop>
  </Overlay>
)

/**
 * `none` on `still` covers the time and the picture, while `box-none` on `frame` and `strip` gives
 * up only their own area and keeps the buttons working. As the frame ends at 90% of the height,
 * `still` and `picture` may shrink, which leaves room for the buttons on a low screen.
 */
const styles = StyleSheet.create({
  // A press on anything but a button goes through to the backdrop.
  frame: { alignItems: 'center', gap: SH(24), width: SW(550), maxHeight: '90%', pointerEvents: 'box-none' },
  still: { flexShrink: 1, pointerEvents: 'none' },
  time: { marginBottom: SH(24), textAlign: 'center' },
  picture: { flexShrink: 1, width: SW(550), height: SW(800), borderRadius: SW(16), backgroundColor: color.white },
  white: { color: color.white },
  underlined: { textDecorationLine: 'underline' },
  close: { width: SW(88), height: SW(88) },
  strip: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: SW(40),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
    pointerEvents: 'box-none',
  },
  button: {
    flex: 1,
    justifyContent: 'center',
    height: SH(68),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(34),
  },
  filled: { backgroundColor: color.themeColor },
})
