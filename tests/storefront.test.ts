/*
 * Follows shoppers through the page at `#/NewYearHome`: from its market tab into a shop and its
 * cart, to the buyer's own tab with its order counts, and through the sign-in that a guest meets
 * there. Every test opens an app of its own and gets a browser page and a server from it. The page
 * is worked by visible names, while the server prepares answers and tells which requests it has
 * heard.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, paramsOf, signIn } from './app'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter({ visible: true })

test('from the front door through the market to a shop, whose cart outlives the page', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/NewYearHome`)
  await text(page, '走亲访友礼包').waitFor()
  await tab(page, '集市').tap()
  await page.getByRole('link', { name: '榆钱便利店' }).tap()

  const yoghurt = page.getByRole('link', { name: '原味酸奶（四杯）' })
  // Runs once on arrival and again after the reload, since a reload starts the shop page afresh
  // and the goods have to be looked up under their tab again.
  async function openDairy() {
    await page.getByRole('button', { name: '客服', exact: true }).waitFor() // the shop's card moves the classes when it comes
    await page.getByRole('link', { name: '关东煮' }).waitFor()
    await tab(page, '牛奶乳品').tap()
  }
  await openDairy()
  await yoghurt.getByRole('button', { name: '加入购物车' }).tap()
  await page.getByRole('radio', { name: '草莓味' }).tap()
  await text(page, '库存：9').waitFor()
  await page.getByRole('button', { name: '增加数量' }).tap()
  await text(page, '确定').tap()
  await yoghurt.getByText('2', { exact: true }).waitFor()

  await page.reload()
  await openDairy()
  await yoghurt.getByText('2', { exact: true }).waitFor()
  // Raising the quantity to 2 has to end in a single request for two pieces, not two requests for
  // one. The reload must not add to the cart either, so the list still holds one entry.
  const added = (await server.heard('shop/addNormalCart')).map(({ fields }) => [fields.goods_id, fields.goods_num])
  assert.deepEqual(added, [['2068', '2']])
  assert.deepEqual(server.log, [])
  await page.getByRole('button', { name: '购物车', exact: true }).tap()
  assert.deepEqual(await paramsOf(page, 'LocalECommerceCar'), { shop_id: '314', is_shop_cart: 1 })
})

test("the buyer's page within the front door counts the orders anew on coming back", async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const toEvaluate = page.getByRole('link', { name: '待评价' })
  const countsNext = (total_num: number) =>
    server.next({ path: '/api/shop/v1/getOrderNumInfo', code: 200, data: { 5: { total_num } } })

  await countsNext(12)
  await page.goto(`${server.url}/#/NewYearHome`)
  await tab(page, '我的').tap()
  await toEvaluate.getByText('12').waitFor()
  await text(page, '如何成为商家?').waitFor()

  await toEvaluate.tap()
  await page.waitForURL(/LocalECommerceMyOrder\?type=5$/)
  // Has to come before the next answer is prepared: otherwise the list's own request could use up
  // the 11 that is meant for the way back.
  await server.heard('getOrderNumInfo', 2) // the list asks for the counts too
  await countsNext(11)
  await page.goBack()
  await toEvaluate.getByText('11').waitFor()
})

test('a guest signs in for the page of their own, and otherwise stays within the front door', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/NewYearHome`)
  await tab(page, '集市').tap()
  await tab(page, '我的').tap()
  await page.getByPlaceholder('手机号').waitFor()
  await page.goBack()
  // Once the sign-in is gone, the market tab must still be the selected one: the guest's tap on
  // the other tab has not moved the selection.
  await page.getByTestId('HomeLogin').waitFor({ state: 'detached' })
  assert.equal(await tab(page, '集市').getAttribute('aria-selected'), 'true')

  await tab(page, '我的').tap()
  await signIn(page, server, '19900009508')
  await text(page, '如何成为商家?').waitFor()
})
