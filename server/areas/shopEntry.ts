// How somebody enters the platform with a shop for goods. How far they have come, and the fee, stand in `entries.ts`.
import { ShopClassifyApi } from '../../src/api/ShopClassifyApi'
import { ShopEntryApi } from '../../src/api/ShopEntryApi'
import { Refusal, said, serve, serveUser, TopLevel } from '../answers'
import { editRecord, shopTypes } from '../records/shopForms'
import { enterShop, shopForm } from '../sellers'

serve(ShopClassifyApi.shopTypeList, ({ type }) => {
  const list = shopTypes(type).map(({ id, name }) => ({ shop_type: id, classify_name: name }))
  return new TopLevel({ list })
})

const NOT_YET = '您还没有申请入驻'

serveUser(ShopEntryApi.getEditShopInfo, (_, user) => {
  const form = shopForm(user)
  if (!form) throw new Refusal(2000, NOT_YET)
  return editRecord(form)
})

serveUser(ShopEntryApi.addShopApply, (form, user) => {
  if (shopForm(user)) throw new Refusal(2000, '您已经申请过入驻，请在原申请中修改')
  enterShop(user, form)
  return said('提交成功，请等待审核')
})

/** What isn't sent stays as it is. */
serveUser(ShopEntryApi.editShopInfo, (form, user) => {
  const before = shopForm(user)
  if (!before) throw new Refusal(2000, NOT_YET)
  enterShop(user, { ...before, ...form })
  return said('提交成功，请等待审核')
})
