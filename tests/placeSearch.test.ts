/*
 * Covers the two screens that find a place, LocationSelect by position or by word and
 * SearchAddress by word alone. Both are opened over HelpCenter, so a return to its address shows
 * that they have closed. The first test opens LocationSelect three times in one run, and what was
 * chosen in the first visit still shows in the third.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen } from './app'

test('a position refused, then granted; a place found by word closes both screens', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await server.control('deny', { location: true })
  await page.goto(`${server.url}/#/HelpCenter`)
  await openScreen(page, 'LocationSelect')
  await page.getByText('您已拒绝获取定位权限，是否重新开启？').waitFor()
  await page.getByText('否', { exact: true }).tap()
  await page.getByRole('checkbox', { name: '不显示位置', checked: false }).tap()
  await page.waitForURL(/HelpCenter/)

  // Given in the settings since, it is used without a question.
  await server.control('deny', {})
  await server.control('position', { place: '望湖区 湖心花园' })
  await openScreen(page, 'LocationSelect')
  await page.getByRole('button', { name: '望湖公园' }).waitFor()
  await page.keyboard.press('Escape')
  await page.waitForURL(/HelpCenter/)

  // The permission is missing at the first look, and given when the phone asks.
  // The route stays: a request that leaves just as Playwright ends its interception can hang for good.
  let looks = 0
  // The counter is 0 at the first look, which gets the made-up refusal. From 1 on, the looks reach
  // the server, where the position is allowed.
  await page.route('**/phone/state', (route) =>
    looks++ ? route.continue() : route.fulfill({ json: { denied: ['location'] } }),
  )
  await openScreen(page, 'LocationSelect')
  await server.heard('regeo', 2)
  await page.getByRole('button', { name: '望湖公园' }).waitFor()
  // Still checked from the first visit, as leaving the second with Escape chose nothing.
  await page.getByRole('checkbox', { name: '不显示位置', checked: true }).waitFor()
  // Looks through all the searches, since the one for the found place need not be the last.
  assert.ok((await server.heard('place/text', 3)).some(({ fields }) => fields.keywords === '澄溪市湖心花园'))

  await page.getByRole('button', { name: '请输入搜索内容' }).tap()
  await page.getByRole('textbox').fill('医院')
  await page.getByRole('button', { name: '搜索', exact: true }).tap()
  await page.getByRole('button', { name: /望湖区人民医院.*附近/ }).tap()
  await page.waitForURL(/HelpCenter/)
})

test('the search hands an address over once, closes only itself and moves no post of the circle', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/HelpCenter`)
  // The script below calls this function itself, so it must exist by then.
  await page.waitForFunction('globalThis.openScreen')
  // Without a declaration, the list becomes a global of the page, where the later script can read
  // it.
  await page.evaluate(`handed = []; openScreen('SearchAddress', { returnData: (address) => handed.push(address) })`)
  await page.getByRole('textbox').fill('青禾雅苑')
  await page.getByRole('button', { name: '搜索', exact: true }).tap()
  // Two clicks within one script leave the screen no time to close in between, as it could between
  // two taps.
  await page.getByRole('button', { name: '稻香路66号附近' }).evaluate((row: HTMLElement) => [row.click(), row.click()])
  await page.waitForURL(/HelpCenter/)
  assert.deepEqual(await page.evaluate('handed'), ['稻香路66号'])
  await openScreen(page, 'Upload')
  // The button still offers to choose a place, so the address handed over above has not become
  // that of a post.
  await page.getByRole('button', { name: '选择位置' }).waitFor()
})
