/*
 * Checks the entries of the user's centre, where the server is asked whether a line is open before
 * its screen appears. `openCentre` waits for the centre to be drawn and returns the helpers for
 * it. The tests replace the server's next answer and look at which screen ends up on top, what was
 * asked and which messages appeared.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openApp, paramsOf } from './app'

const CHECK = 'common/changePlatfrom'

async function openCentre(t: TestContext, user: Role = 'buyer') {
  const { page, server } = await openApp(t, { user })
  await page.goto(`${server.url}/#/HomeUser`)
  await page.getByRole('heading', { name: '我的发布' }).waitFor()
  const link = (name: string) => page.getByRole('link', { name })
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  return { page, server, link, button }
}

test('a line that has closed is refused, but not what was bought there, and the next entry is checked anew', async (t) => {
  const { page, server, link, button } = await openCentre(t, 'estateAgent')
  // Replaces one answer, so the next entry gets the server's real one.
  await server.next({ path: CHECK, code: 200, data: { is_open: 2 } })
  await link('二手市场').tap()
  await page.getByText('当前平台未开通此功能').waitFor()
  assert.equal(await page.evaluate('openScreens().at(-1).name'), 'HomeUser')
  await button('是').tap()
  await link('房产信息').tap()
  assert.deepEqual(await paramsOf(page, 'MyHousing'), { is_developer: 1, userType: 2 })
  // Two different ids show that the second entry was asked about anew, not judged by the first
  // answer.
  const jumps = (await server.heard(CHECK, 2)).map(({ fields }) => fields.jump_id)
  assert.deepEqual(jumps, ['30', '95'])
  await page.goBack()
  // The same "closed" answer is waiting, yet orders already made must open.
  await server.next({ path: CHECK, code: 200, data: { is_open: 2 } })
  await link('捎货订单').tap()
  await page.getByTestId('TakeDeliveryMyOrder').waitFor()
})

for (const [trouble, fate] of Object.entries({
  'is down': { drop: true },
  refuses: { code: 2000, msg: '系统维护中' },
})) {
  test(`the settings open without a toast while the server ${trouble}`, async (t) => {
    const { page, server, button } = await openCentre(t)
    // A toast may be gone again before a slow machine looks for it.
    await page.evaluate(`new MutationObserver(() => {
      globalThis.hasToasted ||= /系统维护中|网络不给力/.test(document.body.textContent)
    }).observe(document.body, { childList: true, subtree: true })`)
    await server.next({ path: CHECK, ...fate })
    await button('设置').tap()
    await button('退出登录').waitFor()
    assert.equal(await page.evaluate('hasToasted'), false)
  })
}

test('a new name is seen in the centre', async (t) => {
  const { page, button } = await openCentre(t)
  await button('设置').tap()
  await button('编辑').tap()
  await page.getByPlaceholder('必填').fill('湖边的小满')
  await button('保存').tap()
  await page.getByTestId('EditUserInfo').waitFor({ state: 'detached' })
  // Screens below stay in the page with their own back buttons; the last one belongs to the top
  // screen.
  await button('返回').last().tap()
  await page.getByTestId('HomeUser').getByText('湖边的小满').waitFor()
})
