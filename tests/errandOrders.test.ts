/*
 * Takes errands through their states as buyer and courier see them, with other people's steps made
 * straight on the server. Two phones given one server share its data, so what one does shows on
 * the other. A pushed notice stands between a change on the server and the reading of the new
 * state. The remaining tests cover an errand taken by another, a second payment and an errand that
 * runs out.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone, paramsOf, readAgreement, type Server } from './app'

const ORDER = 'TakeDeliveryOrderInfo'

/** A phone on which somebody sees an errand. */
async function openOrder(t: TestContext, user: Role, order_id: number, server?: Server) {
  const phone = await openPhone(t, user, ORDER, { order_id }, server)
  const order = phone.page.getByTestId(ORDER)
  // The text must match in full and inside the order's screen, so the same words in the list
  // behind it don't pass.
  return { ...phone, reads: (text: string) => order.getByText(text, { exact: true }).waitFor() }
}

test('an errand goes from hand to hand, and a tapped notice shows how it stands', async (t) => {
  const order_id = 7444
  const buyer = await openOrder(t, 'buyer', order_id)
  const { server } = buyer
  const courier = await openOrder(t, 'courier', order_id, server)
  const notify = () => server.control('push', { jump_id: 204, detail_id: order_id })

  await buyer.reads('帮送-待接单')
  await courier.press('抢单')
  await readAgreement(courier.page)
  await courier.reads('帮送-待取货')
  await notify()
  await buyer.reads('捎货员信息')
  await server.control('confirmGoods', { order_id })
  await notify()
  await buyer.reads('帮送-待送达')
  // The label with its colon is four characters long, so "收货码：123" gives "123".
  const code = (await buyer.page.getByText(/^收货码：\d/).innerText()).slice(4)

  await courier.press('录入收货码')
  const field = courier.page.getByRole('textbox', { name: '收货码' })
  // One digit too many makes a code that is surely wrong.
  await field.fill(`${code}0`)
  await courier.press('确认')
  await courier.press('重新录入')
  // Unlike fill, this types without clearing. If the wrong code were still there, the right one
  // would be added to it and refused.
  await field.pressSequentially(code)
  await courier.press('确认')
  await courier.page.getByRole('dialog', { name: '录入收货码成功！' }).waitFor()
  await courier.page.goBack()
  await courier.press('评价用户')
  assert.deepEqual(await paramsOf(courier.page, 'TakeDeliveryEvaluate'), { order_id, userType: 1 })
  await notify()
  await buyer.press('评价捎货员')
  assert.deepEqual(await paramsOf(buyer.page, 'TakeDeliveryEvaluate'), { order_id, userType: 2 })
})

test('a courier who comes too late is told so, and can’t try again', async (t) => {
  const order_id = 7404
  const { server, reads, press, page } = await openOrder(t, 'courier', order_id)
  await reads('帮买-待接单')
  // The errand is given away after the screen has read it as open, so the button is still there to
  // press.
  await server.control('grabErrand', { order_id })
  await press('抢单')
  await readAgreement(page)
  await reads('手慢了，这单已经被接走或取消')
  await page.getByRole('button', { name: '抢单' }).waitFor({ state: 'detached' })
})

test('goods that turn out dearer are paid for once more, while the platform is slow to hear of either payment', async (t) => {
  const order_id = 7431
  const { server, reads, press, page } = await openOrder(t, 'buyer', order_id)
  const pay = async () => {
    // The delay has to be set before each payment, as it is the notice of that payment that should
    // come late.
    await server.control('lateNotice', { seconds: 60 })
    await press('立即支付')
    await press('支付')
  }
  await press('去支付')
  await pay()
  await reads('帮买-待审核')
  // The platform hasn't reported the payment yet, but the buyer must no longer be threatened with
  // cancellation.
  assert.equal(await page.getByText('自动取消订单').count(), 0)

  // 61 seconds carry the clock past the delay of 60, so the first payment is known before the
  // errand is approved and taken.
  await server.setClock(server.now() + 61_000)
  await server.control('reviewErrand', { order_id, answer: 'approved' })
  await server.control('grabErrand', { order_id })
  await server.control('confirmGoods', { order_id, price: 60.5 })
  await server.control('push', { jump_id: 204, detail_id: order_id })
  await press('确认差价')
  await page.getByText('补差价：￥2.53（含服务费调整）').waitFor()
  await press('确认差价')
  await pay()
  await reads('帮买-待送达')
  await page.getByRole('button', { name: '确认差价' }).waitFor({ state: 'detached' })
})

test('who has let an errand lapse reads so, and the list knows when it is gone', async (t) => {
  const { page, pass } = await openPhone(t, 'buyer', 'TakeDeliveryMyOrder', { type: 1, order_status: 1 })
  const card = page.getByRole('link', { name: '儿童布洛芬混悬液' })
  await card.tap()
  await page.getByText('分钟后自动取消订单').waitFor()
  // Time alone changes the state here: no notice is pushed and nothing is pressed before the order
  // reads as cancelled.
  await pass(31)
  await page.getByText('帮买-已取消').waitFor()
  await page.getByRole('button', { name: '删除订单' }).tap()
  await page.getByRole('button', { name: '确认' }).tap()
  await page.getByTestId(ORDER).waitFor({ state: 'detached' })
  await card.waitFor({ state: 'detached' })
  await page.getByRole('tab', { name: '待确认' }).tap()
  await page.getByRole('link', { name: '草莓' }).waitFor()
  await page.getByRole('tab', { name: '帮送' }).tap()
  // The other kind starts on all orders again and doesn't keep the status chosen for the first
  // kind.
  await page.getByRole('tab', { name: '全部', selected: true }).waitFor()
  await page.getByRole('link', { name: '落在办公室的家门钥匙' }).waitFor()
})
