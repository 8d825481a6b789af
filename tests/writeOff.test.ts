/*
 * Lets the server write off a buyer's codes while various screens are open, and checks what each
 * notice does to them. The order's detail screen is opened first and the server waits for its
 * connection, after which notices can be sent by order. The tests then compare the stack of open
 * screens, their parameters and the number of requests, since a notice must show in the right
 * place and lead to one draw or one payment.
 */
import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { openApp, openPhone, openScreen, paramsOf, PATIENCE } from './app'

const ORDER = { unpaid: 8002, plain: 8007, twoCodes: 8008, lottery: 8009, halfUsed: 8031 }
const DETAIL = 'LocalECommerceWriteOffOrderDetail'
const CERTIFICATE = 'LocalECommerceVerificationCertificate'
const LOTTERY = 'VerificationLottery'

/**
 * The exact name matters: "支付" would otherwise also match "立即支付".
 */
const press = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true }).tap()
/** Also on a screen that another one covers. */
const holds = (within: Locator, text: string) => within.getByText(text).first().waitFor({ state: 'attached' })
/**
 * Gives the names of the open screens from the bottom up, without the lowest one, so a single
 * screen opened on top of it reads as a list of one.
 */
const stack = (page: Page) => page.evaluate<string[]>('openScreens().slice(1).map(({ name }) => name)')

/** The buyer shows an order's code, and the server knows whom to tell. */
async function showCode(t: TestContext, order_id: number) {
  const { page, server } = await openApp(t, { user: 'buyer' })
  page.setDefaultTimeout(2 * PATIENCE) // the lit cell takes some fifty renderings to reach its prize
  await page.goto(server.url)
  await openScreen(page, DETAIL, { order_id })
  await holds(page.getByTestId(DETAIL), '核销码：')
  await server.heard('writeOffSocket', 1)
  // Takes an order of its own, so a test can also write off one that is not on the screen.
  return { page, server, writeOff: (order_id: number) => server.control('writeOff', { order_id }) }
}

test('of two code screens the upper names the shop that took its own code, and makes way for one draw', async (t) => {
  const { page, server, writeOff } = await showCode(t, ORDER.lottery)
  await openScreen(page, 'LocalECommerceSelectGood', { order_id: ORDER.twoCodes, type: 2 })
  await page.getByTestId('LocalECommerceSelectGood').getByText('手机换屏').tap()
  const certificate = page.getByTestId(CERTIFICATE)
  await holds(certificate, '（未使用）')

  // The count so far serves as a mark: one reading more proves that the notice for the other order
  // was handled, and only then does the missing shop name below mean anything.
  const readings = (await server.heard('getWriteOffGoodsInfo')).length
  await writeOff(ORDER.plain)
  await server.heard('getWriteOffGoodsInfo', readings + 1) // the notice has arrived
  assert.equal(await certificate.getByText('核销商家：').count(), 0)

  await writeOff(ORDER.twoCodes)
  await holds(certificate, '（已使用）')
  await holds(certificate, '核销商家：')

  // The other code's lottery draws by itself, and wins a prize that has no cell.
  await writeOff(ORDER.twoCodes)
  await page.getByRole('button', { name: '领取' }).waitFor()
  // Both the certificate and the choice of goods have given way, while the order's detail stays
  // below.
  assert.deepEqual(await stack(page), [DETAIL, LOTTERY])
  assert.equal((await server.heard('welfare/draw')).length, 1)
  // Two code screens were open, yet they shared one connection.
  assert.equal((await server.heard('writeOffSocket')).length, 1)
})

test('a code opens until its last use', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'LocalECommerceOrderDetail', { order_id: ORDER.halfUsed })
  const codes = page.getByRole('button', { name: '核销凭证' })
  await codes.nth(1).tap()
  await holds(page.getByTestId(CERTIFICATE), '（未使用）')
  // Read from the open certificate, so that the server uses up the very code shown and not the
  // order's other one.
  const { order_goods_id } = (await paramsOf(page, CERTIFICATE)) as { order_goods_id: number }
  await server.control('writeOff', { order_id: ORDER.halfUsed, order_goods_id })
  await holds(page.getByTestId(CERTIFICATE), '（已使用）')
  await page.goBack()
  // The count below does not wait, so the used code's button has to be gone first.
  await codes.nth(1).waitFor({ state: 'detached' })
  assert.equal(await codes.count(), 1)
})

test('the lottery takes the place of the code, and five taps are one draw', async (t) => {
  const { page, server, writeOff } = await showCode(t, ORDER.lottery)
  await writeOff(ORDER.lottery)
  assert.deepEqual(await paramsOf(page, LOTTERY), { activity_id: 7791, goods_id: 2012, order_id: ORDER.lottery })
  assert.deepEqual(await stack(page), [LOTTERY])

  // All five clicks run within one call in the page, so no answer from the server can come in
  // between and stop the later ones.
  await page.getByRole('button', { name: '抽奖', exact: true }).evaluate((cell: HTMLElement) => {
    for (let taps = 0; taps < 5; taps++) cell.click()
  })
  await press(page, '领取')
  assert.deepEqual(await paramsOf(page, 'ConfirmOrder'), { isReceive: 1, id: 9908 })
  assert.equal((await server.heard('welfare/draw')).length, 1)
})

test('a lottery opens above a payment, which goes on afterwards', async (t) => {
  const { page, server, writeOff } = await showCode(t, ORDER.lottery)
  await openScreen(page, 'LocalECommerceOrderDetail', { order_id: ORDER.unpaid })
  await press(page, '去支付')
  await page.getByRole('button', { name: '立即支付' }).waitFor()

  await writeOff(ORDER.lottery)
  await holds(page.getByTestId(LOTTERY), '活动规则')
  // Here the lottery lies on top of the payment instead of replacing it, unlike a lottery that
  // opens over its own code.
  assert.deepEqual(await stack(page), [DETAIL, 'LocalECommerceOrderDetail', LOTTERY])

  await page.goBack()
  await page.getByTestId(LOTTERY).waitFor({ state: 'detached' })
  await press(page, '立即支付')
  await press(page, '支付')
  assert.deepEqual(await paramsOf(page, 'PayStatus'), { type: 9, order_id: ORDER.unpaid })
  // The interrupted payment was sent once, after the return.
  assert.equal((await server.heard('/cashier/pay')).length, 1)
})
