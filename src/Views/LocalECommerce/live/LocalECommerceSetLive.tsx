/*
 * Gives a shop the form for a live show. An id above 0 loads that show and saves it with
 * editShopLive; otherwise the form starts from EMPTY and is posted with addShopLive. useEditForm
 * holds the values, the rules and the saving, while the rows change them through typed, pictures
 * and change. Goods are picked on another screen, come back through returnData, and are sent in
 * the order in which they are listed.
 */
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { ShopManageApi } from '@/api/ShopManageApi'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { OutlinedPill } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { LongFormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { TextRow } from '@/components/forms/TextRow'
import { askTimeSoon } from '@/components/pickers/ask'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { PickerScene } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { NEW } from '../components/shopKinds'

/**
 * Only the goods_id is sent when the show is saved; name, price and stock are there for the row on
 * the screen.
 */
interface PlannedGoods {
  goods_id: Id
  goods_name: string
  goods_price?: Id
  goods_stock?: Id
}

/**
 * Its type also describes the record that is loaded for editing. Apart from covers and goods_list,
 * the fields go out under these same names, so a field added here is sent too.
 */
const EMPTY = {
  live_title: '',
  start_day: '',
  start_time: '',
  end_day: '',
  end_time: '',
  /** The cover, or nothing. */
  covers: [] as string[],
  goods_list: [] as PlannedGoods[],
}

/** Of a time as it is chosen here, "2026-1-9  08:30": the parts of such texts differ in length. */
function timeOf(text: string) {
  // Takes the runs of digits, whatever stands between them: "2026-1-9  08:30" gives 2026, 1, 9, 8
  // and 30. Date counts months from 0, hence month - 1, which makes January 0. An empty text has
  // no digits and gives an invalid Date.
  const [year, month, day, hour, minute] = (text.match(/\d+/g) ?? []).map(Number)
  return new Date(year, month - 1, day, hour, minute)
}

/** A shop plans a live show, or changes one that hasn't begun. */
export default function LocalECommerceSetLive({ id = NEW }: { id?: Id }) {
  // Decides three things together: whether a record is loaded, which call saves it, and whether
  // the times can still be chosen.
  const isPlanned = int(id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isPlanned
        ? () => ShopManageApi.getLiveDetailInfo<typeof EMPTY & { cover_pic?: string }>({ live_id: id })
        : undefined,
      // The server knows a single cover_pic, the uploader a list. No cover becomes an empty list,
      // which the rule on covers.length then catches; save turns the list back with covers[0].
      toForm: ({ cover_pic, goods_list, ...told }) => ({
        ...told,
        covers: cover_pic ? [cover_pic] : [],
        goods_list: listOf(goods_list),
      }),
      rules: [
        [({ live_title }) => live_title, '请输入直播名称！'],
        [({ start_time }) => start_time, '请选择开始时间！'],
        [({ end_time }) => end_time, '请选择结束时间！'],
        [({ covers }) => covers.length, '请上传直播封面！'],
        [
          ({ start_time, end_time }) => isPlanned || timeOf(start_time) <= timeOf(end_time),
          '直播结束时间不能大于开始时间！',
        ],
      ],
      // A code of 200 isn't enough: the show is saved only if error is 0 as well. An answer with
      // another code is returned for useEditForm to handle, while a 200 with another error is told
      // right here and nothing is returned.
      async save({ covers, goods_list, ...form }) {
        const live = { ...form, cover_pic: covers[0], live_goods_list: goods_list.map(({ goods_id }) => goods_id) }
        const answer = await (isPlanned
          ? ShopManageApi.editShopLive<Saved>({ ...live, live_id: id })
          : orSeePosted(ShopManageApi.addShopLive<Saved>(live), 'LocalECommerceLiveManagement'))
        if (answer?.code !== 200 || int(answer.data?.error) === 0) return answer
        tellFailure(answer)
      },
      after(_, leave) {
        toast('创建成功！')
        leave()
      },
    },
    [id],
  )
  const { form, change, typed, pictures } = editing
  const act = useAction()

  const choose = (which: 'start' | 'end') =>
    act(async () => {
      // The picker opens at the time already chosen in this row. An end not chosen yet begins at
      // the start time, so the anchor needn't look for the same day again.
      const time = await askTimeSoon(timeOf(form[`${which}_time`] || form.start_time))
      // The day field and the time field get the same full text. If the picker gives nothing back,
      // the old values stay.
      if (time) change({ [`${which}_day`]: time, [`${which}_time`]: time })
    })
  // Works on the list as it is at the moment of the change, not as it was at rendering. This
  // matters for returnData, which is called after the user has been on another screen.
  const changeGoods = (to: (list: PlannedGoods[]) => PlannedGoods[]) =>
    change(({ goods_list }) => ({ goods_list: to(goods_list) }))
  // The chosen goods are added at the end without a look at those already listed. The same goods
  // can therefore stand there twice, which is why rows are keyed and removed by place and not by
  // goods_id.
  const addGoods = () =>
    NavigationService.navigate('LocalECommerceSelectGoods', {
      scene: PickerScene.live,
      isMultiple: true,
      returnData: (chosen: PlannedGoods[]) => changeGoods((list) => [...list, ...chosen]),
    })
  /** Changes places with the next one. */
  const lower = (at: number) =>
    changeGoods((list) => [...list.slice(0, at), list[at + 1], list[at], ...list.slice(at + 2)])

  // A planned show keeps its times: the row then has no link for choosing, and the rule comparing
  // start and end lets it pass.
  const timeRow = (title: string, which: 'start' | 'end') => (
    <FormRow title={title} right={!isPlanned && <RowLink onPress={() => choose(which)}>选择时间</RowLink>}>
      <Text style={[look.body, !form[`${which}_time`] && styles.missing]}>{form[`${which}_time`] || '必填'}</Text>
    </FormRow>
  )

  // Moving up is lowering the row before: in [a, b, c] a press on 上移 at c calls lower(1) and gives
  // [a, c, b]. The first row has no 上移 and the last no 下移, so lower always finds a next one.
  return (
    <LongFormPage editing={editing} title="提交">
      <TextRow title="直播标题：" placeholder="必填" {...typed('live_title')} />
      {timeRow('开始时间：', 'start')}
      {timeRow('结束时间：', 'end')}
      <FormPart title="直播封面（图片比例：330*460）">
        <MultiImageUploader maxLength={1} numShow={false} {...pictures('covers')} />
      </FormPart>
      <FormRow title="参与商品：" right={<RowLink onPress={addGoods}>选择商品</RowLink>} />
      {form.goods_list.map((goods, at) => (
        <View key={at} style={styles.goods}>
          <Line>
            <Cut style={look.cardTitle}>{goods.goods_name}</Cut>
            <Gap />
            <PictureButton
              label={`移除${goods.goods_name}`}
              picture="/MoxCarpool/close.png"
              width={32}
              onPress={() => changeGoods((list) => list.filter((_, i) => i !== at))}
            />
          </Line>
          <Line>
            <Text style={look.secondary}>￥{goods.goods_price}</Text>
            <Text style={look.secondary}>库存：{goods.goods_stock}</Text>
            <Gap />
            {at > 0 && <OutlinedPill title="上移" onPress={() => lower(at - 1)} />}
            {at < form.goods_list.length - 1 && <OutlinedPill title="下移" onPress={() => lower(at)} />}
          </Line>
        </View>
      ))}
    </LongFormPage>
  )
}

interface Saved {
  /** 0: it is saved. */
  error: Id
}

/**
 * The shared border style is flattened first because the spread needs a plain object.
 */
const styles = StyleSheet.create({
  missing: { color: color.textGrayColorTwo },
  goods: { ...StyleSheet.flatten(CommonStyles.borderLine_1px), gap: SW(12), paddingVertical: SH(20) },
})
