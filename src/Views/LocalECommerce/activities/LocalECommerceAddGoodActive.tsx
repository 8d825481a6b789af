import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { confirm } from '@/components/dialogs/confirm'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { TimeRow } from '@/components/pickers/TimeRow'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { look } from '@/styles'
import { CouponCondition, GoodsActivity } from '@/utils/numberings'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'

/** How a promotion lowers the price: its `discount_type`. */
const Discount = { rate: 1, amount: 2 } as const
/** For what it does so: its `condition_type`. */

const EMPTY = {
  activity_type: GoodsActivity.presale as number,
  activity_name: '',
  start_time: '',
  end_time: '',
  activity_desc: '',
  discount_type: Discount.rate as number,
  condition_type: CouponCondition.amount as number,
  activity_threshold: '',
  discount_money: '',
  discount_strength: '',
}

/** A shop starts an activity of its own. */
export default function LocalECommerceAddGoodActive({ comeType }: { comeType?: Id }) {
  const { marketing, pages } = shopKindOf(comeType)
  const { close, replace } = useScreen()
  const act = useAction()
  const editing = useEditForm({
    empty: EMPTY,
    // Home services call it `id`.
    save: (form) =>
      orSeePosted(marketing.addActivity<{ id?: Id; activity_id?: Id }>(form), pages.activities, { isNew: true }),
    after: ({ data: { id, activity_id = id } }) =>
      act(async () => {
        if (await confirm('活动添加成功，是否去添加商品？')) replace(pages.entries, { activity_id })
        else close()
      }),
  })
  const { form, typed, choice } = editing
  const { discount_type, condition_type } = form

  return (
    <FormPage editing={editing}>
      <FormRow title="活动类型：">
        <Radios>
          <Radio label="预售" {...choice('activity_type', GoodsActivity.presale)} />
          <Radio label="秒杀" {...choice('activity_type', GoodsActivity.seckill)} />
          <Radio label="促销" {...choice('activity_type', GoodsActivity.promotion)} />
        </Radios>
      </FormRow>
      <TextRow title="活动名称：" {...typed('activity_name')} />
      <TimeRow title="开始时间：" {...typed('start_time')} />
      <TimeRow title="结束时间：" from={form.start_time} {...typed('end_time')} />
      <FormPart title="活动介绍：">
        <CountedTextArea title="请填写" maxLength={200} {...typed('activity_desc')} />
      </FormPart>
      {form.activity_type === GoodsActivity.promotion && (
        <>
          <Text role="heading" style={[look.heading, styles.heading]}>
            促销
          </Text>
          <FormRow title="优惠类别：">
            <Radios>
              <Radio label="折扣" {...choice('discount_type', Discount.rate)} />
              <Radio label="满减" {...choice('discount_type', Discount.amount)} />
            </Radios>
          </FormRow>
          <FormRow title="条件类型：">
            <Radios>
              <Radio label="订单金额" {...choice('condition_type', CouponCondition.amount)} />
              <Radio label="商品数量" {...choice('condition_type', CouponCondition.count)} />
            </Radios>
          </FormRow>
          <NumberRow
            title="条件："
            placeholder={`${condition_type === CouponCondition.amount ? '金额' : '数量'}大于N`}
            {...typed('activity_threshold')}
          />
          {discount_type === Discount.amount ? (
            <NumberRow title="优惠金额：" placeholder="例如80元" {...typed('discount_money')} />
          ) : (
            <NumberRow
              title="折扣力度："
              placeholder="请输入0-1之间的小数,保留小数点后两位"
              style={!form.discount_strength && look.secondary} // as long as the row
              {...typed('discount_strength')}
            />
          )}
        </>
      )}
    </FormPage>
  )
}

const styles = StyleSheet.create({ heading: { marginTop: SH(30), marginBottom: SH(8) } })
