import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from './app'

test('the red packet is asked for when no advert comes and when it runs out, not when it is left', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(server.url)
  await server.heard('checkIsHasRedPacket', 1)

  await server.control('advert', { shown: true })
  await page.reload()
  const skip = page.getByRole('button', { name: /跳过 0\d s/ })
  await skip.waitFor()
  await server.heard('checkIsHasRedPacket', 2)
  await skip.waitFor({ state: 'detached' })

  await page.route('**/390x844.png', () => {}) // without its picture the advert stays
  await page.reload({ waitUntil: 'commit' })
  await page.getByText('跳过 03 s').tap()
  await skip.waitFor({ state: 'detached' })
  await page.reload({ waitUntil: 'commit' })
  await page.getByRole('link', { name: '广告', exact: true }).tap()
  assert.equal((await server.heard('addFixAdClickNum', 1))[0].fields.id, '2601')
  assert.equal((await server.heard('checkIsHasRedPacket')).length, 2)
})

test("an update installs only the app's own package, and can be put off", async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  for (const [file, outcome] of [
    ['missing', '网络连接中断，请重新下载'],
    ['other-name', '安装包校验失败'],
    ['other-certificate', '安装包校验失败'],
    ['genuine', '安装包已下载'],
  ]) {
    await server.control('update', { version: '1.0.10', file })
    await page.goto(server.url)
    await page.getByText('立即更新').tap()
    await page.getByText(outcome).waitFor()
  }
  await page.getByText('确定').tap()
  assert.equal((await server.heard('getMessageNoticeInfo')).length, 0)
  await page.getByText('稍后更新').tap()
  await server.heard('getMessageNoticeInfo', 1)
})

test('an update forced from the development page leaves only the way out of the app', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/test`)
  const form = page.getByRole('form', { name: 'Offer an update' })
  await form.getByLabel('forced').check()
  await form.getByRole('button').tap()
  await form.getByText('Done').waitFor()

  await page.goto(server.url)
  await page.getByText('v2.0.0').waitFor()
  assert.equal(await page.getByText('稍后更新').count(), 0)
  await page.clock.setFixedTime(Date.now())
  await page.keyboard.press('Escape')
  await page.getByText('再按一次返回键退出Ovani').waitFor()
  await page.keyboard.press('Escape')
  await page.getByText('应用已退出').waitFor()
})
