/*
 * Tests the customer's own page of the home services and the coupons. The page is opened both as a
 * tab of the line's home and as a screen of its own, by users who are signed in, signed out or
 * turned away while signed in. What a user has applied for or received is kept by the server, so
 * the tests change it there, or by an earlier press, and then look at the page again.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openPhone, openScreen, paramsOf, signIn } from './app'

test('who has applied for a shop is led to the application, and finds the shop once it is approved', async (t) => {
  const { page, server } = await openApp(t, { user: 'carOwner' })
  await page.goto(server.url)
  // Held before the page opens, so that it is drawn while the state of the application is still
  // unknown.
  const letGo = await server.hold('family/getFamilyShopExamineStatus')
  await openScreen(page, 'ReachHomeMine')
  const mine = page.getByTestId('ReachHomeMine')
  const banner = mine.getByRole('link', { name: '如何成为商家?' })
  const shop = mine.getByRole('button', { name: '我的店铺' })

  await mine.getByText('ID：1023').waitFor()
  // Until the answer is there, neither the invitation nor the shop may be shown, as either could
  // be wrong. The id above has been waited for, so these zeros don't come from an empty page.
  assert.deepEqual([await banner.count(), await shop.count()], [0, 0])
  await letGo()
  await banner.tap()
  assert.deepEqual(await paramsOf(page, 'Auditing'), { type: 3 })

  // Approved while the user is on another screen, so the page must ask again when they come back
  // to it.
  await server.control('reviewEntry', { user: 'carOwner', line: 'homeServices', answer: 'approved' })
  await page.goBack()
  await shop.tap()
  await page.getByTestId('ReachHomeMyServiceShop').waitFor()
  assert.equal(await banner.count(), 0)
})

test("a guest signs in for the line's own page, or goes on where they were", async (t) => {
  const { page, server } = await openPhone(t, undefined, 'ReachHomeIndex')
  const home = page.getByTestId('ReachHomeIndex')
  const openMine = () => home.getByRole('tab', { name: '我的' }).tap()
  const people = home.getByRole('tab', { name: '个人商家' })
  await people.tap()

  await openMine()
  await page.getByPlaceholder('手机号').waitFor()
  await page.goBack()
  // Leaving the login without signing in changes nothing: the tab chosen before is still the
  // selected one.
  assert.equal(await people.getAttribute('aria-selected'), 'true')

  await openMine()
  await signIn(page, server, '19900009508')
  await home.getByText('ID：1145').waitFor()

  await home.getByRole('tab', { name: '首页' }).tap()
  // This code sends a user who is signed in to the login again. After that the page they asked for
  // must open without another press on its tab.
  await server.next({ path: 'family/getUserBaseInfo', code: 50008 })
  await openMine()
  await signIn(page, server, '19900009508')
  await home.getByText('ID：1145').waitFor()

  await openScreen(page, 'ReachHomeMine')
  await page.getByTestId('ReachHomeMine').getByText('ID：1145').waitFor()
  await page.getByRole('tab', { name: '首页' }).tap()
  await people.waitFor()
})

test('a box of coupons is free once, or paid for', async (t) => {
  const box = { coupon_box_id: 2558, is_fee: 2 }
  const { page, press, see } = await openPhone(t, 'courier', 'ReachHomeCouponBoxDetail', box)
  await press('免费领取')
  await see('领取成功')
  // The button is still there after the first time; it is the second answer that says the box has
  // been taken.
  await press('免费领取')
  await see('您已经领过这个券包了')

  await openScreen(page, 'ReachHomeCouponList')
  // Each press opens the step in which the next button is found.
  for (const step of ['购买¥26.80', '立即支付', '支付']) await press(step)
  await see('购买成功')
})
