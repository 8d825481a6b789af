import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { buttonsOf, openApp, openScreen, paramsOf, signIn, type Server } from './app'

const PAGE = 'ReachHomeServiceDetail'
const CHECKOUT = 'ReachHomeConfirmOrder'

/** At an hour of today, where it matters: shops take bookings in their hours only. */
async function openTown(t: TestContext, { user, hour, town }: { user?: Role; hour?: number; town?: Server } = {}) {
  const { page, server } = await openApp(t, { user, server: town, timezoneId: 'Asia/Shanghai' })
  const today = new Date().toISOString().slice(0, 10)
  let time = hour ? Date.parse(`${today}T${hour}:00:00+08:00`) : Date.now()
  await server.setClock(time)
  await page.clock.install({ time })
  await page.goto(server.url)
  return {
    ...{ page, server, ...buttonsOf(page) },
    see: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last().waitFor(),
    names: () => page.evaluate('openScreens().map(({ name }) => name).join()'),
    /** On the phone and at the server, which refuses requests from another time. */
    async pass(minutes: number) {
      time += minutes * 60_000
      await server.setClock(time)
      await page.clock.fastForward(minutes * 60_000)
    },
  }
}

test('what was chosen goes to one checkout, where the coupon taken on the page counts', async (t) => {
  const { page, server, see, button, press, names } = await openTown(t, { user: 'buyer', hour: 12 })
  await openScreen(page, PAGE, { service_id: 7039 })
  await press('优惠 领券 2件减20')
  await press('点击领取')
  await see(/领取成功/)

  await press('立即预约')
  await page.getByRole('radio', { name: '柜机' }).tap()
  await press('增加数量')
  await server.next({ path: 'family/checkFamilyShopIsBusiness', code: 400, msg: '系统繁忙' })
  await press('立即购买')
  await see('系统繁忙')
  await server.next({ path: 'family/checkFamilyShopIsBusiness', delay: 1000 })
  const { x, y } = (await button('立即购买').boundingBox())!
  await press('立即购买')
  await page.clock.runFor(2100) // the button's guard
  await page.touchscreen.tap(x + 9, y + 9)
  assert.deepEqual(await paramsOf(page, CHECKOUT), {
    ...{ service_id: 7039, goods_num: 2 },
    ...{ goods_spec: 2, goods_spec_id: 703902 },
  })
  await see('-￥20')
  assert.equal(await names(), `HomeIndex,${PAGE},${CHECKOUT}`)

  await page.goBack()
  await page.getByText('领券 2件减20').waitFor({ state: 'detached' })
})

for (const [service_id, hour, refusal, extra] of [
  [7040, 12, '商品限购2件', 2],
  [7041, 23, '非店铺营业时间，不能下单', 0],
] as const)
  test(`no checkout opens: ${refusal}`, async (t) => {
    const { page, see, press, names } = await openTown(t, { user: 'buyer', hour })
    await openScreen(page, PAGE, { service_id })
    await press('立即预约')
    for (let presses = 0; presses < extra; presses++) await press('增加数量')
    await press('立即购买')
    await see(refusal)
    await page.getByText('立即购买').waitFor({ state: 'detached' })
    assert.equal(await names(), `HomeIndex,${PAGE}`)
  })

test('a specification that is booked out is refused, and so is a whole service', async (t) => {
  const { page, see, press, button } = await openTown(t)
  await openScreen(page, PAGE, { service_id: 7003 })
  await press('立即预约')
  await page.getByRole('radio', { name: '四房、复式' }).tap()
  await see('库存不足~')
  await see('已选：两房')
  await openScreen(page, PAGE, { service_id: 7047 })
  assert.ok(await button('售罄').isDisabled())
})

test('a seckill ends while its price is on show, also in the open picker', async (t) => {
  const { page, see, press, pass } = await openTown(t, { user: 'buyer' })
  await openScreen(page, PAGE, { service_id: 7040 })
  await see('距离结束时间')
  await press('立即预约')
  await see('￥99')
  await pass(101)
  await page.getByText('距离结束时间').waitFor({ state: 'detached' })
  await see('￥128')
  assert.equal(await page.getByText('￥99', { exact: true }).count(), 0)
})

test('the shared link tells the activity; a guest opens it, and is back there after the login', async (t) => {
  const sender = await openTown(t, { user: 'buyer' })
  await openScreen(sender.page, PAGE, { service_id: 7040 })
  await sender.press('分享')
  const asked = sender.page.waitForRequest(/makeQrcode/)
  await sender.press('海报分享')
  const { keywords } = (await asked).postDataJSON() as { keywords: string }
  assert.match(keywords, /service_id=7040&service_type=2&/)

  const friend = await openTown(t, { town: sender.server })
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
