/*
 * Checks the choice of a region in SelectPlatform, from the list, by search or by the located
 * place. A change is first asked of the server by changePlatfrom, and once it agrees, the home
 * loads with the new platform in its headers. The second test makes such changes fail and shows
 * that the old platform stays in force.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen } from './app'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
/**
 * The text can occur more than once on the screen, and the last one is taken.
 */
const row = (page: Page, name: string) => page.getByTestId('SelectPlatform').getByText(name, { exact: true }).last()
const isLeft = (page: Page) => page.getByTestId('SelectPlatform').waitFor({ state: 'detached' })

test('a region is chosen from the list and by place, and the next requests go to its platform', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.goto(server.url)
  // Sees only requests sent after its call, so it has to be started along with the tap that causes
  // them.
  const platformBecomes = (id: string) =>
    page.waitForRequest((request) => request.url().includes('getComponentInfo') && request.headers().platformid === id)

  await button(page, '望湖区').tap()
  await row(page, '白石县').waitFor()
  await page.getByRole('textbox').fill('城关')
  // Typing alone hides the located place, and the search brings it back with the matches. Each
  // wait marks one of these states.
  await row(page, '你所在的地区').waitFor({ state: 'detached' })
  await row(page, '搜索').tap()
  await row(page, '你所在的地区').waitFor()
  await row(page, '白石县').waitFor({ state: 'detached' })
  const told = page.getByText('已切换至城关区').waitFor()
  await Promise.all([platformBecomes('2'), told, row(page, '城关区').tap()])
  await isLeft(page)

  // What is in force already needs no request.
  await button(page, '城关区').tap()
  await row(page, '城关区').tap()
  await isLeft(page)

  await button(page, '城关区').tap()
  await Promise.all([platformBecomes('3'), page.getByTestId('located').tap()])
  await isLeft(page)
  await button(page, '望湖区').waitFor()
  const changes = (await server.heard('changePlatfrom')).map(({ fields }) => fields.platform_id)
  // The tap on the region already in force lies between these two and has left no request.
  assert.deepEqual(changes, ['2', '3'])
  assert.deepEqual(server.log, [])
})

test('a place without a platform, a refusal and a closed line change nothing', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await server.control('position', { place: '新港区 新港码头' })
  await page.goto(server.url)
  await page.getByText('确定').tap()
  await page.getByTestId('located').tap()
  await page.getByText('很抱歉，本区域还没有开通服务，请切换其他区域使用！').waitFor()
  // The refused change is the first request of its kind in this test, which makes the carpool one
  // below index 1.
  await server.next({ path: 'common/changePlatfrom', code: 2000, msg: '系统维护中' })
  await row(page, '城关区').tap()
  await page.getByText('系统维护中').waitFor()
  await page.goBack()
  await isLeft(page)

  await page.getByText('拼车出行').first().tap()
  await page.getByTestId('CarpoolIndex').waitFor()
  await openScreen(page, 'SelectPlatform')
  // Chosen from within a service, the region is also checked for that service, so the request
  // names it in jump_id.
  await row(page, '白石县').tap()
  await page.getByText('当前平台未开通此功能').waitFor()
  await page.getByText('返回首页').last().tap()
  await page.getByTestId('CarpoolIndex').waitFor({ state: 'detached' })
  assert.equal((await server.heard('changePlatfrom'))[1].fields.jump_id, '40')
  await openScreen(page, 'SelectPlatform')
  // The list is asked for at each of the three openings. The third request still goes to platform
  // 3, so neither failure has moved the app.
  assert.equal((await server.heard('getPlatfromList', 3))[2].headers.platformid, '3')
})
