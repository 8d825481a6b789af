/*
 * Makes posters in the SharePoster widget and saves them by a long press, which arrives in the
 * browser as a download. The code on a poster is fetched by makeQrcode, and saving depends on it,
 * so the tests mostly wait for codeShown before they press. The failures of profile, code, image
 * and permission must each leave the poster usable.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openWidget } from './app'
import { codeShown, scan } from './scan'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
/**
 * The press is held for 900 ms, since a plain click doesn't save.
 */
const pressLong = (page: Page) => page.getByText('长按图片保存，分享给好友！').click({ delay: 900 })

test('the link can be read from a saved poster, also from the small code', async (t) => {
  const { page, server } = await openWidget(t, 'SharePoster', { user: 'buyer' })
  for (const [i, kind] of ['商品', '职位'].entries()) {
    await press(page, kind)
    await page.getByText('为您推荐').waitFor()
    await codeShown(page)
    // Waiting starts together with the press, as a download that begins earlier would be missed.
    const [download] = await Promise.all([page.waitForEvent('download'), pressLong(page)])
    const [{ fields }] = await server.heard('makeQrcode', 1)
    assert.equal(await scan(download), fields.keywords)
    await press(page, '好的')
    // The message of the first round is still there in the second, so each round waits for its
    // own: index 0, then 1.
    await page.getByText('已保存', { exact: true }).nth(i).waitFor()
  }
})

test('without profile and code the rest of the poster shows; saving asks for the code again, and a failure leaves it open', async (t) => {
  const { page, server } = await openWidget(t, 'SharePoster', { user: 'buyer' })
  await server.next({ path: 'common/getUserInfo', status: 500 })
  // Refuses just the first code. The long press below finds none and has it fetched again, which
  // codeShown then waits for.
  await server.next({ path: 'common/makeQrcode', code: 400 })
  await press(page, '商品')
  await page.getByText('红烧牛肉面').waitFor()
  await server.heard('makeQrcode', 1)
  await pressLong(page)
  await page.getByText('二维码生成中，请稍后再试').waitFor()
  await codeShown(page)
  // Blocked only now, when the code is there, so that the saving itself fails.
  await page.route('**/ovani/**', (route) => route.abort())
  await pressLong(page)
  await page.getByText('图片保存到相册失败').waitFor()
  await press(page, '好的')
  assert.equal(await page.getByText('红烧牛肉面').count(), 1)
  // The profile's request failed, so the lines that name the user and the platform must be absent
  // rather than half filled.
  assert.equal(await page.getByText(/为您推荐|澄溪市平台/).count(), 0)
})

test('who refuses the album is offered the settings each time, and nothing is saved', async (t) => {
  const { page, server } = await openWidget(t, 'SharePoster', { user: 'buyer' })
  await page.goto(`${server.url}/?deny=photos#SharePoster`)
  // Fails the test at whatever moment a download starts, not just at its end.
  page.on('download', () => assert.fail('saved'))
  await press(page, '商品')
  await codeShown(page)
  for (const answer of ['否', '是']) {
    await pressLong(page)
    await page.getByText('您已拒绝相册存储权限，是否重新开启？').waitFor()
    await page.waitForTimeout(500) // a waiting mark would have come by now
    await press(page, answer)
    await page.getByText('读取相片、视频权限申请').waitFor({ state: 'detached' })
  }
})
