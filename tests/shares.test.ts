/*
 * Follows shared content from both ends: a buyer's list of past shares, and the poster whose code
 * leads a phone back. The list test counts shares before and after a deletion. The poster test
 * lets the code fail in two ways, then reads the downloaded picture and checks the link's fields.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen, paramsOf, scrollTo, swipe } from './app'
import { codeShown, scan } from './scan'

test('a shop that was shared twice stays once when a share of it is deleted, and opens from there', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const shares = (count: number) => page.getByRole('link', { name: RegExp(`^${count} ?分享`) })
  await page.goto(`${server.url}/#/LocalECommerceMine`)
  await shares(25).tap()
  const shop = page.getByText('老罗牛肉面', { exact: true })
  const goods = page.getByText('卤猪蹄', { exact: true })
  await swipe(goods)
  // Swiping the shop must close the row of the goods, which the trial tap then proves without
  // really tapping.
  await swipe(shop)
  await goods.tap({ trial: true }) // an open row would take it
  await page.getByRole('button', { name: '删除' }).nth(5).tap()
  await page.getByText('删除成功！').waitFor()
  // This wait passes only when no loaded row bears the name. The shop's other share is reached by
  // scrolling below.
  await shop.waitFor({ state: 'detached' })

  await scrollTo(page, shop)
  await shop.tap()
  assert.deepEqual(await paramsOf(page, 'LocalECommerceUserShopDetail'), { shop_id: 301 })
  await page.goBack()
  await page.getByTestId('LocalECommerceUserShopDetail').waitFor({ state: 'detached' }) // or a quick second step leaves the app
  await page.goBack()
  // 25 shares less the deleted one make 24, although the shop is still listed.
  await shares(24).waitFor()
})

test('a poster is not saved without its code, nor without the picture of that; with it a phone reads all of the link, whatever the name', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/AboutUs`)
  await page.getByText('备案号').waitFor()
  // The name holds a space, & and #, and the picture address a question mark. Put into the link
  // unencoded, & would split the name into two fields, and the second question mark would cut the
  // text that split('?')[1] returns.
  const user_name = '阿强 & #1 家'
  await server.next({ path: 'common/getUserInfo', code: 200, data: { user_name, user_pic: '/a.png?v=1' } })
  await server.next({ path: 'common/makeQrcode', code: 400 })
  await openScreen(page, 'ComprehensiveShare')
  await server.heard('makeQrcode', 1)
  const poster = page.getByText('长按图片保存，分享给好友')
  // Only the first fetch of the code's picture is broken off, so a later press can succeed.
  await page.route('**/ovani/qr/**', (route) => route.abort(), { times: 1 })
  await Promise.all([page.waitForEvent('requestfailed'), poster.click({ delay: 900 })])
  await page.getByText('二维码生成中，请稍后再试').waitFor()
  await poster.click({ delay: 900 })
  await codeShown(page)
  const [picture] = await Promise.all([page.waitForEvent('download'), poster.click({ delay: 900 })])
  const link = (await scan(picture)) ?? ''
  const fields = new URLSearchParams(link.split('?')[1])
  // Keys are compared in order, so a stray field from a badly encoded name would show up here.
  assert.deepEqual([...fields.keys()], ['log_id', 'user_pic', 'user_name', 'platform_name'])
  assert.equal(fields.get('user_name'), user_name)
})
