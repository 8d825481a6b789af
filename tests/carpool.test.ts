/*
 * Follows someone from a carpool post to its driver, first signed in and then as a guest. The
 * number handed to the dialler is caught through a browser session, while the chat, the recent
 * contacts and the sign-in are checked on the screens and in the requests that the server has
 * heard.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, openScreen, paramsOf } from './app'

/** What the phone's dialler is handed by the next call. */
async function nextCall(page: Page) {
  // The page's events are reported only once they are enabled. The promise settles with the first
  // navigation that the page asks for, whatever its address.
  const session = await page.context().newCDPSession(page)
  await session.send('Page.enable')
  return new Promise<string>((resolve) => session.on('Page.frameRequestedNavigation', ({ url }) => resolve(url)))
}

test('a driver is called and written to, and found again among the recent contacts', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/CarpoolDetail?id=7201&type=1`)
  await page.getByText('栖云市汽车南站').first().waitFor()
  // Not awaited until the button is pressed: waiting here would be for a call that nobody has made
  // yet.
  const call = nextCall(page)
  await button(page, '拨打电话').tap()
  assert.equal(await call, 'tel:13800002057')
  await server.heard('car/addRecentContact', 1)

  await button(page, '在线咨询').tap()
  await page.getByTestId('ChatPages').getByText('出发时间：').waitFor()
  assert.equal(((await paramsOf(page, 'ChatPages')) as { id: string }).id, '7201')

  await openScreen(page, 'RecentContact')
  const contacts = page.getByTestId('RecentContact')
  await contacts.getByRole('link').tap()
  // The detail opened first is still in the document, so the one reached through the contacts is
  // the second.
  await page.getByTestId('CarpoolDetail').nth(1).waitFor()
})

test('a guest can call, and isn’t asked to sign in for that', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/CarpoolDetail?id=7234&type=4`)
  const call = nextCall(page)
  await button(page, '拨打电话').tap()
  assert.match(await call, /^tel:\d/)
  await button(page, '在线咨询').tap()
  await page.getByTestId('HomeLogin').waitFor()
  // Checked last, when the guest's call is long over: it must have left no contact behind.
  assert.deepEqual(await server.heard('car/addRecentContact'), [])
})
