import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import { openPhone, paramsOf, signIn, stopTime } from './app'

const BOOK = '/api/family/v1/buyService'
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE
const ZONE = 8 * 60 * MINUTE

/** As 2026-12-1. */
const dayText = (time: number) => new Date(time + ZONE).toISOString().slice(0, 10).replaceAll('-0', '-')

async function openCheckout(t: TestContext, service: { service_id: number; goods_num: number }) {
  const phone = await openPhone(t, 'buyer', 'ReachHomeConfirmOrder', service)
  return {
    ...phone,
    openTimes: () => phone.page.getByText('预约服务时间').tap(),
    /** The fields of all requests that have asked for an order and not only for its price. */
    orders: async () => (await phone.sent(BOOK)).filter(({ type }) => type === '2'),
  }
}

test('five presses on a slow server book one service, as it is shown, and its payment can wait', async (t) => {
  const { page, server, see, press, openTimes, orders } = await openCheckout(t, { service_id: 7004, goods_num: 1 })
  await see('124.40')

  const coupons = page.getByText('优惠券', { exact: true })
  await coupons.tap()
  await page.clock.runFor(2100) // the sheet takes no press before it has come to rest
  await page.getByRole('checkbox', { name: '老客户' }).tap()
  await press('取消')
  await coupons.tap()
  await press('确定') // still with the coupon

  // The address in use is deleted in the book, then another one is picked there.
  await press('编辑地址')
  await page.getByRole('button', { name: '删除' }).first().tap()
  await page.getByRole('dialog').getByRole('button', { name: '删除' }).tap()
  await page.getByText('青禾雅苑').filter({ visible: true }).waitFor({ state: 'detached' })
  await page.goBack()
  await see('柳岸春晓')
  await press('编辑地址')
  await page.getByRole('button', { name: '门卫室' }).tap()
  await see('门卫室')

  await openTimes()
  const day = page.getByRole('radio', { name: /日星期/ }).nth(2)
  const name = await day.innerText()
  await page.clock.runFor(2100)
  await day.tap()
  await page.getByRole('radio', { name, checked: true }).waitFor()
  await press('确定')
  const time = page.getByText(`${dayText(server.now() + 2 * DAY)} `)
  const chosen = await time.innerText()
  await openTimes()
  await press('确定')

  const letGo = await server.hold(BOOK)
  await stopTime(page)
  const { x, y } = (await time.boundingBox())!
  for (let turn = 0; turn < 5; turn++) {
    if (turn) await page.clock.fastForward(2000)
    await page.getByText('提交订单').dispatchEvent('click')
    if (!turn) await page.touchscreen.tap(x, y) // the order is out: its hour can't be changed any more
  }
  await letGo()
  await page.clock.resume()

  await see('¥124.4')
  assert.equal(await page.getByText('选择时间').count(), 0)
  await page.goBack()
  await see('待支付！')
  await press('重新支付')
  await press('立即支付')
  await press('支付')
  assert.deepEqual(await paramsOf(page, 'ReachHomeServiceOrder'), { type: 0 })
  assert.deepEqual(
    (await orders()).map((one) => [one.address_id, `${one.service_time_day} ${one.service_time_hour}`]),
    [['9807', chosen]],
  )
  assert.equal((await server.heard('/cashier/pay')).length, 1)
})

test('what has run out meanwhile is told before anything is ordered: the price, the hour, the login', async (t) => {
  const { page, server, see, press, openTimes, orders } = await openCheckout(t, { service_id: 7040, goods_num: 2 })
  const setClock = async (time: number) => {
    await page.clock.setSystemTime(time)
    await server.setClock(time)
  }
  await see('158.00')
  await page.getByLabel('留言').fill('门铃坏了')

  const midnight = Math.ceil((server.now() + ZONE) / DAY + 1) * DAY - ZONE
  await setClock(midnight - 5 * MINUTE)
  await press('提交订单')
  await see('商品或价格已变更')
  await see('216.00')

  await openTimes()
  await press('确定')
  await see(/23:00-00:00$/)
  await setClock(midnight + 5 * MINUTE)
  await press('提交订单')
  await see('预约时间已过')

  await openTimes()
  await press('确定')
  await see(/00:00-01:00$/)
  await server.next({ path: BOOK, code: 50008, msg: '登录已过期' })
  await press('提交订单')
  await signIn(page, server, '19900005630')

  await server.next({ path: BOOK, lose: true })
  await press('提交订单')
  await see('订单可能已提交')
  await press('查看订单')
  assert.deepEqual(await paramsOf(page, 'ReachHomeServiceOrder'), { type: 1 })
  const { length, [length - 1]: last } = await orders()
  const { service_time_day, service_time_hour, user_note } = last
  assert.deepEqual(
    [length, service_time_day, service_time_hour, user_note],
    [4, dayText(midnight), '00:00-01:00', '门铃坏了'],
  )
})
