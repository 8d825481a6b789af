// What landlords entrust to the agencies, all of which get it.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { checkPhone } from '@/utils/validators'
import { needed, pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { ownWork } from '../records/agencies'
import { isSet, nameOf } from '../records/choices'
import { entrustedUses, entrustmentRecord, entrustments, type Entrustment } from '../records/entrustments'
import { newestFirst } from '../records/lists'
import { atNow, idsAfter } from '../region'

/**
 * Made once for the whole module, so that each entrustment takes its id from the same source.
 */
const nextId = idsAfter(entrustments)

serveUser(HousePublishApi.entrustPublish, (form, { id: person_id }) => {
  // The whole record is worked out before unshift runs, so a form that is refused halfway adds no
  // row. A publish_type other than '1' counts as a sale, and a price that is empty, 0 or not a
  // number is stored as undefined.
  entrustments.unshift({
    id: nextId(),
    person_id,
    offer: form.publish_type === '1' ? 'rent' : 'sale',
    use: needed(nameOf(entrustedUses, form.house_type), '请选择房源类型'),
    address: needed(form.address, '请填写地址'),
    area: needed(Number(form.house_area), '请填写面积'),
    price: Number(form.house_price) || undefined,
    linkman: needed(form.linkman, '请填写联系人'),
    phone: needed(checkPhone(form.phone) && form.phone, '请填写有效的手机号'),
    at: atNow(),
  })
  return new TopLevel({ msg: '委托成功，中介会尽快联系您' })
})

/**
 * Filters before it pages, so that a page is cut from the matching rows alone. When house_type
 * isn't set the test passes for each row and the use isn't compared.
 */
function listed(rows: Entrustment[], { page, limit, house_type }: Record<'page' | 'limit' | 'house_type', string>) {
  const found = rows.filter(({ use }) => !isSet(house_type) || use === nameOf(entrustedUses, house_type))
  return pageOf(newestFirst(found).map(entrustmentRecord), page, limit)
}

// Here 2 means that the right is withheld. It is checked before any row is read.
serveUser(HouseAgencyApi.userEntrustList, (asked, user) => {
  if (ownWork(user).is_look_landlord === 2) throw new Refusal(2000, '您没有查看房东委托的权限')
  return listed(entrustments, asked)
})

// Narrowed to the user's own rows first. No right is asked for here, since the rows are those they
// entrusted themselves.
serveUser(HouseAgencyApi.getUserEntrustPublishList, (asked, { id }) =>
  listed(
    entrustments.filter(({ person_id }) => person_id === id),
    asked,
  ),
)
