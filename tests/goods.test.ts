import assert from 'node:assert/strict'
import test from 'node:test'
import { opened, openWidget } from './app'

test('a card opens the detail of its kind', async (t) => {
  const { page, server } = await openWidget(t, 'GoodsCard')
  const strawberries = 'localECommerceGoodDetail {"goods_id":2145,"activity_type":2,"source_page_title":"首页"}'
  const book = 'LocalECommerceRaiseDetail {"goods_id":2038}'
  for (const [widget, name, route] of [
    ['GoodsCard', '草莓', strawberries],
    ['GoodsCard', '一百张照片', book],
    ['GoodsTile', '一百张照片', book],
    ['GoodsListCard', '草莓', strawberries],
    ['GoodsCardLooks', '日常保洁', 'ReachHomeServiceDetail {"service_id":7001,"service_type":0}'],
  ]) {
    await page.goto(`${server.url}/#${widget}`)
    await page.getByRole('heading', { name: widget, exact: true }).waitFor()
    await page.getByRole('link', { name }).tap()
    assert.equal(await opened(page), route)
  }
})

test('"+" and "−" change the cart at the server, within the limit', async (t) => {
  const { page, server } = await openWidget(t, 'GoodsCardWithCart', { user: 'buyer' })
  const card = (name: string) => page.getByRole('link', { name })
  const press = (name: string, button: string) => card(name).getByRole('button', { name: button }).tap()
  const shows = (name: string, count: string) => card(name).getByText(count, { exact: true }).waitFor()

  for (const count of ['1', '2']) {
    await press('清汤', '加入购物车')
    await shows('清汤', count)
  }
  await page.reload()
  await server.next({ path: 'shop/editCartGoodsNum', code: 400, msg: '请稍后再试' })
  await press('清汤', '减少')
  await page.getByText('请稍后再试').waitFor()
  await shows('清汤', '2')
  await press('清汤', '减少')
  await shows('清汤', '1')
  await press('清汤', '减少')
  await card('清汤').getByRole('button', { name: '减少' }).waitFor({ state: 'detached' })
  await server.heard('shop/delUserCart', 1)

  await press('红烧', '加入购物车')
  await page.getByText('选择规格 2001').waitFor()

  await press('福袋', '加入购物车')
  await shows('福袋', '1')
  await press('福袋', '加入购物车')
  await page.getByText('该商品已超过限购数量。').waitFor()
  assert.equal((await server.heard('shop/addNormalCart')).length, 3)
  assert.equal(await page.getByTestId('opened').count(), 0)
})

test('"+" leaves a default or chosen specification to the shop, and leads to an unpaid order', async (t) => {
  const { page, server } = await openWidget(t, 'GoodsCardWithCart', { user: 'buyer' })
  const add = (name: string) => page.getByRole('link', { name }).getByRole('button', { name: '加入购物车' }).tap()

  const only = { goods_spec_id: 77 }
  const specifications = { spec_goods_info: [only], default_spec_info: only }
  await server.next({ path: 'shop/getGoodDetailSpecInfo', code: 200, data: specifications })
  await add('清汤')
  await page.getByText('默认规格 2002').waitFor()
  await add('清汤')
  await page.getByText('再加 1 件规格 77').waitFor()
  assert.equal((await server.heard('shop/getGoodDetailSpecInfo')).length, 1)

  await server.next({ path: 'shop/checkGoodsPurchaseLimit', code: 200, data: { is_limit: 1, is_has_no_pay_order: 1 } })
  await add('福袋')
  await page.getByRole('button', { name: '去付款' }).tap()
  assert.equal(await opened(page), 'LocalECommerceMyOrder {"type":1}')
  assert.equal((await server.heard('shop/addNormalCart')).length, 0)
})
