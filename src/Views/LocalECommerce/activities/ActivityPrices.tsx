import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Line } from '@/components/cards/listing'
import { NumberFields } from '@/components/forms/NumberFields'
import { RadioMark } from '@/components/forms/Radio'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** What goods, or one of their specifications, cost outside an activity. */
export interface Usual {
  old_supply_price?: Id
  old_goods_price?: Id
  old_goods_stock?: Id
}

/** The same within it. */
export const NO_FIGURES = {
  supply_price: '' as Id,
  goods_price: '' as Id,
  goods_stock: '' as Id,
  start_buy_num: '' as Id,
}
export type Figures = typeof NO_FIGURES

export const figuresIn = (told: Partial<Figures>): Figures => ({
  supply_price: told.supply_price ?? '',
  goods_price: told.goods_price ?? '',
  goods_stock: told.goods_stock ?? '',
  start_buy_num: told.start_buy_num ?? '',
})

interface Props {
  /** Of a specification, which can be left out of the activity by `toggle`. */
  name?: string
  priced: Usual & Figures
  isOut?: boolean
  toggle?(): void
  change(figure: Partial<Figures>): void
}

/** What is asked in an activity, beside what holds outside it. */
export function ActivityPrices({ name, priced, isOut, toggle, change }: Props) {
  const field = (usual: string | false, title: string, figure: keyof Figures, placeholder: string) => (
    <Line>
      <Text style={[look.hint, styles.usual]}>{usual}</Text>
      <View style={[styles.field, isOut && styles.out]}>
        <NumberFields
          fields={{
            [title]: {
              placeholder,
              editable: !isOut,
              selectTextOnFocus: true,
              value: isOut ? '' : String(priced[figure]),
              onChangeText: (text) => change({ [figure]: text }),
            },
          }}
        />
      </View>
    </Line>
  )
  return (
    <View role="group" aria-label={name} style={styles.part}>
      {toggle && (
        <Pressable role="checkbox" aria-checked={!isOut} hitSlop={SH(12)} style={styles.name} onPress={toggle}>
          <RadioMark isChosen={!isOut} />
          <Text style={[look.cardTitle, styles.words]}>规格：{name}</Text>
        </Pressable>
      )}
      {field(`原供货价：¥${priced.old_supply_price ?? ''}`, '活动供货价：', 'supply_price', '平台结算价')}
      {field(`原售出价：¥${priced.old_goods_price ?? ''}`, '活动售出价：', 'goods_price', '平台销售价')}
      {field(`库存：${priced.old_goods_stock ?? ''}`, '活动库存：', 'goods_stock', '不能高于库存数量')}
      {field(false, '起购数量：', 'start_buy_num', '0表示不限制')}
    </View>
  )
}

const styles = StyleSheet.create({
  part: { ...CommonStyles.borderLine_1px, gap: SH(14), paddingVertical: SH(24) },
  name: { flexDirection: 'row', alignItems: 'center', gap: SW(12), minHeight: SH(56) },
  words: { flex: 1, minWidth: 0 },
  usual: { width: SW(230) },
  field: { flex: 1 },
  out: { opacity: 0.4 },
})
