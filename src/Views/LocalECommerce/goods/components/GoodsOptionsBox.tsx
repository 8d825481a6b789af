/*
 * Lays out the rows for promotion, specification and coupons from the goods' record. It holds no
 * state: the chosen amount comes in as `goods_num`, and presses leave through `selectSpec` and
 * `selectCoupon`, so the page decides what they open.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { card, Line, Tag } from '@/components/cards/listing'
import { CouponOption, SpecOption } from '@/components/purchase/options'
import { GoodsSpec } from '@/components/purchase/purchase'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import type { GoodsRecord } from '../GoodsRecord'

interface Props {
  goodsInfo: GoodsRecord
  goods_num?: Id
  selectSpec(): void
  selectCoupon(): void
}

/** The rows under the price: the promotion, the chosen specification and the coupons, each if there is one. */
export function GoodsOptionsBox({ goodsInfo: goods, goods_num, selectSpec, selectCoupon }: Props) {
  // One text for each chosen value: the value 红色 with a `goods_num` of 2 gives "红色, 2件". A missing
  // or empty amount counts as 1. The texts show only where the goods have several specifications.
  const chosen = listOf(goods.spec_info).map((value) => `${value.spec_value_name}, ${goods_num || 1}件`)
  return (
    <View>
      {!!goods.activity_title && (
        <Line style={styles.row}>
          <Text style={[look.hint, styles.name]}>促销</Text>
          <Tag style={[card.outlinedTag, styles.tag]}>{goods.activity_title}</Tag>
        </Line>
      )}
      {int(goods.goods_spec) === GoodsSpec.several && <SpecOption chosen={chosen} onPress={selectSpec} />}
      {listOf(goods.coupon_list).length > 0 && <View style={CommonStyles.bottomLine} />}
      <CouponOption coupons={goods.coupon_list} onPress={selectCoupon} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: SH(88), paddingHorizontal: SW(30), paddingVertical: SW(16) },
  name: { flexShrink: 0, marginRight: SW(10) },
  tag: { flexShrink: 1 },
})
