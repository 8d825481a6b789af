/*
 * Draws the card of a need: its classes and status, the customer's words, pictures, address and
 * time, and at the foot the amounts that the caller passes as `children`. Above the card stands
 * the code from `codeOf`, if the need has one at the moment. Nothing is loaded or changed here;
 * the caller supplies the need and may replace its status name and time.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Cut, Flag, Gap, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { PictureStrip } from '@/components/media/PictureStrip'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { color, look } from '@/styles'
import { HomeOrderStatus } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, listOf } from '@/utils/values'
import type { Need } from '../NeedOrder'
import { codeOf } from '../states'

interface Props {
  need: Partial<Need>
  /** How it stands, where the server doesn't know yet. */
  title?: string
  /** Beside the clock. */
  time?: string
  /** What it costs. */
  children: ReactNode
}

/** A need as it was posted, under the code that the shop asks for at the door. */
export function NeedBlock({ need, title = need.order_status_name, time, children }: Props) {
  // The start code while the need is `agreed`, the end code once it has `begun`, and neither in
  // other states or when a refund is under way or done. The `!!` below matters: an empty string or
  // a 0 left over by `&&` would be rendered outside a `Text`, which React Native doesn't allow.
  const code = codeOf(need)
  // Compares by number, so a status is coloured as running exactly when its value lies below
  // `done`. Renumbering the statuses would change the colours.
  const isRunning = int(need.order_status) < HomeOrderStatus.done
  return (
    <>
      {!!code && (
        <Text selectable style={[look.title, styles.code]}>
          核销码：{code}
        </Text>
      )}
      <OrderBlock>
        <Line style={styles.head}>
          <Cut style={look.heading}>{need.goods_classify_1_name}</Cut>
          <Flag picture="/ReachHome/common/tip.png" style={styles.tag}>
            {need.goods_classify_2_name}
          </Flag>
          <Gap />
          <Text style={[look.secondary, styles.state, isRunning && styles.running]}>{title}</Text>
        </Line>
        <Text selectable style={[look.body, styles.words]}>
          {need.need_content}
        </Text>
        <View style={styles.pictures}>
          <PictureStrip title="需求图片" pictures={listOf(need.cover_pic)} />
        </View>
        <Fact picture="/ReachHome/Service/addressIcon.png" text={need.address_info} />
        <Fact picture="/Phase2/shop/time.png" text={time} />
        <View style={styles.amounts}>{children}</View>
      </OrderBlock>
    </>
  )
}

/**
 * Without a text the whole row goes, icon included: `!!text` leaves `false`, which React draws as
 * nothing.
 */
const Fact = ({ picture, text }: { picture: string; text?: string }) =>
  !!text && (
    <View style={styles.fact}>
      <Icon picture={picture} width={28} />
      <Text style={[look.secondary, styles.factText]}>{text}</Text>
    </View>
  )

/**
 * Shared by `words` and `amounts`, so that the lines above them stay alike.
 */
const divider = { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor }

/**
 * In `pictures` the margin of -SW(24) widens the strip on both sides and the padding of SW(24)
 * moves its content back in line with the text. Change the two together.
 */
const styles = StyleSheet.create({
  code: { textAlign: 'center' },
  head: { paddingBottom: SW(20) },
  tag: { color: color.themeColor },
  state: { flexShrink: 0 },
  running: { color: color.orange },
  words: { ...divider, paddingTop: SW(20), lineHeight: ST(42) },
  // The strip reaches out to the screen's edges; here it ends with the block.
  pictures: { marginHorizontal: -SW(24), paddingHorizontal: SW(24), paddingVertical: SW(20), overflow: 'hidden' },
  fact: { flexDirection: 'row', gap: SW(12), paddingBottom: SW(14) },
  factText: { flex: 1, lineHeight: ST(34) },
  amounts: { ...divider, marginTop: SW(6), paddingTop: SW(12) },
})
