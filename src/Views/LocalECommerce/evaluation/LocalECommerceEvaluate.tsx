import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { Page } from '../../../components/basics/Page'
import { NewsItemPlaceholder } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { Line } from '../../../components/cards/listing'
import { CountedTextArea } from '../../../components/forms/CountedTextArea'
import { StarRatingInput } from '../../../components/forms/StarRatingInput'
import { announceOrder } from '../../../components/orders/orderChanges'
import { MultiImageUploader } from '../../../components/upload/MultiImageUploader'
import { useEditForm } from '../../../hooks/useEditForm'
import { useRows } from '../../../hooks/useLoad'
import { toast } from '../../../platform/overlays'
import { color, CommonStyles, look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'
import type { GoodsOrderLine } from '../orders/GoodsOrderRecord'
import { OrderGoodsSummary } from '../orders/OrderGoodsSummary'

type Goods = GoodsOrderLine & { goods_spec_id?: Id }

const UNTOUCHED = { evaluate_content: '', evaluate_pic: [] as string[], goods_score: 0 }
type Verdict = typeof UNTOUCHED

export default function LocalECommerceEvaluate({ order_id }: { order_id: Id }) {
  const lines = useRows(() => GoodsOrderApi.getEvaluateGoodsInfo<Goods[]>({ order_id }), [order_id])
  const { form, change, submit } = useEditForm({
    // By the line's place: the same goods can be in an order twice.
    empty: {} as Record<number, Verdict | undefined>,
    save: (verdicts) =>
      GoodsOrderApi.addEvaluateGoods({
        order_id,
        evaluate_info: lines.data.map(({ goods_id, goods_spec_id }, place) => ({
          goods_id,
          ...(verdicts[place] ?? UNTOUCHED),
          ...(!!int(goods_spec_id) && { goods_spec_id }),
        })),
      }),
    after({ msg }, leave) {
      toast(msg)
      leave()
      announceOrder(order_id)
    },
  })

  return (
    <View style={CommonStyles.container}>
      <Page {...lines.page} skeleton={<NewsItemPlaceholder />}>
        {lines.data.map((goods, place) => (
          <View key={place} role="article" style={[styles.line, place > 0 && styles.later]}>
            <OrderGoodsSummary goodInfo={goods} />
            <VerdictFields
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

const VerdictFields = ({ verdict, edit }: { verdict: Verdict; edit(to: (now: Verdict) => Partial<Verdict>): void }) => (
  <>
    <Line style={styles.score}>
      <Text role="heading" style={look.heading}>
        商品评价
      </Text>
      <StarRatingInput rating={verdict.goods_score} valueChanged={(goods_score) => edit(() => ({ goods_score }))} />
    </Line>
    <View style={styles.panel}>
      <CountedTextArea
        title="输入内容......"
        maxLength={200}
        value={verdict.evaluate_content}
        getText={({ nativeEvent: { text } }) => edit(() => ({ evaluate_content: text }))}
      />
    </View>
    <Text role="heading" style={look.heading}>
      添加图片
    </Text>
    <MultiImageUploader
      numShow
      imageList={verdict.evaluate_pic}
      imageAdd={(path) => edit((now) => ({ evaluate_pic: [...now.evaluate_pic, path] }))}
      closeImg={(gone) => edit((now) => ({ evaluate_pic: now.evaluate_pic.filter((_, at) => at !== gone) }))}
    />
  </>
)

const styles = StyleSheet.create({
  line: { gap: SW(16), padding: SW(30), paddingTop: SW(20) },
  later: { borderTopWidth: SW(16), borderColor: color.inputBackground },
  score: { columnGap: SW(24) },
  panel: { marginBottom: SW(16) },
})
