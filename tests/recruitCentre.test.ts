/*
 * Walks through the recruitment centre as an employer whose firm stands differently with the
 * server, and as a buyer without one. The standing is set on the server, the page reads it when it
 * loads, and the tests check which screen or message follows. Switching identity goes through
 * changeIdentity, after which menu and bar must both have changed.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openApp, openScreen, paramsOf } from './app'

const FIRM = '澄溪禾味食品有限公司'

/**
 * The standing must be set before the page is opened, because the centre takes it from the answers
 * to its first requests.
 */
async function openCentre(t: TestContext, user: Role, standing = {}) {
  const { page, server } = await openApp(t, { user })
  await server.control('employer', standing)
  await page.goto(`${server.url}/#/AdvertiseMine`)
  // Screens further down may hold elements of the same name, so only visible ones count.
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const link = (name: string) => page.getByRole('link', { name }).filter({ visible: true })
  return { page, server, button, link }
}

test('an employer can change the firm, acts as a seeker and back, and the centre changes its face', async (t) => {
  const { page, server, button, link } = await openCentre(t, 'employer')
  await page.getByText(FIRM).waitFor()
  await link('企业资料').tap()
  await button('重新编辑').waitFor()
  await page.goBack()
  // The first round makes the employer a seeker and the second turns them back, which gives the
  // requests '1' and '2' below.
  for (const [menu, bar] of [
    ['我的简历', '找工作'],
    ['发布职位', '简历'],
  ]) {
    await link('切换身份').tap()
    await button('确定').tap()
    await link(menu).first().waitFor()
    await page.getByText(bar, { exact: true }).filter({ visible: true }).waitFor()
  }
  const asked = await server.heard('changeIdentity')
  assert.deepEqual(
    asked.map(({ fields }) => fields.current_identity),
    ['1', '2'],
  )
})

test("the employers' entrance leads on, or tells why not", async (t) => {
  const { page, server, link } = await openCentre(t, 'employer')
  // With params, the second entry is the screen that must open with them; without, it is the text
  // that must appear. So examine_status 1 expects EnterpriseSettlement with type 1, and status 2
  // only a message.
  for (const [standing, end, params] of [
    [{ examine_status: 1 }, 'EnterpriseSettlement', { type: 1 }],
    [{ examine_status: 2, current_identity: 1 }, 'EnterpriseSettlement', { type: 1 }],
    [{ status: 2 }, '你的账号已被禁用，请联系管理员'],
    [{ is_forbidden: 1 }, `您的企业“${FIRM}”已被管理员禁用`],
    [{ is_entry: 0 }, '请选择招聘单位登记类型'],
  ] as const) {
    await server.control('employer', standing)
    // Going to the address that is already open would not load the page again, as it has a hash,
    // and the new standing would go unseen. The blank page in between forces a full start.
    await page.goto('about:blank')
    await page.goto(`${server.url}/#/AdvertiseMine`)
    await link('企业入驻').tap()
    if (params) assert.deepEqual(await paramsOf(page, end), params)
    else await page.getByText(end).waitFor()
  }
})

test('a refused firm is sent to its form once, and can use the centre afterwards', async (t) => {
  const { page, server, button, link } = await openCentre(t, 'employer', { examine_status: 3 })
  await button('立即重试').tap()
  assert.deepEqual(await paramsOf(page, 'EnterpriseSettlement'), { type: 1 })
  await page.waitForURL(/EnterpriseSettlement/)
  await page.goBack()
  // The centre asks for the identity again on return. Only after that can the link be expected to
  // lead on instead of back to the form.
  await server.heard('getUserIdentity', 2)
  await link('投递记录').tap()
  await page.waitForURL(/AdvertiseHistory/)
})

test('the choice of an identity asks for the proved name again when the server has not told', async (t) => {
  const { page, server, button } = await openCentre(t, 'buyer')
  // Only the first request is refused, so the button has to fetch the standing itself before it
  // can ask its question.
  await server.next({ path: 'common/getUserExamineStatusInfo', code: 2000, msg: '系统维护中' })
  await openScreen(page, 'AdvertiseJobEntryOptions')
  await page.getByText('系统维护中').waitFor()
  await button('下一步').tap()
  await button('否').tap()
  await page.getByTestId('AdvertiseJobEntryOptions').waitFor({ state: 'detached' })
})
