/*
 * Lists the user's addresses page by page and hands the shared address book its actions: set as
 * default, remove, edit and, in pick mode, choose. Editing opens the add screen with the address's
 * id.
 */
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { AddressBook } from '@/components/addresses/AddressBook'
import { BookMode, type UserAddress } from '@/components/addresses/UserAddress'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'

interface Params {
  /**
   * Passed through `int` before the comparison, so '1' and 1 mean the same mode.
   */
  comeType: Id
  /**
   * Reaches the book only in pick mode; in any other mode `onPick` is undefined, even if this is
   * given.
   */
  callBackFn?(address: UserAddress): void
}

export default function LocalECommerceAddressList({ comeType, callBackFn }: Params) {
  const book = usePagedList((page, limit) => ShopEntryApi.MyAddressList<UserAddress[]>({ page, limit }), [], {
    id: 'address_id',
  })
  return (
    <AddressBook
      book={book}
      setDefault={ShopEntryApi.addDefaultAddress}
      remove={ShopEntryApi.delUserAddress}
      onPick={int(comeType) === BookMode.pick ? callBackFn : undefined}
      onEdit={(id) => NavigationService.navigate('LocalECommerceAddressAdd', { id })}
    />
  )
}
