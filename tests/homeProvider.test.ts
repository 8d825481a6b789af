/*
 * Tests the other side of an order, that of the shop and of the staff who go to the door. The
 * first test follows one order through its whole life, with the shop and its customer on two
 * phones that share a server. The others let a customer, a login or a slow answer get in the way
 * between two presses. Cards are found by the name of their service and looked up anew at each
 * use, so that one locator follows an order while its state and buttons change.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser } from '../server/region/users'
import { leaveMark, openPhone, openScreen, paramsOf, pull, signIn } from './app'

const ORDERS = 'ReachHomeShopOrder'
const VISITS = 'ReachHomeDoorService'
const ORDER = 'ReachHomeOrderDetail'
const API = '/api/phone/ovaniService/family/'

/** An order in the list on top, by its service. */
const cardOf = (page: Page, service: string) =>
  page.getByRole('article').filter({ visible: true, hasText: service }).first()
const namesIn = (place: ReturnType<Page['locator']>) => place.getByRole('button').allInnerTexts()

test('a service goes to a member of staff, costs what its customer agrees to, and ends by their code', async (t) => {
  const { page, server, press, see, sent } = await openPhone(t, 'serviceOwner', ORDERS, { type: 0 })
  const dialog = page.getByRole('dialog')
  const windows = cardOf(page, '全屋擦玻璃')
  await windows.getByText(/^服务时间：.*09:00-11:00$/).waitFor()
  await windows.getByText(/^服务地址：.*青禾雅苑/).waitFor()

  await windows.getByText('接单', { exact: true }).tap()
  await press('选择服务人员')
  await dialog.getByRole('button', { name: '何春秀' }).tap()
  const letGo = await server.hold(`${API}receiveOrder`)
  // The touches go to a point measured beforehand, so they reach the screen even when the button
  // no longer takes them. The held answer keeps the request open, and still only one may be sent.
  const { x, y } = (await dialog.getByText('确定').boundingBox())!
  for (let presses = 0; presses < 5; presses++) await page.touchscreen.tap(x + 9, y + 9)
  await Promise.all([see('接单成功'), letGo()])
  const given = { order_id: '7842', staff_id: String(sampleUser('cleaner').id) }
  assert.deepEqual(await sent(`${API}receiveOrder`), [given])

  await windows.getByText('调整价格').tap()
  await dialog.getByText('原价格：¥100.00').waitFor()
  // An empty price is refused first, and then 90, which is below the old 100. The dialog stays
  // open through both.
  await press('确定')
  await see('请输入新价格')
  const price = dialog.getByLabel('新价格：')
  await price.fill('90')
  await press('确定')
  await see('新价格应高于原价格')
  await price.fill('130.5')
  await press('确定')
  // The new price less the old one: 130.50 - 100.00 = 30.50.
  await windows.getByText('(补差价：30.50)').waitFor()
  // While the customer has yet to agree, the shop can neither change the price again nor begin.
  assert.deepEqual(await namesIn(windows), ['联系用户', '取消订单'])

  const buyer = await openPhone(t, 'buyer', ORDER, { order_id: 7842, userType: 1 }, server)
  await buyer.press('补差价')
  await buyer.press('立即支付')
  await buyer.press('支付')
  await buyer.see('待服务')
  // The payment was made on the other phone; pulling the list down makes it ask for the new state.
  await pull(page, page.getByTestId(ORDERS).getByRole('article').first())
  await windows.getByText('开始服务').tap()
  await press('是')
  await windows.getByText('服务中').waitFor()

  await pull(buyer.page, buyer.page.getByText('预约服务时间：'))
  const shown = buyer.page.getByText(/^服务码：\d{8}$/)
  await buyer.see('服务中')
  // The code is the eight digits at the end, after the label.
  const code = (await shown.innerText()).slice(-8)
  await windows.getByRole('link').last().tap()
  await page.getByTestId(ORDER).getByText('服务人员信息').waitFor()
  // The shop's page doesn't show the code, so it has to come from the customer.
  assert.equal(await page.getByText('服务码').count(), 0)
  await press('完成服务')
  await press('使用核销码核销')
  await dialog.getByRole('textbox').fill(code)
  await dialog.getByText('确定').tap()
  await see(`核销码：${code}`)
  await press('确定')
  await page.getByRole('heading', { name: '核销成功' }).waitFor()
  await press('返回')
  await page.getByTestId(ORDER).getByText('已完成-待评价').waitFor()
  await page.goBack()
  // The list was opened long before the work ended, and shows its end on return without being
  // pulled.
  await windows.getByText('已完成-待评价').waitFor()
  assert.deepEqual(await namesIn(windows), ['联系用户', '删除订单'])
})

test('a shop learns by its next press what the customer did first, and a login that runs out loses nothing', async (t) => {
  const { page, server, press, see } = await openPhone(t, 'serviceOwner', ORDERS, { type: 3 })
  const dialog = page.getByRole('dialog')
  const kitchen = cardOf(page, '厨房深度清洁')
  await kitchen.getByText('调整价格').tap()
  await dialog.getByLabel('新价格：').fill('200')
  // The customer's side changes while the price is already typed in, so the shop's press comes too
  // late.
  await server.control('moveHomeOrder', { order_id: 7843, to: 'cancelled' })
  await press('确定')
  await see('订单已取消')
  await press('取消')
  await page.getByText(/16:00-18:00$/).waitFor({ state: 'detached' })

  // The shop opens the same screen as the customer, but with userType 2 where the customer has 1.
  await openScreen(page, ORDER, { order_id: 7842, userType: 2 })
  await press('拒绝接单')
  await press('是')
  await see('请输入拒绝原因')
  await dialog.getByRole('textbox').fill('当天已经排满')
  await server.next({ path: `${API}refuseToTakeOrder`, code: 50008 })
  await press('是')
  await signIn(page, server, sampleUser('serviceOwner').phone)
  // The reason isn't typed in again: the dialog and its text have outlived the login.
  await press('是')
  await see('已拒绝接单')
  await page.getByTestId(ORDER).waitFor({ state: 'detached' })
  // One request was turned away for the login and one went through. The press without a reason
  // sent none.
  assert.equal((await server.heard(`${API}refuseToTakeOrder`)).length, 2)
})

test('whoever works at the door sees where they are to go, can’t cancel, and ends the work by a code', async (t) => {
  const { page, server, press, see } = await openPhone(t, 'cleaner', VISITS, { type: 0 })
  await cardOf(page, '厨房深度清洁').waitFor()
  const tabs = page.getByTestId(VISITS).getByText(/^(全部|待支付|待接单|待服务|待确认|服务中|已完成|已取消)$/)
  // The words also appear as states on the cards, so only the first six matches, the tabs, are
  // taken. 待支付 and 待接单 are not offered to staff.
  const named = (await tabs.allInnerTexts()).slice(0, 6)
  assert.deepEqual(named, ['全部', '待服务', '待确认', '服务中', '已完成', '已取消'])
  // Counted after another card has been drawn, so the zero doesn't come from a list that is still
  // loading.
  assert.equal(await cardOf(page, '全屋擦玻璃').count(), 0)

  await cardOf(page, '退租打扫').getByText('取消订单').tap()
  await press('是')
  assert.deepEqual(await paramsOf(page, 'ReachHomeCancelOrder'), { order_id: 7844, userStatus: 2, type: '' })
  await page.getByText('用户要求取消').tap()
  await press('提交')
  // The form can be opened and filled in, but the request is refused, and the order stays as it
  // was.
  await see('您没有该权限，请联系店主')
  await page.goBack()

  // Who goes on before the server has taken the code still learns that the work is done.
  const daily = cardOf(page, '家里日常保洁')
  await daily.getByText('完成服务').tap()
  await press('使用核销码核销')
  // Nobody plays the customer here, so the code is asked of the server; place 1 is the one that
  // ends the work.
  const code = (await (await server.control('code', { order_id: 7845, place: 1 })).text()).trim()
  await page.getByRole('dialog').getByRole('textbox').fill(code)
  await page.getByRole('dialog').getByText('确定').tap()
  const letGo = await server.hold(`${API}writeOffGoods`)
  await press('确定')
  // The request must have reached the server before the screen is left, or there would be no
  // answer to come late.
  await server.heard(`${API}writeOffGoods`, 1)
  await leaveMark(page)
  await press('返回')
  await page.getByTestId('LocalECommerceWriteOffQRCode').waitFor({ state: 'detached' })
  await letGo()
  // The card changes without a pull, although the screen that sent the code was closed before the
  // answer came.
  await daily.getByText('已完成-待评价').waitFor()
})
