/*
 * Draws the body of a promotion: the expected profit, the text to pass on, the poster given as
 * children, and a button each for saving and sending. It keeps no state and copies nothing itself.
 * The hint says that the text has been copied, so the owner has to do that beforehand.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Line } from '../cards/listing'
import { Icon } from '../media/Picture'

/**
 * A profit appears only above 0. A missing one becomes NaN, fails the comparison and leaves the
 * heading without an amount.
 */
interface Props {
  /** In 元. */
  profit?: Id
  /** It is on the clipboard. */
  text?: string
  /**
   * Neither `save` nor `send` is awaited here, so showing progress or a failure is up to the
   * owner.
   */
  save(): void
  send(): void
  /** The poster. */
  children: ReactNode
}

/** For whoever earns by recommending something: its text and its poster, and the two ways to pass that on. */
export const PromotionOffer = ({ profit, text, save, send, children }: Props) => (
  <>
    <View style={styles.words}>
      <Text role="heading" style={look.title}>
        推广预计赚
        {Number(profit) > 0 && <Text style={styles.profit}>￥{profit}</Text>}
      </Text>
      <Text style={look.hint}>已帮您成功复制文案</Text>
      {!!text && (
        <View style={styles.copied}>
          <Text numberOfLines={2} style={[look.secondary, styles.copiedText]}>
            {text}
          </Text>
        </View>
      )}
    </View>
    {children}
    <Line style={styles.ways}>
      <Way title="保存图片" picture="/LocalECommerce/home/xz.png" onPress={save} />
      <Way title="分享朋友" picture="/LocalECommerce/home/wx.png" onPress={send} />
    </Line>
  </>
)

/**
 * The style is a function so that the button can fade while it is held; at other times the array
 * contains `false`, which React Native ignores.
 */
const Way = ({ title, picture, onPress }: { title: string; picture: string; onPress(): void }) => (
  <Pressable role="button" style={({ pressed }) => [styles.way, pressed && styles.pressed]} onPress={onPress}>
    <Icon picture={picture} width={64} />
    <Text style={look.secondary}>{title}</Text>
  </Pressable>
)

/**
 * `words` centres its children, so `copied` has to stretch itself, or its background would be only
 * as wide as the text.
 */
const styles = StyleSheet.create({
  words: { alignItems: 'center', alignSelf: 'stretch', gap: SH(16) },
  profit: { color: color.red },
  copied: {
    alignSelf: 'stretch',
    paddingHorizontal: SW(24),
    paddingVertical: SH(12),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
  },
  copiedText: { lineHeight: ST(34) },
  ways: { columnGap: SW(120) },
  way: { alignItems: 'center', gap: SH(10), padding: SW(16) },
  pressed: { opacity: 0.6 },
})
