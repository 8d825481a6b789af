/*
 * Adds or edits an address by joining the shared address form to the shop entry API.
 * `useAddressForm` gets the three calls and the id, and its result drives both the form and the
 * region row, which reports a chosen region straight to `editing.change`.
 */
import { View } from 'react-native'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { AddressForm } from '@/components/addresses/AddressForm'
import { regionTextOf, useAddressForm } from '@/components/addresses/useAddressForm'
import { PageHeader } from '@/components/bars/PageHeader'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { CommonStyles } from '@/styles'
import type { Id } from '@/utils/values'

/**
 * Taken off `ShopEntryApi`, these functions no longer have it as their `this`.
 */
const { userAddressInfo: info, addUserAddress: add, editUserAddress: edit } = ShopEntryApi

export default function LocalECommerceAddressAdd({ id }: { id: Id }) {
  const editing = useAddressForm(id, { by: 'id', info, add, edit })
  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle="新增地址" type={2} showLeftBtn />
      <AddressForm editing={editing}>
        <RegionRow title="地址：" place={regionTextOf(editing.form)} onRegion={editing.change} />
      </AddressForm>
    </View>
  )
}
