import { View } from 'react-native'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { AddressForm } from '@/components/addresses/AddressForm'
import { regionTextOf, useAddressForm } from '@/components/addresses/useAddressForm'
import { PageHeader } from '@/components/bars/PageHeader'
import { MapRow } from '@/components/pickers/PlaceRows'
import { CommonStyles } from '@/styles'
import type { Id } from '@/utils/values'

const { userAddressInfo_new: info, addUserAddress_new: add, editUserAddress_new: edit } = ShopEntryApi

export default function ReachHomeAddressAdd({ id }: { id: Id }) {
  const editing = useAddressForm(id, { by: 'name', info, add, edit })
  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle="新增地址" type={2} showLeftBtn />
      <AddressForm editing={editing}>
        <MapRow title="收货地址：" place={regionTextOf(editing.form)} onPlace={editing.change} />
      </AddressForm>
    </View>
  )
}
