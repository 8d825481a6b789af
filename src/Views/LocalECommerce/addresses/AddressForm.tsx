/*
 * Shows one form that adds an address or, when `id` is above 0, edits an existing one.
 * `useEditForm` holds the state: it starts from `EMPTY`, takes in the loaded address when editing,
 * and sends the fields through `save`. Text fields bind to that state with `typed`, while the
 * region picker and the default toggle write to it with `change`. After a save, `returnData` runs
 * before the screen leaves.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { PageHeader } from '../../../components/bars/PageHeader'
import { Page } from '../../../components/basics/Page'
import { Paragraph } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { FormRow } from '../../../components/forms/FormRow'
import { RowButton } from '../../../components/forms/RowButton'
import { TextAreaField } from '../../../components/forms/TextAreaField'
import { TextField } from '../../../components/forms/TextField'
import { Toggle } from '../../../components/forms/Toggle'
import { Icon } from '../../../components/media/Picture'
import { RegionPicker, type Region } from '../../../components/pickers/RegionPicker'
import { useEditForm } from '../../../hooks/useEditForm'
import { color, CommonStyles, look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../../utils/values'
import { IsDefault } from './UserAddress'

/**
 * A new address starts out marked as the default one. `regionText` is for display only: `save`
 * takes it out, and the four ids stand for the region in the request.
 */
const EMPTY = {
  linkman: '',
  phone: '',
  province_id: '' as Id,
  city_id: '' as Id,
  region_id: '' as Id,
  street_id: '' as Id,
  detail: '',
  is_default: IsDefault.yes as Id,
  regionText: '',
}
/**
 * The loaded address brings the region's names one by one and no `regionText`, so `toForm` has to
 * build that text.
 */
type AddressDetail = Omit<typeof EMPTY, 'regionText'> & Region

/**
 * Both the loaded address and the picker's choice pass through here, so the ids and the text shown
 * for them change together. `join` turns an undefined name into nothing: A, B, undefined and D
 * give "ABD".
 */
const regionFields = (place: Partial<Region>) => ({
  province_id: place.province_id,
  city_id: place.city_id,
  region_id: place.region_id,
  street_id: place.street_id,
  regionText: [place.province_name, place.city_name, place.region_name, place.street_name].join(''),
})

export default function AddressForm({ id, returnData }: { id: Id; returnData(): void }) {
  const isEdit = int(id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isEdit ? () => ShopEntryApi.userAddressInfo<AddressDetail>({ address_id: id }) : undefined,
      // `place` collects whatever the four named fields leave over. `regionFields` then picks its
      // own fields from it, so anything else in the answer stays out of the form and out of the
      // next save.
      toForm: ({ linkman, phone, detail, is_default, ...place }) => ({
        linkman,
        phone,
        detail,
        is_default,
        ...regionFields(place),
      }),
      // The `_` only drops `regionText` from what is sent. An edit adds `address_id` after the
      // spread, so the id from the props is the one that counts.
      save: ({ regionText: _, ...fields }) =>
        isEdit ? ShopEntryApi.editUserAddress({ ...fields, address_id: id }) : ShopEntryApi.addUserAddress(fields),
      after(_, leave) {
        returnData()
        leave()
      },
    },
    [id],
  )
  const { form, typed, change } = editing
  const [isPicking, setIsPicking] = useState(false)

  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle="新增地址" type={2} showLeftBtn />
      <Page {...editing} skeleton={Paragraph(60, 80, 100)} style={styles.page}>
        <FormRow title="姓名：">
          <TextField placeholder="请填写姓名" {...typed('linkman')} />
        </FormRow>
        <FormRow title="电话：">
          <TextField placeholder="请填写电话" keyboardType="numeric" {...typed('phone')} />
        </FormRow>
        <FormRow title="地址：" right={<Icon picture="/moxBenefits/enterprise/gayIcon.png" width={16} height={26} />}>
          <RowButton style={styles.region} onPress={() => setIsPicking(true)}>
            <Text style={[look.body, !form.regionText && styles.unchosen]}>{form.regionText || '请选择省市县区'}</Text>
          </RowButton>
        </FormRow>
        <Text style={[look.body, styles.label]}>详细地址：</Text>
        <View style={styles.detail}>
          <TextAreaField title="请输入详细地址" {...typed('detail')} />
        </View>
        <FormRow
          title="设为默认地址："
          right={
            <Toggle
              label="设为默认地址"
              value={isOne(form.is_default)}
              onChange={(on) => change({ is_default: on ? IsDefault.yes : IsDefault.no })}
            />
          }
        />
        <View style={styles.save}>
          <GuardedButton title="保存" uploadTo={editing.submit} />
        </View>
      </Page>
      <RegionPicker
        isAll={2}
        modalVisible={isPicking}
        closePicker={() => setIsPicking(false)}
        handleSure={(region) => {
          // Hands over the region's fields alone, ids and text in one call, and then closes the
          // picker. Closing it without a choice leaves the form as it was.
          change(regionFields(region))
          setIsPicking(false)
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  region: { flex: 1 },
  unchosen: { color: color.textGrayColorTwo },
  label: { marginVertical: SH(24) },
  detail: {
    height: SH(200),
    marginBottom: SH(12),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  save: { marginVertical: SH(80) },
})
