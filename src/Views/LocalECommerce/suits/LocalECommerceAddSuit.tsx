/*
 * Holds the form with which a shop composes a suit: its name, prices, stock, purchase limit, way
 * of delivery and the goods inside it. `useEditForm` keeps everything in one form, loaded from the
 * server for a stored suit and started from `EMPTY` for a new one. Goods come from a separate
 * selection screen, which hands them back through a callback. On saving, the list of goods is
 * reduced to ids and counts and sent along with the other fields.
 */
import { StyleSheet, View } from 'react-native'
import { SuitApi } from '@/api/SuitApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Cut, Line } from '@/components/cards/listing'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { LongFormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { NumberRow } from '@/components/forms/NumberRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { DaysRow } from '@/components/pickers/DaysRow'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { Distribution, PickerScene, StoreUse, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isSame, listOf, type Id } from '@/utils/values'
import { NEW } from '../components/shopKinds'
import { EMPTY_WAY, WayRows } from '../components/WayRows'
import { askCount } from './askCount'

/** Goods of a suit, or one specification of them. */
interface SuitGoods {
  goods_id: Id
  /** That of the specification. */
  id?: Id
  goods_name: string
  spec_name?: string
  goods_price?: Id
  /**
   * Also the count that goods start with when they are added to the suit.
   */
  goods_stock?: Id
  /** How many of it one suit holds. */
  goods_num?: Id
}

/**
 * The starting values of a new suit, and through `typeof` the type of what is loaded for a stored
 * one.
 */
const EMPTY = {
  ...EMPTY_WAY,
  suit_name: '',
  supply_price: '',
  goods_price: '',
  goods_stock: '',
  limit_buy_num: '',
  /** `Way.delivered` or `Way.atStore`. */
  goods_type: Way.delivered as Id,
  /** Comes and goes with the suit. */
  desc: '',
  goods_list: [] as SuitGoods[],
}

/** A shop puts together what it sells as one, or changes it. */
export default function LocalECommerceAddSuit({ id = NEW }: { id?: Id }) {
  // An id above 0 means a suit that the server knows. This one flag settles whether anything is
  // loaded, which call saves, and the title, so `NEW` must never come out above 0.
  const isStored = int(id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isStored ? () => SuitApi.getEditSuitInfo<typeof EMPTY>({ suit_id: id }) : undefined,
      // `listOf` sees to it that the form holds a list, which the rows and the saving both map
      // over.
      toForm: ({ goods_list, ...told }) => ({ ...told, goods_list: listOf(goods_list) }),
      // `freight_name` is taken out here so that it isn't sent. The goods go under another name
      // and with three fields each: `{ goods_id: 5, id: 12, goods_num: '2' }` becomes `{ goods_id:
      // 5, goods_num: '2', goods_spec_id: 12 }`.
      save({ goods_list, freight_name, ...form }) {
        const suit = {
          ...form,
          suit_goods_list: goods_list.map((goods) => ({
            goods_id: goods.goods_id,
            goods_num: goods.goods_num,
            goods_spec_id: goods.id,
          })),
        }
        // A new suit names the suit list as the place to see it, with `isNew`, which makes that
        // screen begin at the tab of suits in review.
        return isStored
          ? SuitApi.editGoodsSuit({ ...suit, suit_id: id })
          : orSeePosted(SuitApi.addGoodsSuit(suit), 'LocalECommerceSuitManagement', { isNew: true })
      },
    },
    [id],
  )
  const { form, change, typed, choice } = editing
  const { goods_type, deliver_plan, verify_goods_type } = form
  // `isSame` rather than `===`, as an `Id` from the server may be a string where `Way` has a
  // number. The flag picks the rows shown below and the filter passed to the goods selection.
  const isDelivered = isSame(goods_type, Way.delivered)

  // Works from the list that the form holds when the change is made, not from the one last drawn.
  // This matters for `returnData`, which is called later, from another screen.
  const changeGoods = (to: (list: SuitGoods[]) => SuitGoods[]) =>
    change(({ goods_list }) => ({ goods_list: to(goods_list) }))
  // The selection gets the goods type along with the one setting that goes with it: the delivery
  // plan, or the kind of use at the store.
  const addGoods = () =>
    NavigationService.navigate('LocalECommerceSelectGoods', {
      scene: PickerScene.suit,
      goods_type,
      ...(isDelivered ? { deliver_plan } : { verify_goods_type }),
      // Chosen goods are added behind those already there, each with its whole stock as the count:
      // a stock of 30 enters as 30 until it is edited. Nothing here merges equal goods, so the
      // rows below are removed and changed by position rather than by id.
      returnData: (chosen: SuitGoods[]) =>
        changeGoods((list) => [...list, ...chosen.map((goods) => ({ ...goods, goods_num: goods.goods_stock }))]),
    })

  return (
    <>
      <PageHeader type={2} showLeftBtn navTitle={isStored ? '编辑套装' : '添加套装'} />
      <LongFormPage editing={editing}>
        <TextRow title="套装名称：" {...typed('suit_name')} />
        <NumberRow title="供货价：" placeholder="平台结算价" {...typed('supply_price')} />
        <NumberRow title="售出价：" placeholder="平台销售价" {...typed('goods_price')} />
        <TextRow title="库存：" placeholder="不能高于库存数量" inputMode="numeric" {...typed('goods_stock')} />
        <TextRow title="限购：" placeholder="0为不限购" inputMode="numeric" {...typed('limit_buy_num')} />
        <FormRow title="商品类型：">
          <Radios>
            <Radio label="配送商品" {...choice('goods_type', Way.delivered, { deliver_plan: Distribution.express })} />
            <Radio label="核销商品" {...choice('goods_type', Way.atStore, { verify_goods_type: StoreUse.used })} />
          </Radios>
        </FormRow>
        <WayRows title="送货方案：" isDelivered={isDelivered} editing={editing} />
        {!isDelivered && (
          <DaysRow
            title="使用期限："
            heading="使用时间"
            days={[form.use_start_time, form.use_end_time]}
            onChoose={(use_start_time, use_end_time) => change({ use_start_time, use_end_time })}
          />
        )}
        <FormRow title="选择商品：" right={<RowLink onPress={addGoods}>添加商品</RowLink>} />
        {form.goods_list.map((goods, at) => (
          <GoodsRow
            key={at}
            goods={goods}
            remove={() => changeGoods((list) => list.filter((_, i) => i !== at))}
            setCount={(goods_num) =>
              changeGoods((list) => list.map((one, i) => (i === at ? { ...one, goods_num } : one)))
            }
          />
        ))}
      </LongFormPage>
    </>
  )
}

interface RowProps {
  goods: SuitGoods
  remove(): void
  setCount(count: string): void
}

/**
 * Shows one entry of the suit. It keeps no state of its own: removing and counting go back to the
 * form through the two callbacks.
 */
function GoodsRow({ goods, remove, setCount }: RowProps) {
  const act = useAction()
  const edit = () =>
    act(async () => {
      const count = await askCount(goods.goods_num)
      // An empty or missing answer leaves the count as it was.
      if (count) setCount(count)
    })
  return (
    <View style={styles.goods}>
      <PictureButton
        label={`移除${goods.goods_name}`}
        picture="/LocalECommerce/myShop/dele.png"
        width={32}
        onPress={remove}
      />
      <View style={styles.facts}>
        <Text style={look.body}>{goods.goods_name}</Text>
        <Line style={styles.figures}>
          {!!goods.spec_name && <Cut style={look.hint}>{goods.spec_name}</Cut>}
          <Text style={look.hint}>¥{goods.goods_price}</Text>
          <Text style={look.secondary}>数量：{goods.goods_num}</Text>
        </Line>
      </View>
      <RowLink onPress={edit}>编辑</RowLink>
    </View>
  )
}

const styles = StyleSheet.create({
  goods: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    paddingVertical: SW(20),
  },
  facts: { flex: 1, gap: SW(8) },
  figures: { flexWrap: 'wrap', columnGap: SW(24) },
})
