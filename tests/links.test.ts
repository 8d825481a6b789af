import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser } from '../server/region/users'
import { becomes, openApp, openPhone, openScreen, signIn, until } from './app'

const standsOn = (page: Page, place: string) => page.waitForFunction((hash) => location.hash === hash, `#/${place}`)

const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })

test('shared pages lead to their screens, but not to those that act on what a link brings', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/api/ActiveH5/activeH5#/bigTurntable?type=3`)
  await standsOn(page, 'ActiveWebview?type=3')
  await page.goto(`${server.url}/api/H5Index/index#/Views/LocalceOrder/Page/GoodDetail/GoodDetail?goods_id=2001`)
  await standsOn(page, 'localECommerceGoodDetail?goods_id=2001')

  // A callback can't come by a link. This one would be called as the screen closes.
  await page.goto(`${server.url}/#/Certification?type=3&onRefresh=x`)
  await page.getByTestId('Certification').getByRole('button').first().waitFor()
  await page.keyboard.press('Escape')
  await standsOn(page, 'localECommerceGoodDetail?goods_id=2001')

  for (const to of [
    'Webview?type=2&url=x',
    'BindPhone?user_id=7',
    'constructor',
    '%E0?a=%',
    'FriendPayOrder?order_id=3',
  ])
    assert.equal((await server.control('link', { link: `#/${to}` })).status, 204)
  await standsOn(page, 'FriendPayOrder?order_id=3')
  assert.equal(await page.getByTestId(/^(Webview|BindPhone)$/).count(), 0)
  assert.deepEqual(await server.heard('bindRelationShip'), [])
})

test('an invitation binds a user at once; a guest sees its page, and nothing is sent', async (t) => {
  const link = '/api/H5Index/index#/Views/SmGoodsDetail?id=4&log_id=77&shopkeeper_id=9'
  for (const user of ['buyer', undefined] as const) {
    const { page, server } = await openApp(t, { user })
    await page.goto(server.url + link)
    await page.getByTestId('SmGoodsDetail').waitFor()
    const sent = await server.heard('bindRelationShip', user ? 1 : 0)
    assert.deepEqual(
      sent.map(({ fields }) => [fields.log_id, fields.shopkeeper_id, fields.user_id]),
      user ? [['77', '9', String(sampleUser(user).id)]] : [],
    )
    assert.deepEqual(server.log, [])
  }
})

test('a guest who leaves the login by a link or a notification can sign in where that leads', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/GroupMine`)
  for (const [name, order, sign] of [
    ['link', { link: '#/ArticleDetail?discuss_id=3001' }, '点赞'],
    ['push', { jump_id: 36, detail_id: 5013 }, '收藏'],
  ] as const) {
    await page.getByTestId('HomeLogin').getByRole('checkbox').waitFor()
    await server.control(name, order)
    await page.getByTestId('HomeLogin').waitFor({ state: 'detached' })
    await page.getByRole('toolbar').getByRole('button', { name: sign }).tap()
  }
  await signIn(page, server, '19900005630')
  await page.getByTestId('SmGoodsDetail').getByRole('toolbar').waitFor()
})

test('a notification opens its screen, whether it has started the app or comes later', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/?push={"jump_id":172}`)
  await standsOn(page, 'ActiveWebview?type=2')
  const notification = { jump_id: 168, jump_url: `${server.url}/ovani/icon/home/logo.png` }
  await until(async () => (await server.control('push', notification)).ok, 'The phone hears nothing')
  await page.getByTestId('Webview').waitFor()
  assert.equal(new URL(page.url()).hash, '#/ActiveWebview?type=2') // where a reload leads
})

test('whatever is opened above a form or from outside, back leads to what was written', async (t) => {
  const { page, server, screens } = await openPhone(t, 'employer', 'AdvertiseMine')
  await openScreen(page, 'AdvertiseJobManagement')
  const below = await screens()
  const form = `${below},AdvertiseRecruitment`
  await openScreen(page, 'AdvertiseRecruitment')
  await server.control('push', { jump_id: 207 }) // nothing is written yet
  await becomes(screens, below)
  await openScreen(page, 'AdvertiseRecruitment')
  const name = page.getByLabel('标题')
  await name.fill('夜班收银')
  await server.control('push', { jump_id: 207 })
  await becomes(screens, `${form},AdvertiseJobManagement`)
  for (const [route, above] of [
    ['AdvertiseMine', ',AdvertiseJobManagement,AdvertiseMine'],
    ['AdvertiseJobManagement', ',AdvertiseJobManagement'],
  ]) {
    await openScreen(page, route)
    await becomes(screens, form + above)
  }
  await server.control('link', { link: '#/AdvertiseMine' })
  await becomes(screens, `${form},AdvertiseJobManagement,AdvertiseMine`)
  for (const left of [`${form},AdvertiseJobManagement`, form]) {
    await page.goBack()
    await becomes(screens, left)
  }
  assert.equal(await name.inputValue(), '夜班收银')
})

test('a copied token is followed and taken from the clipboard; a refused text is sent once', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer', permissions: ['clipboard-read', 'clipboard-write'] })
  const copy = async (text: string) => {
    await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
    await returnToApp(page)
  }
  await page.goto(`${server.url}/#/AboutUs`)
  await page.getByTestId('AboutUs').waitFor()
  await copy('secret')
  await server.heard('exchangeUrl', 1)
  await copy('secret')

  await server.next({ path: 'user/exchangeUrl', code: 200, data: { share_url: '#/SmGoodsDetail?id=4' } })
  await copy('￥token￥')
  await standsOn(page, 'SmGoodsDetail?id=4')
  await becomes(() => page.evaluate(() => navigator.clipboard.readText()), '')
  const sent = (await server.heard('exchangeUrl')).map(({ fields }) => fields.share_token)
  assert.deepEqual(sent.slice(sent.indexOf('secret')), ['secret', '￥token￥'])
})
