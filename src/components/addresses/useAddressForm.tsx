import { View } from 'react-native'
import { ShopEntryApi } from '../../api/ShopEntryApi'
import { PageHeader } from '../bars/PageHeader'
import { FormRow } from '../forms/FormRow'
import { Toggle } from '../forms/Toggle'
import type { Region } from '../pickers/RegionPicker'
import { useEditForm } from '../../hooks/useEditForm'
import { CommonStyles } from '../../styles'
import { int, isOne, type Id } from '../../utils/values'
import { AddressPage, regionTextOf } from './AddressForm'
import { IsDefault } from './UserAddress'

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
type AddressDetail = Omit<typeof EMPTY, 'regionText'> & Region

const regionFields = (place: Partial<Region>) => ({
  province_id: place.province_id,
  city_id: place.city_id,
  region_id: place.region_id,
  street_id: place.street_id,
  regionText: regionTextOf(place),
})

export default function AddressForm({ id, returnData }: { id: Id; returnData(): void }) {
  const isEdit = int(id) > 0
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: isEdit ? () => ShopEntryApi.userAddressInfo<AddressDetail>({ address_id: id }) : undefined,
      toForm: ({ linkman, phone, detail, is_default, ...place }) => ({
        linkman,
        phone,
        detail,
        is_default,
        ...regionFields(place),
      }),
      save: ({ regionText: _, ...fields }) =>
        isEdit ? ShopEntryApi.editUserAddress({ ...fields, address_id: id }) : ShopEntryApi.addUserAddress(fields),
      after(_, leave) {
        returnData()
        leave()
      },
    },
    [id],
  )
  const { form, change } = editing

  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle="新增地址" type={2} showLeftBtn />
      <AddressPage
        editing={editing}
        regionTitle="地址："
        phoneKeys="numeric"
        onRegion={(region) => change(regionFields(region))}
      >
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
      </AddressPage>
    </View>
  )
}
