// Where a buyer's goods are delivered, and whom errands go from and to.
import { DeliverOrderApi } from '../../src/api/DeliverOrderApi'
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import type { Operation } from '../../src/api/client/operation'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import {
  addressBookOf,
  addresses,
  addressRecord,
  areaById,
  areaFields,
  newAddressId,
  type Address,
  type AddressLine,
} from '../records/addresses'
import { byId } from '../region'
import type { User } from '../region/users'

const rowOf = (address: Address) => ({ ...addressRecord(address), is_default: address.isDefault ? 1 : 2 })

function read(form: Record<string, string | undefined>) {
  const [linkman, phone, detail] = [form.linkman, form.phone, form.detail].map((text = '') => text.trim())
  const area = areaById(form)
  if (!linkman) throw new Refusal(2000, '请填写姓名')
  if (!/^1\d{10}$/.test(phone)) throw new Refusal(2000, '请填写正确的手机号')
  if (area.at(-1)?.within.length !== 0) throw new Refusal(2000, '请选择省市县区')
  if (!detail) throw new Refusal(2000, '请输入详细地址')
  return { linkman, phone, area, detail, isDefault: Number(form.is_default) === 1 }
}

type Content = 'linkman' | 'phone' | 'province_id' | 'city_id' | 'region_id' | 'street_id' | 'detail' | 'is_default'

interface Calls {
  list: Operation<'page' | 'limit'>
  info: Operation<'address_id'>
  add: Operation<Content>
  edit: Operation<Content | 'address_id'>
  setDefault: Operation<'address_id'>
  remove: Operation<'address_id'>
}

function serveAddressBook(line: AddressLine, { list, info, add, edit, setDefault, remove }: Calls) {
  const find = (user: User, id: string) => byId(addressBookOf(user, line), id)

  function makeDefault(user: User, chosen: Address) {
    for (const address of addressBookOf(user, line)) address.isDefault = address === chosen
  }

  function keep(user: User, address: Address) {
    addresses[line].add(address)
    if (address.isDefault) makeDefault(user, address)
    return { address_id: address.id }
  }

  serveUser(list, ({ page, limit }, user) => pageOf(addressBookOf(user, line).map(rowOf), page, limit))

  serveUser(info, ({ address_id }, user) => {
    const address = find(user, address_id)
    return { ...rowOf(address), ...areaFields(address.area), detail: address.detail }
  })

  serveUser(add, (form, user) => keep(user, { ...read(form), id: newAddressId(), user_id: user.id }))

  serveUser(edit, (form, user) => keep(user, Object.assign(find(user, form.address_id), read(form))))

  serveUser(setDefault, ({ address_id }, user) => makeDefault(user, find(user, address_id)))

  serveUser(remove, ({ address_id }, user) => {
    addresses[line].delete(find(user, address_id))
    return new TopLevel({ msg: '删除成功', data: null })
  })
}

serveAddressBook('shops', {
  list: ShopEntryApi.MyAddressList,
  info: ShopEntryApi.userAddressInfo,
  add: ShopEntryApi.addUserAddress,
  edit: ShopEntryApi.editUserAddress,
  setDefault: ShopEntryApi.addDefaultAddress,
  remove: ShopEntryApi.delUserAddress,
})

serveAddressBook('errands', {
  list: DeliverOrderApi.getAddressList,
  info: DeliverOrderApi.getAddressInfo,
  add: DeliverOrderApi.addAddress,
  edit: DeliverOrderApi.editAddrss,
  setDefault: DeliverOrderApi.setDefaultAddress,
  remove: DeliverOrderApi.delAddress,
})
