import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openPhone, paramsOf } from './app'

const shown = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true })
const radio = (page: Page, name: string) => page.getByRole('radio', { name })

/** Waits until this screen is the uppermost. */
const onTop = (page: Page, route: string) => page.waitForFunction(`openScreens().at(-1).name === '${route}'`)

async function backToOrder(page: Page) {
  await onTop(page, 'LocalECommerceAfterSale')
  await button(page, '返回').last().tap()
  await onTop(page, 'LocalECommerceOrderDetail') // not the form that has been sent
}

test('a refund is asked for, withdrawn, asked for again and refused, and the goods are received all the same', async (t) => {
  const order_id = 8003
  const { page, server, sent } = await openPhone(t, 'buyer', 'LocalECommerceOrderDetail', { order_id })
  const sheetGone = () => page.getByText('质量有问题').waitFor({ state: 'detached' })
  const newest = page.getByRole('article').first()

  // A second look at the reasons changes nothing.
  await button(page, '申请退款').tap()
  await button(page, '请选择').tap()
  await radio(page, '不想要了').tap()
  await button(page, '确定').tap()
  await sheetGone()
  await button(page, '不想要了').tap()
  await radio(page, '不想要了').and(page.locator('[aria-checked=true]')).waitFor()
  await radio(page, '质量有问题').tap()
  await button(page, '取消').tap()
  await sheetGone()
  await page.getByPlaceholder('输入内容......').fill('临时要出门')
  await button(page, '确认').tap()
  await newest.getByText('退款中').waitFor()
  const [{ order_goods_id, refund_type, refund_reason, user_refund_reason }] = await sent('userRefundOrder', 1)
  assert.deepEqual([order_goods_id, Number(refund_type)], ['', 1])
  assert.deepEqual([refund_reason, user_refund_reason], ['不想要了', '临时要出门'])

  // Its page withdraws it and closes; the list and the order below keep up.
  await newest.getByText('总金额').tap()
  const { order_id: id } = (await paramsOf(page, 'LocalECommerceSaleOrderDetail')) as { order_id: number }
  await shown(page, /还剩\d天\d\d小时\d\d分/).waitFor()
  await shown(page, '临时要出门').waitFor()
  await button(page, '取消申请').last().tap()
  await onTop(page, 'LocalECommerceAfterSale')
  await newest.getByText('39.00').waitFor({ state: 'detached' })
  assert.notEqual(Number(id), order_id)
  assert.equal(Number((await sent('cancelRefund', 1))[0].id), Number(id))
  await backToOrder(page)

  await button(page, '申请退款').tap()
  await button(page, '请选择').tap()
  await radio(page, '质量有问题').tap()
  await button(page, '确定').tap()
  await page.evaluate('new Promise((done) => setTimeout(done, 2000))') // by the page's own timers, as the button's guard
  await button(page, '确认').tap()
  await newest.getByText('退款中').waitFor()
  assert.equal((await sent('userRefundOrder', 2)).length, 2)

  await server.control('answerRefund', { order_id, answer: 'refused', reason: '已经出锅了' })
  await server.control('ship', { order_id })
  await newest.getByText('总金额').tap()
  await shown(page, '已经出锅了').waitFor()

  await button(page, '删除记录').last().tap()
  await button(page, '是').tap()
  await backToOrder(page)

  await button(page, '投诉商家').waitFor()
  await button(page, '确认收货').tap()
  await button(page, '是').tap()
  await button(page, '评价').waitFor()
})
