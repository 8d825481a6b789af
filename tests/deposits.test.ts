import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import type { Role } from '../server/region/users'
import { openApp } from './app'

async function openDeposit(t: TestContext, user: Role, query = '') {
  const { page, server } = await openApp(t, { user })
  const address = `${server.url}/#/SecurityDeposit${query}`
  await page.goto(address)
  return { page, server, address }
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()
const reads = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor()

async function pay(page: Page) {
  await press(page, '去缴纳保证金')
  await press(page, '立即支付')
  await press(page, '支付')
}

test('a deposit is paid once however late the platform hears of it, asked back, and paid anew', async (t) => {
  const { page, server } = await openDeposit(t, 'homeProvider', '?fromPage=2')
  await server.control('lateNotice', { seconds: 60 })
  await pay(page)
  await reads(page, '已支付，等待平台确认')
  await page.reload()
  await reads(page, '已支付，等待平台确认')
  assert.equal(await page.getByRole('button', { name: '保证金' }).count(), 0)

  await server.setClock(server.now() + 61_000)
  for (const answer of ['refused', 'approved']) {
    await page.reload()
    await press(page, '申请退还保证金')
    await reads(page, '保证金退还审核中')
    await server.control('reviewDeposit', { answer })
  }
  await page.reload()
  await pay(page)
  await press(page, '申请退还保证金')
  assert.equal((await server.heard('family/shopPayMargin')).length, 2)
})

test('who has paid in another window reads so, and isn’t asked again', async (t) => {
  const { page, server, address } = await openDeposit(t, 'expert')
  await reads(page, '未缴纳保证金')
  const other = await page.context().newPage()
  await other.goto(address)
  await pay(other)
  await other.getByText('+500.00').waitFor()

  await press(page, '去缴纳保证金')
  await press(page, '立即支付')
  await reads(page, '您已缴纳保证金，无需重复缴纳')
  await page.getByText('+500.00').waitFor()
  assert.equal(await page.getByText('去缴纳保证金').count(), 0)
  assert.equal((await server.heard('/cashier/pay')).length, 1)
})

test('nobody is asked to pay before state and sum are known', async (t) => {
  const { page, server, address } = await openDeposit(t, 'courier', '?fromPage=1')
  await press(page, '去缴纳保证金')
  await reads(page, '¥2000')
  await server.next({ path: 'family/getMarginInfo', drop: true })
  await page.goto(address)
  await page.reload()
  await page.getByText('未缴纳保证金').waitFor()
  assert.equal(await page.getByText('去缴纳保证金').count(), 0)
  await page.getByText('点此重试').tap()
  await page.getByText('去缴纳保证金').waitFor()

  const owner = await openApp(t, { user: 'shopOwner', server })
  const letGo = await server.hold('service/getDepositLogList')
  await owner.page.goto(address)
  await reads(owner.page, '保证金明细')
  await server.heard('family/getMarginInfo', 4)
  assert.equal(await owner.page.getByText('缴纳保证金').count(), 0)
  await letGo()
  await reads(owner.page, '申请退还保证金')
})
