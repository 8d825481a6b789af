import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import { becomes, openPhone, stopTime } from './app'
import { holdCode } from './camera'

/** Remembers the cameras and microphones that the page has opened. */
const watchDevices = (page: Page) =>
  page.evaluate(() => {
    const { mediaDevices } = navigator
    const open = mediaDevices.getUserMedia.bind(mediaDevices)
    const tracks: MediaStreamTrack[] = []
    Object.assign(window, { tracks })
    mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted)
      tracks.push(...stream.getTracks())
      return stream
    }
  })

/** The owner of a noodle shop, before the list of its shows: one can begin, one is on air. */
async function openShop(t: TestContext) {
  await holdCode('anchor')
  const phone = await openPhone(t, 'shopOwner', 'LocalECommerceLiveManagement')
  const { page } = phone
  await watchDevices(page)
  let files = 0
  page.on('request', (request) => void (files += Number(request.url().includes('/push/'))))
  return {
    ...phone,
    room: page.getByTestId('LocalECommerceLiveRoom'),
    /** How many files of its stream have gone out. */
    files: () => files,
    streams: () => page.waitForResponse((answer) => answer.url().includes('/push/') && answer.ok()),
    devices: (count: number) =>
      page.waitForFunction(`tracks.filter(({ readyState }) => readyState === 'live').length === ${count}`),
  }
}

test('a show goes on air by one press after a countdown, and its end lets go of the camera though the answer is lost', async (t) => {
  const { page, server, button, see, screens, room, files, streams, devices } = await openShop(t)
  await stopTime(page)
  await button('开始直播').tap()
  await room.getByText('老罗牛肉面').waitFor()
  await page.clock.runFor(500)
  await button('关闭直播间').tap()
  await see('您是否要结束当前直播!')
  await page.clock.runFor(3000)
  assert.deepEqual(await server.heard('shopStartLive'), [], 'nothing begins while the user may want to leave')
  await page.clock.resume()
  await button('否').tap()
  const start = room.getByRole('button', { name: '开始直播' })
  await start.waitFor()
  await devices(2)
  const { x, y } = (await start.boundingBox())!
  for (let presses = 0; presses < 3; presses++) await page.touchscreen.tap(x + 50, y + 50)
  await room.getByText('2', { exact: true }).waitFor()
  assert.equal(files(), 0)
  await Promise.all([streams(), room.getByText('宝贝上架了，快来抢~').waitFor()])

  const open = await screens()
  await server.control('push', { jump_id: 141 })
  await page.getByRole('link', { name: '直播管理' }).tap()
  const shows = page.getByTestId('LocalECommerceLiveManagement').last()
  await shows.getByRole('button', { name: '进入直播' }).first().tap() // the second is another show's
  await becomes(screens, open)
  await devices(2)

  const viewer = await openPhone(t, 'buyer', 'LocalECommerceLiveUserRoom', { live_id: 7812 }, server)
  await viewer.page.waitForFunction(`document.querySelector('video')?.currentTime > 0`)
  await see(/进入直播间/)
  await button('发布广播...').tap()
  await page.getByPlaceholder('发送消息...').fill('汤好了')
  await button('发送').evaluate((send: HTMLElement) => [send.click(), send.click()])
  await viewer.see('汤好了')

  await server.next({ path: 'shop/shutdownShopLive', lose: true })
  await button('关闭直播间').tap()
  await button('是').tap()
  await see('您的直播已经到达结束时间，请返回当前页面！')
  await devices(0)
  assert.equal(await viewer.page.getByText('汤好了').count(), 1)
  await viewer.see('直播已经结束啦！')
  await button('是').tap()
  await room.waitFor({ state: 'detached' })
})

test('an anchor without a camera or a line is told, unheard meanwhile, and goes on after a reload', async (t) => {
  const { page, server, button, see, room, files, streams, devices } = await openShop(t)
  const isMended = () => Promise.all([streams(), page.getByText('点此重试').waitFor({ state: 'detached' })])
  await server.control('deny', { camera: true })
  await button('进入直播').tap()
  await see('无法使用相机或麦克风，请检查权限')
  await server.control('deny', {})
  await Promise.all([isMended(), page.getByText('点此重试').tap()])

  await page.evaluate(`tracks.forEach((track) => track.kind === 'video' && track.dispatchEvent(new Event('ended')))`)
  await see('无法使用相机或麦克风，请检查权限')
  await page.waitForTimeout(300) // the last pieces are on their way
  const before = files()
  await page.waitForTimeout(1500)
  assert.equal(files(), before)
  await Promise.all([isMended(), page.getByText('点此重试').tap()])

  await page.route('**/push/**', (route) => route.abort())
  await see('直播画面已中断，观众暂时看不到您')
  await page.unroute('**/push/**')
  await isMended()

  await page.reload()
  await button('进入直播').waitFor()
  await watchDevices(page)
  await Promise.all([streams(), button('进入直播').tap()])
  assert.equal(await room.getByRole('button', { name: '开始直播' }).count(), 0)
  await server.control('closeLive', { live_id: 7813 })
  await see('您的直播被管理员强制关闭，请返回当前页面联系管理员！')
  await devices(0)
  await page.goBack()
  await room.waitFor({ state: 'detached' })
})

test('near the booked end "是" mends the chat; after it, it ends the show', async (t) => {
  const { server, button, see, room, streams, devices } = await openShop(t)
  await Promise.all([streams(), button('进入直播').tap()])
  await server.control('liveEnd', { live_id: 7813, seconds: 300 })
  await see('距离您预约直播结束：')
  await server.control('connection', { user: 'shopOwner', away: true })
  await see('聊天断开，请重新刷新页面!')
  await server.control('connection', { user: 'shopOwner', away: false })
  await button('是').tap()
  await Promise.all([streams(), button('发布广播...').tap()])
  await room.getByPlaceholder('发送消息...').fill('还有五分钟')
  await button('发送').tap()
  await see('还有五分钟')
  assert.deepEqual(await server.heard('shutdownShopLive'), [])

  await server.control('liveEnd', { live_id: 7813, seconds: -1 })
  await see('已到达预约下播时间！请您结束直播！')
  await devices(0)
  await button('是').tap()
  await room.waitFor({ state: 'detached' })
  await server.heard('shutdownShopLive', 1)
  await button('进入直播').waitFor({ state: 'detached' })
})
