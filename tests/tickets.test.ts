/*
 * Covers coupons and vouchers in the hands of a buyer: giving a coupon away by link, losing one to
 * a friend during the checkout, and finding the goods that a voucher is good for. The friend is
 * played by `server.control`, behind the page's back, so the page learns of the loss only by its
 * own next request.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen } from './app'

test('a coupon stays until a friend has taken it from its link, and is gone when it is given again', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/BenefitsCoupon`)
  const coupons = page.getByText(/带朋友来喝|周末逛街券/)
  const give = page.getByRole('button', { name: '转赠' }).last()

  // `times` is also the number of token requests heard so far, so `at(-1)` is the one of this
  // round. Both links must name the same gift, 9601: copying a link does not use the coupon up.
  for (const times of [1, 2]) {
    await give.tap()
    await page.getByRole('button', { name: '复制口令' }).tap()
    await page.getByText('口令复制成功').waitFor()
    const { fields } = (await server.heard('user/createToken', times)).at(-1)!
    assert.match(String(fields.share_url), /#\/couponSharing\?give_coupon_id=9601&type=4&log_id=\d+&/)
    await page.clock.fastForward(3000)
  }
  // The pattern fits two coupons. Both are still there after two copied links, and one remains
  // once the friend has claimed the other.
  assert.equal(await coupons.count(), 2)
  for (const worth of ['15元', '8.5折']) await page.getByText(worth, { exact: true }).waitFor()

  await server.control('claimCoupon', { give_coupon_id: 9601, role: 'jobSeeker' })
  await give.tap()
  await page.getByText('已转赠').waitFor()
  await page.getByText('周末逛街券').waitFor({ state: 'detached' })
  assert.equal(await coupons.count(), 1)
})

test('a coupon that a friend takes during the checkout is gone from the price before the next press', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/BenefitsCoupon`)
  // `nth` counts from zero, so this is the third button. The share is cancelled at once, yet gift
  // 9601 can still be claimed further down.
  await page.getByRole('button', { name: '转赠' }).nth(2).tap()
  await page.getByRole('button', { name: '取消' }).tap()
  const teas = { goods_id: 2013, goods_spec: 2, goods_spec_id: 201301, goods_num: 4, comeType: 1 }
  await openScreen(page, 'LocalECommerceConfirmOrder', teas)
  await page.getByText('-￥6.00').waitFor()
  await server.control('claimCoupon', { give_coupon_id: 9601, role: 'jobSeeker' })
  // The price still includes the coupon at this press. The press has to bring up the notice and
  // take the 6 yuan off the discounts, so that the buyer sees the new price before pressing again.
  await page.getByRole('button', { name: '提交订单' }).tap()
  await page.getByText('优惠券已不可用').waitFor()
  await page.getByText('-￥6.00').waitFor({ state: 'detached' })
})

test('the goods of a voucher are sorted by price, the cheapest first, and searched', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/BenefitsVoucher`)
  await page.getByRole('button', { name: '去使用' }).last().tap()
  const first = (name: string) => page.getByRole('link').first().filter({ hasText: name }).waitFor()
  // Each tap on the price tab turns the order round: the cheapest first, then the dearest, then
  // the cheapest again.
  for (const name of ['现炸酥肉', '六人家庭聚餐', '现炸酥肉']) {
    await page.getByRole('tab', { name: '价格' }).tap()
    await first(name)
  }
  await page.getByPlaceholder('请输入搜索内容').fill('底料')
  await page.getByRole('button', { name: '搜索' }).tap()
  await first('底料')
})
