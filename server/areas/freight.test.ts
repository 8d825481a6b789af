/** @jest-environment node */
import { ShopManageApi } from '@/api/ShopManageApi'
import { ask } from './ask'
import './freight'
import './offerForms'

test('goods have no freight scheme any more when that was deleted, and no other shop deletes it', () => {
  const goods = () => ask('shopOwner', ShopManageApi.getEditGoodsInfo, { goods_id: '2181' })
  expect(goods()).toMatchObject({ freight_id: 1, freight_name: '真空包装寄全国' })
  expect(() => ask('carOwner', ShopManageApi.delShopFreight, { freight_id: '1' })).toThrow()
  ask('shopOwner', ShopManageApi.delShopFreight, { freight_id: '1' })
  expect(goods()).toMatchObject({ freight_id: '', freight_name: '' })
})

test.each([
  ['the name', { freight_name: '' }, '请填写运费模板名称'],
  ['a region', { freight_template_info: [rule(), rule({ province_id: '' })] }, '请选择第2个收费模版的省份'],
  ['a sum', { freight_template_info: [rule({ keep_freight_fee: '' })] }, '请填写全国的续件运费'],
])('a refusal names what is missing: %s', (_, lacking, words) => {
  const scheme = { freight_name: '寄全国', freight_type: '2', freight_template_info: [rule()] }
  expect(() => ask('shopOwner', ShopManageApi.addFreightInfo, { ...scheme, ...lacking })).toThrow(words)
})

function rule(change = {}) {
  const costs = { first_count: '1', first_freight_fee: '6', keep_count: '1', keep_freight_fee: '2' }
  return { address: '澄江省', province_id: '1', ...costs, ...change }
}
