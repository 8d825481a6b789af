/*
 * Drives the share sheet in a browser page against a test server whose next answers the tests can
 * script. A shared opener brings up the sheet for one kind of content and hands back the page, the
 * server and the "chosen" element. Scripted answers are queued before the tap that uses them up,
 * and that element then shows whether a channel was reported to the sheet's caller.
 */
import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { opened, openWidget } from './app'
import { codeShown } from './scan'

async function openSheet(t: TestContext, kind: string, user?: Role) {
  // Without the clipboard permissions the token test could not read back what was copied.
  const app = await openWidget(t, 'ShareSheet', { user, permissions: ['clipboard-read', 'clipboard-write'] })
  const button = (name: string) => app.page.getByRole('button', { name, exact: true })
  await button(kind).tap()
  // The cancel button shows that the sheet is open. Later count() calls do not wait, so they would
  // find nothing on a sheet still to be drawn.
  await button('取消').waitFor()
  return { ...app, button, chosen: app.page.getByTestId('chosen') }
}

test('a share that breaks off says so and can be tried again; the social app gets the whole card', async (t) => {
  const { page, server, button, chosen } = await openSheet(t, '职位', 'jobSeeker')
  assert.equal(await button('钉钉').count(), 0)
  await server.next({ path: 'System/getShareKeywords', drop: true })
  await button('朋友圈').tap()
  await page.getByText('网络不给力请稍后再试').waitFor()
  // A failed attempt must report no channel; only the second tap yields 渠道 2.
  assert.equal(await chosen.innerText(), '')

  await button('朋友圈').tap()
  const card = await page.getByRole('alertdialog', { name: '分享到朋友圈' }).innerText()
  assert.match(card, /米粉车间普工【求职招聘】 澄溪市平台\s+好工作就在家门口/)
  assert.match(card, /#\/Views\/\S+\?job_id=2001&type=1&log_id=\d+&platform_name=[%\w]+&platformid=3&share_log_id=\d/)
  assert.equal(await chosen.innerText(), '渠道 2')
  await page.getByText('取消').waitFor({ state: 'detached' })
})

test('a token comes onto the clipboard; a refused one tells why', async (t) => {
  const { page, server, button, chosen } = await openSheet(t, '商品', 'buyer')
  await server.next({ path: 'user/createToken', code: 400, msg: '操作太频繁' })
  await button('复制口令').tap()
  await page.getByText('操作太频繁').waitFor()
  await button('复制口令').tap()
  await page.getByText('口令复制成功~').waitFor()
  assert.equal(await chosen.innerText(), '渠道 9')
  assert.match(await page.evaluate('navigator.clipboard.readText()'), /￥\w+￥/)
})

test('no poster is offered without its data; a guest is sent to the login, and no share is logged', async (t) => {
  const { page, server, button } = await openSheet(t, '资讯')
  assert.deepEqual([await button('钉钉').count(), await button('海报分享').count()], [1, 0])
  await button('微信').tap()
  assert.equal(await opened(page), 'HomeLogin {"source_page_title_login":"分享"}')
  assert.deepEqual(await server.heard('addShareLog'), [])
})

test('the poster has the whole link in its code, counts as shared once it is saved, and can close the sheet', async (t) => {
  const { page, button, chosen } = await openSheet(t, '商品', 'buyer')
  // Listening starts before the tap and is awaited after it, so a quick request cannot slip by.
  const asked = page.waitForRequest(/makeQrcode/)
  await button('海报分享').tap()
  assert.match((await asked).postDataJSON().keywords, /goods_id=2001&.*&log_id=\d+&.*&platformid=3$/)
  assert.equal(await chosen.innerText(), '')
  await codeShown(page)
  // The press is held for 800 ms because saving hangs on a long press, not on a tap.
  await page.getByText('长按图片保存').click({ delay: 800 })
  await button('好的').tap()
  await page.getByText('渠道 8').waitFor()

  await button('海报分享').tap()
  await button('关闭').tap()
  // With first() the wait ends only when neither text matches any more, so poster and sheet must
  // both be gone.
  await page
    .getByText(/长按图片保存|取消/)
    .first()
    .waitFor({ state: 'detached' })
})
