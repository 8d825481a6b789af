/*
 * Plays the shop owner, a buyer, staff and a provider of home services in a browser against a test
 * server that can be told what to answer. Phones that must see one another's changes share a
 * server, which the test hands on when it opens the second one. The tests walk through the screens
 * by their visible words and then compare the requests that the server heard, so that both the
 * display and the sent fields are held fast. Checks that something is absent come after a wait for
 * the page, since counting doesn't wait.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { buttonsOf, openApp, openPhone, paramsOf } from './app'

/**
 * Queries start from this screen's test id because other screens can hold the same words. Waiting
 * for it to be detached proves that the page itself has gone.
 */
const home = (page: Page) => page.getByTestId('LocalECommerceMyShop')
/**
 * Reads what is there at this moment, without waiting, so callers first wait for a text of the
 * page. The result keeps the order on the screen, which the comparisons below check too.
 */
const entries = (page: Page) => home(page).getByRole('link').allInnerTexts()

test('an owner pauses the shop, which buyers see until it is opened again', async (t) => {
  const { page, server, press, choose, sent } = await openPhone(t, 'shopOwner', 'LocalECommerceMyShop')
  const buyer = await openPhone(t, 'buyer', 'LocalECommerceUserShopDetail', { shop_id: '301' }, server)
  await page.getByText('修改状态').tap()
  await choose('暂停营业')
  await choose('其他')
  await page.getByPlaceholder('输入内容......').fill('去进货')
  await press('确定')
  await home(page).getByText('暂停营业').waitFor()
  // The pause has to come from the server: the buyer's page was loaded before it and is loaded
  // again here.
  await buyer.page.reload()
  await buyer.see('暂停营业')

  await page.getByText('修改状态').tap()
  // The counter shows that the stored reason, three characters long, has come back into the form.
  // Changing the state before that could send the second request without the text.
  await page.getByText('3/200').waitFor()
  await choose('营业中')
  await press('确定')
  await home(page).getByText('暂停营业').waitFor({ state: 'detached' })
  // Strict equality also compares which keys exist. So opening again must leave out the number of
  // the reason, while the text, still in its field, goes along with both requests.
  assert.deepEqual(await sent('shop/editShopBusinessStatus', 2), [
    { business_status: '2', suspend_business_reason: '3', suspend_business_content: '去进货' },
    { business_status: '1', suspend_business_content: '去进货' },
  ])
})

test('an owner pays the entry fee, then the deposit, and is asked for neither again while the notice is late', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopOwner' })
  // The clock is replaced before the page loads, so that the page's timers belong to the
  // replacement from the start.
  await page.clock.install()
  await server.control('reviewEntry', { user: 'shopOwner', line: 'shops', answer: 'approved', fee: true })
  await server.control('useUpDeposit', { user: 'shopOwner', line: 'shops' })
  // Ten minutes are far longer than the test runs, so the fee still lacks its confirmation when
  // the shop is opened again.
  await server.control('lateNotice', { seconds: 600 })
  await page.goto(`${server.url}/#/LocalECommerceMine`)
  const { press } = buttonsOf(page)
  const open = () => page.getByText('我的店铺').tap()

  // Declining the fee closes the shop's page, and the next opening asks for it again.
  await open()
  await press('否')
  await home(page).waitFor({ state: 'detached' })

  await open()
  await press('是')
  await page.getByText('付款详情').waitFor()
  // Closing the payment leads back to the question, which can be answered with yes a second time.
  // The count at the end shows that this doesn't send a second request for the fee.
  await page.keyboard.press('Escape')
  await press('是')
  await press('立即支付')
  await press('支付')
  await page.getByText('支付成功').waitFor()
  await press('暂不缴纳')
  await home(page).waitFor({ state: 'detached' })

  // The deposit's notice has to be late as well, or the last opening would prove nothing about a
  // payment that is still unconfirmed.
  await server.control('lateNotice', { seconds: 600 })
  await open()
  await press('去缴纳')
  assert.deepEqual(await paramsOf(page, 'SecurityDeposit'), { fromPage: 1 })
  await press('去缴纳保证金')
  await press('立即支付')
  await press('支付')
  await page.getByText('已支付，等待平台确认').waitFor()
  await page.goBack()
  await open()
  await home(page).getByText('店铺设置').waitFor()
  // The wait for the shop's settings comes first. A count taken while the page was still loading
  // would be zero even if a question were about to appear.
  assert.equal(await page.getByRole('dialog').count(), 0)
  assert.equal((await server.heard('shop/shopPayEntryFee')).length, 1)
})

test('every entry opens its page, and staff see those for which they have the right', async (t) => {
  const { page, server } = await openPhone(t, 'shopOwner', 'LocalECommerceMyShop')
  // Each row holds the entry's name, the screen it opens and, where they matter, that screen's
  // parameters. Rows without a third value are checked for the screen alone. The undefined
  // callBackFn is written out because strict equality tells a missing key from one that is
  // undefined.
  const targets = [
    ['保证金', 'SecurityDeposit', { fromPage: 1 }],
    ['员工管理', 'LocalECommerceStaffManagement', { comeType: 1 }],
    ['直播管理', 'LocalECommerceLiveManagement'],
    ['活动管理', 'LocalECommerceActivityManagement'],
    ['套装管理', 'LocalECommerceSuitManagement'],
    ['我的众筹', 'LocalECommerceMyCrowdfunding'],
    ['商品管理', 'LocalECommerceGoodsManagement', { comeType: 1 }],
    ['评论管理', 'LCEvaluationManagement'],
    ['运费方案', 'LocalECommerceShippingPlan'],
    ['优惠券', 'LocalECommerceCouponManagement'],
    ['订单管理', 'LocalECommerceShopOrder', { type: 0 }],
    ['售后管理', 'LocalECommerceAfterSale', { type: 0, userStatus: 2 }],
    ['我的配送', 'LocalECommerceMyDistribution'],
    ['收货地址', 'TakeDeliveryAddressList', { callBackFn: undefined }],
    ['订单预览', 'LocalECommerceShopOrder', { type: 0 }],
    ['核销记录', 'LocalECommerceSuccessRecode'],
  ] as const
  for (const [name, route, params] of targets) {
    await home(page).getByRole('link', { name }).tap()
    await page.getByTestId(route).waitFor()
    // The name stands on both sides so that a failure shows which entry it belongs to.
    if (params) assert.deepEqual([name, await paramsOf(page, route)], [name, params])
    await page.goBack()
    // Two entries lead to the same order screen, so a screen must be gone before the loop goes on,
    // or a later wait could be met by the old one.
    await page.getByTestId(route).waitFor({ state: 'detached' })
  }
  await page.getByRole('button', { name: '扫码核销' }).tap()
  assert.deepEqual(await paramsOf(page, 'LocalECommerceWriteOffQRCode'), { type: 9 })

  const staff = await openApp(t, { user: 'shopStaff', server })
  await staff.page.goto(`${server.url}/#/LocalECommerceMyShop`)
  await staff.page.getByText('店铺管理').waitFor()
  // The comparison covers the whole list: an entry too many fails just as a missing one does.
  assert.deepEqual(await entries(staff.page), ['商品管理', '订单管理'])

  // An own application, and the fee that it owes, changes nothing here.
  await server.control('reviewEntry', { user: 'shopStaff', line: 'shops', answer: 'waiting', fee: true })
  await staff.page.goto(`${server.url}/#/LocalECommerceMine`)
  await staff.page.getByText('如何成为商家?').waitFor()
  await staff.page.getByRole('button', { name: '我的店铺' }).tap()
  await home(staff.page).getByText('店铺管理').waitFor()
  assert.deepEqual(await entries(staff.page), ['商品管理', '订单管理'])
  assert.equal(await staff.page.getByRole('dialog').count(), 0)
})

test('who has no shop is told so and sent back', async (t) => {
  const { page } = await openPhone(t, 'buyer', 'LocalECommerceMyShop')
  await page.getByText('您还没有店铺').waitFor()
  await home(page).waitFor({ state: 'detached' })
})

test('a shop for home services is paused on the same page', async (t) => {
  const { page, server } = await openApp(t, { user: 'homeProvider' })
  await page.goto(`${server.url}/#/LocalECommerceModifyState?fromPage=2`)
  await page.getByRole('radio', { name: '暂停营业' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await page.getByText('修改成功').waitFor()
  // Here fromPage=2 makes the page write to the family path instead of the shop one. No reason was
  // chosen, so '1' is what the form starts with, and no text was typed, so that field is missing
  // altogether.
  const [{ fields }] = await server.heard('family/editShopBusinessStatus', 1)
  assert.deepEqual(fields, { business_status: '2', suspend_business_reason: '1' })
})
