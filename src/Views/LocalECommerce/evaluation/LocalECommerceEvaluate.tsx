/*
 * Lets a buyer judge the goods of one order and sends all verdicts in a single request. The lines
 * come from the server and are only read, while the form keeps the verdicts apart from them, under
 * each line's index. Saving joins the two again by that index, so the order of the lines must not
 * change in between.
 */
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Page } from '@/components/basics/Page'
import { NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { leaveOrder } from '@/components/orders/orderChanges'
import { UNTOUCHED, VerdictFields, type Verdict } from '@/components/orders/VerdictFields'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { color, CommonStyles } from '@/styles'
import { CartType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import type { GoodsOrderLine } from '../orders/GoodsOrderRecord'
import { OrderGoodsSummary } from '../orders/OrderGoodsSummary'

type Goods = GoodsOrderLine & { goods_spec_id?: Id }

export default function LocalECommerceEvaluate({ order_id }: { order_id: Id }) {
  const lines = useRows(() => GoodsOrderApi.getEvaluateGoodsInfo<Goods[]>({ order_id }), [order_id])
  // Starts empty and gets an entry only when a line is edited, hence the fallbacks to `UNTOUCHED`
  // below.
  const { form, change, submit } = useEditForm({
    // By the line's place: the same goods can be in an order twice.
    empty: {} as Record<number, Verdict | undefined>,
    // Goes through the lines, not the form, so untouched ones are sent too. With three lines of
    // which only the second was judged, the form has just the key 1, yet three entries go out, the
    // first and third with `UNTOUCHED`. A specification that is missing or 0 is left out.
    save: (verdicts) =>
      GoodsOrderApi.addEvaluateGoods({
        order_id,
        evaluate_info: lines.data.map(({ goods_id, goods_spec_id }, place) => ({
          goods_id,
          ...(verdicts[place] ?? UNTOUCHED),
          ...(!!int(goods_spec_id) && { goods_spec_id }),
        })),
      }),
    after: leaveOrder(order_id),
  })

  // An edit gets the line's present verdict and returns only what changes; the rest is kept by the
  // spread. The button waits for the lines, since without them `save` would send an empty list.
  return (
    <View style={CommonStyles.container}>
      <Page {...lines.page} skeleton={<NewsItemPlaceholder imagePosi="left" />}>
        {lines.data.map((goods, place) => (
          <View key={place} role="article" style={[styles.line, place > 0 && styles.later]}>
            <OrderGoodsSummary goodInfo={{ ...goods, cart_type: CartType.goods }} />
            <VerdictFields
              title="商品评价"
              verdict={form[place] ?? UNTOUCHED}
              edit={(to) => change(({ [place]: now = UNTOUCHED }) => ({ [place]: { ...now, ...to(now) } }))}
            />
          </View>
        ))}
      </Page>
      {lines.state === 'ready' && (
        <View style={CommonStyles.btnStyle}>
          <GuardedButton title="确认" uploadTo={submit} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { gap: SW(16), padding: SW(30), paddingTop: SW(20) },
  later: { borderTopWidth: SW(16), borderColor: color.inputBackground },
})
