// The rows under a price, each for something that can be chosen or taken.
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { card, Cut, Line, Tag } from '../cards/listing'
import { Icon } from '../media/Picture'

/** The chosen specification. */
export const SpecOption = ({ chosen, onPress }: { chosen: string[]; onPress(): void }) => (
  <Option onPress={onPress}>
    {chosen.length > 0 && <Icon picture="/Phase2/shop/specs.png" width={28} />}
    <Cut lines={2} style={look.body}>
      {chosen.length ? `已选：${chosen.join('  ')}` : '选择规格/颜色/尺码'}
    </Cut>
  </Option>
)

/** Short texts of the coupons on offer, if there are any. */
export const CouponOption = ({ coupons, onPress }: { coupons?: string[]; onPress(): void }) =>
  listOf(coupons).length > 0 && (
    <Option onPress={onPress}>
      <Text style={[look.hint, styles.name]}>优惠</Text>
      <Line style={styles.coupons}>
        {listOf(coupons).map((text, place) => (
          <Tag key={place} style={[card.outlinedTag, styles.tag]}>
            领券 {text}
          </Tag>
        ))}
      </Line>
    </Option>
  )

/**
 * The pressable frame that both rows share. The wrapper around `onPress` drops the press event:
 * handed over directly, a handler with an optional parameter of its own would receive the event as
 * that argument.
 */
const Option = ({ children, onPress }: { children: ReactNode; onPress(): void }) => (
  <Pressable role="button" style={({ pressed }) => pressed && styles.pressed} onPress={() => onPress()}>
    <Line style={styles.row}>
      <Line style={styles.content}>{children}</Line>
      <Icon picture="/LocalECommerce/home/more.png" width={14} height={24} />
    </Line>
  </Pressable>
)

/**
 * `row` has a least height rather than a fixed one, so it can grow when the tags in `coupons` wrap
 * onto further lines. `name` must not shrink, or many coupons would squeeze it, while `tag` may,
 * so that one long text stays within the row. `content` takes the width that the icon leaves.
 */
const styles = StyleSheet.create({
  row: { minHeight: SH(88), paddingHorizontal: SW(30), paddingVertical: SW(16) },
  content: { flex: 1 },
  name: { flexShrink: 0, marginRight: SW(10) },
  coupons: { flex: 1, flexWrap: 'wrap', rowGap: SW(10) },
  tag: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
})
