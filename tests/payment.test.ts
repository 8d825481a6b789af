import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import { openWidget, stopTime } from './app'

async function openOrder(t: TestContext, title: string, query = '') {
  const { page, server } = await openWidget(t, 'Payment')
  if (query) await page.goto(`${server.url}/${query}#Payment`)
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  const see = (text: string) => page.getByText(text).waitFor()
  const start = async () => {
    await tap(title)
    await tap('立即支付')
  }
  return { page, server, tap, see, start }
}

for (const system of ['android', 'ios'])
  test(`${system}: a payment is left, cancelled, then made`, async (t) => {
    const { page, server, tap, see, start } = await openOrder(t, '支付或取消', `?system=${system}`)
    await tap('支付或取消')
    await page.getByText('¥59.8', { exact: true }).tap()
    assert.deepEqual(await page.getByRole('radio').allInnerTexts(), ['微信支付'])
    await page.touchscreen.tap(195, 300)
    await see('closed，服务器：未支付')
    assert.deepEqual(await server.heard('toPay'), [])

    await start()
    await tap('取消')
    await see('failed，服务器：未支付')

    await server.next({ path: 'sample/toPay', delay: 700 }) // the waiting mark is up by then
    await start()
    await tap('支付')
    await see('paid，服务器：已支付')
  })

test('a start that is refused or breaks off says so', async (t) => {
  const { server, see, start } = await openOrder(t, '服务器拒绝')
  await start()
  await see('商品已售罄')
  await see('refused，服务器：未支付')
  await server.next({ path: 'sample/toPay', lose: true })
  await start()
  await see('网络不给力请稍后再试')
  await see('refused，服务器：未支付')
})

test('a payment whose answer is lost ends as the server has it, and is not taken twice', async (t) => {
  const { server, tap, see, start } = await openOrder(t, '支付结果丢失')
  await start()
  await tap('支付')
  await see('paid，服务器：已支付')
  await start()
  await see('该订单已支付，请勿重复支付')
  assert.equal((await server.heard('/cashier/pay')).length, 1)
})

test('asking a friend starts no payment', async (t) => {
  const { page, server, tap, see } = await openOrder(t, '可请朋友代付')
  await tap('可请朋友代付')
  await page.getByRole('radio', { name: '朋友代付' }).tap()
  await tap('立即支付')
  await see('friend，服务器：未支付')
  assert.deepEqual(await server.heard('toPay'), [])
})

test('the sheet hands over the chosen method, once a second at most', async (t) => {
  const { page } = await openWidget(t, 'PaymentSheet')
  await page.clock.install()
  await stopTime(page)
  const press = (text: string) => page.getByText(text, { exact: true }).last().dispatchEvent('click')
  const chosen = page.getByTestId('chosen')
  for (const text of ['可请朋友代付', '朋友代付', '立即支付', '可请朋友代付', '微信支付', '立即支付']) await press(text)
  assert.equal(await chosen.innerText(), '4')
  await page.clock.runFor(1100)
  await press('立即支付')
  assert.equal(await chosen.innerText(), '1')
})
