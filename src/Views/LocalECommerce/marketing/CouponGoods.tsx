import { StyleSheet } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { Cut, Gap } from '@/components/cards/listing'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { Icon } from '@/components/media/Picture'
import { useRemoval } from '@/hooks/useRemoval'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, yuan, type Id } from '@/utils/values'
import type { ShopKind } from '../components/shopKinds'

/** Goods, or one of their specifications, as the goods picker and a stored coupon give them. */
export interface ChosenGoods {
  /** Of a row that the server has. */
  coupon_goods_id?: Id
  goods_id: Id
  goods_spec_id?: Id
  goods_name: string
  goods_price?: Id
  goods_stock?: Id
}

const eachOnce = (ids: Id[]) => [...new Set(ids.map(String))]

/** As they go out: each goods once, with those of its specifications that were chosen. */
export const sentGoods = (goods: ChosenGoods[]) =>
  eachOnce(goods.map(({ goods_id }) => goods_id)).map((goods_id) => {
    const ofGoods = goods.filter((one) => isSame(one.goods_id, goods_id))
    return { goods_id, goods_spec_id: eachOnce(ofGoods.flatMap(({ goods_spec_id }) => goods_spec_id || [])).join() }
  })

const DONE = { code: 200 } as Answer

interface Props {
  kind: ShopKind
  goods: ChosenGoods[]
  change(to: (goods: ChosenGoods[]) => ChosenGoods[]): void
}

/** The goods that a coupon is for. A press takes one away, of a stored coupon at once. */
export function CouponGoods({ kind, goods, change }: Props) {
  const remove = useRemoval({
    removeRow: (row: ChosenGoods) => change((rows) => rows.filter((one) => one !== row)),
    refresh() {},
  })
  const choose = () =>
    NavigationService.navigate(kind.pages.picker, {
      scene: kind.scenes.coupon,
      returnData: (chosen) => change((rows) => [...rows, ...chosen]),
    })
  return (
    <>
      <FormRow title="参与商品：" right={<RowLink onPress={choose}>选择商品</RowLink>} />
      {goods.map((row, i) => (
        <Pressable
          key={i}
          role="button"
          aria-label={`移除${row.goods_name}`}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={() =>
            remove(row, async () =>
              row.coupon_goods_id ? kind.marketing.delCouponGoods({ coupon_goods_id: row.coupon_goods_id }) : DONE,
            )
          }
        >
          <Icon picture="/MoxCarpool/close.png" width={28} />
          <Cut style={look.body}>{row.goods_name}</Cut>
          <Gap />
          <Cut style={[look.body, styles.figure]}>{yuan(row.goods_price, '￥')}</Cut>
          <Cut style={[look.hint, styles.figure, styles.stock]}>库存{row.goods_stock}</Cut>
        </Pressable>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: SW(16),
    minHeight: SH(84),
  },
  pressed: { opacity: 0.6 },
  figure: { flexShrink: 0 },
  stock: { minWidth: SW(104), textAlign: 'right' },
})
