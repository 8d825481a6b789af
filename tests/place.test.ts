/*
 * Drives the app from its start to a region, for newcomers and for a logged-in user. The tests set
 * a position, a refusal or a slow answer on the test server, mostly before the page loads, and
 * then compare what the screen shows with the requests the server has heard. A position first goes
 * out as regeo, the region is then looked up by getSelectPlatformId, and getComponentInfo loads
 * the home with the resulting platform in its headers. Requests are counted from the start of a
 * test, so an index or a length also covers what came before a reload.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { platform } from '../server/region/users'
import { openApp, openScreen, until } from './app'

const CONSENT = '是否允许获取定位权限用于获取推荐所在地区生活服务类目'
const NO_SERVICE = '本区域还没有开通服务，请切换其他区域继续使用！'
const abroad = { geolocation: { latitude: 52.5, longitude: 13.4 } }

test('a first start asks, locates and ends on the region’s home, also far from the region', async (t) => {
  const { page, server } = await openApp(t, { isNew: true, ...abroad })
  await page.goto(server.url)
  await page.getByText('同意并继续').tap()
  await page.getByText('立即进入').tap()
  await page.getByText(CONSENT).waitFor()
  // Granted before the app's own question is answered, so that the search which follows the tap
  // finds the permission already there.
  await page.context().grantPermissions(['geolocation'])
  await page.getByText('允许', { exact: true }).tap()
  await page.getByText(platform.name).waitFor()
  await page.getByRole('button', { name: '临禾区', exact: true }).waitFor()
  // The home loads twice, and the last request is the one that counts: it must name the region's
  // platform but still carry the true coordinates, 52.5 and 13.4.
  const { headers } = (await server.heard('getComponentInfo', 2)).at(-1)!
  assert.deepEqual([headers.platformid, headers.lat, headers.lng], ['3', '52.5', '13.4'])

  // The next start locates again, but the region stays.
  const stored = async () => JSON.stringify(await page.context().storageState({ indexedDB: true }))
  // A reload before the region is stored would start like a first one, and the region would be
  // looked up again.
  await until(async () => (await stored()).includes('platformCity'), 'The region is not stored')
  await server.control('position', { place: '新港区 新港码头' })
  await page.reload()
  // The second regeo carries the latitude of the new place, which proves that the position was not
  // taken from the first start.
  assert.equal((await server.heard('regeo', 2))[1].fields.latitude, '30.14')
  await page.getByRole('button', { name: '临禾区', exact: true }).waitFor()
  // Still the one request of the first start: the new position led to no new lookup of the region.
  assert.equal((await server.heard('getSelectPlatformId')).length, 1)
  assert.deepEqual(server.log, [])
})

test('a newcomer’s region is looked for while the home still loads', async (t) => {
  const { page, server } = await openApp(t, { hasFeed: true })
  await server.control('position', { place: '望湖区 湖心花园' })
  // The home's answer stays away for a minute, so the region's request below can't have waited for
  // it.
  await server.next({ path: 'system/getComponentInfo', delay: 60_000 })
  await page.goto(server.url)
  await server.heard('getSelectPlatformId', 1)
  assert.deepEqual(await server.heard('getShareDomain'), []) // that waits for the home's first row
})

test('a newcomer who came by a link gets their region once they see the home', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.goto(`${server.url}/#/HelpCenter`)
  await server.heard('regeo', 1)
  // That a request is missing can't be waited for. Half a second gives one sent too early the time
  // to show up.
  await page.waitForTimeout(500)
  assert.deepEqual(await server.heard('getSelectPlatformId'), [])
  await page.getByRole('button', { name: '返回' }).last().tap()
  await page.getByRole('button', { name: '望湖区', exact: true }).waitFor()
})

test('a place without a platform leads to the choice of one', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('position', { place: '新港区 新港码头' })
  await page.goto(server.url)
  await page.getByText(NO_SERVICE).waitFor()
  await page.getByText('确定').tap()
  await page.getByTestId('SelectPlatform').waitFor()
})

test('who is logged in stays so on the place’s platform', async (t) => {
  const user = { user_id: 1, user_token: 'kept', present_platform_id: 4 }
  const { page, server } = await openApp(t, { user })
  // With other calls cut off, the check rests on these two alone: the token must come from the
  // stored user, while the platform changes from the stored 4 to the place's 3.
  await page.route('**/api/**', (route) =>
    /getSelectPlatformId|getComponentInfo/.test(route.request().url()) ? route.continue() : route.abort(),
  )
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.goto(server.url)
  await page.getByRole('button', { name: '望湖区', exact: true }).waitFor()
  const { headers } = (await server.heard('getComponentInfo', 2)).at(-1)!
  assert.deepEqual([headers.platformid, headers.usertoken], ['3', 'kept'])
})

test('who refuses is offered the settings, and asked again only after two days', async (t) => {
  const { page, server } = await openApp(t, { isNew: true })
  await server.control('deny', { location: true })
  await page.goto(server.url)
  await page.getByText('同意并继续').tap()
  await page.getByText('立即进入').tap()
  await page.getByText('允许', { exact: true }).tap()
  await page.getByText('您已拒绝获取定位权限，是否重新开启？').waitFor()

  // Both calls count from the real present, as the test's own clock doesn't move: 47 and then 49
  // hours after now, not 96 in sum. They lie on either side of the 48 hours that must pass. Page
  // and server are set to the same time before the reload.
  const startAfter = async (hours: number) => {
    const time = Date.now() + hours * 3_600_000
    await Promise.all([page.clock.setSystemTime(time), server.setClock(time)])
    await page.reload({ waitUntil: 'networkidle' })
  }
  await startAfter(47)
  assert.equal((await server.heard('getHideInfo')).length, 1)
  await startAfter(49)
  await page.getByText(CONSENT).waitFor()
  assert.deepEqual(await server.heard('regeo'), [])
})

test('a page that wants the position unbidden asks once in a run, and later takes what is given', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('deny', { location: true })
  await page.goto(server.url)
  await openScreen(page, 'HouseInfo', { id: 3001, type: 1 })
  await page.getByText('您已拒绝获取定位权限，是否重新开启？').waitFor()
  await page.getByText('否', { exact: true }).tap()

  // Set up before the screen opens, or the answer could pass unseen. Once it is there, the app
  // knows of the refusal and could have asked.
  const hasLooked = page.waitForResponse(/phone\/state/)
  await openScreen(page, 'HouseInfo', { id: 3002, type: 1 })
  await hasLooked
  await page.keyboard.press('Escape') // would close a question first
  // One press leads back to the first house, so no question lay over the second.
  await page.waitForURL(/id=3001/)

  await server.control('deny', {})
  await server.control('position', { place: '望湖区 湖心花园' })
  await openScreen(page, 'HouseInfo', { id: 3003, type: 1 })
  await page.getByText('km').last().waitFor()
})
