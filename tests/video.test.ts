/*
 * Plays a twelve-second film in a browser page and checks where it stands after full screen and
 * after being left and opened again, then what shows when there is nothing to play. The tests tap
 * the player's controls and wait for its text to settle before they read the video element,
 * because that reading is taken once and is not retried.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openWidget } from './app'

const timer = (page: Page, seconds: string) => page.getByText(new RegExp(`^00:${seconds} / 00:12$`)).waitFor()

/** By the element itself, whatever the controls say. */
const state = (page: Page) =>
  page
    .locator('video')
    .evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, at: Math.floor(currentTime) }))

/**
 * Taps the slider at a share of its width: 0.87 of 12 seconds is 10.44, shown as 00:10, and 0.54
 * is 6.48. The slider must be visible, since boundingBox otherwise gives null and the
 * destructuring throws.
 */
async function seek(page: Page, share: number) {
  const bar = page.getByRole('slider')
  const { width, height } = (await bar.boundingBox())!
  await bar.tap({ position: { x: width * share, y: height / 2 } })
}

test('a player without a record keeps its place through full screen, and rewinds at the end', async (t) => {
  const { page } = await openWidget(t, 'VideoPlayer')
  await timer(page, '00')
  await seek(page, 0.87)
  await button(page, '全屏').tap()
  await timer(page, '10')
  assert.deepEqual(await state(page), { paused: true, at: 10 })
  await button(page, '退出全屏').tap()
  await timer(page, '10')
  await button(page, '播放视频').tap()
  await page.getByText('退出全屏 播放 结束').waitFor()
  await button(page, '播放视频').waitFor()
  assert.deepEqual(await state(page), { paused: true, at: 0 })
})

test('a cover plays at once over the whole screen, and the next time goes on where it was left', async (t) => {
  const { page } = await openWidget(t, 'VideoThumbnail')
  const cover = button(page, '播放视频').first()
  await cover.tap()
  // Time must have moved before the pause, or the film might start after it; the fallback to 0
  // covers a video not yet in the page.
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0)
  await page.locator('video').evaluate((film: HTMLVideoElement) => film.pause()) // the controls stay
  await seek(page, 0.54)
  await button(page, '返回').tap()
  // With the old player still there, the waits below could be met by it.
  await page.locator('video').waitFor({ state: 'detached' })
  await cover.tap()
  await page.getByText('/ 00:12').waitFor()
  const { paused, at } = await state(page)
  // At least 6 rather than exactly 6, as the film runs on from 6.48 while it is read.
  assert.ok(!paused && at >= 6, `at ${at}`)
})

test('a lost file says so and can be left; a caller that plays by itself gets the item', async (t) => {
  const { page } = await openWidget(t, 'VideoThumbnail')
  await button(page, '播放视频').nth(1).tap()
  await page.getByText('视频加载失败').waitFor()
  await button(page, '返回').tap()
  await button(page, '播放视频').nth(2).tap()
  await page.getByTestId('handed').getByText('青澜湖').waitFor()
  assert.equal(await page.locator('video').count(), 0)
})
