import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { card, Cut, Line, Tag } from '../../../../components/cards/listing'
import { Icon } from '../../../../components/media/Picture'
import { Pressable } from '../../../../platform/Pressable'
import { CommonStyles, look } from '../../../../styles'
import { SH, SW } from '../../../../utils/ScreenUtils'
import { int, listOf, type Id } from '../../../../utils/values'
import { GoodsSpec } from '../../codes'
import type { GoodsRecord } from '../GoodsRecord'

interface Props {
  goodsInfo: GoodsRecord
  goods_num?: Id
  selectSpec(): void
  selectCoupon(): void
}

/** The rows under the price: the promotion, the chosen specification and the coupons, each if there is one. */
export function GoodsOptionsBox({ goodsInfo: goods, goods_num, selectSpec, selectCoupon }: Props) {
  const chosen = listOf(goods.spec_info).map((value) => `${value.spec_value_name}, ${goods_num || 1}件`)
  const coupons = listOf(goods.coupon_list)
  return (
    <View>
      {!!goods.activity_title && (
        <Line style={styles.row}>
          <Text style={[look.hint, styles.name]}>促销</Text>
          <Tag style={[card.outlinedTag, styles.tag]}>{goods.activity_title}</Tag>
        </Line>
      )}
      {int(goods.goods_spec) === GoodsSpec.several && (
        <Option onPress={selectSpec}>
          {chosen.length > 0 && <Icon picture="/Phase2/shop/specs.png" width={28} />}
          <Cut lines={2} style={look.body}>
            {chosen.length ? `已选：${chosen.join('  ')}` : '选择规格/颜色/尺码'}
          </Cut>
        </Option>
      )}
      {coupons.length > 0 && (
        <>
          <View style={CommonStyles.bottomLine} />
          <Option onPress={selectCoupon}>
            <Text style={[look.hint, styles.name]}>优惠</Text>
            <Line style={styles.coupons}>
              {coupons.map((text, place) => (
                <Tag key={place} style={[card.outlinedTag, styles.tag]}>
                  领券 {text}
                </Tag>
              ))}
            </Line>
          </Option>
        </>
      )}
    </View>
  )
}

const Option = ({ children, onPress }: { children: ReactNode; onPress(): void }) => (
  <Pressable role="button" style={({ pressed }) => pressed && styles.pressed} onPress={() => onPress()}>
    <Line style={styles.row}>
      <Line style={styles.content}>{children}</Line>
      <Icon picture="/LocalECommerce/home/more.png" width={14} height={24} />
    </Line>
  </Pressable>
)

const styles = StyleSheet.create({
  row: { minHeight: SH(88), paddingHorizontal: SW(30), paddingVertical: SW(16) },
  content: { flex: 1 },
  name: { flexShrink: 0, marginRight: SW(10) },
  coupons: { flex: 1, flexWrap: 'wrap', rowGap: SW(10) },
  tag: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
})
