import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { Chip, Chips } from '@/components/forms/Chip'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { DaysRow } from '@/components/pickers/DaysRow'
import { useEditForm } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { Distribution, EITHER_WAY, SellerWaresType } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { goodsShop, NEW } from '../components/shopKinds'
import { EMPTY_WAY, PlanRows, WayRows } from '../components/WayRows'
import { ClassRow, EMPTY_OFFER, offerFields, OfferPage, toOffer, type ToldOffer } from './OfferForm'

const DELIVERED = '1'
const USED = '2'

const EMPTY = {
  ...EMPTY_OFFER,
  ...EMPTY_WAY,
  goods_name: '',
  /** A text: one way, or `EITHER_WAY`. */
  goods_type: DELIVERED,
  wares_type: SellerWaresType.normal as Id,
  /** Days, as 2024-05-07. */
  sales_start_time: '',
  sales_end_time: '',
}
type Told = ToldOffer & Partial<Omit<typeof EMPTY, keyof typeof EMPTY_OFFER>> & { template_name?: string }

/** What becomes of the ways when one is pressed: at least one stays. */
const toggled = (goods_type: string, way: string) =>
  [DELIVERED, USED].filter((one) => goods_type.includes(one) !== (one === way)).join() || goods_type

const listFor = (wares_type: Id) =>
  int(wares_type) === SellerWaresType.crowdfunded ? 'LocalECommerceMyCrowdfunding' : 'LocalECommerceGoodsManagement'

interface Params {
  /** `NEW`, or that of goods. */
  id?: Id
  /** What new goods begin with; 0 for nothing. */
  template_id?: Id
  /** Of new goods. */
  wares_type?: Id
}

/** A shop puts up goods, or changes them. */
export default function LocalECommerceEditGoodsType({
  id = NEW,
  template_id,
  wares_type = SellerWaresType.normal,
}: Params) {
  const isStored = int(id) > 0
  const disableEdit = !isStored && int(template_id) > 0
  const editing = useEditForm(
    {
      empty: { ...EMPTY, wares_type, disableEdit },
      load: disableEdit
        ? () => ShopManageApi.getGoodsTemplateInfo<Told>({ goods_template_id: template_id })
        : isStored
          ? () => ShopManageApi.getEditGoodsInfo<Told>({ goods_id: id, wares_type })
          : undefined,
      toForm: ({ template_name, goods_name, ...told }) => ({
        ...toOffer(told),
        goods_name: disableEdit ? template_name : goods_name,
        goods_type: String(told.goods_type || DELIVERED),
      }),
      save(form) {
        const goods = {
          ...offerFields(form, isStored),
          goods_name: form.goods_name,
          goods_type: form.goods_type,
          deliver_plan: form.deliver_plan,
          verify_goods_type: form.verify_goods_type,
          freight_id: form.freight_id,
          parcel_radius: form.parcel_radius,
          deliver_radius: form.deliver_radius,
          use_start_time: form.use_start_time,
          use_end_time: form.use_end_time,
          sales_start_time: form.sales_start_time,
          sales_end_time: form.sales_end_time,
          wares_type: form.wares_type,
        }
        return isStored
          ? ShopManageApi.editShopGoods({ ...goods, goods_id: id })
          : orSeePosted(ShopManageApi.addShopGoods(goods), listFor(form.wares_type))
      },
    },
    [id, template_id],
  )
  const { form, change, typed, choice } = editing
  const { goods_type } = form
  const isUsed = goods_type.includes(USED)
  const isDelivered = goods_type.includes(DELIVERED)

  const edit = (editor: 'LocalECommerceEditSpecs' | 'LocalECommerceEditGoodsInfo') =>
    NavigationService.navigate(editor, { info: form, type: goodsShop.comeType, returnData: change })
  const way = (label: string, value: string) => (
    <Chip
      label={label}
      isChosen={goods_type.includes(value)}
      onPress={() =>
        change((now) => ({
          goods_type: toggled(now.goods_type, value),
          deliver_plan: Distribution.byShop,
          verify_goods_type: 1,
        }))
      }
    />
  )

  return (
    <OfferPage editing={editing} id={id} title={t('sure')}>
      <TextRow title="商品名称：" placeholder="必填" {...typed('goods_name')} />
      <FormRow title="商品类别：">
        <Chips>
          {way('配送商品', DELIVERED)}
          {way('核销商品', USED)}
        </Chips>
      </FormRow>
      {int(form.wares_type) !== SellerWaresType.crowdfunded && (
        <FormRow title="商品类型：">
          <Radios>
            <Radio label="普通商品" {...choice('wares_type', SellerWaresType.normal)} />
            <Radio label="促销商品" {...choice('wares_type', SellerWaresType.promoted)} />
          </Radios>
        </FormRow>
      )}
      {goods_type === EITHER_WAY ? (
        <>
          <FormRow title="配送方式：">商家自行配送、到店使用</FormRow>
          {int(form.deliver_plan) !== Distribution.express && <PlanRows editing={editing} />}
        </>
      ) : (
        <WayRows title="配送方式：" isDelivered={isDelivered} editing={editing} />
      )}
      <ClassRow title="商品类别：" classes={ShopClassifyApi.getGoodsClassifyList} form={form} change={change} />
      {isUsed && (
        <>
          <DaysRow
            title="销售期限："
            heading="销售期限选择"
            days={[form.sales_start_time, form.sales_end_time]}
            onChoose={(sales_start_time, sales_end_time) => change({ sales_start_time, sales_end_time })}
          />
          <DaysRow
            title="使用期限："
            heading="使用期限选择"
            days={[form.use_start_time, form.use_end_time]}
            onChoose={(use_start_time, use_end_time) => change({ use_start_time, use_end_time })}
          />
        </>
      )}
      <TextRow title="限购数量：" placeholder="必填" inputMode="numeric" {...typed('limit_buy_num')} />
      <FormRow title="规　　格：" right={<RowLink onPress={() => edit('LocalECommerceEditSpecs')}>选择规格</RowLink>} />
      <FormRow
        title="商品介绍："
        right={<RowLink onPress={() => edit('LocalECommerceEditGoodsInfo')}>编辑商品详情</RowLink>}
      />
    </OfferPage>
  )
}
