import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, paramsOf } from './app'

const field = (page: Page) => page.getByTestId('SmSearch').getByPlaceholder('请输入搜索内容')
const lineOf = (page: Page) => page.getByTestId('SmSearch').locator('[aria-expanded]')

async function searchFor(page: Page, word: string) {
  await field(page).fill(word)
  await page.getByRole('button', { name: '搜索', exact: true }).tap()
}

test('a word leads from the home to a shop, and later stands among the past ones', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(server.url)
  await server.next({ path: 'common/getSearchHistoryList', code: 50012 }) // who can't be told the past words can still search
  await openScreen(page, 'SmSearch', { fromPage: 0 })
  await page.getByRole('radio', { name: '商业街', checked: true }).tap()
  await searchFor(page, '  ')
  await page.getByText('请输入关键字').waitFor()
  await page.getByRole('button', { name: '牛肉面', exact: true }).tap()
  assert.equal(await field(page).inputValue(), '牛肉面')
  await page.getByRole('link', { name: '老罗牛肉面' }).first().tap()
  assert.deepEqual(await paramsOf(page, 'LocalECommerceUserShopDetail'), { shop_id: 301 })
  await page.goBack()

  // The next word's rows begin at the top, wherever the last one's were left.
  const first = page.getByTestId('SmSearch').getByRole('link').first()
  const atTop = await first.boundingBox()
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 2000)
  await searchFor(page, '水果')
  await page.getByRole('link', { name: '海燕水果' }).first().waitFor()
  assert.equal((await first.boundingBox())?.y, atTop?.y)

  // The same line again: the rows go, the word stays.
  await lineOf(page).tap()
  await page.getByRole('menuitem', { name: '商业街' }).tap()
  await page.getByText('热门搜索').waitFor()
  assert.equal(await field(page).inputValue(), '水果')
  await openScreen(page, 'SmSearch', { fromPage: 8 })
  await page.getByText('历史搜索').waitFor()
})

test('a region offers the lines that it has opened, and what another line finds late is dropped', async (t) => {
  const { page, server } = await openApp(t, { user: { present_platform_id: 5 } })
  await page.goto(`${server.url}/#/SmSearch?fromPage=2`)
  await lineOf(page).getByText('本地资讯').waitFor()
  const letGo = await server.hold('localInformation/searchNewsList')
  await searchFor(page, '面')
  await lineOf(page).tap()
  assert.deepEqual(await page.getByRole('menuitem').allTextContents(), [
    '本地资讯',
    '求职招聘',
    '房产信息',
    'Ovani到家',
    'Ovani圈儿',
    '商业街',
    'Ovani福利',
    '专业服务',
  ])
  await page.getByRole('menuitem', { name: '商业街' }).tap()
  await searchFor(page, '面')
  await page.getByRole('link', { name: '老罗牛肉面' }).first().waitFor()
  await letGo(page)
  assert.equal(await page.getByRole('link', { name: '6路车晚高峰加开四班' }).count(), 0)
  assert.deepEqual(await server.heard('getSearchHistoryList'), []) // a guest has none, and would be sent to the login
})
