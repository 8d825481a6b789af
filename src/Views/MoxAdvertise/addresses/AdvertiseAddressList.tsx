import { RecruitmentApi } from '@/api/RecruitmentApi'
import { AddressBook } from '@/components/addresses/AddressBook'
import { BookMode, type UserAddress } from '@/components/addresses/UserAddress'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'

interface Params {
  /** A `BookMode`. */
  comeType?: Id
  callBackFn?(address: UserAddress): void
}

/** Where an employer receives people. Whoever is here to pick an address goes back with it. */
export default function AdvertiseAddressList({ comeType, callBackFn }: Params) {
  const book = usePagedList((page, limit) => RecruitmentApi.auditionAddressList<UserAddress[]>({ page, limit }), [], {
    id: 'address_id',
  })
  return (
    <AddressBook
      book={book}
      kind="面试地址"
      setDefault={RecruitmentApi.addDefaultAddress}
      remove={RecruitmentApi.auditionAddressDel}
      onPick={int(comeType) === BookMode.pick ? callBackFn : undefined}
      onEdit={(id) => NavigationService.navigate('AdvertiseAddressAdd', { id })}
    />
  )
}
