import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { AddressBook } from '@/components/addresses/AddressBook'
import { BookMode, IsDefault, type UserAddress } from '@/components/addresses/UserAddress'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { int, isOne, type Id } from '@/utils/values'

const { getMyAddressList_new, addDefaultAddress_new, delUserAddress_new } = FamilyEntryApi

interface Params {
  comeType?: Id
  callBackFn?(address: UserAddress): void
  /** Once told two books apart. There is one now. */
  type?: Id
}

/** Where the user has services done. Whoever is here to pick an address goes back with it. */
export default function ReachHomeAddressList({ comeType, callBackFn }: Params) {
  const book = usePagedList((page, limit) => getMyAddressList_new<UserAddress[]>({ page, limit }), [], {
    id: 'address_id',
  })

  /** After the default the next one takes its place. */
  async function remove({ address_id }: { address_id: Id }) {
    const gone = book.groupList.find((row) => row.address_id === address_id)
    const next = book.groupList.find((row) => row !== gone)
    const answer = await delUserAddress_new({ address_id })
    if (answer.code === 200 && isOne(gone?.is_default) && next) {
      const { code } = await addDefaultAddress_new({ address_id: next.address_id })
      if (code === 200) book.patchRow(next, { is_default: IsDefault.yes })
    }
    return answer
  }

  return (
    <AddressBook
      book={book}
      kind="收货地址"
      setDefault={addDefaultAddress_new}
      remove={remove}
      onPick={int(comeType) === BookMode.pick ? callBackFn : undefined}
      onEdit={(id) => NavigationService.navigate('ReachHomeAddressAdd', { id })}
    />
  )
}
