/*
 * Two browser tests run the app against a test server: one for the list of live shows, one for the
 * ways a guest reaches a show. `server.next` and `server.control` set up what the server does,
 * taps and waits follow on the page, and `server.heard` gives back the requests to compare. Both
 * tests are one long session, so a later step relies on the screens and closed shows that earlier
 * ones left behind.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openPhone, openScreen, paramsOf } from './app'

const ROOM = 'LocalECommerceLiveUserRoom'

test('the live list waits for its classes, keeps up with its shows, and begins anew in another region', async (t) => {
  const { page, server, see, tab, button } = await openPhone(t, 'buyer', 'HomeIndex')
  const asked = async (least: number) => {
    // Takes the newest request once `least` of them have come. The fields arrive as strings, so
    // page 1 is compared as '1'.
    const { fields, headers } = (await server.heard('getIndexLiveList', least)).at(-1)!
    return [fields.shop_classify_1, fields.page, headers.platformid]
  }
  const card = (title: string) => page.getByRole('link').filter({ hasText: title })

  // Shows of no class, or of a made-up one, are never asked for.
  await server.next({ path: 'shop/getShopFirstClassifyList', code: 2000, msg: '系统维护中' })
  await openScreen(page, 'LiveTeleCast')
  await see('系统维护中')
  assert.equal(await page.getByRole('tab', { name: '美食' }).count(), 0)
  assert.deepEqual(await server.heard('getIndexLiveList'), [])
  await page.getByText('点此重试').tap()
  await card('后厨这一碗').getByText('直播中').waitFor()
  const [first] = await asked(1)

  // What the platform closes meanwhile is told by the card after a press, and after a visit.
  await server.control('closeLive', { live_id: 7812 })
  await card('早高峰过了').tap()
  await see('主播暂未开播，请耐心等待开播')
  await card('早高峰过了').getByText('已结束').waitFor()
  await card('后厨这一碗').tap()
  assert.deepEqual(await paramsOf(page, ROOM), { live_id: 7813 })
  // Closed while its room is open, so the notice comes up there, and the card can be checked after
  // the notice is confirmed.
  await server.control('closeLive', { live_id: 7813 })
  await see('抱歉，该直播已被管理员强制关闭！')
  await button('确定').tap()
  await card('后厨这一碗').getByText('已结束').waitFor()

  await tab('鲜花绿植')
  await card('跟着小满插一瓶花').waitFor()
  // Counted once a card of this tab is there, so the tab's own request is included. With 3 heard
  // so far, `asked(4)` waits for the one that the change of region causes.
  const before = (await server.heard('getIndexLiveList')).length
  await button('澄溪市').tap()
  await page.getByTestId('SelectPlatform').getByText('城关区', { exact: true }).last().tap()
  await page.getByTestId('SelectPlatform').waitFor({ state: 'detached' })
  await page.getByRole('tab', { name: '美食', selected: true }).waitFor()
  // Back to the class asked for at the start and to page 1, though another tab was open; the
  // header now carries platform 2.
  assert.deepEqual(await asked(before + 1), [first, '1', '2'])
})

test('a guest gets to a show from the home and by a shared link, which ends another one, and from the list by a login', async (t) => {
  const { page, server } = await openApp(t, { hasFeed: true })
  const room = page.getByTestId(ROOM)
  const leave = async () => {
    await room.getByRole('button', { name: '关闭直播间' }).last().tap()
    // Without this wait, the next look for a room could still find the one being closed.
    await room.waitFor({ state: 'detached' })
  }
  await page.goto(
    `${server.url}/api/H5Index/index#/Views/LocalECommerce/Page/LiveSharePage/LiveUserRoom?live_id=7801&platform_name=x`,
  )
  await room.getByText('海燕水果').first().waitFor()
  await leave()
  await page.getByRole('link', { name: '小个子穿搭' }).tap()
  await room.getByText('素日女装').first().waitFor()
  await openScreen(page, 'localECommerceGoodDetail', { goods_id: 2047 })
  await server.control('link', { link: '#/LiveUserRoom?live_id=7801' })
  await room.getByText('海燕水果').first().waitFor()
  // The first show lay under the goods when the link opened another. A single `video` means that
  // it no longer plays below.
  await page.waitForFunction(() => document.querySelectorAll('video').length === 1)
  await leave()
  // The first room is gone from the stack too, not merely hidden under the goods.
  assert.equal(
    await page.evaluate('openScreens().map(({ name }) => name).join()'),
    'HomeIndex,localECommerceGoodDetail',
  )

  await openScreen(page, 'LiveTeleCast')
  await page.getByRole('link').filter({ hasText: '后厨这一碗' }).tap()
  await page.getByTestId('HomeLogin').waitFor()
  assert.equal(await room.count(), 0)
})
