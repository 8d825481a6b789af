import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Fate } from '../server/controls'
import type { Role } from '../server/region/users'
import { openPhone, openServer, paramsOf, readAgreement, stopTime } from './app'

/** Searches for errands. The `fate` befalls the app's first question for who the user is. */
async function findErrands(t: TestContext, user?: Role, fate?: Omit<Fate, 'path'>) {
  const server = await openServer(t)
  if (fate) await server.next({ path: 'deliver/getUserIdentity', ...fate })
  const phone = await openPhone(t, user, 'SmSearch', { fromPage: 9 }, server)
  const { page } = phone
  await page.getByPlaceholder('请输入搜索内容').fill('米')
  await page.keyboard.press('Enter')
  return { ...phone, errand: page.getByRole('link', { name: '排队买米糕' }) }
}

for (const fate of [{ delay: 60_000 }, { drop: true }, { code: 2000, msg: '系统维护中' }])
  test(`a courier is known by the tap, ${JSON.stringify(fate)}`, async (t) => {
    const { page, errand } = await findErrands(t, 'courier', fate)
    await errand.tap()
    assert.deepEqual(await paramsOf(page, 'TakeDeliveryOrderInfo'), { order_id: 7406 })
  })

test('who is no courier reads so, and is led to become one unless they have gone elsewhere', async (t) => {
  const { page, errand, screens } = await findErrands(t, 'buyer')
  await errand.tap()
  await page.getByText('您非捎货员，请先入驻捎货员后再来接单').waitFor()
  await page.getByTestId('ApplyForResidence').waitFor()
  await page.goBack()
  await stopTime(page) // the first notice ends
  await errand.tap()
  await page.getByText('您非捎货员').waitFor()
  await page.goBack()
  await page.clock.runFor(600)
  assert.equal(await screens(), 'HomeIndex')
})

test('a guest signs in above the errands that were found', async (t) => {
  const { page, server, errand } = await findErrands(t)
  await errand.tap()
  await page.getByTestId('HomeLogin').waitFor()
  await page.goBack()
  await errand.waitFor()
  assert.deepEqual(await server.heard('getUserIdentity'), [])
})

test('an errand is taken once its agreement was read, and then no longer offered', async (t) => {
  const { page, server, errand } = await findErrands(t, 'courier')
  const agree = page.getByRole('button', { name: '确定' })
  await page.getByRole('button', { name: '抢单' }).first().tap()
  await page.frameLocator('iframe').getByText('取货').first().waitFor()
  await agree.tap()
  await page.getByText('请仔细阅读完').waitFor()
  assert.deepEqual(await server.heard('orderGrabbing'), [])
  await readAgreement(page)
  await page.getByText('抢单成功').waitFor()
  assert.deepEqual(await paramsOf(page, 'TakeDeliveryOrderInfo'), { order_id: 7406 })
  await page.goBack()
  await errand.waitFor({ state: 'detached' })
})

test('an errand that was taken on its page is no longer offered among those that were found', async (t) => {
  const { page, errand } = await findErrands(t, 'courier')
  await errand.tap()
  await page.getByTestId('TakeDeliveryOrderInfo').getByRole('button', { name: '抢单' }).tap()
  await readAgreement(page)
  await page.getByText('抢单成功').waitFor()
  await page.goBack()
  await errand.waitFor({ state: 'detached' })
})

test('an errand that another courier was faster to take is no longer offered', async (t) => {
  const { page, server, errand } = await findErrands(t, 'courier')
  await errand.waitFor()
  await server.control('grabErrand', { order_id: 7406 })
  await page.getByRole('button', { name: '抢单' }).first().tap()
  await readAgreement(page)
  await errand.waitFor({ state: 'detached' })
  assert.equal(await page.getByTestId('TakeDeliveryOrderInfo').count(), 0)
})
