import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, openScreen, openServer, paramsOf, signIn } from './app'

const PAGE = 'ReachHomeServiceDetail'
const CHECKOUT = 'ReachHomeConfirmOrder'

/** A town at an hour of a day: shops take bookings in their hours only. */
const openTown = (t: TestContext, hour: number) => openServer(t, { time: `2026-12-28T${hour}:00` })

test('what was chosen goes to one checkout, where the coupon taken on the page counts', async (t) => {
  const server = await openTown(t, 12)
  const phone = await openPhone(t, 'buyer', PAGE, { service_id: 7039 }, server)
  const { page, see, button, press, choose, screens } = phone
  await press('优惠 领券 2件减20')
  await press('点击领取')
  await see(/领取成功/)

  await press('立即预约')
  await choose('柜机')
  await press('增加数量')
  await server.next({ path: 'family/checkFamilyShopIsBusiness', code: 400, msg: '系统繁忙' })
  await press('确定')
  await see('系统繁忙')
  const letGo = await server.hold('family/checkFamilyShopIsBusiness')
  const { x, y } = (await button('确定').boundingBox())!
  await press('确定')
  await page.clock.runFor(2100) // the button's guard
  await page.touchscreen.tap(x + 9, y + 9)
  await letGo()
  assert.deepEqual(await paramsOf(page, CHECKOUT), {
    service_id: 7039,
    goods_num: 2,
    goods_spec: 2,
    goods_spec_id: 703902,
  })
  await see('-￥20')
  assert.equal(await screens(), `HomeIndex,${PAGE},${CHECKOUT}`)

  await page.goBack()
  await page.getByText('领券 2件减20').waitFor({ state: 'detached' })
})

for (const [service_id, hour, refusal, extra] of [
  [7040, 12, '商品限购2件', 2],
  [7041, 23, '非店铺营业时间，不能下单', 0],
] as const)
  test(`no checkout opens: ${refusal}`, async (t) => {
    const server = await openTown(t, hour)
    const { page, see, press, screens } = await openPhone(t, 'buyer', PAGE, { service_id }, server)
    await press('立即预约')
    for (let presses = 0; presses < extra; presses++) await press('增加数量')
    await press('确定')
    await see(refusal)
    await page.getByText('确定').waitFor({ state: 'detached' })
    assert.equal(await screens(), `HomeIndex,${PAGE}`)
  })

test('a specification that is booked out is refused, and so is a whole service', async (t) => {
  const { page, see, press, choose, button } = await openPhone(t, undefined, PAGE, { service_id: 7003 })
  await press('立即预约')
  await choose('四房、复式')
  await see('库存不足~')
  await see('已选：两房')
  await openScreen(page, PAGE, { service_id: 7047 })
  assert.ok(await button('售罄').isDisabled())
})

test('a seckill ends while its price is on show, also in the open picker', async (t) => {
  const { page, see, press, pass } = await openPhone(t, 'buyer', PAGE, { service_id: 7040 })
  await see('距离结束时间')
  await press('立即预约')
  await see('￥99')
  await pass(101)
  await page.getByText('距离结束时间').waitFor({ state: 'detached' })
  await see('￥128')
  assert.equal(await page.getByText('￥99', { exact: true }).count(), 0)
})

test('the shared link tells the activity; a guest opens it, and is back there after the login', async (t) => {
  const sender = await openPhone(t, 'buyer', PAGE, { service_id: 7040 })
  await sender.press('分享')
  const asked = sender.page.waitForRequest(/makeQrcode/)
  await sender.press('海报分享')
  const { keywords } = (await asked).postDataJSON() as { keywords: string }
  assert.match(keywords, /service_id=7040&service_type=2&/)

  const friend = await openPhone(t, undefined, 'HomeIndex', {}, sender.server)
  await friend.page.goto(`${friend.server.url}/${keywords.slice(keywords.indexOf('#'))}`)
  await friend.see('油烟机拆洗')
  await friend.press('收藏')
  await signIn(friend.page, friend.server, '13912345678')
  await friend.press('收藏')
  await friend.see(/收藏成功/)

  await openScreen(friend.page, PAGE, { service_id: 79999 })
  await friend.see('内容不存在或已删除')
  await friend.page.getByTestId(PAGE).nth(1).waitFor({ state: 'detached' })
})
