/*
 * These tests buy memberships and extras, and guard against paying twice while a payment's result
 * is unknown. `buy` goes from the offer through the payment sheet to its closing, and `costs`
 * reads the price in the toolbar. `server.control` changes prices, offers and the delay of the
 * payment notice during a test, so the page holds older data than the server at those points. The
 * steps build on each other: ticks and unsettled payments carry over.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, pull } from './app'

const costs = (page: Page, price: string) =>
  page.getByRole('toolbar').getByText(`￥${price}`, { exact: true }).waitFor()

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()

/** `end` is a button of WeChat. */
async function buy(page: Page, end?: '支付' | '取消') {
  await press(page, '立即购买')
  await page.getByText('付款详情').waitFor()
  await press(page, '立即支付')
  // Left out where nothing is to be paid, as WeChat doesn't come up then.
  if (end) await press(page, end)
  await page.getByText('付款详情').waitFor({ state: 'detached' })
}

test('an agency that has just paid to be a member is asked for nothing more, though the server hears late', async (t) => {
  const { page, server } = await openApp(t, { user: 'smallAgency' })
  await server.control('lateNotice', { seconds: 600 })
  await page.goto(`${server.url}/#/MemberServices`)
  const question = page.getByText('您还不是会员，请先去开通会员！')
  const isToldToWait = async () => {
    const toast = page.getByText('会员开通中，请稍后再试')
    await toast.waitFor()
    assert.equal(await page.getByText('付款详情').count(), 0)
    // The toast has to be gone, or the next call could take it for a new one.
    await toast.waitFor({ state: 'detached' })
  }
  await question.waitFor()
  await press(page, '是')
  await page.getByRole('radio', { name: '月度会员' }).tap()
  // Changed after the offer was ticked. The toolbar has to show the new price once the first
  // attempt is cancelled.
  await server.control('memberships', { id: 51, price: '95.00' })
  await buy(page, '取消')
  await costs(page, '95.00')
  await buy(page, '支付')
  await page.getByText('购买成功').waitFor()
  await page.getByRole('tab', { name: '增值服务' }).tap()
  await page.getByRole('radio').first().tap()
  await press(page, '立即购买')
  await isToldToWait()
  await page.goBack()
  // The server hasn't heard of the payment yet, but the screen must say that it is pending and not
  // ask for a membership again.
  await page.getByText('会员开通中').waitFor()
  assert.equal(await question.count(), 0)

  // Nor is it sold a refresh, which is about to come with the membership.
  await server.control('agent', { user: 'smallAgency', refreshes: 0 })
  await openScreen(page, 'HouseMine')
  await page.getByText('一键刷新', { exact: true }).tap()
  await press(page, '一键刷新全部房源')
  await isToldToWait()
})

test('whoever may have paid when the app was ended is asked before they pay again', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  await page.goto(`${server.url}/#/MemberPackage?type=5`)
  const order = async () => {
    await page.getByRole('radio', { name: '季度会员' }).tap()
    await press(page, '立即购买')
  }
  await order()
  await press(page, '立即支付')
  await page.getByRole('button', { name: '支付', exact: true }).waitFor()
  // Ends the app while WeChat is still open, so whether the payment went through stays unknown.
  await page.reload()
  await order()
  await page.getByText('上次支付的结果还没有确认').waitFor()
  await press(page, '已支付')
  await page.getByText('支付结果确认中').waitFor()
  await order()
  await press(page, '继续支付')
  await press(page, '立即支付')
  await press(page, '取消')
  await page.getByText('付款详情').waitFor({ state: 'detached' })
  // The cancelled payment was the second one; its end settles nothing about the first, so the
  // question must come again.
  await order() // nobody knows yet how the first payment has ended
  await page.getByText('上次支付的结果还没有确认').waitFor()
  await server.heard('buyVip', 2)
})

test('what is bought is ticked in the tab that is shown, and costs what its card says', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  await page.goto(`${server.url}/#/MemberPackage?type=5`)
  const offer = (name: string) => page.getByRole('radio', { name })
  const reload = async () => pull(page, page.getByRole('radio').first())

  await offer('季度会员').tap()
  await costs(page, '188.00')
  await page.getByRole('tab', { name: '增值服务' }).tap()
  // Each tab has its own tick: the 188.00 belongs to the other one, and nothing is chosen here
  // yet.
  await costs(page, '0.00')
  await press(page, '立即购买')
  await page.getByText('请选择增值服务').waitFor()

  // Scrolling to a late entry brings the next page, which holds the one to be tapped.
  await offer('面试邀请包（100次）').scrollIntoViewIfNeeded()
  await offer('招聘会入场包（5次）').tap() // on the second page
  await costs(page, '200.00')
  // The tick outlasts a reload and takes the new price, but once the offer is withdrawn it falls
  // away and the total is 0.00.
  await server.control('memberships', { id: 43, price: '210.00' })
  await reload()
  await costs(page, '210.00')
  await server.control('memberships', { id: 43, offered: false })
  await reload()
  await costs(page, '0.00')

  await page.getByRole('tab', { name: '套餐会员' }).tap()
  await costs(page, '188.00')
  await offer('新企业体验会员').tap()
  // No payment data comes back, so `buy` runs without an `end`.
  await server.next({ path: 'employment/buyVip', code: 200, data: null })
  await buy(page)
  await page.getByTestId('AdvertiseMemberServices').waitFor()
  const [{ fields }] = await server.heard('buyVip', 1)
  // The offer ticked last is what gets sent, and not the 季度会员 chosen before it.
  assert.deepEqual(fields, { vip_id: '14', pay_type: '1', source: '1' })
})
