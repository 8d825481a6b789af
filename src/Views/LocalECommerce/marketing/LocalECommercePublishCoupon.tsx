import { orSeePosted } from '@/components/dialogs/askPosted'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { LongFormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { DaysRow } from '@/components/pickers/DaysRow'
import { useEditForm, type NameOf } from '@/hooks/useEditForm'
import { CouponCondition, CouponPublisher, CouponRange, CouponType } from '@/utils/numberings'
import { int, isSame, listOf, type Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'
import { ClassTicks } from './ClassTicks'
import { CouponGoods, sentGoods, type ChosenGoods } from './CouponGoods'

const YES = 1
const NO = 2

const EMPTY = {
  coupon_title: '',
  coupon_num: '' as Id,
  get_start_time: '',
  get_end_time: '',
  use_start_time: '',
  use_end_time: '',
  coupon_type: CouponType.discount as Id,
  condition_type: CouponCondition.amount as Id,
  condition_money: '' as Id,
  condition_num: '' as Id,
  coupon_money: '' as Id,
  coupon_range_type: CouponRange.all as Id,
  second_classify_id: [] as Id[],
  coupon_goods_info: [] as ChosenGoods[],
  is_focus_shop: YES as Id,
  is_overlay_shop_coupon: YES as Id,
  /** Only of a stored one. */
  publish_type: CouponPublisher.shop as Id,
  shop_ratio: '' as Id,
  platform_ratio: '' as Id,
}
type Coupon = typeof EMPTY
type Stored = Omit<Coupon, 'second_classify_id'> & { second_classify_id: Id[] | string }

/** A new coupon of a shop, or with an `id` above 0 a stored one. */
export default function LocalECommercePublishCoupon({ id, comeType }: { id?: Id; comeType?: Id }) {
  const kind = shopKindOf(comeType)
  const { marketing } = kind
  const isStored = int(id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isStored ? () => marketing.getEditCouponInfo<Stored>({ coupon_id: id }) : undefined,
      toForm: ({ second_classify_id, coupon_goods_info, ...coupon }) => ({
        ...coupon,
        second_classify_id: String(second_classify_id ?? '')
          .split(',')
          .filter(Boolean),
        coupon_goods_info: listOf(coupon_goods_info),
      }),
      async save({ second_classify_id, publish_type, shop_ratio, platform_ratio, ...fields }) {
        if (!(await confirm('保存后数据将不可更改!', CANCEL_OR_CONFIRM))) return
        const coupon_goods_info = sentGoods(fields.coupon_goods_info)
        const coupon = { ...fields, second_classify_id: second_classify_id.join(), coupon_goods_info }
        if (!isStored) return orSeePosted(marketing.addShopCoupon(coupon), kind.pages.coupons, { isNew: true })
        return kind.editsCoupons && isPlatforms(publish_type)
          ? marketing.editPlatformCoupon({ coupon_id: id, coupon_goods_info })
          : marketing.editShopCoupon({ ...coupon, coupon_id: id })
      },
    },
    [id],
  )
  const { form, change, typed, choice } = editing
  /** Nothing but its goods can be changed. */
  const isFixed = isStored && (!kind.editsCoupons || isPlatforms(form.publish_type))

  const [NameRow, FigureRow, PeriodRow] = isFixed ? [ReadRow, ReadRow, ReadRow] : [TextRow, NumberRow, DaysRow]
  const field = (name: NameOf<Coupon, Id>) => ({ placeholder: '必填', ...typed(name) })
  const option = <Name extends keyof Coupon>(name: Name, value: Id) => {
    const { isChosen, onPress } = choice(name, value as never)
    return { isChosen, onPress: isFixed ? undefined : onPress }
  }
  const days = (which: 'get' | 'use') => {
    const [start, end] = [`${which}_start_time`, `${which}_end_time`] as const
    return {
      days: [form[start], form[end]] as [string, string],
      onChoose: (first: string, last: string) => change({ [start]: first, [end]: last }),
    }
  }

  return (
    <LongFormPage editing={editing}>
      <NameRow title="优惠券名称：" {...field('coupon_title')} />
      <FigureRow title="优惠券数量：" inputMode="numeric" {...field('coupon_num')} />
      <PeriodRow title="领取时间：" heading="领取时间" {...days('get')} />
      <PeriodRow title="使用时间：" heading="使用时间" {...days('use')} />
      <FormRow title="优惠券类型：">
        <Radios>
          <Radio label="折扣" {...option('coupon_type', CouponType.discount)} />
          <Radio label="满减" {...option('coupon_type', CouponType.amountOff)} />
        </Radios>
      </FormRow>
      <FormRow title="条件类型：">
        <Radios>
          <Radio label="金额" {...option('condition_type', CouponCondition.amount)} />
          <Radio label="数量" {...option('condition_type', CouponCondition.count)} />
        </Radios>
      </FormRow>
      {isFixed ? (
        <FormRow title="优惠出资比例：">{`商家${form.shop_ratio} : 平台${form.platform_ratio}`}</FormRow>
      ) : (
        <>
          <FormRow title="是否关注店铺才能领取：">
            <Radios>
              <Radio label="是" {...option('is_focus_shop', YES)} />
              <Radio label="否" {...option('is_focus_shop', NO)} />
            </Radios>
          </FormRow>
          <FormRow title="是否与店铺优惠叠加：">
            <Radios>
              <Radio label="是" {...option('is_overlay_shop_coupon', YES)} />
              <Radio label="否" {...option('is_overlay_shop_coupon', NO)} />
            </Radios>
          </FormRow>
        </>
      )}
      {isSame(form.condition_type, CouponCondition.amount) ? (
        <FigureRow key="money" title="条件(金额大于N)：" {...field('condition_money')} />
      ) : (
        <FigureRow key="num" title="条件(数量大于N)：" inputMode="numeric" {...field('condition_num')} />
      )}
      <FigureRow
        title={isSame(form.coupon_type, CouponType.discount) ? '优惠折扣：' : '优惠金额：'}
        {...field('coupon_money')}
      />
      <FormPart title="优惠范围：">
        <Radios>
          <Radio label="店铺所有商品" {...option('coupon_range_type', CouponRange.all)} />
          <Radio label="部分分类" {...option('coupon_range_type', CouponRange.classes)} />
          <Radio label="部分商品" {...option('coupon_range_type', CouponRange.goods)} />
        </Radios>
      </FormPart>
      {isSame(form.coupon_range_type, CouponRange.classes) && (
        <ClassTicks
          load={kind.classes}
          chosen={form.second_classify_id}
          onChoose={isFixed ? undefined : (second_classify_id) => change({ second_classify_id })}
        />
      )}
      {isSame(form.coupon_range_type, CouponRange.goods) && (
        <CouponGoods
          kind={kind}
          goods={form.coupon_goods_info}
          change={(to) => change(({ coupon_goods_info }) => ({ coupon_goods_info: to(coupon_goods_info) }))}
        />
      )}
    </LongFormPage>
  )
}

const isPlatforms = (publisher: Id) => isSame(publisher, CouponPublisher.platform)

interface ReadProps {
  title: string
  value?: string
  days?: string[]
}

/** What is typed or chosen in a new one, as a text. */
const ReadRow = ({ title, value, days = [] }: ReadProps) => (
  <FormRow title={title}>{value ?? days.join(' 至 ')}</FormRow>
)
