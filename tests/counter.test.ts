import assert from 'node:assert/strict'
import { test } from 'node:test'
import { buttonsOf, leaveMark, openApp, openScreen, type Server } from './app'
import { holdCode } from './camera'

const ORDER = { once: 8032, thrice: 8033, elsewhere: 8008 }
const SCANNER = 'LocalECommerceWriteOffQRCode'

const codeOf = async (server: Server, order_id: number) =>
  (await (await server.control('code', { order_id })).text()).trim()
const codesSent = async (server: Server, least?: number) =>
  (await server.heard('shop/writeOffGoods', least)).map(({ fields }) => fields.goods_code)

test('two buyers follow each other before one scanner, the first one’s page turns, and a code that stays in view rests', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopStaff' })
  const buyer = (await openApp(t, { user: 'buyer', server })).page
  await buyer.goto(server.url)
  await openScreen(buyer, 'LocalECommerceOrderDetail', { order_id: ORDER.once })
  await buyer.getByRole('button', { name: '核销凭证' }).tap()
  await buyer.getByText('核销凭证（未使用）').waitFor()
  await server.heard('writeOffSocket', 1)

  const [once, thrice] = await Promise.all([ORDER.once, ORDER.thrice].map((order_id) => codeOf(server, order_id)))
  await holdCode(once)
  await page.goto(server.url)
  await openScreen(page, SCANNER, { type: 9 })
  const success = page.getByRole('heading', { name: '核销成功' })
  await success.waitFor()
  await buyer.getByText('核销凭证（已使用）').waitFor()
  await buyer.getByText('核销商家：老罗牛肉面').waitFor()

  await holdCode(thrice)
  const goOn = () => page.getByRole('button', { name: '继续核销' }).tap()
  const openAgain = async () => {
    await page.getByRole('button', { name: '返回', exact: true }).last().tap()
    await page.getByTestId(SCANNER).waitFor({ state: 'detached' })
    await openScreen(page, SCANNER, { type: 9 })
  }
  for (const [place, leave] of [goOn, openAgain].entries()) {
    const leftAt = Date.now()
    await leave()
    await success.waitFor({ state: 'detached' })
    await success.waitFor()
    assert.ok(Date.now() - leftAt >= 3000)
    assert.deepEqual(await codesSent(server), [once, thrice, thrice].slice(0, place + 2))
  }
})

test('without a camera codes are typed; one that was refused, or whose answer was late or lost, is never sent again', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopStaff' })
  await page.clock.install()
  await page.goto(`${server.url}/?deny=camera`)
  await openScreen(page, SCANNER, { type: 9 })
  await page.getByText('请到应用管理中开启摄像头权限').waitFor()
  const { press } = buttonsOf(page)
  const send = async (code: string) => {
    await press('使用核销码核销')
    await page.getByRole('textbox').fill(code)
    await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
    await page.getByText(`核销码：${code}`).waitFor()
    await press('确定')
  }

  const elsewhere = await codeOf(server, ORDER.elsewhere)
  await send(elsewhere)
  await page.getByText('该核销码不能在本店使用').waitFor()
  await press('继续核销')
  await press('确定')
  await page.getByText('请扫描核销码').waitFor()

  const once = await codeOf(server, ORDER.once)
  await server.next({ path: 'shop/writeOffGoods', lose: true })
  await send(once)
  await page.getByText('这个码可能已经核销').waitFor()
  await press('继续核销')

  const letGo = await server.hold('shop/writeOffGoods')
  await send(once)
  await server.heard('shop/writeOffGoods', 3)
  await leaveMark(page)
  await page.goBack()
  await letGo()
  await page.getByText(`核销码${once}：核销失败`).waitFor()

  await server.next({ path: 'shop/writeOffGoods', code: 5002, msg: '登录已过期' })
  await send(once)
  await page.getByTestId('HomeLogin').waitFor()
  await page.goBack()
  await page.getByRole('heading', { name: '核销失败' }).waitFor()
  await page.reload()
  await page.getByTestId('HomeIndex').waitFor()
  assert.equal(new URL(page.url()).hash, '') // the scanner would read the code again
  assert.deepEqual(await codesSent(server), [elsewhere, once, once, once])
})
