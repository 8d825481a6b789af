/*
 * Tests the buyer's list of service orders, from paying to changing the time and cancelling. A
 * shared helper opens the list at a tab and adds two steps: reading the last order's buttons and
 * going through the payment. Several tests put off the server's notice that money has arrived, so
 * that for a while the page knows more than the server's own list. Others change an order on the
 * server behind the list's back, and the list has to catch up at the next press.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, openServer, signIn, type Server } from './app'

const LIST = 'ReachHomeServiceOrder'
const CHANGE_TIME = '/api/family/v1/editServiceTime'

/** The buyer's list. Most tabs end with a service of shop 332. */
async function openOrders(t: TestContext, type: number, town?: Server) {
  // A server that was prepared beforehand can be handed in; without one the phone is opened on its
  // own.
  const phone = await openPhone(t, 'buyer', LIST, { type }, town)
  const { page, press } = phone
  const list = page.getByTestId(LIST)
  return {
    ...phone,
    list,
    /** The last order's buttons. */
    names: () =>
      list.getByRole('button', { name: '联系商家' }).last().locator('..').getByRole('button').allInnerTexts(),
    async pay() {
      await press('立即支付')
      await press('支付')
      await page.getByText('支付成功').waitFor()
    },
  }
}

test('price and difference are each paid once, and neither refused nor cancelled before the late notice', async (t) => {
  const { page, server, list, press, see, tab, names, pay } = await openOrders(t, 1)
  // The notice of payment comes a minute late, and until then the server still lists the order as
  // unpaid.
  await server.control('lateNotice', { seconds: 60 })
  await press('去支付')
  await see('¥90')
  await pay()
  // The second match is the order's state, as a tab bears the same words.
  await list.getByText('待接单').nth(1).waitFor()
  // No button to pay or cancel is left, although the notice is still to come.
  assert.deepEqual(await names(), ['联系商家'])

  await tab('待确认')
  await list.getByText('(补差价：20.00)').waitFor()
  assert.deepEqual(await names(), ['联系商家', '取消订单', '不同意', '补差价'])
  await server.control('lateNotice', { seconds: 60 })
  await press('补差价')
  await see('¥20')
  await pay()
  await list.getByText('待服务').nth(1).waitFor()
  // A reload clears what the page held in memory, so the payment must be known from somewhere that
  // outlasts it.
  await page.reload()
  await tab('待确认')
  await list.getByText('待服务').nth(1).waitFor()
  assert.deepEqual(await names(), ['联系商家'])

  // One second more than the delay, so both notices are due and the orders move to their proper
  // tabs.
  await server.setClock(server.now() + 61_000)
  await tab('待支付')
  await list.getByText('家里日常保洁').waitFor({ state: 'detached' })
  await tab('待服务')
  await list.getByText('(补差价：20.00)').waitFor()
})

test('a refused price leaves the order at the old one; what the shop has cancelled can no longer be paid', async (t) => {
  const { server, list, press, see, tab } = await openOrders(t, 4)
  await press('不同意')
  await press('是')
  await see('已拒绝，订单按原价格进行')
  await list.getByText('退租打扫').waitFor({ state: 'detached' })
  await tab('待服务')
  await list.getByText('退租打扫').waitFor()
  // With the refusal the difference is gone, and the order is listed with its old price alone.
  assert.equal(await list.getByText(/补差价/).count(), 0)

  await tab('待支付')
  await list.getByText('家里日常保洁').waitFor()
  // Cancelled after the list was drawn, so 去支付 is still offered, and only the attempt to pay
  // brings out the news.
  await server.control('moveHomeOrder', { order_id: 7841, to: 'cancelled' })
  await press('去支付')
  await press('立即支付')
  await see('订单已取消')
  await list.getByText('家里日常保洁').waitFor({ state: 'detached' })
})

test('late in the evening an appointment is moved to hours to come, once, though the login has run out', async (t) => {
  // Half an hour before midnight, so that no hours are left on this day and the later day lies in
  // the next year.
  const server = await openServer(t, { time: '2026-12-31T23:30' })
  const { page, list, button, press, see } = await openOrders(t, 2, server)
  await list.getByText('全屋擦玻璃').waitFor()
  const pickDay = async (name: string) => {
    await page.clock.runFor(2100) // the sheet takes no press before it has come to rest
    await page.getByRole('radio', { name }).tap()
    await page.getByRole('radio', { name, checked: true }).waitFor()
  }
  await press('修改时间')
  await pickDay('2026年12月31日星期四')
  // The button may be disabled by the property or by the ARIA attribute; either will do.
  await button('确定').and(page.locator(':disabled, [aria-disabled=true]')).waitFor()
  await pickDay('2027年1月2日星期六')
  // The first change meets a login that has run out. After signing in, the sheet is opened and the
  // day picked afresh.
  await server.next({ path: CHANGE_TIME, code: 50008 })
  await press('确定')
  await signIn(page, server, '19900005630')

  await press('修改时间')
  await pickDay('2027年1月2日星期六')
  const letGo = await server.hold(CHANGE_TIME)
  const { x, y } = (await button('确定').boundingBox())!
  await press('确定')
  for (let presses = 0; presses < 4; presses++) await page.touchscreen.tap(x + 9, y + 9)
  await Promise.all([see('修改成功'), letGo()])
  // The first request is the one turned away, the second the change itself. Anything after them
  // would come from the extra touches, so the rest must be empty.
  const [, { fields }, ...others] = await server.heard(CHANGE_TIME)
  assert.deepEqual(
    [fields.edit_service_time_day, fields.edit_service_time_hour, others],
    ['2027-01-02', '10:00-12:00', []],
  )
})

test("a shop's offer for a need is paid from the list under its own id, and the need's page knows", async (t) => {
  const { page, server, list, button, press, see, tab, pay } = await openOrders(t, 1)
  // Two shops bid different sums, so the amount tells whose offer is being paid: 25.00 is that of
  // shop 332.
  await server.control('bidForNeed', { order_id: 7832, shop_id: 340, extra: '15.00', staysOpen: true })
  await server.control('bidForNeed', { order_id: 7832, shop_id: 332, extra: '25.00', staysOpen: true })
  await tab('待接单')
  await press('补差价')
  await see('加赏金：¥25.00')
  await server.control('lateNotice', { seconds: 60 })
  await press('立即支付')
  await see('¥25')
  await pay()
  await button('补差价').waitFor({ state: 'detached' })
  const [{ fields }] = await server.heard('v1/diffToPay', 1)
  // The offer is an order of its own. Paying under the need's id would not say which of the two
  // bids is meant.
  assert.notEqual(fields.order_id, '7832')
  await list.getByText(/^书房想加一个插座/).tap()
  const need = page.getByTestId('ReachHomeNeedOrderDetail')
  await need.getByText('待服务').first().waitFor()
  // With the notice put off, the need's page must already show the paid state and no longer offer
  // to cancel.
  assert.equal(await need.getByText('取消订单').count(), 0)
})

test('who cancels a paid need waits for the money; when that is refused, the need goes on', async (t) => {
  const { page, server, list, press, see } = await openOrders(t, 3)
  await list.getByText(/^爸妈家五楼的窗户/).tap()
  const need = page.getByTestId('ReachHomeNeedOrderDetail')
  await need.getByText(/^核销码/).waitFor()
  await press('取消订单')
  await page.getByText('临时有事').tap()
  await press('提交')
  await need.getByText('退款中').first().waitFor()
  // While the refund is being decided, the need can't be cancelled a second time.
  assert.equal(await need.getByText('取消订单').count(), 0)
  await page.goBack()
  await see('退款中')
  // The refusal is given while the list is on top; opening the need again must bring back both its
  // code and the button to cancel.
  await server.control('answerHomeRefund', { order_id: 7833, answer: 'refused' })
  await list.getByText(/^爸妈家五楼的窗户/).tap()
  await need.getByText(/^核销码/).waitFor()
  await need.getByText('取消订单').waitFor()
})
