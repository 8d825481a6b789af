import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen, pull } from './app'

test('a list keeps its conditions when it is pulled, and what stood behind "更多" is forgotten with it', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/AdvertiseFindJob`)
  const press = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  const asked = async (count: number) => (await server.heard('employment/getSearchWorkList', count)).at(-1)!.fields

  await press('薪资')
  await page.getByRole('radio', { name: '5000-8000元' }).tap()
  await press('确定')
  await page.getByRole('button', { name: '5000-8000元', pressed: true }).waitFor()
  assert.equal((await asked(2)).money_id, '3')

  await press('更多')
  await page.getByRole('checkbox', { name: '大专' }).tap()
  await press('确定')
  await page.getByRole('button', { name: '更多', pressed: true }).waitFor()
  const narrowed = await asked(3)
  assert.equal((narrowed.more as { education_id: string }).education_id, '4')

  await pull(page, page.getByRole('link').first())
  assert.deepEqual(await asked(4), narrowed)

  await page.keyboard.press('Escape')
  await page.getByText('5000-8000元', { exact: true }).waitFor({ state: 'detached' })
  await openScreen(page, 'AdvertiseFullTimeMore')
  await page.getByRole('group', { name: '学历' }).getByRole('checkbox', { name: '不限', checked: true }).waitFor()
})

test('without a position the jobs nearby are asked for all the same, and with the first one again', async (t) => {
  const { page, server } = await openApp(t)
  const places = async (count: number) =>
    (await server.heard('getNearbyJobList', count)).map(({ fields }) => fields.lng !== '')
  await server.control('deny', { location: true })
  await page.goto(`${server.url}/#/AdvertiseNearbyJob`)
  await page.getByText('否', { exact: true }).tap()
  await page.getByText('数据努力更新中！').waitFor()
  assert.deepEqual(await places(1), [false])

  await server.control('deny', {})
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.getByText('重新定位').tap()
  await page
    .getByRole('link', { name: /望湖湖畔宾馆/ })
    .first()
    .waitFor()
  assert.deepEqual((await places(2)).slice(0, 2), [false, true]) // the app's start may ask once more
})

test('a press on a job opens it, although it ends the typing and so searches anew', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/AdvertiseShop`)
  await page.getByRole('link', { name: '宠物美容师' }).waitFor()
  await page.getByPlaceholder('请输入搜索内容').filter({ visible: true }).focus()
  await page.getByRole('link', { name: '宠物美容师' }).tap()
  await page.waitForURL(/AdvertiseJobDetail/)
  await server.heard('getShopStoreJobSearchList', 2)
})

test('full-time work is narrowed by one function at a time, which can be taken back', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/AdvertiseFullTime`)
  const asked = async (count: number) =>
    (await server.heard('employment/v1/getSearchWorkList', count)).at(-1)!.fields.work_function
  const press = (name: string) => page.getByRole('button', { name, exact: true }).tap()

  await press('职能')
  await page.getByRole('radio', { name: '普工' }).tap()
  await page.getByRole('tab', { name: '物流运输' }).tap()
  await page.getByRole('radio', { name: '司机' }).tap()
  await press('确定')
  await page.getByRole('link', { name: /司机/ }).first().waitFor()
  assert.match(String(await asked(2)), /^\d+$/)
  assert.equal((await server.heard('employment/v1/getSearchWorkList')).length, 2) // though the list has come back into view

  await press('职能')
  await press('删除司机')
  await press('确定')
  assert.equal(await asked(3), '')
})
