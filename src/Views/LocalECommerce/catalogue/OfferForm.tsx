import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Operation } from '@/api/client/operation'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { FormPage } from '@/components/forms/FormPage'
import { PickRow } from '@/components/forms/PickRow'
import { PageGround } from '@/components/media/Picture'
import { ClassifyPicker } from '@/components/pickers/ClassifyPicker'
import { useOptions } from '@/components/pickers/useOptions'
import { present } from '@/hooks/present'
import { color, CommonStyles, look } from '@/styles'
import { Review } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '@/utils/values'
import { NO_SPECS, specsOf, type ToldSpecs } from './specifications'

/** What forms for goods and for services have in common. */
export const EMPTY_OFFER = {
  ...NO_SPECS,
  goods_classify_1_id: '' as Id,
  goods_classify_1_name: '',
  goods_classify_2_id: '' as Id,
  goods_classify_2_name: '',
  limit_buy_num: '',
  goods_label: '',
  buy_notice: '',
  cover_pic: '',
  banner_pic: [] as string[],
  /** Blocks, as the editor of the details knows them. */
  detail: [] as object[],
  /** A `Review`. */
  examine_status: Review.waiting as Id,
  /** 1: on the shelf. */
  status: '' as Id,
  /** Begun from a template: then one specification stays one, and several stay several. */
  disableEdit: false,
}
export type Offer = typeof EMPTY_OFFER
export type ToldOffer = Partial<Omit<Offer, keyof ToldSpecs>> & ToldSpecs

export const toOffer = (told: ToldOffer) => ({
  ...told,
  ...specsOf(told),
  banner_pic: listOf(told.banner_pic),
  detail: listOf(told.detail),
})

/** What goes out of both forms. Of what is stored already, a new specification goes out with the id 0. */
export const offerFields = ({ contain_goods_id, goods_spec_list, ...form }: Offer, isStored: boolean) => ({
  goods_classify_1_id: form.goods_classify_1_id,
  goods_classify_2_id: form.goods_classify_2_id,
  limit_buy_num: form.limit_buy_num,
  supply_price: form.supply_price,
  goods_price: form.goods_price,
  market_price: form.market_price,
  goods_stock: form.goods_stock,
  spec_pic: form.spec_pic,
  goods_spec: form.goods_spec,
  goods_spec_list: isStored ? goods_spec_list.map((row) => ({ ...row, id: row.id ?? 0 })) : goods_spec_list,
  contain_goods_info: contain_goods_id,
  goods_label: form.goods_label,
  buy_notice: form.buy_notice,
  cover_pic: form.cover_pic,
  banner_pic: form.banner_pic,
  detail: form.detail,
})

type Editing = ComponentProps<typeof FormPage>['editing'] & { form: Pick<Offer, 'examine_status' | 'status'> }

interface PageProps {
  editing: Editing
  /** Above 0 that of something which is there. */
  id: Id
  /** Of the button. */
  title: string
  children: ReactNode
}

/** A form for goods or a service, under how it stands. */
export const OfferPage = ({ editing, id, title, children }: PageProps) => (
  <View style={CommonStyles.container}>
    <View>
      <PageGround picture="/LocalECommerce/myShop/shopBg.png" resizeMode="cover" />
      <PageHeader type={1} showLeftBtn navTitle={int(id) > 0 ? '编辑' : '新增'} />
      <Text style={[look.heading, styles.state]}>{stateText(editing, id)}</Text>
    </View>
    <FormPage editing={editing} title={title}>
      {children}
    </FormPage>
  </View>
)

function stateText({ state, form: { examine_status, status } }: Editing, id: Id) {
  if (!(int(id) > 0)) return '待审核'
  if (state !== 'ready') return ''
  if (int(examine_status) === Review.approved) return isOne(status) ? '已上架' : '未上架'
  return int(examine_status) === Review.waiting ? '待审核' : '审核拒绝'
}

interface Class {
  classify_id: Id
  classify_name: string
  children?: Class[]
}

interface ClassProps {
  title: string
  classes: Operation<'type'>
  form: Offer
  change(fields: Partial<Offer>): void
}

/** A class, and one within it. */
export function ClassRow({ title, classes, form, change }: ClassProps) {
  const choose = useOptions(() => classes<Class[]>({ type: 2 }), '分类', { none: '暂无分类' })
  const names = [form.goods_classify_1_name, form.goods_classify_2_name].filter(Boolean)
  const ask = () =>
    choose(async (list) => {
      const indexes = await askClass(list, names)
      if (!indexes) return
      const first = list[int(indexes[0])]
      const second = first.children?.[int(indexes[1])]
      change({
        goods_classify_1_id: first.classify_id,
        goods_classify_1_name: first.classify_name,
        goods_classify_2_id: second?.classify_id ?? '',
        goods_classify_2_name: second?.classify_name ?? '',
      })
    })
  return <PickRow title={title} value={names.join('-')} placeholder="选择分类" onPress={ask} />
}

const askClass = (list: Class[], selected: string[]) =>
  present<(number | '')[] | undefined>(
    (answer) => (
      <ClassifyPicker
        modalVisible
        mode="multline"
        {...{ list, selected }}
        sureSelect={(_, indexes) => answer(indexes)}
        closePicker={() => answer(undefined)}
      />
    ),
    undefined,
  )

const styles = StyleSheet.create({
  state: { minHeight: SH(60), marginBottom: SH(30), paddingHorizontal: SW(30), color: color.white },
})
