import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, openScreen, paramsOf, until } from './app'

const permissions = ['clipboard-read', 'clipboard-write']
/** When the notice of a payment comes: so late that even on a slow machine the test must move the clock to it. */
const LATE_SECONDS = 900

const see = (page: Page, route: string, text: string) => page.getByTestId(route).getByText(text).first().waitFor()

/** The buyer has ordered flowers for 121 元, and the payment sheet is coming. */
async function orderFlowers(t: TestContext) {
  const app = await openApp(t, { user: 'buyer', permissions })
  await app.page.goto(app.server.url)
  await openScreen(app.page, 'LocalECommerceConfirmOrder', {
    goods_id: 2035,
    goods_spec_id: 203501,
    goods_num: 1,
    comeType: 1,
  })
  await see(app.page, 'LocalECommerceConfirmOrder', '121')
  await button(app.page, '提交订单').tap()
  return app
}

test('a cancelled payment is made from the result page, and counts while the notice is late, also after a new start', async (t) => {
  const { page, server } = await orderFlowers(t)
  await button(page, '立即支付').tap()
  await button(page, '取消').tap()
  await see(page, 'PayStatus', '待支付！')
  await see(page, 'PayStatus', '￥121.00')
  const order = (await paramsOf(page, 'PayStatus')) as object

  // The refused order may be cancelled, which only the list shows.
  await server.next({ path: '/api/shop/v1/toPay', code: 2000, msg: '订单已取消' })
  await button(page, '重新支付').tap()
  await button(page, '立即支付').tap()
  await page.getByTestId('PayStatus').waitFor({ state: 'detached' })
  await openScreen(page, 'PayStatus', order)

  await server.control('lateNotice', { seconds: LATE_SECONDS })
  await button(page, '重新支付').tap()
  await button(page, '立即支付').tap()
  await button(page, '支付').tap()
  assert.deepEqual(await paramsOf(page, 'LocalECommerceMyOrder'), { type: 0 })
  await page.getByTestId('PayStatus').waitFor({ state: 'detached' })

  await page.reload()
  await see(page, 'LocalECommerceMyOrder', '已支付')

  const told = (status: number) =>
    page.waitForResponse(
      async (answer) => answer.url().includes('checkIsBuy') && (await answer.json()).data?.pay_status === status,
    )
  await Promise.all([told(1), openScreen(page, 'PayStatus', order)])
  for (const text of ['￥121.00', '支付成功！', '微信支付']) await see(page, 'PayStatus', text)
  assert.equal(await button(page, '重新支付').count(), 0)

  const later = server.now() + LATE_SECONDS * 1000
  await Promise.all([told(2), server.setClock(later), page.clock.setSystemTime(later)])
  assert.equal((await server.heard('/cashier/pay')).length, 1)
})

test('a page that is loaded anew during a payment comes back to its order, not to the checkout', async (t) => {
  const { page } = await orderFlowers(t)
  await button(page, '立即支付').tap()
  await button(page, '支付').waitFor()
  await page.reload()
  await see(page, 'PayStatus', '待支付！')
  await see(page, 'PayStatus', '￥121.00')
})

test('a friend comes by the token and pays; the buyer finds the order paid', async (t) => {
  const { page: buyer, server } = await orderFlowers(t)
  await buyer.getByRole('radio', { name: '朋友代付' }).tap()
  await button(buyer, '立即支付').tap()
  await buyer.getByPlaceholder('填写留言').fill('下周还你')
  await button(buyer, '请求代付').tap()
  await server.heard('createToken', 1)
  const token = await until(() => buyer.evaluate(() => navigator.clipboard.readText()), 'Nothing was copied')

  const { page: friend } = await openApp(t, { user: 'jobSeeker', server, permissions })
  await friend.goto(`${server.url}/test`) // any page, to copy the token before the app starts
  await friend.evaluate((text) => navigator.clipboard.writeText(text), token)
  await friend.goto(server.url)
  for (const text of ['￥121.00', '下周还你']) await see(friend, 'FriendPayOrder', text)
  await server.control('lateNotice', { seconds: LATE_SECONDS })
  await button(friend, '支付').tap()
  await button(friend, '立即支付').tap()
  await friend.getByRole('alertdialog').getByRole('button', { name: '支付', exact: true }).tap()
  await see(friend, 'FriendPayOrder', '订单已支付')
  assert.equal(await friend.getByTestId('FriendPayOrder').getByRole('button', { name: '支付', exact: true }).count(), 0)
  const payments = await server.heard('toPay')
  assert.deepEqual(
    payments.map(({ fields }) => [fields.pay_type, fields.last_pay_type].map(Number)),
    [[4, 1]],
  )

  const later = server.now() + LATE_SECONDS * 1000
  await Promise.all([server.setClock(later), buyer.clock.setSystemTime(later), friend.clock.setSystemTime(later)])
  await buyer.getByRole('button', { name: '返回' }).last().tap()
  for (const text of ['支付成功！', '朋友代付']) await see(buyer, 'PayStatus', text)
})
