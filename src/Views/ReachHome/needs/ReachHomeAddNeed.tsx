/*
 * Collects a need in one form and publishes it. Pickers on other screens and in sheets write their
 * results back through change, the rules are the form's checks, and save turns the fields into the
 * server's names. A published need leads to its order's page, while a doubtful answer asks the
 * user about unpaid orders.
 */
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { DeliverApi } from '@/api/DeliverApi'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { useChosenAddress } from '@/components/addresses/useChosenAddress'
import { BookMode, type UserAddress } from '@/components/addresses/UserAddress'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormFieldTitle } from '@/components/forms/FormFieldTitle'
import { LongFormPage } from '@/components/forms/FormPage'
import { NumberRow } from '@/components/forms/NumberRow'
import { PickRow } from '@/components/forms/PickRow'
import { askUnpaid, isDoubtful } from '@/components/orders/askUnpaid'
import { askOption, askSlot } from '@/components/pickers/ask'
import { dayOf } from '@/components/pickers/daySlots'
import { useOptions } from '@/components/pickers/useOptions'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { SH, toDate } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { ServiceCategory } from '../categories/useServiceCategories'

/**
 * The starting values also fix the types of the fields. sex starts as undefined and not as 0,
 * because 0 is a real choice.
 */
const empty = {
  firstClassify: undefined as ServiceCategory | undefined,
  secondClassify: undefined as ServiceCategory | undefined,
  /** As the picker names it, 2026年5月7日星期四. */
  date: '',
  time: '',
  address: undefined as UserAddress | undefined,
  need_price: '',
  sex: undefined as number | undefined,
  need_content: '',
  images: [] as string[],
}

/**
 * The place is the value sent to the server: 0 for 不限, 1 for 男, 2 for 女. Reordering the names
 * would change what is published.
 */
const SEXES = ['不限', '男', '女']
const WITHOUT_ANY_TIME = 2
/**
 * The type of the order list that is opened when a doubtful answer points to unpaid orders.
 */
const UNPAID = 1

/**
 * Stands outside the component so that it is the same function on each render.
 */
const slots = () => DeliverApi.getReceivingGoodsTimeList<{ set_name: string }[]>()

/** Says what is to be done at home, when, and for how much. Then shops bid for it. */
export default function ReachHomeAddNeed() {
  const { replace } = useScreen()
  const act = useAction()
  useLoad(() => CommonApi.userInfo({}), []) // leads guests to the login before they write
  const withSlots = useOptions(slots, '时间')

  // The rules and save read address, which is declared further down because it depends on this
  // form. That works as long as they run after the render has passed that line, so they must not
  // be called while the hook itself runs.
  const editing = useEditForm({
    empty,
    rules: [
      [({ secondClassify }) => secondClassify, '请选择服务类型'],
      [({ date, time }) => date && time, '请选择预约时间'],
      [() => address, '请选择预约地址'],
      [({ need_price }) => need_price, '请输入赏金金额'],
      [({ sex }) => sex !== undefined, '请选择性别'],
      [({ need_content }) => need_content, '请输入具体需求'],
      [({ images }) => images.length, '请上传需求图片'],
    ],
    // The day goes out as need_time_start and the slot as need_time_end. The pictures become one
    // string: ['a', 'b'] is sent as 'a,b'.
    async save({ firstClassify, secondClassify, date, time, need_price, sex, need_content, images }) {
      const answer = await FamilyClassifyApi.publish<{ order_id?: Id } | null>({
        need_content,
        need_price,
        sex,
        cover_pic: images.join(),
        need_time_start: dayOf(date),
        need_time_end: time,
        need_address: address?.address_id,
        goods_classify_1_id: firstClassify?.id,
        goods_classify_2_id: secondClassify?.id,
      })
      // A plain answer goes back to the form. A doubtful one returns nothing, so there is no order
      // id to go on with, and the list of unpaid orders opens only if the user agrees.
      if (!isDoubtful(answer)) return answer
      if (await askUnpaid()) NavigationService.push('ReachHomeServiceOrder', { type: UNPAID })
    },
    // Replaces the form, so that going back from the order does not return to a need that is
    // already published.
    after: ({ data }) => replace('ReachHomeNeedOrderDetail', { order_id: data!.order_id! }),
  })
  const { form, change, typed, pictures } = editing
  // The rule, the row and save all use this value and not form.address, so the address that is
  // shown is the one that is checked and sent.
  const address = useChosenAddress(form.address, ShopEntryApi.userAddressInfo_new)

  const pickCategory = () =>
    NavigationService.navigate('ReachHomeClassifyList', {
      firstClassify: form.firstClassify ?? {},
      secondClassify: form.secondClassify ?? {},
      // Each callback changes its own field, so the class and its subclass arrive in two steps.
      // The rule asks for the second one, and the row stays blank until both are there.
      backFirstClassify: (firstClassify) => change({ firstClassify }),
      backSecondClassify: (secondClassify) => change({ secondClassify }),
    })
  const pickTime = () =>
    withSlots(async (offered) => {
      const timeList = offered.map(({ set_name }) => set_name)
      // The picker starts from the slot chosen before. Until there is one, from stays undefined,
      // so that no date is made from empty fields.
      const from = form.time ? toDate(`${dayOf(form.date)} ${form.time}`) : undefined
      const chosen = await askSlot({ timeList, dayType: WITHOUT_ANY_TIME, isShowCurrentHour: true, from })
      // Without a choice the earlier day and slot stay. Both are set together, so they belong to
      // the same pick.
      if (chosen) change({ date: chosen.day, time: chosen.slot })
    })
  const pickAddress = () =>
    NavigationService.navigate('ReachHomeAddressList', {
      type: 1,
      comeType: BookMode.pick,
      callBackFn: (picked) => change({ address: picked }),
    })
  const pickSex = () =>
    act(async () => {
      // Before a choice the sheet is given 不限 as its present option, while the row on the page
      // stays blank, since SEXES[-1] is undefined.
      const sex = await askOption('选择', SEXES, SEXES[form.sex ?? 0])
      // Compares with undefined because 不限 is 0, which a plain truth test would drop.
      if (sex !== undefined) change({ sex })
    })

  return (
    <LongFormPage editing={editing} title="确定">
      <PickRow title="*服务类型" value={namesOf(form.firstClassify, form.secondClassify)} onPress={pickCategory} />
      <PickRow title="*预约时间" value={form.time && `${form.date}\n${form.time}`} onPress={pickTime} />
      <PickRow title="*预约地址" value={address?.address_info} onPress={pickAddress} />
      <NumberRow title="*赏金金额" placeholder="请输入本单金额(市场价约 ¥20)" {...typed('need_price')} />
      <PickRow title="*性别要求" value={SEXES[form.sex ?? -1]} onPress={pickSex} />
      <FormFieldTitle title="*需求描述" />
      <CountedTextArea title="请输入具体描述" maxLength={500} {...typed('need_content')} />
      <View style={styles.pictures}>
        <MultiImageUploader {...pictures('images')} />
      </View>
    </LongFormPage>
  )
}

/**
 * Gives undefined unless both levels are chosen. 'A' and 'B' are shown as A/B.
 */
const namesOf = (first?: ServiceCategory, second?: ServiceCategory) =>
  first && second && `${first.classify_name}/${second.classify_name}`

const styles = StyleSheet.create({
  pictures: { paddingTop: SH(24) },
})
