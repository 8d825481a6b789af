/*
 * Covers what a shopkeeper works with: posters that earn a commission, the centre, the ranking
 * boards and texts to copy. The first test needs two phones on one server, since a stranger has to
 * buy through the saved poster before the shopkeeper's sum can grow. The others show what a user
 * sees who is no shopkeeper or leads no team, and that copying waits for the server's consent.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openPhone } from './app'
import { codeShown, scan } from './scan'

/**
 * Where several buttons share a name, the last in the document is taken, as with a sheet that is
 * added after the page beneath it.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().tap()

test('goods recommended by a poster earn their shopkeeper a commission when a stranger scans it and buys', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopkeeper' })
  const { page: stranger } = await openApp(t, { user: 'carOwner', server })
  await server.control('creditEarnings', { user: 'shopkeeper' }) // what others have bought before
  await page.goto(`${server.url}/#/ShopkeeperCenter`)
  const earned = await page.getByRole('link', { name: /￥.*总收益/ }).innerText()
  await press(page, '掌柜主推')

  const goods = page.getByTestId('ShopkeeperMainPush')
  await goods.getByText('河边四人夜宵套餐').waitFor()
  await goods.getByRole('button', { name: '立即分享' }).nth(3).tap()
  await codeShown(page)
  await press(page, '立即分享')
  await press(page, '取消')
  await codeShown(page) // the poster is back
  // The wait for the download starts together with the press. Started afterwards, it could miss
  // the event.
  const [poster] = await Promise.all([page.waitForEvent('download'), press(page, '保存图片')])
  await press(page, '好的')

  await stranger.clock.install()
  // The address comes out of the code in the saved picture, so this also proves that the poster
  // can be read.
  await stranger.goto((await scan(poster))!)
  for (const step of ['立即购买', '立即购买', '提交订单', '立即支付', '支付']) {
    await press(stranger, step)
    // Two seconds are skipped after each step, so that timers due by then have run before the next
    // press.
    await stranger.clock.fastForward(2000)
  }
  await stranger.getByRole('button', { name: '回首页' }).waitFor()
  await server.control('creditEarnings', { user: 'shopkeeper' })
  await page.goBack()
  // The first character is the currency sign, and parseFloat stops at the words that follow the
  // number. A label of '￥12.50总收益' would give 12.5, and with the commission of 8.4 the page would
  // have to show ￥20.90.
  await page
    .getByText(`￥${(parseFloat(earned.slice(1)) + 8.4).toFixed(2)}`)
    .first()
    .waitFor()
})

test('who is no shopkeeper gets the application in the centre’s place, and back leads past it', async (t) => {
  const { page } = await openPhone(t, 'buyer', 'ShopkeeperCenter')
  await page.getByTestId('ApplyShopkeeper').waitFor()
  // The application has taken the centre's place, so one step back must not land on the centre,
  // which would only send the user on again.
  await page.goBack()
  await page.getByTestId('ApplyShopkeeper').waitFor({ state: 'detached' })
  assert.equal(await page.getByTestId('ShopkeeperCenter').count(), 0)
})

test('who leads no team has none in the centre, and boards that rank single shopkeepers', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopStaff' })
  await page.goto(`${server.url}/#/ShopkeeperCenter`)
  await page.getByRole('button', { name: '我的邀请' }).waitFor()
  // The button for invitations has appeared by now, so the missing one for the team isn't merely
  // late.
  assert.equal(await page.getByRole('button', { name: '我的团队' }).count(), 0)
  await press(page, '掌柜排行榜')
  await page.getByRole('heading', { name: '个人排行榜' }).waitFor()
  await page
    .getByText(/^佣金金额：\d/)
    .first()
    .waitFor()
  // The other board counts invitations. Its first row is awaited before the check that no
  // commission is left on the page.
  await page.getByRole('tab').last().tap()
  await page
    .getByText(/^邀请次数：\d/)
    .first()
    .waitFor()
  assert.equal(await page.getByText(/佣金金额/).count(), 0)
  await page.getByText(/^您的当前排名：\d/).waitFor() // though nobody has scrolled that far
})

test('a text is copied once the server has counted it', async (t) => {
  // The page needs both rights to the clipboard: one to copy, the other so that the test can read
  // the result.
  const { page, server } = await openApp(t, { user: 'shopkeeper', permissions: ['clipboard-read', 'clipboard-write'] })
  await page.goto(`${server.url}/#/ManagerWords`)
  const text = /^住在临禾区的街坊看过来/
  const copied = () => page.evaluate(() => navigator.clipboard.readText())
  // The first request fails, and the clipboard must then not hold the text. The second tap gets
  // through and copies it.
  await server.next({ path: 'system/copyShareCopy', code: 2000, msg: '系统繁忙' })
  const copy = page.getByRole('button', { name: '复制' }).first()
  await copy.tap()
  await page.getByText('系统繁忙').waitFor()
  assert.doesNotMatch(await copied(), text) // phones of one browser share what was copied
  await copy.tap()
  await page.getByText('复制成功').waitFor()
  assert.match(await copied(), text)
})
