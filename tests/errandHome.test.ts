/*
 * Checks the two ways into publishing an errand, the tiles and the tab, and what guests, couriers
 * and late answers do to the home screens. Publishing runs through a check on the server, then the
 * agreement, then, from the tab, a choice of kind, and ends on the form whose params tell the
 * kind. isFormOf closes that form again so that the next round starts from the same screen.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openPhone, openScreen, paramsOf, readAgreement } from './app'

const publish = (page: Page) => page.getByRole('tab', { name: '发布' }).tap()
const way = (page: Page, name: string) => page.getByRole('link', { name, exact: true })

/** The form that has opened is for this kind of errand. Goes back from it. */
async function isFormOf(page: Page, type: number) {
  // The comparison is strict, so a further param would fail it too. Waiting for the form to go
  // keeps the next call from finding two of them.
  assert.deepEqual(await paramsOf(page, 'TakeDeliveryPublish'), { type })
  await page.goBack()
  await page.getByTestId('TakeDeliveryPublish').waitFor({ state: 'detached' })
}

test('an errand begins with the agreement, and with its kind unless a tile has told it', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'TakeDeliveryHome')

  await server.next({ path: 'common/getUserExamineStatusInfo', code: 2000, msg: '暂时不能发布' })
  await way(page, '找人帮买').tap()
  await page.getByText('暂时不能发布').waitFor()
  await way(page, '找人帮买').tap()
  await readAgreement(page)
  await isFormOf(page, 1)

  // The refused kind is forgotten, the highlighted one remembered.
  for (const highlight of [true, false]) {
    await publish(page)
    await readAgreement(page)
    // Only the first round picks a kind. The second confirms at once and must still get kind 1.
    if (highlight) await page.getByRole('radio', { name: '帮买' }).tap()
    await page.getByRole('button', { name: '确定' }).tap()
    await isFormOf(page, 1)
  }

  // The screens of both tabs hear the press. Only the one on top asks, and only once.
  await page.getByRole('tab', { name: '我的' }).tap()
  await page.getByText('全部订单').waitFor()
  await publish(page)
  await readAgreement(page)
  await page.getByRole('button', { name: '确定' }).tap()
  // No kind was picked on this screen, and the form is for 2, so the 1 remembered on the other tab
  // has not carried over.
  await isFormOf(page, 2)
  assert.equal(await page.getByRole('dialog').count(), 0)
  assert.equal((await server.heard('getUserExamineStatusInfo')).length, 4)
})

test('a late check opens nothing over what the user has gone to', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(server.url)
  const letGo = await server.hold('common/getUserExamineStatusInfo')
  await openScreen(page, 'TakeDeliveryHome', { isPublish: 1 })
  // The check must be under way before the next screen opens, otherwise there would be no late
  // answer to test.
  await server.heard('getUserExamineStatusInfo', 1)
  await openScreen(page, 'TakeDeliveryMine')
  await letGo(page)
  await page.goBack()
  await page.getByTestId('TakeDeliveryMine').waitFor({ state: 'detached' })
  assert.equal(await page.getByRole('dialog').count(), 0)
})

test('a guest looks at everything, and signs in for what needs it', async (t) => {
  const { page, screens } = await openPhone(t, undefined, 'TakeDeliveryHome')
  await page.getByText('老韦的七座车').waitFor()
  await page.getByRole('tab', { name: '任务' }).tap()
  await page.getByText('忘带的门禁卡').waitFor()
  // count() doesn't wait. The row above is awaited first, because 0 buttons on a list still
  // loading would prove nothing.
  assert.equal(await page.getByRole('button', { name: '抢单' }).count(), 0)
  for (const name of ['找人帮送', '捎货员']) {
    await way(page, name).tap()
    await page.getByTestId('HomeLogin').waitFor()
    await page.goBack()
    await page.getByTestId('HomeLogin').waitFor({ state: 'detached' })
  }
  // Going back from the sign-in twice leaves no screen behind.
  assert.equal(await screens(), 'HomeIndex,TakeDeliveryHome')
  await page.getByRole('tab', { name: '我的' }).tap()
  await page.getByTestId('HomeLogin').waitFor()
})

test('couriers are found where they have opened the line', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'DeliveryNearBy')
  await page.getByText('未获取到定位信息').waitFor()

  const { page: courier } = await openPhone(t, 'courier', 'TakeDeliveryHome', {}, server)
  await courier.getByRole('tab', { name: '任务' }).tap()
  await courier.getByRole('button', { name: '抢单' }).first().waitFor()
  // The courier has the hall open by now, but without a position there is nothing to report. Once
  // a place is set, sorting by distance sends it, and the buyer can find the courier.
  assert.deepEqual(await server.heard('editCargoManPosition'), []) // nobody knows where
  await server.control('position', { place: '望湖区 湖心花园' })
  await openScreen(courier, 'CarrierHomepage')
  await courier.getByRole('tab', { name: '离我最近' }).tap()
  const [{ fields }] = await server.heard('editCargoManPosition', 1)
  assert.deepEqual(fields, { lng: '112.92007', lat: '30.24233' })

  await page.getByText('点击重新获取').tap()
  await page.locator('img[src*=driver]').first().tap()
  await page.getByText('风里来雨里去').waitFor()
})

test('what another courier takes meanwhile is gone on return', async (t) => {
  const { page, server } = await openPhone(t, 'courier', 'TakeDeliveryHome')
  await page.getByRole('tab', { name: '任务' }).tap()
  await page.getByText('忘带的门禁卡').waitFor()
  // Another screen covers the list while the errand is taken, so the row can only vanish through
  // what happens on return.
  await openScreen(page, 'HelpCenter')
  await server.control('grabErrand', { order_id: 7410 })
  await page.goBack()
  await page.getByText('忘带的门禁卡').waitFor({ state: 'detached' })
})
