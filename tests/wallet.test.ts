/*
 * Follows sums of money through the balance and earnings screens against a test server that can be
 * told to fail. Refusals are ordered just before the step that runs into them, and the tests then
 * look at both what the page still shows and what it asks for when tapped again.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openPhone, openScreen } from './app'

test('the balance shows no sum that nobody has told, and keeps up with what is withdrawn', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopkeeper' })
  // Installed before the page loads, so that its timers run on the clock that fastForward moves
  // later.
  await page.clock.install()
  await page.goto(server.url)
  const balance = page.getByTestId('MyBalance')

  await server.next({ path: 'common/getUserInfo', status: 500 })
  await openScreen(page, 'MyBalance')
  await balance.getByText('未入账', { exact: true }).first().waitFor()
  // A count does not wait, so it comes after the placeholder has appeared.
  assert.equal(await balance.getByText(/￥\d/).count(), 0)
  await balance.getByText('点此重试').tap()

  await balance.getByRole('link', { name: '可提现余额' }).tap()
  await page.getByRole('button', { name: '全部提现' }).tap()
  await page.clock.fastForward(2000)
  await page.getByRole('button', { name: '提现', exact: true }).tap()
  await page.getByRole('button', { name: '确认' }).tap()
  await page.getByText('当前可提现余额0.00元').waitFor()
  await page.goBack()
  await balance.getByRole('link', { name: '可提现余额 ￥0.00' }).waitFor()
})

test('what a seller has earned leads to its order', async (t) => {
  const { page } = await openPhone(t, 'shopOwner', 'MyBalance')
  const income = page.getByRole('link', { name: '订单收入' }).first()
  // Takes the goods' name from between the quotation marks; without a match the destructuring
  // throws, and the test fails here.
  const [, goods] = /“(.+)”/.exec(await income.innerText())!
  await income.tap()
  await page.getByTestId('LocalECommerceShopOrderDetail').getByText(goods).waitFor()
})

test('the sums stay while another span of time is asked for, which holds for all further pages', async (t) => {
  const { page, server } = await openPhone(t, 'shopkeeper', 'MyEarnings')
  const PATH = 'user/getShopkeeperIncomeList'
  const sum = page.getByTestId('MyEarnings').getByText(/^￥\d/)
  const told = await sum.innerText()

  await server.next({ path: PATH, code: 2000, msg: '系统维护中' })
  await page.getByRole('button', { name: '请选择' }).tap()
  await page.getByRole('button', { name: '近30天' }).tap()
  await page.getByText('点此重试').waitFor()
  assert.equal(await sum.innerText(), told)
  await page.getByText('点此重试').tap()
  // The wheel turns whatever lies under the pointer, so the pointer goes onto the list first.
  await page.getByText('提现到微信').first().hover()
  await page.mouse.wheel(0, 5000)
  // Four requests in order: the first page with range 0, the refused one with range 2, its retry,
  // and page 2, which must keep range 2 and not fall back to 0.
  const asked = (await server.heard(PATH, 4)).map(({ fields }) => [fields.page, fields.time_range])
  assert.deepEqual(asked, [
    ['1', '0'],
    ['1', '2'],
    ['1', '2'],
    ['2', '2'],
  ])
})
