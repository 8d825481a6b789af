import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import { openApp, openScreen, paramsOf, PATIENCE, stopTime } from './app'

const FLOWERS = { goods_id: 2035, goods_num: 1, comeType: 1 }
const BUY = '/api/shop/v1/addConfirmGoodsOrder'
const BUY_CART = '/api/shop/v1/addCartConfirmGoodsOrder'
const GUARD_MS = 2000

async function openAsBuyer(t: TestContext) {
  const { page, server } = await openApp(t, { user: 'buyer' })
  page.setDefaultTimeout(2 * PATIENCE)
  await page.clock.install()
  await page.goto(server.url)
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  const see = (text: string) => page.getByText(text).filter({ visible: true }).first().waitFor()
  const tap = (name: string | RegExp) => button(name).tap()
  return {
    page,
    server,
    see,
    tap,
    /** The fields of every request that has asked for an order and not only for its price. */
    orders: async (path: string) =>
      (await server.heard(path)).map(({ fields }) => fields).filter((one) => (one.type ?? one.order_type) === '2'),
    async pay(amount: string) {
      await page.getByText(`¥${Number(amount)}`, { exact: true }).waitFor()
      await tap('立即支付')
      await tap('支付')
      await button('回首页').waitFor()
      await see(`￥${amount}`)
    },
  }
}

test('five presses on a slow server make one order, which is paid at the price shown', async (t) => {
  const { page, server, see, orders, pay } = await openAsBuyer(t)
  await openScreen(page, 'LocalECommerceConfirmOrder', FLOWERS)
  await see('121.00')

  const letGo = await server.hold(BUY)
  await stopTime(page)
  // Each press gets past the button's guard and the waiting mark.
  for (let press = 0; press < 5; press++) {
    if (press) await page.clock.fastForward(GUARD_MS)
    await page.getByText('提交订单').dispatchEvent('click')
  }
  await letGo()
  await page.clock.resume()

  await pay('121.00')
  assert.deepEqual(
    (await orders(BUY)).map(({ address_id, user_coupon_id }) => [address_id, user_coupon_id]),
    [['9801', '9501']],
  )
  assert.equal((await server.heard('/cashier/pay')).length, 1)
})

test('a cart of two shops keeps its messages while the coupon goes off and on', async (t) => {
  const { page, server, see, tap, orders, pay } = await openAsBuyer(t)
  for (const goods_id of [2035, 2002]) await server.control('cart', { goods_id })
  await openScreen(page, 'LocalECommerceConfirmCarOrder')
  await see('¥136.00')
  await page.getByLabel('留言').first().fill('写开业大吉')
  await page.getByLabel('留言').last().fill('不要葱')

  for (const total of ['151.00', '136.00']) {
    await tap(/^优惠券/)
    await page.getByRole('checkbox', { disabled: false }).first().tap()
    await tap('确定')
    await see(`¥${total}`)
  }
  await tap('提交订单')
  await page.getByText('立即支付').waitFor()
  await openScreen(page, 'HelpCenter')
  await page.goBack()
  await pay('136.00')
  // Once ordered, nothing is priced any more: the cart is empty.
  assert.equal((await server.heard(BUY_CART)).at(-1)!.fields.order_type, '2')

  const basic_data = [
    { shop_id: '308', user_note: '写开业大吉' },
    { shop_id: '301', user_note: '不要葱' },
  ]
  assert.deepEqual(
    (await orders(BUY_CART)).map((one) => [one.address_id, one.coupon_id, one.basic_data]),
    [['9801', '9501', basic_data]],
  )
})

test('an order whose answer is lost is not sent again: the unpaid orders are offered', async (t) => {
  const { page, server, see, tap, orders } = await openAsBuyer(t)
  await openScreen(page, 'LocalECommerceMyOrder', { type: 0 })
  await openScreen(page, 'LocalECommerceConfirmOrder', FLOWERS)
  await see('121.00')
  await server.next({ path: BUY, lose: true })
  await tap('提交订单')
  await see('订单可能已提交')
  await tap('查看订单')
  assert.deepEqual(await paramsOf(page, 'LocalECommerceMyOrder'), { type: 1 })
  await page.goBack() // in case there is none
  await see('提交订单')
  assert.equal((await orders(BUY)).length, 1)
})
