// The schemes by which a shop charges for sending its goods.
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { FreightKind } from '@/utils/numberings'
import { needed, pageOf, said, serveUser, TopLevel } from '../answers'
import { lengthControl } from '../controls'
import { centsOf, yuanText } from '../money'
import { listIn, numberOf, textOf, type Form } from '../records/forms'
import { addScheme, freightSchemes, rulesOf, type FreightScheme } from '../records/freight'
import { isThere, setShown } from '../records/lists'
import { lines, workplaceOf } from '../records/offers'
import { byId } from '../region'
import type { User } from '../region/users'

function schemesOf(user: User) {
  const { id } = workplaceOf(lines.goods, user)
  return freightSchemes.filter((scheme) => scheme.shop_id === id && isThere(scheme)).reverse()
}

const schemeRecord = ({ id, name, isFree, rules }: FreightScheme) => ({
  freight_id: id,
  freight_name: name,
  freight_type: isFree ? FreightKind.free : FreightKind.charged,
  min_freight_fee: yuanText(isFree ? 0 : Math.min(...rules.map((rule) => centsOf(rule.first_freight_fee!)))),
})

serveUser(ShopManageApi.getShopFreightList, ({ page, limit }, user) =>
  pageOf(schemesOf(user).map(schemeRecord), page, limit),
)
serveUser(ShopClassifyApi.getSelectFreightList, (_, user) => new TopLevel({ list: schemesOf(user).map(schemeRecord) }))

serveUser(ShopManageApi.getEditFreightInfo, ({ freight_id }, user) => {
  const scheme = byId(schemesOf(user), freight_id)
  return { ...schemeRecord(scheme), template_list: scheme.rules }
})

function checkRule(rule: Form, at: number) {
  const address = at
    ? needed(Number(rule.province_id) > 0 && rule.address, `请选择第${at + 1}个收费模版的省份`)
    : '全国'
  const place = address.replaceAll('全部', '')
  numberOf(rule, 'first_count', `${place}的首件数量`, 1)
  numberOf(rule, 'first_freight_fee', `${place}的首件运费`)
  numberOf(rule, 'keep_count', `${place}的续件数量`, 1)
  numberOf(rule, 'keep_freight_fee', `${place}的续件运费`)
}

/** A free scheme keeps its rules as they are, for the day on which it isn't free any more. */
function schemeIn(form: Form) {
  const name = textOf(form, 'freight_name', '运费模板名称')
  const isFree = Number(form.freight_type) === FreightKind.free
  const rules = listIn(form.freight_template_info)
  if (!isFree) {
    needed(rules.length, '请添加收费模版')
    rules.forEach(checkRule)
  }
  return { name, isFree, rules }
}

serveUser(ShopManageApi.addFreightInfo, (form, user) => {
  addScheme({ ...schemeIn(form), shop_id: workplaceOf(lines.goods, user).id })
  return said('添加成功')
})

serveUser(ShopManageApi.editFreightInfo, (form, user) => {
  const scheme = byId(schemesOf(user), form.freight_id)
  const { rules, ...news } = schemeIn(form)
  Object.assign(scheme, news, { rules: rulesOf(rules, scheme.rules) })
  return said('修改成功')
})

serveUser(ShopManageApi.delShopFreight, ({ freight_id }, user) => {
  freightSchemes.splice(freightSchemes.indexOf(byId(schemesOf(user), freight_id)), 1)
  return said('删除成功')
})

serveUser(ShopManageApi.delShopFreightTemplate, ({ template_id }, user) => {
  const isIt = (rule: Form) => rule.template_id === template_id
  const scheme = needed(
    schemesOf(user).find(({ rules }) => rules.some(isIt)),
    '该收费模版不存在或已删除',
  )
  scheme.rules = scheme.rules.filter((rule) => !isIt(rule))
  return said('删除成功')
})

lengthControl('shops', 'freight', 'freight schemes', (count) => {
  setShown(freightSchemes, count > 0)
  const own = freightSchemes.filter(isThere)
  for (let i = own.length; i < count; i++) addScheme(own[i % own.length])
})
