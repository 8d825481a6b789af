/*
 * Drives the app's home in a real browser page against a test server: its feed and bar, the
 * shopkeeper tab, the back key, the red packet, the sticky tabs and the notice of a closed module.
 * Tests that depend on who is signed in are built in loops, one for each entry, where undefined
 * stands for a guest. Failures are queued on the server before the step that meets them, and
 * counts are read only after something on the page has been waited for. Where time matters, the
 * page's clock is set or stopped, so that the machine's speed decides nothing.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { loginOf, sampleUser, type Role } from '../server/region/users'
import { openApp, opened, openWidget, stopTime } from './app'

const FEED = 'system/getComponentInfo'

/**
 * The id stands after the spread, so it replaces one that the login may bring.
 */
const onOpenPlatform = (role: Role) => ({ ...loginOf(sampleUser(role)), present_platform_id: 2 })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

// With "as const" the entry stays the literal 'buyer', which passes as a role, where a plain
// string would not.
for (const [layout, user] of Object.entries({ regional: 'buyer', open: undefined } as const))
  test(`the ${layout} home recovers from a failed feed, publishes what is open, and keeps one bar`, async (t) => {
    const { page, server } = await openApp(t, { user, hasFeed: true })
    // Queued before the page is opened, so that the very first request for the feed is the one
    // that fails.
    await server.next({ path: FEED, drop: true })
    await page.route('**/*ModuleSwitch*', (call) => call.fulfill({ json: { code: 200, data: { house_switch: 1 } } }))
    await page.goto(server.url)
    await page.getByText('点此重试').tap()
    // One request that was dropped and one from the retry; a third would mean that the app also
    // repeats it by itself.
    assert.equal((await server.heard(FEED, 2)).length, 2)

    await tab(page, '发布').tap()
    await page.getByRole('menuitem').first().waitFor()
    assert.deepEqual(await page.getByRole('menuitem').allInnerTexts(), ['发布租房', '发布求租'])
    await page.getByRole('menuitem', { name: '发布求租' }).tap()
    await page.getByRole('tab', { name: '求租' }).waitFor()
    await page.getByRole('button', { name: '返回' }).tap()
    await tab(page, '我的').tap()
    // The same tab leads a signed-in user to their own page and a guest to the login.
    const mine = page.getByTestId(user ? 'HomeUser' : 'HomeLogin')
    await mine.waitFor()
    await page.goBack()
    // Going back takes a moment, and the reads below don't wait for it to end.
    await mine.waitFor({ state: 'detached' })
    assert.equal(await tab(page, '首页').getAttribute('aria-selected'), 'true') // there is exactly one bar
    assert.equal(await page.getByRole('menu').count(), 0)
    assert.equal(await page.getByRole('button', { name: '联系客服' }).count(), user ? 1 : 0)
  })

for (const [route, user] of Object.entries({
  HomeLogin: undefined,
  ApplyShopkeeper: onOpenPlatform('buyer'),
  ShopkeeperCenter: onOpenPlatform('shopkeeper'),
}))
  test(`the open platform's shopkeeper tab leads to ${route}`, async (t) => {
    const { page, server } = await openApp(t, { user })
    await page.goto(server.url)
    await tab(page, '掌柜').tap()
    await page.getByTestId(route).waitFor()
  })

test('two back presses within two seconds end the app', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(server.url)
  await server.heard('getComponentInfo', 1) // the home is there, and hears the key
  const start = Date.now()
  // The clock is set to fixed points, so the gaps are exact: 2001 ms between the first two presses
  // is too long, and 2000 ms between the last two just counts. The wait for the tab in each round
  // proves that the press before it has not ended the app.
  for (const after of [0, 2001, 4001]) {
    await tab(page, '首页').waitFor()
    await page.clock.setFixedTime(start + after)
    await page.keyboard.press('Escape')
  }
  await page.getByRole('button', { name: '重新打开' }).waitFor()
})

test('a red packet stays on offer until the server has answered', async (t) => {
  const { page, server } = await openWidget(t, 'RedPacketCurtain', { user: 'jobSeeker' })
  const packet = page.getByRole('button', { name: '领取红包' })
  await page.clock.install()
  await page.getByText('查看红包').tap()
  await packet.waitFor()
  await stopTime(page) // a toast stays until it is seen
  await server.next({ path: 'welfare/receiveRedPacket', drop: true })
  // The server drops this request, and the page reports it. The second tap finds the button only
  // if the failed one has left the offer in place.
  await packet.tap()
  await page.getByRole('status').waitFor()
  await packet.tap()
  await page.getByText('领取成功').waitFor()
  assert.equal(await opened(page), 'HomeUser')
  assert.equal(await packet.count(), 0)
})

test('the tabs are as they were left after scrolling far away', async (t) => {
  const { page, server } = await openApp(t, { hasFeed: true, viewport: { width: 390, height: 400 } })
  await page.goto(server.url)
  const homes = tab(page, '房产信息')
  // The feed's box is known by its behaviour: it scrolls and holds a link. Until the first links
  // are drawn nothing is found, and the search is repeated.
  const feed = await page.waitForFunction(() =>
    [...document.querySelectorAll('[data-testid=HomeIndex] *')].find(
      (box) => getComputedStyle(box).overflowY === 'auto' && box.querySelector('[role=link]'),
    ),
  )
  // The page itself looks in every frame, so the tabs can't come and go unseen.
  const scroll = (untilTabs: 'drawn' | 'dropped') =>
    page.waitForFunction(
      ([box, wanted]) => {
        const isDrawn = [...box!.querySelectorAll('[role=tab]')].some((one) => one.ariaLabel === '房产信息')
        if (isDrawn === wanted) return true
        // A list that rests drops nothing, so that it is kept moving at its upper end.
        box!.scrollTop = wanted ? box!.scrollTop + 100 : Number(!box!.scrollTop)
      },
      [feed, untilTabs === 'drawn'] as const,
    )
  await scroll('drawn')
  await homes.tap()
  await homes.and(page.locator('[aria-selected=true]')).waitFor()
  // Taken after the tap, so that the way back ends where the tabs were used.
  const place = await feed.evaluate((box) => box!.scrollTop)
  await scroll('dropped')
  await feed.evaluate((box, top) => (box!.scrollTop = top), place)
  // The tabs were removed from the page and are drawn anew here, so the choice must have been kept
  // outside them.
  assert.equal(await homes.getAttribute('aria-selected'), 'true')
})

for (const [layout, user] of Object.entries({ regional: 'buyer', open: undefined } as const))
  test(`the ${layout} home says at once that a module is closed, and logs a return to the app`, async (t) => {
    const { page, server } = await openApp(t, { user })
    const list = [{ component_id: 2, list: [{ button_name: '拼车', is_jump: 2 }] }]
    await page.route(new RegExp(FEED), (call) => call.fulfill({ json: { code: 200, list } }))
    await page.goto(server.url)
    await page.getByRole('link', { name: '拼车' }).tap()
    const notice = page.getByText('当前平台未开通此功能')
    await notice.tap()
    await notice.waitFor({ state: 'detached' })

    // The page is never really hidden in this test, so the event is sent by hand while the
    // document counts as visible.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    assert.equal((await server.heard('addLoginLog', 1)).length, 1)
  })
