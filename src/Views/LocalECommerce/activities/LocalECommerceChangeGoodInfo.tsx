import { FormFieldTitle } from '@/components/forms/FormFieldTitle'
import { FormPage } from '@/components/forms/FormPage'
import { NumberRow } from '@/components/forms/NumberRow'
import { GoodsSpec } from '@/components/purchase/purchase'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { GoodsActivity } from '@/utils/numberings'
import { int, isOne, listOf, type Id } from '@/utils/values'
import { ActivityGoodsHeader } from '../components/ActivityGoodsHeader'
import type { OwnGoods } from '../components/OwnGoodsRow'
import type { ShopActivity } from '../components/ShopActivity'
import { NEW, shopKindOf } from '../components/shopKinds'
import { ActivityPrices, figuresIn, NO_FIGURES, type Figures, type Usual } from './ActivityPrices'

/** What is asked for in the kinds that have a target. */
const TARGETS = new Map<number, string>([
  [GoodsActivity.presale, '预售数量：'],
  [GoodsActivity.crowdfunding, '众筹数量：'],
])

interface Specification extends Usual, Partial<Figures> {
  goods_spec_id: Id
  goods_spec_name?: string
  spec_name?: string
  /** 1 = it takes part. */
  is_success_add?: Id
}

interface ToldGoods extends OwnGoods, Usual, Partial<Figures> {
  /** A `GoodsSpec`. */
  goods_spec?: Id
  limit_buy_num?: Id
  target_num?: Id
  /** Of goods that are being entered. */
  spec_list?: Specification[]
  /** Of goods that are there already. */
  data?: Specification[]
}

const EMPTY = {
  ...NO_FIGURES,
  limit_buy_num: '' as Id,
  target_num: '' as Id,
  specifications: [] as (Specification & Figures)[],
  goods: {} as Partial<ToldGoods>,
}

interface Params {
  activity_id?: Id
  activity_type?: Id
  goods_id?: Id
  /** Of the goods' entry in the activity, or `NEW`. */
  id?: Id
  comeType?: Id
}

/** What goods cost in an activity, and how many are sold there. */
export default function LocalECommerceChangeGoodInfo(params: Params) {
  const { activity_id, activity_type, goods_id, id = NEW, comeType } = params
  const { marketing, pages } = shopKindOf(comeType)
  const isStored = int(id) > 0
  const screen = useScreen()
  const activity = useLoad(() => marketing.getActivityInfo<ShopActivity>({ id: activity_id }), [marketing, activity_id])
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: () =>
        isStored
          ? marketing.getActivityGoodsInfo<ToldGoods>({ activity_id, goods_id, activity_type })
          : marketing.getAddGoodsInfo<ToldGoods>({ goods_id }),
      toForm: (goods) => ({
        ...(isStored && figuresIn(goods)),
        limit_buy_num: int(goods.limit_buy_num) || '',
        target_num: int(goods.target_num) || '',
        specifications: isStored
          ? listOf(goods.data).map((one) => ({ ...one, ...figuresIn(one) }))
          : listOf(goods.spec_list).map((one) => ({ ...one, ...NO_FIGURES, is_success_add: 1 })),
        goods,
      }),
      save({ goods: { goods_spec }, specifications, limit_buy_num, target_num, ...form }) {
        const priced =
          int(goods_spec) === GoodsSpec.several
            ? {
                data: specifications
                  .filter(takesPart)
                  .map((one) => ({ ...figuresIn(one), goods_spec_id: one.goods_spec_id })),
              }
            : figuresIn(form)
        const entry = { activity_id, goods_id, activity_type, goods_spec, target_num, limit_buy_num, ...priced }
        return isStored ? marketing.editActivityGoods({ ...entry, id }) : marketing.addActivityGoods(entry)
      },
      after({ msg }, leave) {
        toast(msg)
        screen.closeBelow(pages.picker) // where new ones were chosen
        if (NavigationService.isOpen(pages.entries)) leave()
        else screen.replace(pages.entries, { activity_id }) // after a reload, or by a link
      },
    },
    [activity_id, goods_id, id],
  )
  const { form, change, typed } = editing
  const { goods, specifications } = form
  const isSeveral = int(goods.goods_spec) === GoodsSpec.several
  const target = TARGETS.get(int(activity_type))
  const changeRow = (row: Specification, to: Partial<Specification>) =>
    change((now) => ({
      specifications: now.specifications.map((one) =>
        one.goods_spec_id === row.goods_spec_id ? { ...one, ...to } : one,
      ),
    }))

  return (
    <FormPage editing={{ ...editing, ...(activity.state !== 'ready' && activity.page) }} title="确定">
      <ActivityGoodsHeader content={activity.data} goodsInfo={goods} />
      <FormFieldTitle title={isSeveral ? '多规格：' : '单规格：'} titlePoint="*建议优惠价格为往常的7折" />
      {target && <NumberRow title={target} inputMode="numeric" {...typed('target_num')} />}
      <NumberRow title="限购数量：" placeholder="0表示不限购" inputMode="numeric" {...typed('limit_buy_num')} />
      {isSeveral ? (
        specifications.map((one) => (
          <ActivityPrices
            key={one.goods_spec_id}
            name={one.goods_spec_name || one.spec_name}
            priced={one}
            isOut={!takesPart(one)}
            toggle={() => changeRow(one, { is_success_add: takesPart(one) ? 2 : 1 })}
            change={(figure) => changeRow(one, figure)}
          />
        ))
      ) : (
        <ActivityPrices priced={{ ...goods, ...figuresIn(form) }} change={change} />
      )}
    </FormPage>
  )
}

const takesPart = ({ is_success_add }: Specification) => isOne(is_success_add)
