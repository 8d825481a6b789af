import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { AddressBook } from '@/components/addresses/AddressBook'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

interface Params {
  /** The `ErrandType` that an address is chosen for. */
  type?: Id
  callBackFn?(address: UserAddress): void
}

export default function TakeDeliveryAddressList({ type, callBackFn }: Params) {
  const book = usePagedList(
    (page, limit) => DeliverOrderApi.getAddressList<UserAddress[]>({ page, limit, type }),
    [type],
    { id: 'address_id' },
  )
  return (
    <AddressBook
      book={book}
      setDefault={DeliverOrderApi.setDefaultAddress}
      remove={DeliverOrderApi.delAddress}
      onPick={callBackFn}
      onEdit={(id) => NavigationService.navigate('TakeDeliveryAddressAdd', { id, type })}
    />
  )
}
