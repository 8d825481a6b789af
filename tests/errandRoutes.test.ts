/*
 * Covers a courier's trips, from choosing places on the map to the list that shows them. The first
 * test goes from publishing over approval on the server to a resident on a second phone who asks
 * about the trip. The second takes one trip down, up and away, and looks at the list behind after
 * each return. Places are chosen by search, and choose comes back only once the map has closed.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { button, openPhone, openServer, paramsOf } from './app'

/** Past the guard against double presses. */
async function press(page: Page, name: string) {
  await page.clock.fastForward(2000)
  await button(page, name).tap()
}

/** On the map that this press opens. */
async function choose(page: Page, link: ReturnType<Page['locator']>, place: string) {
  await link.tap()
  // The form behind the map stays in the page, so the field is looked up inside the map. The exact
  // name at the end keeps similar search results out.
  await page.getByTestId('SelectAddressByMap').getByRole('textbox').fill(place)
  await button(page, '搜索').tap()
  await page.getByRole('radio', { name: place, exact: true }).tap()
  await page.getByTestId('SelectAddressByMap').waitFor({ state: 'detached' })
}

test('a trip loses one of its three stops, is published and approved, and a resident asks about it', async (t) => {
  const server = await openServer(t)
  await server.control('position', { place: '望湖区 湖心花园' })
  const { page } = await openPhone(t, 'courier', 'TakeDeliveryReleaseRoute', {}, server)

  const places = button(page, '选择位置')
  await choose(page, places.nth(0), '棉纺厂宿舍')
  await choose(page, places.nth(1), '栖云市汽车南站')
  for (const stop of ['南桥菜市场', '临溪苑', '丰和广场']) await choose(page, button(page, '+添加途经地'), stop)
  await button(page, '删除临溪苑').tap()
  // Indexes 0 and 1 are the two ends, and the stops follow. With 临溪苑 deleted, 南桥菜市场 is 2 and 丰和广场
  // moves up to 3, so this press replaces 丰和广场.
  await choose(page, places.nth(3), '禾兴建材城')
  await button(page, '选择时间').tap()
  await button(page, '确定').tap()
  await press(page, '发布路线')
  await page.getByText('请阅读并同意免责声明！').waitFor()
  await page.getByRole('checkbox').tap()
  await press(page, '发布路线')
  await page.getByText('发布成功，请等待审核').waitFor()
  const [{ fields }] = await server.heard('addRouteLine', 1)
  const area = { province_name: '澄江省', city_name: '澄溪市', region_name: '临禾区' }
  // Only the stops are in this list, in the order of the form: the deleted one leaves no gap, and
  // the replaced one keeps its position.
  assert.deepEqual(fields.pass_by_address, [
    { ...area, address_info: '南桥菜市场' },
    { ...area, address_info: '禾兴建材城' },
  ])

  // The approval has to come before the resident's phone opens, since that phone reads the trips
  // only then.
  await server.control('reviewRoute', { answer: 'approved' })
  const { page: resident } = await openPhone(t, 'buyer', 'TakeDeliveryHome', {}, server)
  await resident.getByRole('link', { name: '风里来雨里去' }).first().tap()
  await resident.getByText('澄江省-澄溪市-临禾区-禾兴大道120号').waitFor()
  await button(resident, '在线咨询').tap()
  const { id, fromType } = (await paramsOf(resident, 'ChatPages')) as Record<string, unknown>
  assert.deepEqual({ id, fromType }, { id: 1015, fromType: 9 })
})

test('a courier takes a trip down, lists it again and deletes it, and the list behind knows', async (t) => {
  const { page } = await openPhone(t, 'courier', 'RouteMmanagement')
  const card = page.getByRole('link', { name: '棉纺厂宿舍' }).filter({ hasText: '临禾区人民医院' })
  await card.getByText('上架中').waitFor()
  await card.tap()
  await button(page, '下架').tap()
  await button(page, '上架').waitFor()
  await page.goBack()
  // The list was not loaded anew by the test. It has to show the new state as soon as the trip is
  // left, and the same holds for the deletion below.
  await card.getByText('已下架').tap()
  await button(page, '上架').tap()
  await button(page, '下架').waitFor()
  await button(page, '删除').tap()
  await page.getByTestId('TakeDeliveryRouteInfo').waitFor({ state: 'detached' })
  await card.waitFor({ state: 'detached' })
})
