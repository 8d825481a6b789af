/*
 * These tests watch a show from the viewer's side: its film, its chat, the shop's offers, and the
 * reasons why there is nothing to see. Where two people meet, the second phone gets the first
 * one's `server`, so what one does reaches the other. `film` judges by the playing position of the
 * `video` element, and `say` sends a chat message through the form. Steps taken by the anchor or
 * by `server.control` have to show up on a viewer's page that isn't reloaded.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openPhone, openScreen, paramsOf, signIn } from './app'
import { holdCode } from './camera'

const ROOM = 'LocalECommerceLiveUserRoom'
/** A show that is on air: it plays a film. */
const STRAWBERRIES = { live_id: 7801 }
/** The `shopOwner`'s show, which he has yet to begin. */
const NOODLES = { live_id: 7812 }

/** Waits until what the viewer sees runs, or stands still. */
const film = (page: Page, does: 'runs' | 'stands') =>
  page.waitForFunction(async (isRunning) => {
    const before = document.querySelector('video')?.currentTime ?? 0 // one that only just comes isn't running yet
    await new Promise((resolve) => setTimeout(resolve, 1000))
    // The comparison comes before `===`: from 4.0 to 4.9 is true and fits 'runs', from 4.9 to 4.9
    // is false and fits 'stands'. A page without a `video` compares 0 with 0 and so counts as
    // standing, too.
    return (document.querySelector('video')?.currentTime ?? 0) > before === isRunning
  }, does === 'runs')

async function say(page: Page, text: string) {
  await page.getByText('输入内容...').tap()
  await page.getByPlaceholder('我也说两句...').fill(text)
  await page.getByRole('button', { name: '发送' }).tap()
}

test('who comes early sees the show as soon as it is on air, and again after its anchor has begun anew', async (t) => {
  await holdCode('noodles')
  const viewer = await openPhone(t, 'buyer', ROOM, NOODLES)
  await viewer.see('主播暂未开播，请耐心等待开播')
  const anchor = await openPhone(t, 'shopOwner', 'LocalECommerceLiveRoom', NOODLES, viewer.server)
  await anchor.press('开始直播')
  await film(viewer.page, 'runs')
  await viewer.see('红烧牛肉面')
  await say(viewer.page, '来一碗')
  await anchor.see('来一碗')

  // The reload cuts off the anchor's broadcast. The viewer does nothing from here on, so their
  // film has to stop and start again by itself.
  await anchor.page.reload()
  await film(viewer.page, 'stands')
  await openScreen(anchor.page, 'LocalECommerceLiveRoom', NOODLES)
  await film(viewer.page, 'runs')
})

test('a guest watches by a link without sound, and chats under their own name once signed in', async (t) => {
  const { page: guest, server } = await openApp(t)
  const other = await openPhone(t, 'buyer', ROOM, STRAWBERRIES, server)
  // A look into the page would count as a press, and let it have sound.
  await Promise.all([guest.waitForResponse(/7801\.m3u8/), guest.goto(`${server.url}/#/${ROOM}?live_id=7801`)])
  await film(guest, 'runs')
  await guest.getByRole('button', { name: '打开声音' }).tap()
  await guest.waitForFunction(() => !document.querySelector('video')?.muted)
  // For a guest this leads to the login; the chat is joined under the new name afterwards, which
  // the other viewer is told.
  await guest.getByText('输入内容...').tap()
  await signIn(guest, server, '19900005630')
  await other.see('的到来~')
  await say(guest, '甜不甜')
  const message = other.page.getByText('甜不甜').last()
  // At least one character must stand before the colon, so a message without a name fails.
  assert.match(await message.innerText(), /^.+：甜不甜$/)
  await message.click({ trial: true }) // it is in view

  await server.control('connection', { user: 'buyer', away: true })
  await other.see('直播间消息连接断开，请重新刷新页面~')
  await other.press('确定')
  await other.press('收起商品') // no further notice lies over the show, though the chat is still away
  // Set up before the connection returns. It settles once a new socket has sent a first frame with
  // `room_id`; a message written before that could miss the room.
  const comesBack = other.page.waitForEvent('websocket', async (socket) => {
    const { payload } = await socket.waitForEvent('framesent')
    return payload.includes('room_id')
  })
  await server.control('connection', { user: 'buyer', away: false })
  await comesBack
  await say(other.page, '很甜')
  await guest.getByText('很甜').waitFor()
  // Joining again must not add to the chat what was already there.
  assert.equal(await other.page.getByText('来了来了').count(), 1)
})

test('a viewer follows, takes a coupon and looks at the goods while the show runs; its end waits for their return', async (t) => {
  const { page, server, see, press, button } = await openPhone(t, 'buyer', 'LocalECommerceUserShopDetail', {
    shop_id: 324,
  })
  await page.getByRole('link', { name: '直播中' }).tap()
  await film(page, 'runs')
  // The server answers as if the login had run out. The follow stays unchanged, so the same button
  // still reads 已关注 after the way back.
  await server.next({ path: 'shop/addUserFocusShop', code: 50008 })
  await press('已关注')
  await page.getByTestId('HomeLogin').waitFor()
  await page.goBack()
  await page.getByTestId('HomeLogin').waitFor({ state: 'detached' })
  await press('已关注')
  await see('取消关注')
  await press('关注')
  await see('关注成功')

  await press('优惠券')
  await press('点击领取')
  await see('领取成功')
  await press('优惠券')
  await see('已经领取')
  await page.goBack()

  await press('商品')
  await page.getByRole('link', { name: /砂糖橘/ }).tap()
  const { live_id, goods_id } = (await paramsOf(page, 'localECommerceGoodDetail')) as Record<string, unknown>
  // The goods keep the id of the show they were opened from.
  assert.deepEqual([live_id, goods_id], [7801, 2146])
  await server.control('closeLive', STRAWBERRIES)
  // Gives the page two seconds of its own clock to learn of the end. The room lies under the
  // goods, so no dialog may be visible until the viewer returns.
  await page.clock.runFor(2000)
  await button('立即购买').waitFor()
  assert.equal(await page.getByRole('dialog').filter({ visible: true }).count(), 0)
  await page.goBack()
  await see('抱歉，该直播已被管理员强制关闭！')
  await press('确定')
  await page.getByTestId(ROOM).waitFor({ state: 'detached' })
})

test('who comes when there is nothing to see learns why', async (t) => {
  const { page, see, server } = await openPhone(t, 'buyer', ROOM, { live_id: 7804 })
  await see('直播还未开始')
  for (const [live_id, reason, notice] of [
    [7815, '直播已取消'],
    [7806, '直播已结束', '直播已经结束啦！'],
  ] as const) {
    await openScreen(page, ROOM, { live_id })
    await see(reason)
    // `notice` is undefined for the cancelled show, so no dialog text is expected there; the ended
    // one has exactly one.
    assert.deepEqual(await page.getByRole('dialog').getByText(/直播/).allInnerTexts(), notice ? [notice] : [])
  }
  // Fields are strings, hence '7804'. That show is yet to begin and may be asked about again; the
  // cancelled and the ended one must not be.
  const asked = async () => (await server.heard('getLiveStatus')).filter(({ fields }) => fields.live_id !== '7804')
  assert.deepEqual(await asked(), [])
})
