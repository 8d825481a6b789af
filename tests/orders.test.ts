import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { openPhone, paramsOf } from './app'

/** The buyer's newest order, and the only unpaid one. */
const order_id = 8002
const TAB = { all: 0, unpaid: 1 }

const press = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true }).tap()
/** Also on a screen that another one covers. */
const holds = (within: Locator, text: string) => within.getByText(text).first().waitFor({ state: 'attached' })

async function openOrders(t: TestContext, type: number) {
  const { page, server } = await openPhone(t, 'buyer', 'LocalECommerceMyOrder', { type })
  const card = page.getByTestId('LocalECommerceMyOrder').getByRole('article', { includeHidden: true }).first()
  await holds(card, '待支付')
  const openDetail = () => card.getByText('总金额').tap()
  return { page, server, card, openDetail, detail: page.getByTestId('LocalECommerceOrderDetail') }
}

async function pay(page: Page, from: Locator) {
  await press(from, '去支付')
  await press(page, '立即支付')
  await press(page, '支付')
  assert.deepEqual(await paramsOf(page, 'PayStatus'), { type: 9, order_id })
}

test('an order is paid, shipped and received on its detail, and the list below follows', async (t) => {
  const { page, server, card, openDetail, detail } = await openOrders(t, TAB.all)
  await openDetail()
  await pay(page, detail)
  await holds(detail, '待发货')
  await holds(card, '待发货')
  assert.equal(await card.getByText('去支付').count(), 0)

  await server.control('ship', { order_id })
  await page.goBack()
  await page.getByTestId('PayStatus').waitFor({ state: 'detached' })
  await holds(detail, '配送人员信息')
  await press(detail, '确认收货')
  await press(page, '是')
  await holds(detail, '已完成-未评价')
  await holds(card, '待评价')
})

test('a payment from a card leads to its result, though its answer is lost and the card leaves the tab', async (t) => {
  const { page, server, card } = await openOrders(t, TAB.unpaid)
  await server.next({ path: '/cashier/pay', lose: true })
  await pay(page, card)
  await card.waitFor({ state: 'detached' })
})

test('an order is cancelled for a typed reason, then deleted without being asked for again', async (t) => {
  const { page, server, card, openDetail, detail } = await openOrders(t, TAB.all)
  await openDetail()
  await press(detail, '取消订单')
  await press(page, '是')
  await page.getByRole('radio', { name: '其他' }).tap()
  await page.getByPlaceholder('请输入取消订单原因').fill('临时出差')
  await press(page, '提交')
  await holds(detail, '已取消')
  await holds(card, '已取消')
  assert.match(JSON.stringify(await server.heard('userCancelOrder')), /"cancel_reason":"临时出差"/)

  const readings = (await server.heard('getOrderInfo')).length
  await press(detail, '删除记录')
  await press(page, '是')
  await detail.waitFor({ state: 'detached' })
  await holds(card, '待发货') // the next order
  assert.equal((await server.heard('getOrderInfo')).length, readings)
})

test('an order whose time runs out while it is watched shows as cancelled', async (t) => {
  const { page, server, card, openDetail, detail } = await openOrders(t, TAB.all)
  await openDetail()
  await holds(detail, '自动取消订单')
  const later = server.now() + 30 * 60_000
  await server.setClock(later)
  await page.clock.setSystemTime(later)
  await holds(detail, '系统超时取消')
  await holds(card, '已取消')
})
