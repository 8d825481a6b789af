import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen, paramsOf, stopTime } from './app'

const ORDER = 'welfare/addExchangeGoods'
const LIST = 'welfare/getExchangeGoodsList'
const GUARD_MS = 2000
const RICE = { exchange_id: 7716, goods_id: 7716 }

test('five presses on a slow server make one order, which goes to the address on show', async (t) => {
  const goods = { exchange_id: 7719, goods_id: 7716 }
  const { page, server, press, see, sent } = await openPhone(t, 'buyer', 'BenefitsGoodDetail', goods)
  await see('抽纸一提')
  await press('立即兑换')
  await see('480积分')
  await press('编辑收货地址')
  await page.getByText('门卫室').tap()
  await page.getByLabel('留言').fill('放门口')
  await press('编辑收货地址')
  await page.getByRole('button', { name: '编辑', exact: true }).nth(1).tap()
  await page.getByPlaceholder('详细地址').fill('新教学楼')
  await press('保存')
  await page.getByTestId('LocalECommerceAddressAdd').waitFor({ state: 'detached' })
  await page.goBack()
  await page.getByTestId('ConfirmOrder').getByText('新教学楼').waitFor()

  const letGo = await server.hold(ORDER)
  await stopTime(page)
  for (let presses = 0; presses < 5; presses++) {
    await page.clock.fastForward(GUARD_MS)
    await page.getByText('提交订单').dispatchEvent('click')
  }
  await letGo()
  await page.clock.resume()
  await see('兑换成功')

  assert.deepEqual(await sent(ORDER), [{ goods_id: '7716', user_note: '放门口', address_id: '9802' }])
  await page.getByTestId('ConfirmOrder').waitFor({ state: 'detached' })
  await page.goBack()
  await see('抽纸一提')
})

test('an order whose answer is lost, or the page before it, is found among the orders, and not sent again', async (t) => {
  const { page, server, press, see, sent } = await openPhone(t, 'buyer', 'BenefitsGoodDetail', RICE)
  await press('立即兑换')
  await see('480积分')
  await server.next({ path: ORDER, lose: true })
  await press('提交订单')
  await see('订单可能已提交')
  await press('查看订单')
  await page.getByTestId('ExchangeOrderList').getByText('本地新米五斤').first().waitFor()
  assert.equal((await sent(ORDER)).length, 1)
  await page.goBack()
  await see('库存：65')

  await press('立即兑换')
  await see('480积分')
  await server.hold(ORDER)
  await press('提交订单')
  await sent(ORDER, 2)
  await page.reload()
  await page.getByTestId('ExchangeOrderList').waitFor()
})

test('without an address delivered goods stay, and so do the points', async (t) => {
  const { page, press, see, sent } = await openPhone(t, 'shopOwner', 'ConfirmOrder', { exchange_id: 7716 })
  await see('选择收货地址')
  await press('提交订单')
  await see('请选择收货地址')
  assert.equal((await sent(ORDER))[0].address_id, '')
  await openScreen(page, 'BenefitsGoodDetail', { exchange_id: 7723, goods_id: 7723 })
  await press('立即兑换')
  await see('您的积分不足，兑换此商品需要2600积分')
  assert.ok(await page.getByTestId('BenefitsGoodDetail').isVisible())
})

test('the redemption centre sorts, searches and leaves the adverts out of its grid', async (t) => {
  const { page, press, tab, sent } = await openPhone(t, 'buyer', 'BenefitsRedeem')
  await page.getByRole('link', { name: '广告' }).waitFor()
  for (const [count, heading] of ['价格', '价格', '价格', '销量', '默认'].entries()) {
    await tab(heading)
    await sent(LIST, count + 2)
  }
  const orders = (await sent(LIST)).map(({ order }) => order)
  assert.deepEqual(orders, ['0', '1', '2', '1', '3', ''])
  assert.equal(await page.getByRole('tab', { selected: true }).innerText(), '默认')

  await press('宫格')
  await page.getByText('已兑：1834').waitFor()
  assert.equal(await page.getByRole('link', { name: '广告' }).count(), 0)
  await page.getByPlaceholder('请输入搜索内容').fill('电影')
  await press('搜索')
  await page.getByText('已兑：1834').waitFor({ state: 'detached' })
  await page.getByText('电影票一张').tap()
  assert.deepEqual(await paramsOf(page, 'BenefitsGoodDetail'), { exchange_id: 7713, goods_id: 7713 })
})

test("an activity's goods are exchanged, also by a link's texts, and a prize won elsewhere is claimed there", async (t) => {
  const { page, server, press, see } = await openPhone(t, 'buyer', 'HomeIndex')
  await page.goto(`${server.url}/#/BenefitsRedeem?activity_type=1&activity_id=7761`)
  await page.getByText('手写福字一张').tap()
  await press('立即兑换')
  await see('3个福袋')
  assert.deepEqual(await paramsOf(page, 'ConfirmOrder'), { id: 7774, isActiviy: 1 })
  await press('提交订单')
  await see('兑换成功')

  await openScreen(page, 'BenefitsRedeem', { activity_type: 1, activity_id: 7761, isMy: 1 })
  await see('我的奖品')
  await page.getByText('火锅双人套餐').tap()
  await press('立即兑换')
  await see('领取奖品')
  await press('立即领取')
  await see('领取成功')
  await page.getByTestId('ConfirmOrder').waitFor({ state: 'detached' })
  await page.goBack()
  await see('已领取')
})
