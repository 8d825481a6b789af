// Where a buyer's goods are delivered.
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import {
  addressBookOf,
  addresses,
  addressRecord,
  areaById,
  areaFields,
  newAddressId,
  type Address,
} from '../records/addresses'
import { byId } from '../region'
import type { User } from '../region/users'

const rowOf = (address: Address) => ({ ...addressRecord(address), is_default: address.isDefault ? 1 : 2 })

function makeDefault(user: User, chosen: Address) {
  for (const address of addressBookOf(user)) address.isDefault = address === chosen
}

function read(form: Record<string, string | undefined>) {
  const [linkman, phone, detail] = [form.linkman, form.phone, form.detail].map((text = '') => text.trim())
  const area = areaById(form)
  if (!linkman) throw new Refusal(2000, '请填写姓名')
  if (!/^1\d{10}$/.test(phone)) throw new Refusal(2000, '请填写正确的手机号')
  if (area.at(-1)?.within.length !== 0) throw new Refusal(2000, '请选择省市县区')
  if (!detail) throw new Refusal(2000, '请输入详细地址')
  return { linkman, phone, area, detail, isDefault: Number(form.is_default) === 1 }
}

function keep(user: User, address: Address) {
  addresses.add(address)
  if (address.isDefault) makeDefault(user, address)
  return { address_id: address.id }
}

serveUser(ShopEntryApi.MyAddressList, ({ page, limit }, user) => pageOf(addressBookOf(user).map(rowOf), page, limit))

serveUser(ShopEntryApi.userAddressInfo, ({ address_id }, user) => {
  const address = byId(addressBookOf(user), address_id)
  return { ...rowOf(address), ...areaFields(address.area), detail: address.detail }
})

serveUser(ShopEntryApi.addUserAddress, (form, user) =>
  keep(user, { ...read(form), id: newAddressId(), user_id: user.id }),
)

serveUser(ShopEntryApi.editUserAddress, (form, user) =>
  keep(user, Object.assign(byId(addressBookOf(user), form.address_id), read(form))),
)

serveUser(ShopEntryApi.addDefaultAddress, ({ address_id }, user) =>
  makeDefault(user, byId(addressBookOf(user), address_id)),
)

serveUser(ShopEntryApi.delUserAddress, ({ address_id }, user) => {
  addresses.delete(byId(addressBookOf(user), address_id))
  return new TopLevel({ msg: '删除成功', data: null })
})
