import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen, openServer } from './app'

const SERVICES = '/api/family/v1/getServiceList'
const SHOPS = '/api/family/v1/getShopList'

test('services are found by category and distance, and again once the phone knows where it is', async (t) => {
  const server = await openServer(t)
  await server.control('position', { place: '望湖区 湖心花园' })
  await server.control('deny', { location: true })
  const { page } = await openPhone(t, undefined, 'ReachHomeIndex', {}, server)
  const home = page.getByTestId('ReachHomeIndex')
  const choose = async (heading: string, option: string) => {
    await home.getByRole('button', { name: heading, exact: true }).tap()
    await page.getByRole('radio', { name: option, exact: true }).tap()
    await page.getByRole('button', { name: '确定', exact: true }).tap()
  }
  /** The first request for services with these fields, however many pages were asked for before. */
  const asked = async (distance: string, isPlaced: boolean) => {
    for (let count = 1; ; count++) {
      const { fields } = (await server.heard(SERVICES, count))[count - 1]
      if (fields.distance === distance && !!fields.lat === isPlaced) return fields
    }
  }

  await home.getByText('家里日常保洁').waitFor()
  assert.equal((await server.heard(SERVICES)).length, 1)
  await home.getByText('马桶疏通').scrollIntoViewIfNeeded()
  const chip = home.getByRole('radio', { name: '居民搬家' })
  const height = async () => (await chip.boundingBox())!.y
  const before = await height()
  await chip.tap()
  await home.getByText('家里日常保洁').waitFor({ state: 'detached' })
  assert.equal(await height(), before) // however few services are left
  await choose('距离筛选', '2km')
  await page.getByRole('button', { name: '否', exact: true }).tap()
  await asked('2', false)

  await server.control('deny', {})
  await choose('2km', '5km')
  const { goods_classify_2_id: category } = await asked('5', true)
  await home
    .getByText(/\.\dkm$/)
    .first()
    .waitFor()

  await home.getByRole('tab', { name: '个人商家' }).tap()
  const { entry_type, classify_id, distance } = (await server.heard(SHOPS, 1)).at(-1)!.fields
  assert.deepEqual([entry_type, classify_id, distance], ['2', category, '5'])
})

test('the publish menu opens only for who still waits for it', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'ReachHomeIndex', { type: 3 })
  const home = page.getByTestId('ReachHomeIndex')
  await home.getByText('服务人员').waitFor()
  const entry = page.getByRole('menuitem', { name: '发布需求' })
  // At once, since a waiting mark soon takes all presses.
  const publishAnd = async (next: string) => {
    const letGo = await server.hold('common/getUserInfo')
    await page.evaluate(`${press('发布')}; ${next}`)
    await letGo(page)
  }

  for (const leave of [press('首页'), 'history.back()']) {
    await publishAnd(leave)
    assert.equal(await entry.count(), 0)
  }

  await openScreen(page, 'ReachHomeIndex')
  await home.getByRole('button', { name: '发布' }).waitFor()
  await publishAnd(press('发布'))
  await entry.tap()
  await page.getByTestId('ReachHomeAddNeed').waitFor()
})

const press = (name: string) => `document.querySelector('[data-testid=ReachHomeIndex] [aria-label=${name}]').click()`
