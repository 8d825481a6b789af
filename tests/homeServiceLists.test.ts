import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, type Server } from './app'

const REFUSED = '您已拒绝获取定位权限，是否重新开启？'
const NO_POSITION = '请检查您的GPS是否开启并重新定位！'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name }).filter({ visible: true })
const say = (page: Page, word: string) => page.getByText(word, { exact: true }).tap()

async function allowPosition(server: Server) {
  await server.control('deny', {})
  await server.control('position', { place: '望湖区 湖心花园' })
}

const lists = [
  { route: 'ReachNearBy?goods_type=2', path: 'getNearbyShopList', code: 'order', nearest: '老齐沙发地毯清洗 60m' },
  {
    route: 'ReachHomeClassifyNeedList?title=全部服务',
    path: 'family/v1/getServiceList',
    code: 'order_type',
    nearest: /^布艺沙发清洗 .* 60m/,
  },
]
for (const { route, path, code, nearest } of lists)
  test(`${route} asks for the position when it is sorted by distance, and begins anew once that is known`, async (t) => {
    const { page, server } = await openApp(t)
    await server.control('deny', { location: true })
    await server.control('homeServices', { count: 64 }) // two pages of shops
    await page.goto(`${server.url}/#/${route}`)
    await tab(page, '距离').tap()
    await page.getByText(REFUSED).waitFor()
    await say(page, '否')
    await link(page, /./).last().scrollIntoViewIfNeeded()
    await server.heard(path, 3) // nobody is asked again for the next page
    assert.equal(await page.getByText(REFUSED).count(), 0)

    await allowPosition(server)
    await tab(page, '默认').tap()
    await tab(page, '距离').tap()
    await link(page, nearest).first().waitFor()
    const heard = (await server.heard(path)).map(({ fields }) => `${fields[code]}${fields.lng && ' here'}`)
    assert.ok(heard.includes('3'))
    assert.equal(heard.at(-1), '3 here')
    assert.deepEqual(server.log, [])
  })

test('a class is searched and sorted at once, upwards and downwards, without adverts', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/ReachHomeClassifyNeedList?title=全部服务`)
  await link(page, /^家里日常保洁/).waitFor()
  assert.equal(await link(page, '广告').count(), 0)
  await page.getByPlaceholder('搜索分类').fill('清洗')
  for (const first of [/^地毯清洗/, /^汽车座椅清洗/, /^地毯清洗/]) {
    await tab(page, '价格').tap()
    await link(page, first).first().waitFor()
  }
  const heard = (await server.heard('family/v1/getServiceList')).map(
    ({ fields }) => `${fields.keywords}${fields.order_type}`,
  )
  assert.deepEqual(heard, ['0', '清洗1', '清洗2', '清洗1'])
})

test('without a position the services near the user are not asked for, and then come by themselves', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('deny', { location: true })
  await page.goto(server.url)
  await openScreen(page, 'ReachHomeDomesticService')
  await say(page, NO_POSITION) // beside the button: nobody is held there
  await page.getByTestId('ReachHomeDomesticService').waitFor({ state: 'detached' })

  await page.goto(`${server.url}/#/ReachHomeDomesticService?classify_id=&navTitle=附近家政`)
  await say(page, '重新定位')
  await page.getByText(REFUSED).waitFor()
  await say(page, '否')
  await page.getByText(NO_POSITION).waitFor()
  assert.deepEqual(await server.heard('family/getServiceList'), [])

  await allowPosition(server)
  await say(page, '重新定位')
  await link(page, /4.8km/).first().waitFor()
  assert.equal((await server.heard('family/getServiceList')).length, 1)
})

test('a collection gives its page the title', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/ReachHomeHotService?collection_id=151`)
  await page.getByRole('heading', { name: '日常保洁' }).waitFor()
  await link(page, /^家里日常保洁/).waitFor()
})
