import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { AddressForm } from '@/components/addresses/AddressForm'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { regionTextOf, useAddressForm } from '@/components/addresses/useAddressForm'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { checkDigits } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

interface Params {
  id: Id
  /** The `ErrandType` that it is for. */
  type?: Id
  /** For whoever needs the address at once. */
  returnData?(address: UserAddress): void
}

export default function TakeDeliveryAddressAdd({ id, type, returnData }: Params) {
  useShellTitle(int(id) > 0 ? t('addressEdit') : undefined)
  const editing = useAddressForm(
    id,
    {
      by: 'id',
      info: (address) => DeliverOrderApi.getAddressInfo({ ...address, type }),
      add: (address) => DeliverOrderApi.addAddress({ ...address, type }),
      edit: (address) => DeliverOrderApi.editAddrss({ ...address, type }),
    },
    returnData,
  )
  return (
    <AddressForm editing={editing} phone={{ onChangeText: (text) => editing.change({ phone: checkDigits(text) }) }}>
      <RegionRow title="地址：" place={regionTextOf(editing.form)} onRegion={editing.change} />
    </AddressForm>
  )
}
