/*
 * Goes through the welfare screen as a buyer, once for coupons that cost points and once for
 * vouchers that cost money. Both tests press the buttons of the offers, answer the dialogs that
 * follow, and then compare what the page says with the requests that the server has heard. The
 * steps build on each other: points spent, a shop followed or a payment left open earlier decide
 * what a later press brings.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone } from './app'

test('a coupon for points is paid for once, and its shop followed before the next one asks', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'MoreWelfare', { type: 2 })
  const offers = page.getByTestId('MoreWelfare')
  const answer = (name: string) => page.getByRole('dialog').last().getByText(name, { exact: true }).tap()

  const forPoints = offers.getByRole('button', { name: '60积分' })
  await forPoints.tap()
  await answer('取消')
  // The refused dialog has to be gone, or the next answer could be looked for in the old one.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await forPoints.tap()
  await page.getByText('领取该优惠券需要关注').waitFor()
  await answer('继续领取')
  await page.getByText('兑换该优惠券需要60积分，确认是否兑换？').waitFor()
  // Two questions stand before the coupon, and until the second is confirmed nothing may have been
  // requested.
  assert.equal((await server.heard('addUserGetCoupon')).length, 0)
  // The list's next answer is held back, so the button that vanishes below does so by the page's
  // own doing and not through a fresh list.
  await server.next({ path: 'welfare/getIndexCouponList', delay: 60_000 })
  await answer('确认')
  const taken = page.getByText('领取成功')
  await taken.waitFor()
  await forPoints.waitFor({ state: 'detached' })

  // The same shop's, which is free: nothing is left to ask, also before the list has come again.
  await page.clock.runFor(2100)
  // Without this the wait after the next press would be content with the old message.
  await taken.waitFor({ state: 'detached' })
  await offers.getByRole('button', { name: '领取', exact: true }).first().tap()
  await taken.waitFor()
  assert.equal(await page.getByRole('dialog').count(), 0)
  assert.equal((await server.heard('addUserFocusShop')).length, 1)

  await offers.getByRole('button', { name: '6000积分' }).tap()
  await answer('确认')
  // Lacking 1060 of 6000 means that 4940 points are left. Had the 60 been taken twice, 1120 would
  // be lacking.
  await page.getByText('积分不足，还差1060积分').waitFor()
})

test('a free voucher is given by the press alone, others once they are paid, each time', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'MoreWelfare', { type: 1 })
  const buttons = page.getByTestId('MoreWelfare').getByRole('button')
  await buttons.filter({ hasText: '领取' }).tap()
  await page.getByText('领取成功！请前往我的代金券查看。').waitFor()
  await buttons.filter({ hasText: '去使用' }).waitFor()

  const order = () => buttons.filter({ hasText: '购买' }).first().tap()
  // Orders the first voucher for sale and gives the payment dialog the wanted answer. It returns
  // when that dialog has gone, so the caller can look at the outcome at once.
  const buy = async (answer: '取消' | '支付') => {
    await order()
    await page.getByRole('button', { name: '立即支付' }).tap()
    await page.getByRole('button', { name: answer, exact: true }).tap()
    await page.getByRole('button', { name: answer, exact: true }).waitFor({ state: 'detached' })
  }
  await buy('取消')
  assert.equal(await page.getByText('购买成功').count(), 0)
  await buy('支付')
  await page.getByText('购买成功！请前往我的代金券查看。').waitFor()
  // Three presses so far: the free voucher, the cancelled order and the paid one.
  assert.equal((await server.heard('checkIsPayByCash')).length, 3)
  await page.clock.runFor(2100) // the toast goes
  await buy('支付')
  await page.getByText('购买成功').waitFor()
  // The two orders answered with 支付. The cancelled one and the free voucher have sent no payment.
  assert.equal((await server.heard('/cashier/pay')).length, 2)

  // Phones may end the app while the payment app is open.
  await order()
  // The reload comes while the payment dialog is open and unanswered, so its outcome stays
  // unknown, and the next order has to say so.
  await page.getByRole('button', { name: '立即支付' }).tap()
  await page.getByRole('button', { name: '支付', exact: true }).waitFor()
  await page.reload()
  await order()
  await page.getByText('上次支付的结果还没有确认').waitFor()
})
