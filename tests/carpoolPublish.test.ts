/*
 * Drives the form that publishes a shared ride or a load to be moved, in a real page against the
 * test's own server. `openTown` logs a role in and returns short helpers bound to that page, so
 * the tests read as a series of presses. A test sets up the server first (a held request, a
 * refusal, an approval) and then makes the press that meets it. The outcome is checked on both
 * sides: by texts and the stack of open screens in the page, and by the posts the server has
 * heard.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { buttonsOf, openApp, openScreen } from './app'

async function openTown(t: TestContext, user: Role) {
  const { page, server } = await openApp(t, { user, timezoneId: 'UTC' }) // hours behind the town
  // The clock is installed before the first load, so the page's own timers run on it and
  // `fastForward` can move them.
  await page.clock.install()
  await page.goto(server.url)
  // Hidden matches are passed over. `waitFor` is strict, so two visible matches would fail too.
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).waitFor()
  const { button, press } = buttonsOf(page)
  const type = (field: string, text: string) => page.getByLabel(field, { exact: true }).fill(text)
  return {
    page,
    server,
    shown,
    button,
    press,
    type,
    agree: () => page.getByRole('checkbox', { name: '我已阅读并同意' }).tap(),
    // Counts what was sent, whether or not the server accepted it: refused posts are in here as
    // well.
    posts: async () => (await server.heard('car/addUserPublish')).map(({ fields }) => fields),
    names: () => page.evaluate('openScreens().map(({ name }) => name).join()'),
    async goThere() {
      // Accepts whatever time the picker offers when it opens.
      await type('出发地：', '禾兴家园东门')
      await type('目的地：', '临禾区人民医院')
      await press('选择时间')
      await press('确定')
    },
  }
}

test('a driver with two stops is asked for the fee, leaves it, and has one post however often they press', async (t) => {
  const { page, server, shown, button, press, type, agree, posts, names, goThere } = await openTown(t, 'carOwner')
  await openScreen(page, 'CarpoolUpload', { type: '1' })
  await shown('安驰合家 商务车')
  await type('剩余空位：', '3')
  await goThere()
  // Three stops are added and the middle one removed, so the post must carry 第1站 and 第3站; dropping
  // the last one instead would show.
  for (const stop of [1, 2, 3]) {
    await button('+添加途经地').tap()
    await type(`途经地${stop}`, `第${stop}站`)
  }
  await button('删除途经地2').tap()
  await press('发布')
  await shown('您还没阅读并同意免责声明及注意事项！')
  await agree()
  // The post stays unanswered until `letGo`, which leaves time for a second tap while the first is
  // under way.
  const letGo = await server.hold('car/addUserPublish')
  // Measured beforehand because the second tap goes to bare coordinates, without Playwright
  // waiting for the button to be ready for it.
  const { x, y } = (await button('发布').boundingBox())!
  await press('发布')
  // More than two seconds pass while the post is held, so a guard that merely counts time would
  // let the second tap through.
  await page.clock.fastForward(2100)
  await page.touchscreen.tap(x + 9, y + 9)
  await letGo()
  await shown('发布本条信息需支付2.00元信息费，是否去支付？')
  await press('是')
  await button('立即支付').waitFor()
  await page.goBack()
  await page.getByTestId('CarpoolUpload').waitFor({ state: 'detached' })
  assert.equal(await names(), 'HomeIndex,MyUpload')
  const [{ phone, pass_by_address }, ...others] = await posts()
  assert.deepEqual([phone, others], ['13800002057', []])
  assert.deepEqual(
    (pass_by_address as unknown as { address_info: string }[]).map(({ address_info }) => address_info),
    ['第1站', '第3站'],
  )
})

test('the first load to be moved is free, and the server says what it lacks', async (t) => {
  const { page, server, shown, button, press, type, agree, posts, names, goThere } = await openTown(t, 'courier')
  await openScreen(page, 'CarpoolUpload', { type: 4 })
  await agree()
  // Pairs of a refusal and the step that mends it. The order matters: one press shows one refusal,
  // and the next is reached once the former is mended.
  const refusals: [string, () => Promise<unknown>][] = [
    [
      '请选择货物类型',
      async () => {
        await press('选择货物类型')
        await page.getByRole('checkbox', { name: '家电' }).tap()
        await press('确定')
      },
    ],
    ['请填写正确的货物重量', () => type('重量', '58')],
    ['请填写正确的联系电话', () => type('联系电话：', '13800002057')],
    ['请选择出发时间', goThere],
  ]
  for (const [refusal, mend] of refusals) {
    await press('发布')
    await shown(refusal)
    await mend()
  }
  // The server hears this post but the page gets no answer, hence the wording "may have been
  // published". It makes five posts: four refused and this one.
  await server.next({ path: 'car/addUserPublish', lose: true })
  await press('发布')
  await shown(/可能已发布/)
  await press('查看')
  assert.equal(await names(), 'HomeIndex,CarpoolUpload,MyUpload')
  assert.equal((await posts()).length, refusals.length + 1)
  await page.goBack()

  await server.control('carpoolTerms', { reviewed: 'no', fee: '0' })
  await press('发布')
  await press('是')
  await press('立即支付')
  await shown('支付成功~')
  await button('发布').waitFor({ state: 'detached' })
  assert.equal(await names(), 'HomeIndex,MyUpload')
})

test('without an approved vehicle nothing goes out, and without its price no fee', async (t) => {
  const { page, server, shown, press, type, agree, posts, goThere } = await openTown(t, 'homeProvider')
  await openScreen(page, 'CarpoolUpload', { type: 1 })
  await press('是')
  await page.getByTestId('MinBus').getByText('车牌号：').waitFor()
  await page.goBack()
  await page.getByTestId('MinBus').waitFor({ state: 'detached' })
  await shown('您还没有注册车辆信息，请前去注册！')
  await press('是')
  await page.getByTestId('MinBus').getByText('车牌号：').waitFor()
  // Approved while the vehicle screen is still open, so coming back to the form is what has to
  // bring the new state in.
  await server.control('reviewVehicle', { user: 'homeProvider', answer: 'approved' })
  await page.goBack()
  const vehicle = page.getByTestId('CarpoolUpload').getByText('安橹合家 商务车')
  await vehicle.waitFor()
  await type('剩余空位：', '3')
  await goThere()
  await agree()
  await press('发布')
  await shown('你发布的任务已进入审核，审核通过后将自动上架')
  await server.control('reviewRide', {})
  await openScreen(page, 'CarpoolIndex')
  await page.getByTestId('CarpoolIndex').getByRole('link', { name: '禾兴家园东门' }).waitFor()

  // The price request fails once. The ride must still be posted, as the second of two, and no
  // purchase may be heard.
  await server.next({ path: 'car/getPriceInfo', code: 2000, msg: '系统维护中' })
  await openScreen(page, 'CarpoolUpload', { type: 1 })
  await vehicle.waitFor()
  await type('剩余空位：', '3')
  await goThere()
  await agree()
  await press('发布')
  await page.getByTestId('CarpoolUpload').waitFor({ state: 'detached' })
  assert.deepEqual([(await posts()).length, await server.heard('car/buyPublishNum')], [2, []])
})
