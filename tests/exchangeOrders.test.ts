import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, openScreen } from './app'

const CODE = { order_id: 790023, name: '牛肉面加一份肉' }
const PARCEL = { order_id: 790022, name: '一本旧书，盲选' }

async function openOrders(t: TestContext) {
  const { page, server } = await openPhone(t, 'buyer', 'ExchangeOrderList')
  const list = page.getByTestId('ExchangeOrderList')
  return { page, server, orderOf: (name: string) => list.getByRole('article').filter({ hasText: name }) }
}

test('a code that the shop takes is used at once where it is shown, and then in the list', async (t) => {
  const { page, server, orderOf } = await openOrders(t)
  await orderOf(CODE.name).getByRole('link').tap()
  await page.getByTestId('ExchangeOrderInfo').getByRole('button', { name: '核销凭证' }).tap()
  await page.getByText('核销凭证（未使用）').waitFor()
  await server.heard('writeOffSocket', 1)
  await server.control('writeOffExchange', { order_id: CODE.order_id })
  await page.getByText('核销凭证（已使用）').waitFor()
  await page.getByRole('button', { name: '点击返回列表页' }).tap()
  await orderOf(CODE.name).getByText('已完成(已使用)').waitFor()
})

test('what has arrived is confirmed once, on the shops’ page too, which then leads to the order’s own', async (t) => {
  const { page, server, orderOf } = await openOrders(t)
  const confirm = orderOf('菜籽油一桶').getByRole('button', { name: '确认收货' })
  await confirm.evaluate((button: HTMLElement) => [1, 2, 3].forEach(() => button.click()))
  await confirm.waitFor({ state: 'detached' })
  assert.equal((await server.heard('welfare/userReceiveGoods')).length, 1)

  await openScreen(page, 'LocalECommerceWriteOffOrderDetail', { order_id: PARCEL.order_id })
  await page.getByTestId('LocalECommerceWriteOffOrderDetail').getByRole('button', { name: '确认收货' }).tap()
  await page.getByRole('button', { name: '是' }).tap()
  await page.getByTestId('ExchangeOrderInfo').getByText('已完成').waitFor()
})
