/*
 * Lets the courier confirm that they have the goods, with photos and, for a bought errand, a
 * corrected price. Saving a bought errand takes three steps: the server works out the difference,
 * the courier agrees to it, and only then is the confirmation sent. A sent errand goes straight to
 * the last step. Success leaves the order through leaveOrder, while a failure is told and the
 * order announced as changed.
 */
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Text } from '@/components/basics/Text'
import { card, Cut } from '@/components/cards/listing'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { BlockRow } from '@/components/orders/OrderBlock'
import { announceOrder, leaveOrder } from '@/components/orders/orderChanges'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLatest } from '@/hooks/useLatest'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { checkPrice } from '@/utils/validators'
import { isOne, yuan, type Id } from '@/utils/values'
import { askPaidPrice } from './dialogs'
import type { ErrandOrderRecord } from './ErrandOrderRecord'

const NO_PRICE = '请输入有效价格'

/** Not 0: the server would take that for the price that the publisher has named. */
const isPrice = (text: string) => checkPrice(text) && Number(text) > 0

interface Form {
  /**
   * 1 = the price is corrected, 2 = the listed one stands. The flag itself is never sent. Saving
   * looks at goods_price alone, so choosing 2 also has to empty that field.
   */
  isFixPrice: 1 | 2
  goods_price: string
  picList: string[]
}

/**
 * Starting with 2 lets a sent errand pass the price rule, as it has no radio buttons to choose
 * with.
 */
const EMPTY: Form = { isFixPrice: 2, goods_price: '', picList: [] }

interface Props {
  order_id: Id
  /** As its page has it. */
  info?: Partial<ErrandOrderRecord>
}

/** The courier has the goods: photos prove it, and what was bought may have cost something else than its publisher thought. */
export default function TakeDeliverySureCode({ order_id, info = {} }: Props) {
  // Without `info` the errand counts as sent: no price can be corrected and no difference is asked
  // for.
  const isBuying = isOne(info.type)
  const editing = useEditForm({
    empty: EMPTY,
    rules: [[({ isFixPrice, goods_price }) => !isOne(isFixPrice) || isPrice(goods_price), NO_PRICE]],
    async save({ goods_price, picList }) {
      if (isBuying) {
        // Asked even when no price was typed; goods_price is then empty.
        const difference = await DeliverOrderApi.priceDifferenceInfo<Id>({ order_id, goods_price })
        if (difference.code !== 200) return difference
        // Who has corrected the price while the server was slow presses again.
        if (shownPrice.current !== goods_price) return
        // The wording depends on the typed price. With 20 listed, 25 announces a charge to the
        // user, 18 a refund, 20 an unchanged price, and an empty field asks about the listed
        // price. Declining ends here, before anything is confirmed.
        if (!(await askPaidPrice(info.price, goods_price, difference.data))) return
      }
      // Compared as numbers, so a typed '20' equals a listed '20.00' and is sent as 0. A sent
      // errand never fills the field and sends 0 as well.
      const isListed = !goods_price || Number(goods_price) === Number(info.price)
      return DeliverOrderApi.addConfirmGoodsPic({
        order_id,
        goods_pic: picList.join(','),
        goods_price: isListed ? 0 : goods_price,
      })
    },
    after: leaveOrder(order_id),
    // It may have been taken back meanwhile, or confirmed by a request whose answer was lost.
    otherwise(answer) {
      tellFailure(answer)
      announceOrder(order_id)
    },
  })
  const { form, change, choice, typed, pictures } = editing
  // `save` sees the form as it was when pressed, so the current price needs a ref. It is declared
  // after `editing`, which works because `save` reads it only when it runs, long after this line.
  const shownPrice: { current?: string } = useLatest(form.goods_price)

  return (
    <FormPage editing={editing} title="确定">
      <View style={styles.order}>
        <Cut lines={3} style={look.cardTitle}>
          物品名称：{info.goods_name}
        </Cut>
        {isBuying ? (
          <>
            <BlockRow label="数量：" value={info.number} />
            <BlockRow label="物品费：" value={yuan(info.price, '￥')} />
            <BlockRow label="配送费：" value={yuan(info.freight_fee, '￥')} />
            <BlockRow label="服务费：" value={yuan(info.service_fee, '￥')} />
            <BlockRow label="合计：">
              <Text style={look.price}>{yuan(totalOf(info), '￥')}</Text>
            </BlockRow>
          </>
        ) : (
          <>
            <BlockRow label="物品重量：" value={info.goods_weight} />
            <BlockRow label="服务费：" value={yuan(info.service_fee, '￥')} />
          </>
        )}
        <Text style={[look.secondary, styles.remarks]}>备注：{info.remarks}</Text>
      </View>
      {isBuying && (
        <View style={styles.choice}>
          <Radios>
            <Radio label="无需调整价格" {...choice('isFixPrice', 2, { goods_price: '' })} />
            <Radio label="调整价格" {...choice('isFixPrice', 1)} />
          </Radios>
        </View>
      )}
      {isOne(form.isFixPrice) && (
        <TextRow
          title="物品实际价格："
          placeholder="请输入价格"
          inputMode="decimal"
          right={<Text style={look.body}>元</Text>}
          {...typed('goods_price')}
          onBlur={() => {
            // Leaving the field with '0' or nothing in it clears it and shows the hint. The choice
            // stays at 1, so the rule still holds back saving until a valid price is typed.
            if (isPrice(form.goods_price)) return
            change({ goods_price: '' })
            toast(NO_PRICE)
          }}
        />
      )}
      <FormPart title="物品照片" hint="（添加物品多角度照片9张以内）">
        <MultiImageUploader {...pictures('picList')} />
      </FormPart>
    </FormPage>
  )
}

/**
 * A missing fee counts as 0. Rounding to cents removes what binary fractions leave behind: 0.1 and
 * 0.2 add up to 0.30000000000000004, which becomes 30 and then 0.3. The price is the listed one,
 * so typing a correction doesn't move this sum.
 */
const totalOf = ({ price, freight_fee, service_fee }: Partial<ErrandOrderRecord>) =>
  Math.round([price, freight_fee, service_fee].reduce<number>((sum, fee) => sum + Number(fee || 0), 0) * 100) / 100

const styles = StyleSheet.create({
  order: { ...card.hairline, gap: SW(8), paddingVertical: SW(24) },
  choice: { ...card.hairline, paddingVertical: SH(28) },
  remarks: { lineHeight: lineOf(SW(38)) },
})
