// How somebody enters the platform with a shop. How far they have come, and the fee, stand in `entries.ts`.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { Refusal, said, serve, serveUser, TopLevel } from '../answers'
import { depositFlags, depositOf } from '../state/deposits'
import { yuanText } from '../money'
import { classRecords, classTrees } from '../records/classes'
import { editRecord, serviceShopTypes, shopTypes } from '../records/shopForms'
import { goodsShops, homeShops, workplaceIn } from '../records/shops'
import type { User } from '../region/users'
import { enterShop, sellerFor, shopEntry, shopForm } from '../state/sellers'
import { rightsOf } from '../state/staff'

// Offers the types and classes of shops to choose from, and takes the applications of goods shops
// and of home services. Both kinds share the handlers in the loop at the end, where `line` picks
// the form and `api` the calls. `enterShop` takes first applications as well as corrections, and
// whether `shopForm` finds a form tells the two apart.
serve(ShopClassifyApi.shopTypeList, ({ type }) => {
  const list = shopTypes(type).map(({ id, name }) => ({ shop_type: id, classify_name: name }))
  return new TopLevel({ list })
})
serve(FamilyClassifyApi.getShopTypeList, () => {
  const list = serviceShopTypes.map(({ id, name }) => ({ shop_type: id, type_name: name }))
  return new TopLevel({ list })
})
serve(FamilyClassifyApi.getShopClassifyList, () => {
  const names = classTrees.services.map(({ classify_name }) => classify_name)
  return new TopLevel({ list: classRecords(names, 'classify_id') })
})

/** What is owed once an application is there. Those who sell home services hear it at once. */
function duesOf(user: User) {
  const { shop_is_pay_entry_fee, shop_entry_fee } = shopEntry('homeServices', user)
  const { is_margin, is_pay_margin } = depositFlags('homeServices', user)
  // The deposit is owed when `is_margin` is 1 and `is_pay_margin` is 2. The answer below has its
  // own flags, in which 1 means owed and 2 not: a `shop_is_pay_entry_fee` of 2 becomes an
  // `is_entry_fee` of 1.
  const owesDeposit = is_margin === 1 && is_pay_margin === 2
  return {
    is_entry_fee: shop_is_pay_entry_fee === 2 ? 1 : 2,
    shop_entry_fee,
    is_margin: owesDeposit ? 1 : 2,
    margin_fee: owesDeposit ? yuanText(depositOf('homeServices', user).asked) : '0.00',
  }
}

/**
 * `as const` keeps the names of the lines as literal types, which `tellerOf` asks for.
 */
const lines = [
  { line: 'shops', api: ShopEntryApi, answer: () => said('提交成功，请等待审核') },
  { line: 'homeServices', api: FamilyEntryApi, answer: duesOf },
] as const

const CORRECTION = 1

/** Whose form the shop has: the user's or, for staff who may correct it, the owner's. */
function tellerOf(line: 'shops' | 'homeServices', user: User) {
  const shop = workplaceIn(line === 'shops' ? goodsShops() : homeShops(), user)
  // A form of one's own comes first, so the workplace matters just to those who have none. Without
  // the right to correct, the user stays the teller, and `formOf` then refuses for lack of a form.
  const isAllowed = !shopForm(line, user) && shop && rightsOf(shop, user).includes(CORRECTION)
  return isAllowed ? sellerFor(line, user) : user
}

for (const { line, api, answer } of lines) {
  // Reading and editing both pass through here, so neither works before an application was made.
  function formOf(user: User) {
    const form = shopForm(line, user)
    if (!form) throw new Refusal(2000, '您还没有申请入驻')
    return form
  }

  serveUser(api.getEditShopInfo, (_, user) => editRecord(formOf(tellerOf(line, user))))

  serveUser(api.addShopApply, (form, user) => {
    // This asks about the user and not the teller, so staff who may correct the owner's form can
    // still apply with a shop of their own.
    if (shopForm(line, user)) throw new Refusal(2000, '您已经申请过入驻，请在原申请中修改')
    enterShop(line, user, form)
    return answer(user)
  })

  /** What isn't sent stays as it is. */
  serveUser(api.editShopInfo, (form, user) => {
    const teller = tellerOf(line, user)
    // The later spread wins: if just one field is sent, that one is replaced and the rest comes
    // from the stored form. `formOf` throws before anything is written.
    enterShop(line, teller, { ...formOf(teller), ...form })
    // What is owed concerns the applicant. Staff who corrected the owner's form just hear that it
    // was saved.
    return teller === user ? answer(user) : said('保存成功')
  })
}
