/** @jest-environment node */
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { GoodsApi } from '@/api/GoodsApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { controls } from '../controls'
import { goodsOnSale } from '../records/goods'
import { lines, offersOf, type Line } from '../records/offers'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import './goods'
import './offerForms'
import './specifications'

type Sent = Record<string, unknown>
type Row = Record<string, string>
interface Form extends Sent {
  goods_contain_info: Row[]
  goods_spec_info: { goods_spec: Row[]; spec_key_value: { spec_value_list: Row[] }[] }
}

/** As they travel, all but lists and records are texts. */
const asTexts = (value: unknown): unknown =>
  typeof value === 'object' && value
    ? Object.fromEntries(Object.entries(value).map(([name, one]) => [name, asTexts(one)]))
    : String(value)

const sentBack = (form: Form) =>
  asTexts({
    ...form,
    goods_spec_list: form.goods_spec_info.goods_spec,
    contain_goods_info: form.goods_contain_info,
  }) as Sent

const sides: [string, Line, 'shopOwner' | 'homeProvider', { path: string }, { path: string }][] = [
  ['goods', lines.goods, 'shopOwner', ShopManageApi.getEditGoodsInfo, ShopManageApi.editShopGoods],
  [
    'services',
    lines.services,
    'homeProvider',
    FamilyShopManageApi.getEditServiceInfo,
    FamilyShopManageApi.editShopService,
  ],
]

test.each(sides)('what is saved as it was stays as it was: %s', (_, line, role, load, save) => {
  const offers = offersOf(line, sampleUser(role))
  expect(offers.length).toBeGreaterThan(10)
  for (const { id, state } of offers) {
    const fields = { [line.fields.id]: String(id) }
    const form = ask(role, load, fields) as Form
    ask(role, save, { ...sentBack(form), ...fields })
    const expected = state === 'refused' ? { ...form, examine_status: 1 } : form
    expect(asTexts(ask(role, load, fields))).toEqual(asTexts(expected))
  }
})

test('goods with two keys reach their buyers once they are approved, without a value that was deleted', async () => {
  const add = (operation: { path: string }, fields: Row) =>
    Object.values(ask('shopOwner', operation, fields) as object)[0]
  const [colour, size] = ['颜色', '尺码'].map((key_name) => add(ShopManageApi.addGoodsSpecKey, { key_name }))
  const value = (value_name: string, key: string) =>
    String(add(ShopManageApi.addGoodsSpecValue, { value_name, spec_key_id: String(key) }))
  const [red, blue, large] = [value('红', colour), value('蓝', colour), value('大', size)]
  const row = (...ids: string[]) => ({ spec_value_ids: ids.join(':'), goods_price: '25.50', goods_stock: '3' })
  const form = ask('shopOwner', ShopManageApi.getEditGoodsInfo, { goods_id: '2188' }) as Form
  const goods = { ...sentBack(form), goods_name: '两色围裙', goods_spec: '2' }

  ask('shopOwner', ShopManageApi.addShopGoods, { ...goods, goods_spec_list: [row(red, large), row(blue, large)] })
  const found = () => goodsOnSale().find(({ name }) => name === '两色围裙')
  expect(found()).toBeUndefined()
  await controls.request('/reviewOffer', { method: 'POST', body: JSON.stringify({ answer: 'approved' }) })
  const { id, price, stock, specifications } = found()!
  expect([price, stock, specifications?.map(({ name }) => name)]).toEqual([25.5, 6, ['红-大', '蓝-大']])

  ask('shopOwner', ShopManageApi.delGoodsSpecValue, { id: red })
  const left = ask('shopOwner', ShopManageApi.getEditGoodsInfo, { goods_id: String(id) }) as Form
  expect(left.goods_spec_info.goods_spec.map(({ specValues }) => specValues)).toEqual(['蓝-大'])
  const withDeleted = { ...goods, goods_id: String(id), goods_spec_list: [row(red, large)] }
  expect(() => ask('shopOwner', ShopManageApi.editShopGoods, withDeleted)).toThrow('已被删除')
  expect(ask('buyer', GoodsApi.generalGoodsDetailInfo, { goods_id: String(id) })).toMatchObject({ goods_price: '25.5' })
})
