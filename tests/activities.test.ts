import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openPhone, openScreen, paramsOf, signIn } from './app'

const gameOn = (page: Page) => page.getByTestId('ActiveWebview').last().locator('iframe')

/** A press within a frame heeds nothing of the screen around it, which may still be sliding in. */
async function openGame(page: Page, params: object) {
  await openScreen(page, 'ActiveWebview', params)
  await page
    .getByTestId('ActiveWebview')
    .last()
    .click({ trial: true, position: { x: 5, y: 5 } })
  return gameOn(page).contentFrame()
}

test('a game is won by one turn, however often it is pressed, and its prize claimed', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'HomeIndex')
  await server.control('luck', { prize: '草莓一盒' })
  const game = await openGame(page, { type: 2 })
  const egg = game.getByRole('button', { name: '左边的金蛋' })
  await egg.evaluate((button: HTMLElement) => [button.click(), button.click()])
  await game.getByRole('heading', { name: '草莓一盒' }).waitFor()
  await game.getByText('我的积分 4980').waitFor()
  assert.equal((await server.heard('/activities/turn')).length, 1)

  await game.getByRole('button', { name: '去领取' }).tap()
  assert.equal(((await paramsOf(page, 'ConfirmOrder')) as { isReceive: number }).isReceive, 1)
  await page.goBack()
  await game.getByText('今天还有2次').waitFor()
  assert.equal(await game.getByRole('button', { name: '去领取' }).count(), 0)
})

test('a friend opens what was shared in the app and adds a lucky bag', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer', permissions: ['clipboard-read', 'clipboard-write'] })
  await page.goto(server.url)
  const game = await openGame(page, { type: 1 })
  await game.getByRole('button', { name: '请街坊帮忙' }).tap()
  await page.getByRole('button', { name: '复制口令' }).tap()
  const [{ fields }] = await server.heard('createToken', 1)

  const friend = await openApp(t, { user: 'courier', server })
  await friend.page.goto(String(fields.share_url))
  await gameOn(friend.page).contentFrame().getByRole('button', { name: '帮一下' }).tap()
  await gameOn(friend.page).contentFrame().getByText('多了一个福袋').waitFor()
  await game.getByRole('button', { name: '去兑换' }).tap()
  await page.getByTestId('BenefitsRedeem').getByText('6个福袋').waitFor()
  await page.goBack()
  await game.getByText('您有 6 个福袋').waitFor()
})

test('a guest signs in and plays; another website in the frame gets no login and is not heard', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(server.url)
  const game = await openGame(page, { type: 3 })
  await page.getByText('请您先登录再来访问此页面~').waitFor()
  await signIn(page, server, '19900001234')
  await game.getByRole('button', { name: '开转' }).waitFor()

  await page.route('http://elsewhere.test/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<p>Nothing</p><script>
        addEventListener('message', () => { document.body.textContent = 'Told' })
        parent.postMessage('{"eventName":"leave"}', '*')
      </script>`,
    }),
  )
  const refusal = page.waitForEvent('console', (line) => line.text().includes("Failed to execute 'postMessage'"))
  await game.locator('body').evaluate(() => location.assign('http://elsewhere.test/'))
  await refusal // the browser's, of the login for another origin
  await game.getByText('Nothing').waitFor()
})

test('a page that can’t be reached is loaded again by a tap', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(server.url)
  await page.route('**/activeH5', (route) => route.abort())
  await openScreen(page, 'ActiveWebview', { give_coupon_id: '5', log_id: '77' })
  await page.getByText('哎呀~网络异常').waitFor()
  const address = new URL((await gameOn(page).getAttribute('src'))!)
  assert.equal(address.hash, '#/couponSharing?give_coupon_id=5&log_id=77')
  assert.notEqual(address.origin, server.url)
  await page.unroute('**/activeH5')
  await page.getByText('哎呀~网络异常').tap()
  await gameOn(page).contentFrame().getByText('内容不存在或已删除').waitFor()
})
