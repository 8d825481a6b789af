// Goods and home services, put up and changed by their shops.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { said, serve, serveUser, TopLevel } from '../answers'
import { reviewControl } from '../controls'
import type { Form } from '../records/forms'
import { coverOf } from '../records/goods'
import { offerForm, offerIn } from '../records/offerForms'
import { lines, newOfferId, offersOf, workplaceOf, type Line, type Offer } from '../records/offers'
import { byId } from '../region'
import type { User } from '../region/users'

/**
 * An offer in this state counts as not on sale for setShelf in offerLists, where only an offer
 * without a state does.
 */
const IN_REVIEW = 'review'

/** What new goods can begin with: something that the town has already. */
const goodsTemplates = [
  { id: 1, name: '小菜单品', of: 2004 },
  { id: 2, name: '大小份', of: 2001 },
  { id: 3, name: '礼盒套装', of: 2187 },
]
/**
 * Here `id` numbers the template itself, while `of` is the id of an offer of the line, which byId
 * looks up for the cover and for the form.
 */
const serviceTemplates = [
  { id: 1, name: '上门检修', of: 7121 },
  { id: 2, name: '分规格清洗', of: 7009 },
]

/**
 * The id's field name is passed in because the two apps read different ones: the first goods
 * template becomes { goods_template_id: 1, template_name: '小菜单品', template_pic: the cover of offer
 * 2004 }.
 */
const templateRecords = (line: Line, templates: typeof goodsTemplates, idField: string) =>
  new TopLevel({
    list: templates.map(({ id, name, of }) => ({
      [idField]: id,
      template_name: name,
      template_pic: coverOf(byId(line.offers(), of)),
    })),
  })

serve(ShopManageApi.getGoodsTemplateList, () => templateRecords(lines.goods, goodsTemplates, 'goods_template_id'))
serve(FamilyShopManageApi.getServiceTemplateList, () =>
  templateRecords(lines.services, serviceTemplates, 'service_template_id'),
)

/** Its specifications become the shop's own, which it can rename. */
function fromTemplate(line: Line, { id, name, of }: (typeof goodsTemplates)[number], user: User) {
  // The deep clone keeps the offer on sale as it is, since the next line writes into nested
  // specifications. The shop is replaced before offerForm reads the offer, so the form is made for
  // the user's own shop.
  const offer: Offer = { ...structuredClone(byId(line.offers(), of)), shop_id: workplaceOf(line, user).id }
  for (const one of offer.specifications ?? []) one.values = undefined
  // Both statuses belong to the offer that was copied, so they are left out of the form. The id
  // and name are then those of the template.
  const { status, examine_status, ...form } = offerForm(line, offer)
  return { ...form, id, template_name: name }
}

serveUser(ShopManageApi.getGoodsTemplateInfo, ({ goods_template_id }, user) =>
  fromTemplate(lines.goods, byId(goodsTemplates, goods_template_id), user),
)
serveUser(FamilyShopManageApi.getServiceTemplateInfo, ({ service_template_id }, user) =>
  fromTemplate(lines.services, byId(serviceTemplates, service_template_id), user),
)

serve(ShopClassifyApi.getGoodsClassifyList, () => new TopLevel({ list: lines.goods.classes }))
serve(FamilyClassifyApi.getServiceClassifyList, () => new TopLevel({ list: lines.services.classes }))

/**
 * The search covers only what offersOf gives for this user, so an id from another shop is not
 * found here.
 */
const edited = (line: Line, id: string, user: User) => offerForm(line, byId(offersOf(line, user), id))

serveUser(ShopManageApi.getEditGoodsInfo, ({ goods_id }, user) => edited(lines.goods, goods_id, user))
serveUser(FamilyShopManageApi.getEditServiceInfo, ({ service_id }, user) => edited(lines.services, service_id, user))

/** New offers wait for the platform's review, and so do refused ones that were changed. */
function put(line: Line, form: Form, user: User) {
  const { id: shop_id } = workplaceOf(line, user)
  // What stands before the spread gives way to a field of the same name from offerIn, while
  // `state` stands after it, so nothing in the form can skip the review.
  line.add({ id: newOfferId(), shop_id, unit: '份', sold: 0, ...offerIn(line, form, shop_id), state: IN_REVIEW })
  return said('提交成功，请等待审核')
}

function change(line: Line, form: Form, user: User) {
  // The form's id field is called differently for goods and services, so its name comes from the
  // line.
  const offer = byId(offersOf(line, user), form[line.fields.id]!)
  // Only a refused offer changes its state: 'refused' becomes 'review', while one that is on sale
  // (no state) or off the shelf stays so after the change.
  const state = offer.state === 'refused' ? IN_REVIEW : offer.state
  // The offer is changed in place, so lists that hold it show the new values at once. `state`
  // comes last and wins even when it is undefined, because Object.assign copies undefined too.
  Object.assign(offer, offerIn(line, form, offer.shop_id, offer), { state })
  return said(state === IN_REVIEW ? '修改成功，请等待审核' : '修改成功')
}

serveUser(ShopManageApi.addShopGoods, (form, user) => put(lines.goods, form, user))
serveUser(ShopManageApi.editShopGoods, (form, user) => change(lines.goods, form, user))
serveUser(FamilyShopManageApi.addShopService, (form, user) => put(lines.services, form, user))
serveUser(FamilyShopManageApi.editShopService, (form, user) => change(lines.services, form, user))

// The offers of both lines are gathered when the callback runs, so those put up since the start
// are among them.
reviewControl('shops', 'reviewOffer', 'goods or home services that a shop has put up', 2189, () =>
  Object.values(lines).flatMap((line) => line.offers()),
)
