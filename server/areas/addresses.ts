// Where a buyer's goods are delivered, whom errands go from and to, where home services are done and people interviewed.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import type { Operation } from '@/api/client/operation'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import {
  addressBookOf,
  addresses,
  addressRecord,
  areaById,
  areaByName,
  areaFields,
  areaWhere,
  newAddressId,
  type Address,
  type AddressLine,
} from '../records/addresses'
import type { Place } from '../records/country'
import { byId } from '../region'
import type { User } from '../region/users'

const rowOf = (address: Address) => ({ ...addressRecord(address), is_default: address.isDefault ? 1 : 2 })

type Form = Record<string, string | undefined>

/**
 * Turns a form into the part of an address that the user can change. The first check that fails
 * decides the message. Fields that are missing count as empty, and anything but 1 in `is_default`
 * means no.
 */
function read(form: Form, area: Place[]) {
  const [linkman, phone, detail] = [form.linkman, form.phone, form.detail].map((text = '') => text.trim())
  if (!linkman) throw new Refusal(2000, '请填写姓名')
  // A 1 and ten more digits, eleven in all. Spaces around the number have been trimmed, but spaces
  // or dashes within it are refused.
  if (!/^1\d{10}$/.test(phone)) throw new Refusal(2000, '请填写正确的手机号')
  // Both ways of finding an area give an empty list for one that is incomplete, and this is where
  // that becomes a refusal.
  if (!area.length) throw new Refusal(2000, '请选择省市县区')
  if (!detail) throw new Refusal(2000, '请输入详细地址')
  return { linkman, phone, area, detail, isDefault: Number(form.is_default) === 1 }
}

/** Down to the last level that there is, by the form's ids. */
function wholeAreaById(form: Form) {
  const area = areaById(form)
  // A province and city without a district end at a place that still has others within, so they
  // count as incomplete. With no area at all, `at(-1)` is undefined and the result is empty too.
  return area.at(-1)?.within.length === 0 ? area : []
}

/** Down to the district, as the map names it; a street may follow. */
function areaFromMap(form: Form) {
  const names = areaByName(form).map(({ name }) => name)
  // Each level is compared with the name at the same depth: the province with `names[0]`, the city
  // with `names[1]`, the district with `names[2]`. Fewer than three levels found means no area.
  const area = areaWhere(({ name }, level) => name === names[level])
  return area.length >= 3 ? area : []
}

/**
 * What one kind of address book differs in: its six operations and, where its forms depart from
 * the usual, how they name the area and the detail.
 */
interface Calls {
  /** By which the line's forms name a place. */
  areaOf?(form: Form): Place[]
  /** What they call the rest of it. */
  detailField?: string
  list: Operation<'page' | 'limit'>
  info: Operation<'address_id'>
  add: Operation<'linkman'>
  edit: Operation<'linkman' | 'address_id'>
  setDefault: Operation<'address_id'>
  remove: Operation<'address_id'>
}

/**
 * Registers the six handlers of one book. They share the helpers below, which are bound to `line`,
 * so the four books don't mix.
 */
function serveAddressBook(line: AddressLine, calls: Calls) {
  const { areaOf = wholeAreaById, detailField = 'detail', list, info, add, edit, setDefault, remove } = calls
  // The line's own name for the detail is mapped to `detail` before reading, and `info` maps it
  // back. For interviews, `street_name` goes in and comes out, while `read` knows only `detail`.
  const contentOf = (form: Form) => read({ ...form, detail: form[detailField] }, areaOf(form))
  // Searches the user's own book, so nobody can view, change or delete an address of someone else
  // by its id.
  const find = (user: User, id: string) => byId(addressBookOf(user, line), id)

  function makeDefault(user: User, chosen: Address) {
    // Sets the flag on every address in the book, so that one at most is the default.
    for (const address of addressBookOf(user, line)) address.isDefault = address === chosen
  }

  function keep(user: User, address: Address) {
    addresses[line].add(address)
    // A new default has to take the flag from the old one. The reverse isn't done: saving the
    // default address without the tick leaves the book with no default.
    if (address.isDefault) makeDefault(user, address)
    return { address_id: address.id }
  }

  serveUser(list, ({ page, limit }, user) => pageOf(addressBookOf(user, line).map(rowOf), page, limit))

  serveUser(info, ({ address_id }, user) => {
    const address = find(user, address_id)
    return { ...rowOf(address), ...areaFields(address.area), [detailField]: address.detail }
  })

  serveUser(add, (form, user) => keep(user, { ...contentOf(form), id: newAddressId(), user_id: user.id }))

  // The form is read before anything is assigned, so a refused edit leaves the address as it was.
  // `read` returns neither `id` nor `user_id`, so both survive.
  serveUser(edit, (form, user) => keep(user, Object.assign(find(user, form.address_id), contentOf(form))))

  serveUser(setDefault, ({ address_id }, user) => makeDefault(user, find(user, address_id)))

  serveUser(remove, ({ address_id }, user) => {
    addresses[line].delete(find(user, address_id))
    // At the top level, this `msg` replaces the usual "success" of the answer.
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

// These forms come from the map and name places in words, so the area is found by name instead of
// by id.
serveAddressBook('homes', {
  areaOf: areaFromMap,
  list: FamilyEntryApi.getMyAddressList_new,
  info: ShopEntryApi.userAddressInfo_new,
  add: ShopEntryApi.addUserAddress_new,
  edit: ShopEntryApi.editUserAddress_new,
  setDefault: FamilyEntryApi.addDefaultAddress_new,
  remove: FamilyEntryApi.delUserAddress_new,
})

serveAddressBook('interviews', {
  areaOf: areaFromMap,
  detailField: 'street_name',
  list: RecruitmentApi.auditionAddressList,
  info: RecruitmentApi.auditionAddressInfo,
  add: RecruitmentApi.auditionAddressAdd,
  edit: RecruitmentApi.auditionAddressEdit,
  setDefault: RecruitmentApi.addDefaultAddress,
  remove: RecruitmentApi.auditionAddressDel,
})
