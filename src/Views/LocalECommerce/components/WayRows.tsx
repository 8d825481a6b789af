/*
 * Form rows that ask how goods reach their buyer. `WayRows` shows the radios for delivery or for
 * the store, and under those for delivery `PlanRows`, which asks for the one thing that the chosen
 * plan needs. Neither keeps state: values are read and bound through `editing`, over the fields of
 * `EMPTY_WAY`.
 */
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import type { useEditForm } from '@/hooks/useEditForm'
import { Distribution, StoreUse } from '@/utils/numberings'
import { isSame, type Id } from '@/utils/values'

/** How what a shop sells reaches its buyers. */
export const EMPTY_WAY = {
  deliver_plan: Distribution.express as Id,
  verify_goods_type: StoreUse.used as Id,
  freight_id: '' as Id,
  freight_name: '',
  /** In km. */
  parcel_radius: '',
  deliver_radius: '',
  /** Days, as 2024-05-07. */
  use_start_time: '',
  use_end_time: '',
}
type WayForm = typeof EMPTY_WAY

interface Props {
  title: string
  /**
   * Chooses between two separate fields, `deliver_plan` if true and `verify_goods_type` if false.
   * These rows reset neither when it changes, so the form can still hold a value for the way not
   * shown.
   */
  isDelivered: boolean
  editing: Pick<ReturnType<typeof useEditForm<WayForm, never, never>>, 'form' | 'choice' | 'typed' | 'named'>
}

/** Of goods that go one way alone. */
export const WayRows = ({ title, isDelivered, editing }: Props) => (
  <>
    <FormRow title={title}>
      {isDelivered ? (
        <Radios>
          <Radio label="快递配送" {...editing.choice('deliver_plan', Distribution.express)} />
          <Radio label="捎货配送" {...editing.choice('deliver_plan', Distribution.errand)} />
          <Radio label="商家自行配送" {...editing.choice('deliver_plan', Distribution.byShop)} />
        </Radios>
      ) : (
        <Radios>
          <Radio label="到店使用" {...editing.choice('verify_goods_type', StoreUse.used)} />
          <Radio label="到店自提" {...editing.choice('verify_goods_type', StoreUse.pickedUp)} />
        </Radios>
      )}
    </FormRow>
    {isDelivered && <PlanRows editing={editing} />}
  </>
)

/** What a plan of delivery wants to know. */
export function PlanRows({ editing: { form, typed, named } }: Pick<Props, 'editing'>) {
  if (isSame(form.deliver_plan, Distribution.express))
    return <ChoiceRow {...FREIGHT} {...named('freight_id', 'freight_name')} />
  // The errand plan isn't tested for: whatever is neither express nor the shop's own delivery gets
  // the last row. The radii are two fields, so a number typed for one plan doesn't turn up under
  // the other.
  return isSame(form.deliver_plan, Distribution.byShop) ? (
    <NumberRow title="配送半径(公里)：" placeholder="必填" {...typed('deliver_radius')} />
  ) : (
    <NumberRow title="包邮半径(公里)：" placeholder="必填" {...typed('parcel_radius')} />
  )
}

const FREIGHT = {
  label: '运费方案：',
  subject: '运费方案',
  none: '暂无运费模板~',
  // A function, so that the freight plans are asked for when it is called and not when the module
  // loads.
  load: () => ShopClassifyApi.getSelectFreightList<Record<string, Id>[]>(),
  idKey: 'freight_id',
  nameKey: 'freight_name',
}
