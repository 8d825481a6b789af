import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen } from './app'

async function openThere(t: TestContext) {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await server.control('position', { place: '临禾区 青禾雅苑' })
  await page.goto(server.url)
  return page
}
const link = (page: Page, name: string) => page.getByRole('link').filter({ hasText: name, visible: true }).last()
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()

test('from a town on the map to one of its homes and back', async (t) => {
  const page = await openThere(t)
  await openScreen(page, 'HouseMap')
  const bar = page.getByRole('tab', { name: '求租求购' })
  const kind = page.getByRole('tab', { name: '出租房' })
  await bar.waitFor()
  await kind.tap()
  await page.getByText('青澜街道').tap()
  await page.getByText('青禾雅苑').tap()
  await link(page, '两房，可以月付').tap()
  await button(page, '收藏').waitFor()
  await page.goBack()
  await link(page, '两房，可以月付').waitFor()
  assert.equal(await bar.count(), 0)
  await kind.tap()
  await page.getByText('青澜街道').waitFor()
  await bar.waitFor()
})

test('a home leads to another in its place, and closes when it is gone', async (t) => {
  const page = await openThere(t)
  await openScreen(page, 'HouseTwoHand')
  await link(page, '青禾雅苑三房，下楼就是小学').tap()
  await page.getByText('房屋概况').waitFor() // until then nothing can be collected
  await button(page, '收藏').tap()
  await page.getByText('收藏成功').waitFor()
  await link(page, '高层四房两卫，老人住得下').tap()
  await page.getByText('位置：青禾雅苑').waitFor()
  await page.goBack()
  await button(page, '户型').waitFor() // a filter of the list

  const listedAgain = page.waitForRequest(/getSecondHouseList/)
  await openScreen(page, 'HouseInfo', { id: 3030, type: 1 })
  await page.getByText('内容不存在或已删除').waitFor()
  await button(page, '户型').waitFor()
  await listedAgain // or it would still offer that home
})
