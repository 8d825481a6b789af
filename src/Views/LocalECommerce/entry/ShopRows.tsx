import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { Text } from '../../../components/basics/Text'
import { FormRow } from '../../../components/forms/FormRow'
import { PickRow } from '../../../components/forms/PickRow'
import { RowLink } from '../../../components/forms/RowButton'
import { askOption } from '../../../components/pickers/ask'
import { useOptionRows } from '../../../components/pickers/useOptions'
import { useAction } from '../../../hooks/useAction'
import { toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { look } from '../../../styles'
import { SH } from '../../../utils/ScreenUtils'
import { isSame, type Id } from '../../../utils/values'
import { ShopClassifyPicker } from '../components/classPickers'
import type { Form } from './application'
import { spansOf, spanText, type BusinessHours } from './hours'

interface Editing {
  form: Form
  change(fields: Partial<Form>): void
}

export function ClassRow({ form, change }: Editing) {
  const [isPicking, setIsPicking] = useState(false)
  const close = () => setIsPicking(false)
  return (
    <>
      <PickRow
        title="店铺分类："
        value={[form.shop_classify_1_name, form.shop_classify_2_name].join(' ').trim()}
        placeholder="选择分类"
        onPress={() => setIsPicking(true)}
      />
      {isPicking && (
        <ShopClassifyPicker
          closeModal={close}
          handleSure={(shop_classify_1, shop_classify_2, shop_classify_1_name, shop_classify_2_name) => {
            change({ shop_classify_1, shop_classify_2, shop_classify_1_name, shop_classify_2_name })
            close()
          }}
        />
      )}
    </>
  )
}

interface ShopType {
  shop_type: Id
  classify_name: string
}

/** Each kind of entry has types of its own. Only their list knows what the chosen one is called. */
export function TypeRow({ form, change }: Editing) {
  const types = useOptionRows(() => ShopClassifyApi.shopTypeList<ShopType[]>({ type: form.entry_type }))
  const act = useAction()
  const chosen = types.data.find(({ shop_type }) => isSame(shop_type, form.shop_type))?.classify_name
  const ask = () =>
    act(async () => {
      if (!types.data.length) {
        types.reload()
        return toast('店铺类型选择列表为空~')
      }
      const names = types.data.map(({ classify_name }) => classify_name)
      const at = await askOption('选择类型', names, chosen)
      if (at !== undefined) change({ shop_type: types.data[at].shop_type })
    })
  const isEmpty = types.state !== 'loading' && !types.data.length
  return <PickRow title="店铺类型：" value={chosen} placeholder={isEmpty ? '未设置' : '请选择'} onPress={ask} />
}

interface HoursProps {
  form: BusinessHours
  change(hours: BusinessHours): void
}

/** When the shop is open, which has a page of its own. */
export function HoursRow({ form, change }: HoursProps) {
  const { business_time_type, business_date, am_business_time, pm_business_time, day_business_time } = form
  const hours = { business_time_type, business_date, am_business_time, pm_business_time, day_business_time }
  const open = () => NavigationService.navigate('BankingHours', { ...hours, refreshData: change })
  return (
    <FormRow title="营业时间：" right={<RowLink onPress={open}>选择时间</RowLink>}>
      <View style={styles.hours}>
        {spansOf(form).map(
          ({ field, title }) =>
            form[field].length > 0 && (
              <Text key={field} style={look.body}>
                {title}：{spanText(form[field])}
              </Text>
            ),
        )}
      </View>
    </FormRow>
  )
}

const styles = StyleSheet.create({ hours: { gap: SH(8) } })
