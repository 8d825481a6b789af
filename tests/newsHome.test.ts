/*
 * Checks the news home and its lists: which tab a link opens, where a list stands after reading,
 * and whether likes, shares and views agree between screens. The same words occur on several
 * screens, so `home` and `tab` narrow the search to one of them, and `isShown` waits for the tab
 * to be selected. Gestures are real taps, scrolls and drags, and positions are compared in pixels.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, openWidget } from './app'

const home = (page: Page) => page.getByTestId('LocalInformation')
const tab = (page: Page, name: string) => home(page).getByRole('tab', { name, exact: true })
/**
 * Joins both conditions on one element, so it waits until this very tab is the selected one.
 */
const isShown = (page: Page, name: string) => tab(page, name).and(page.locator('[aria-selected=true]')).waitFor()

test('a link opens the tab that it asks for, as often as it comes, and any other way keeps the choice', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/LocalInformation?type=3`)
  await isShown(page, '权威发布')
  await tab(page, '本地推荐').tap()
  // Same screen and same type as before: the link has to work again although its parameters
  // haven't changed.
  await openScreen(page, 'LocalInformation', { type: 3 })
  await isShown(page, '权威发布')
  await tab(page, 'Ovani圈儿').tap()
  await home(page).getByRole('article').first().waitFor()
  await page.getByRole('tab', { name: '视频' }).tap()
  await page.getByTestId('LocalInformationVideo').getByRole('article').first().waitFor()
  await page.getByRole('tab', { name: '首页' }).tap()
  // Once the video screen is gone, the tab chosen by hand must still be selected, not the one from
  // the link.
  await page.getByTestId('LocalInformationVideo').waitFor({ state: 'detached' })
  await isShown(page, 'Ovani圈儿')
})

test('after reading, the list stands where it stood, and knows of the reader', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('news', { count: 200 })
  await page.goto(`${server.url}/#/LocalInformation?type=3`)
  // Only links whose text ends in a time such as 08:30 count as rows, which leaves other links of
  // the page out.
  const rows = home(page)
    .getByRole('link')
    .filter({ hasText: /\d\d:\d\d$/ })
  // The list draws more rows as its end comes into view. 24 are enough for the one picked below,
  // and the limit of 200 turns ends the loop if none are added.
  for (let turns = 0; turns < 200 && (await rows.count()) < 24; turns++) await rows.last().scrollIntoViewIfNeeded()
  // A handle stays with this one element, while `nth(20)` could mean another row after a redraw.
  const row = (await rows.nth(20).elementHandle())! // the list may still draw others before it
  await row.tap({ trial: true }) // scrolls it out from under the tabs
  // The row's first two lines are its title and its number of views.
  const [title, views] = (await row.innerText()).split('\n')
  const { y } = (await row.boundingBox())!
  await row.tap()
  await page.getByText('人看过').waitFor()
  await page.goBack()
  // Having read the item counts as a view: a row that said 41 must now say 42.
  await rows
    .filter({ hasText: title })
    .getByText(String(Number(views) + 1))
    .waitFor()
  // If the row had been drawn anew, the old element would have no box and the comparison would
  // fail too.
  assert.equal((await row.boundingBox())?.y, y)
})

test('a video is liked and shared among the news, and its own list knows of it', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/LocalInformation`)
  // Label and count are sought together, so a single wait confirms both, as when '点赞' 318 becomes
  // '取消点赞' 319.
  const button = (screen: string, name: string, count: number) =>
    page
      .getByTestId(screen)
      .getByRole('article')
      .filter({ hasText: '七只野鸭过马路' })
      .getByRole('button', { name, exact: true })
      .getByText(String(count))
  await button('LocalInformation', '点赞', 318).tap()
  await button('LocalInformation', '取消点赞', 319).waitFor()
  await button('LocalInformation', '分享', 26).tap()
  await page.getByRole('button', { name: '朋友圈' }).tap()
  await page.getByRole('alertdialog', { name: '分享到朋友圈' }).getByText('七只野鸭过马路').waitFor()
  await page.getByRole('button', { name: '关闭' }).last().tap()
  await button('LocalInformation', '分享', 27).waitFor()

  await page.getByRole('tab', { name: '视频' }).tap()
  // The other list must show the new numbers without a reload of the page.
  await button('LocalInformationVideo', '取消点赞', 319).waitFor()
  await button('LocalInformationVideo', '分享', 27).waitFor()
})

test('videos are searched and sorted at once, and a refused list can be asked for again', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/LocalInformationVideo`)
  const videos = page.getByRole('article')
  await videos.first().waitFor()
  await page.getByRole('textbox').fill('湖')
  await page.getByRole('button', { name: '搜索' }).tap()
  // The duck video doesn't match the search, so its leaving shows that the old results are gone.
  await page.getByText('七只野鸭').first().waitFor({ state: 'detached' })
  await page.getByText('合唱团').waitFor()
  await server.next({ path: 'localInformation/getvideoList', code: 2000, msg: '系统维护中' })
  await page.getByRole('tab', { name: '最热' }).tap()
  await page.getByText('系统维护中').waitFor()
  await page.getByText('点此重试').tap()
  await videos.first().waitFor()
  // The retry has to repeat the whole question: first page, the chosen order and the word searched
  // for.
  const { fields } = (await server.heard('getvideoList')).at(-1)!
  assert.deepEqual(fields, { page: '1', limit: '10', type_id: '2', keywords: '湖' })
})

test('kinds of news are turned by a press on their name or by a finger', async (t) => {
  const { page } = await openWidget(t, 'InformationCarousel')
  await page.getByRole('tab', { name: '圈子' }).tap()
  await page.getByText('豆豆妈').click({ trial: true }) // waits until it has come to rest
  // Dragging to the right brings back the kind before '圈子', which is '视频'.
  await page.mouse.move(60, 300)
  await page.mouse.down()
  await page.mouse.move(320, 300, { steps: 8 })
  await page.mouse.up()
  await page.getByRole('tab', { name: '视频' }).and(page.locator('[aria-selected=true]')).waitFor()
  await page.getByRole('link').last().tap()
  await page.getByText('打开 2').waitFor()
})
