/*
 * Plays a buyer who chooses among the offers for one need, and checks which orders are placed and
 * which are paid. `openNeed` prepares server and phone and adds helpers that choose a shop, leave
 * the confirmation and list the requests sent. The tests go through the screens as a user would,
 * upset single answers with `server.next`, and then compare those lists with what the page
 * claimed. The helpers rely on one confirmation being open at a time, so `leave` comes before
 * another shop is chosen.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, openScreen, openServer } from './app'

const NEED = 7801
const PLACE = '/api/family/v1/makeOrder'
const PAY = '/api/family/v1/toPay'

/** The need has three offers, which ask for ¥0, ¥10 and ¥30 on top. */
async function openNeed(t: TestContext) {
  const server = await openServer(t)
  // Bids before the phone opens, so the page's first load already shows this offer.
  await server.control('bidForNeed', { order_id: NEED, shop_id: 332, extra: '30.00' })
  const phone = await openPhone(t, 'buyer', 'ReachHomeNeedOrderDetail', { order_id: NEED }, server)
  const { page } = phone
  const confirmation = page.getByTestId('ReachHomeConfirmNeedOrderDetail')
  return {
    ...phone,
    confirmation,
    // `place` counts the offers from 0. Waiting for the sum makes sure that the confirmation
    // belongs to the shop just chosen.
    async chooseShop(place: number, sum: string) {
      await page.getByRole('button', { name: '选择商家' }).nth(place).tap()
      await confirmation.getByText(`￥${sum}`).waitFor()
    },
    async leave() {
      await page.goBack()
      // Until the old confirmation is gone, its sum could still be found in place of the next one.
      await confirmation.waitFor({ state: 'detached' })
    },
    /** The shops and vouchers for which orders were placed. */
    placed: async () =>
      (await phone.sent(PLACE))
        .filter(({ type }) => type === '2')
        .map(({ shop_id, user_cash_coupon_id }) => [shop_id, user_cash_coupon_id]),
    // One entry per payment request in the order sent, repeated ids included.
    paidFor: async () => (await phone.sent(PAY)).map(({ order_id }) => order_id),
  }
}

test('after payments given up, another shop and a change of voucher, one order is paid at the sum shown', async (t) => {
  const { page, server, button, press, confirmation, see, chooseShop, leave, placed, paidFor } = await openNeed(t)
  const giveUp = async () => {
    await press('去支付')
    await press('立即支付')
    await press('取消')
    await see('支付失败！')
  }
  await chooseShop(1, '10.00')
  await giveUp()
  await leave()
  await chooseShop(2, '30.00')
  await giveUp()

  const chooseVoucher = async () => {
    await page.getByRole('button', { name: '代金券' }).tap()
    await page.getByRole('checkbox', { disabled: false, checked: false }).tap()
    await press('确定')
  }
  // Choosing a voucher already asks at this path: the refusal shows before any payment is pressed,
  // and the sum stays at ¥30.
  await server.next({ path: PLACE, code: 400, msg: '代金券暂不可用' })
  await chooseVoucher()
  await see('代金券暂不可用')
  await confirmation.getByText('￥30.00').waitFor()
  await giveUp() // for ¥30 an order exists
  await chooseVoucher()
  // The voucher takes ¥10 off: 30.00 becomes 20.00.
  await confirmation.getByText('￥20.00').waitFor()
  await giveUp()

  // Holds back the notice of payment, so the page has to show the paid state before the server
  // knows of it.
  await server.control('lateNotice', { seconds: 60 })
  await press('去支付')
  await press('立即支付')
  // The half-width ¥ matters: the confirmation writes its sums with the full-width ￥, so only the
  // payment step can match here.
  await see('¥20.00')
  await press('支付')
  await confirmation.waitFor({ state: 'detached' })
  // Five payments were begun but only three orders placed: an unchanged shop and voucher use the
  // order that exists, while another shop or a voucher calls for a new one.
  assert.deepEqual(await placed(), [
    ['340', ''],
    ['332', ''],
    ['332', '9544'],
  ])
  // The set keeps the distinct ids in order of first use. Were there only two, `third` would be
  // undefined and the next comparison would fail.
  const [first, second, third] = new Set(await paidFor())
  assert.deepEqual(await paidFor(), [first, second, second, third, third])

  // The server hasn't heard of it, and still waits for a shop to be chosen.
  await see('待服务')
  assert.deepEqual([await button('选择商家').count(), await button('取消订单').count()], [0, 0])
  // One second past the 60 of the late notice; leaving the page and coming back then shows the
  // code.
  await server.setClock(server.now() + 61_000)
  await openScreen(page, 'HelpCenter')
  await page.getByTestId('HelpCenter').waitFor()
  await page.goBack()
  await see(/^核销码：\d+$/)
  await see('￥80.00')
})

test('an order whose answer is lost is told as what became of it', async (t) => {
  const { server, press, confirmation, see, chooseShop, leave, placed, paidFor } = await openNeed(t)
  await chooseShop(1, '10.00')
  // The first round loses the answer to the order, the second the answer to the payment. Both
  // times the confirmation has to stay open with its sum.
  for (const path of [PLACE, PAY]) {
    await server.next({ path, lose: true })
    await press('去支付')
    await press('立即支付')
    await see(/网络不给力/)
    await confirmation.getByText('￥10.00').waitFor()
  }
  await leave()

  // What costs nothing is settled by the request itself.
  await chooseShop(0, '0.00')
  // With nothing to pay there is no '立即支付' step, and even a lost answer has to end in success.
  await server.next({ path: PAY, lose: true })
  await press('去支付')
  await see('支付成功')
  await see('待服务')
  // Three orders, one from each attempt, but two payments: the first round lost its order's answer
  // and never got as far as paying.
  assert.deepEqual([(await placed()).length, (await paidFor()).length], [3, 2])
})

test('a need that is cancelled meanwhile is not paid for', async (t) => {
  const { server, button, press, confirmation, see, chooseShop, leave, paidFor } = await openNeed(t)
  await chooseShop(2, '30.00')
  await press('去支付')
  // Cancelled between the two presses, when the payment step is already open on the phone.
  await server.control('moveHomeOrder', { order_id: NEED, to: 'cancelled' })
  await press('立即支付')
  await confirmation.getByText('订单已取消').waitFor()
  // Neither a button to try again nor any payment request may be left.
  assert.deepEqual([await button('去支付').count(), await paidFor()], [0, []])
  await leave()
  await see('已取消')
})
