/*
 * Plays shop and buyer side by side on one server to check deliveries and write-offs. A delivery
 * moves from waiting to under way to done, and the changes are looked for in the shop's list, in
 * the detail screen and on the buyer's order. server.control stands for write-offs done elsewhere,
 * and the requests heard show which presses really changed an order.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { openApp, openPhone, openScreen, paramsOf, stopTime } from './app'

const LIST = 'LocalECommerceMyDistribution'
const DETAIL = 'LocalECommerceDeliveryDetail'
/**
 * Only visible buttons count, since a screen lying underneath may hold one of the same name.
 */
const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const cardOf = (page: Page, order_id: number) =>
  page
    .getByTestId(LIST)
    .getByRole('article')
    .filter({ hasText: new RegExp(`订单编号:\\d+${order_id}\\D`) })

test('of two orders to the door a quick finger starts one, and its buyer sees it come', async (t) => {
  const { page: shop, server } = await openApp(t, { user: 'shopOwner' })
  const { page: buyer } = await openApp(t, { user: 'buyer', server })
  await shop.clock.install()
  await shop.goto(`${server.url}/#/${LIST}`)
  await shop.getByRole('tab', { name: '待送货' }).tap()
  const start = (order_id: number) => button(cardOf(shop, order_id), '开始配送')
  // The place is measured once, before the card goes, so that the second press lands on whatever
  // has moved up there.
  const place = (await start(8029).boundingBox())!
  const press = () => shop.touchscreen.tap(place.x + 20, place.y + 10)
  await stopTime(shop) // the next card's buttons rest for a moment
  await press()
  await cardOf(shop, 8029).waitFor({ state: 'detached' })
  await press()
  await shop.clock.resume()
  // The next order's button now lies exactly where the first one was, so the second press did hit
  // it and was ignored.
  assert.deepEqual(await start(8042).boundingBox(), place)

  await buyer.goto(server.url)
  await openScreen(buyer, 'LocalECommerceWriteOffOrderDetail', { order_id: 8029 })
  await buyer.getByText('核销码：').first().waitFor()
  await buyer.getByText('罗大福').waitFor()

  await shop.getByRole('tab', { name: '配送中' }).tap()
  await button(cardOf(shop, 8004), '已送达').tap()
  // For this order the button opens the code for writing off and does not finish it by itself; the
  // write-off then takes it from the list.
  assert.deepEqual(await paramsOf(shop, 'LocalECommerceWriteOffQRCode'), { type: 9 })
  await server.control('writeOff', { order_id: 8004 })
  await shop.goBack()
  await cardOf(shop, 8004).waitFor({ state: 'detached' })
  await cardOf(shop, 8029).getByRole('link').tap()
  await shop.getByTestId(DETAIL).getByText('配送中').waitFor()
  await button(shop.getByTestId(DETAIL), '已送达').tap()
  await shop.getByTestId(DETAIL).getByText('已完成').waitFor()
  await buyer.getByText('已完成-未评价').waitFor()
  await shop.goBack()
  await cardOf(shop, 8029).waitFor({ state: 'detached' })

  const sent = (await server.heard('startDistribution')).map(({ fields }) => [
    Number(fields.order_id),
    Number(fields.type),
  ])
  // Type 1 is the start and type 2 the arrival of 8029. Neither 8042, pressed too early, nor 8004,
  // which was written off, may appear.
  assert.deepEqual(sent, [
    [8029, 1],
    [8029, 2],
  ])
})

test('a refused start changes nothing, one whose answer is lost shows, and a note begins with the last one', async (t) => {
  const { page, server } = await openPhone(t, 'shopStaff', DETAIL, { order_id: 8003 })
  const detail = page.getByTestId(DETAIL)
  const start = button(detail, '开始配送')
  await server.next({ path: 'shop/startDistribution', code: 2000, msg: '系统维护中' })
  await start.tap()
  await page.getByText('系统维护中').waitFor()
  await detail.getByText('待配送').waitFor()
  // The start takes effect but its answer never arrives, so the screen has to find out the new
  // state for itself.
  await server.next({ path: 'shop/startDistribution', lose: true })
  await start.tap()
  await detail.getByText('配送中').waitFor()

  const note = page.getByPlaceholder('输入内容......')
  await button(detail, '备注').tap()
  await note.fill('已放门卫室')
  await button(page, '是').tap()
  await page.getByText('备注成功').waitFor()
  await page.goBack()
  await openScreen(page, LIST)
  await button(cardOf(page, 8003), '备注').tap()
  // The note was written on the detail screen; opened from the list, the field must already hold
  // it.
  assert.equal(await note.inputValue(), '已放门卫室')
})

test('each write-off is on record for its shop and its buyer', async (t) => {
  const { page: shop, server } = await openApp(t, { user: 'shopOwner' })
  const { page: buyer } = await openApp(t, { user: 'buyer', server })
  await shop.goto(`${server.url}/#/LocalECommerceSuccessRecode`)
  // The row is looked up anew at each use, so after the reload it means the record that is then on
  // top.
  const newest = shop.getByText('核销时间：').first().locator('..')
  await newest.getByText('牛肉面五次券').waitFor()
  await server.control('writeOff', { order_id: 8004 })
  // Written off last, this order must head the shop's list, above 8004.
  await server.control('writeOff', { order_id: 8009, shop_id: 301 })
  await shop.reload()
  await newest.getByText('老街早餐卡（十次）').waitFor()
  await newest.getByText('用户：豆豆妈').waitFor()
  await shop.getByText('酱牛腱').first().waitFor()

  await buyer.goto(server.url)
  await openScreen(buyer, 'LocalECommerceWriteOffRecordsList', { order_id: 8009 })
  const records = buyer.getByText('核销成功')
  // nth(3) asks for at least four records. After the search nth(1) must be gone, which leaves one
  // at most.
  await records.nth(3).waitFor()
  await buyer.getByPlaceholder('请输入搜索内容').fill('老罗')
  await button(buyer, '搜索').tap()
  await records.nth(1).waitFor({ state: 'detached' })
  await buyer.getByText('核销商家：老罗牛肉面').waitFor()
})
