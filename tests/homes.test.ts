import assert from 'node:assert/strict'
import test from 'node:test'
import { opened, openWidget } from './app'

test('the header leads to the choice of a region, the scanner and the messages', async (t) => {
  const { page } = await openWidget(t, 'LocationHeader', { user: 'jobSeeker' })
  for (const [name, route] of [
    ['澄溪市', 'SelectPlatform {"onRefresh":"()"}'],
    ['扫一扫', 'LocalECommerceWriteOffQRCode {"type":9}'],
    ['消息，有未读', 'HomeMsg'],
  ]) {
    await page.getByRole('button', { name }).first().tap()
    assert.equal(await opened(page), route)
  }
  await page.getByRole('button', { name: '切换布局' }).tap()
  await page.getByText('column').waitFor()
})

test('the rewards entrance stays closed until its home refreshes', async (t) => {
  const { page } = await openWidget(t, 'RewardsEntrance')
  const entrance = page.getByRole('button', { name: '我的积分' })
  await page.getByRole('button', { name: '关闭' }).tap()
  await entrance.waitFor({ state: 'detached' })
  await page.getByText('刷新').tap()
  await entrance.tap()
  assert.equal(await opened(page), 'BenefitsIntegral')
})

test('a protected call is offered until its number is released', async (t) => {
  const { page, server } = await openWidget(t, 'ProtectedCall', { user: 'buyer' })
  await page.getByText('拨打电话').tap()
  await server.next({ path: 'common/cancelXphone', code: 2000 })
  const refused = page.waitForResponse(/cancelXphone/)
  await page.getByText('取消').tap()
  await refused
  await page.getByText('取消').tap()
  await page.getByText('虚拟电话限时保护中').waitFor({ state: 'detached' })
})

test('an errand masks its numbers and shows each of its places on the map', async (t) => {
  const { page } = await openWidget(t, 'DeliveryOrderSection')
  await page.getByRole('button', { name: '139****1046' }).waitFor()
  assert.equal(await page.getByRole('button', { name: '138****1002' }).count(), 1) // the other two may not call
  const places = []
  for (const link of await page.getByRole('link', { name: '查看位置' }).all()) {
    await link.tap()
    places.push(/^AdvertiseSeekMap {"lng":([\d.]+)/.exec(await opened(page))?.[1])
  }
  assert.deepEqual(places, ['120.11', '120.12', '120.1', '120.12'])
  assert.equal(await page.getByText('订单详情').count(), 0)
})
