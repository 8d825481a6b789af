/*
 * These tests go through the ways to sign in, by SMS, SIM card or QQ, and through what surrounds a
 * login: a waiting account, a guest's link, a session that runs out. `openLogin` opens the login
 * screen, `fillIn` gets a code for a phone and enters it, and `isHome` waits until the login is
 * done and its screens are gone. `fillIn` doesn't submit, so each test presses the button its own
 * form has. The last test is about a tester's choice of server.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import { platform, sampleUser } from '../server/region/users'
import { openApp, openScreen, openWidget } from './app'

type App = Awaited<ReturnType<typeof openApp>>

const buyer = sampleUser('buyer')
const WAITING_PHONE = '19900000002'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()
const see = (page: Page, text: string) => page.getByText(text, { exact: true }).first().waitFor()

async function openLogin(t: TestContext) {
  const app = await openApp(t)
  await app.page.goto(`${app.server.url}/#/HomeLogin`)
  return app
}

async function fillIn({ page, server }: App, phone: string) {
  // `last()` picks the form on top, since a form to bind a phone can lie over the login, which has
  // the same fields.
  await page.getByPlaceholder('手机号').last().fill(phone)
  await press(page, '获取验证码')
  await see(page, '已发送，请注意查收！')
  // The server hands out the code it has sent to this phone, so the notice has to be seen first.
  const code = (await (await server.control('sms', { phone })).text()).trim()
  await page.getByPlaceholder('请输入验证码').last().fill(code)
  return code
}

async function isHome(page: Page) {
  await see(page, '登录成功')
  // Waiting for the first match to go means that no code field is left, neither in the login nor
  // in the form that binds a phone.
  await page.getByPlaceholder('请输入验证码').first().waitFor({ state: 'detached' })
  await page.getByTestId('HomeLogin').waitFor({ state: 'detached' })
}

test('an SMS login asks for the agreement, refuses a wrong code and outlasts a reload', async (t) => {
  const app = await openLogin(t)
  const { page, server } = app
  await press(page, '登录')
  await see(page, '请输入手机号')
  await page.getByPlaceholder('手机号').fill(buyer.phone)
  // The request gets no answer. The countdown must not begin then, for `fillIn` presses 获取验证码
  // again right away.
  await server.next({ path: 'Login/sendPhoneSms', drop: true })
  await press(page, '获取验证码')
  await see(page, '网络不给力请稍后再试')
  const code = await fillIn(app, buyer.phone)
  // The button now shows the seconds left, such as 59s.
  await page.getByRole('button', { name: /^\d+s$/ }).tap()
  await see(page, '验证码发送中，请勿重复点击！')

  await page.getByPlaceholder('请输入验证码').fill('1')
  await press(page, '登录')
  await press(page, '取消')
  // Declining the agreement must keep the login from being sent at all.
  assert.deepEqual(await server.heard('Login/login'), [])
  await press(page, '登录')
  await press(page, '确定')
  await see(page, '验证码错误')
  await page.getByPlaceholder('请输入验证码').tap()
  // Typed after a tap instead of filled in, as `fill` would itself replace the refused '1'. A '1'
  // left in front of the code would make it wrong.
  await page.keyboard.type(code)
  await press(page, '登录')
  await isHome(page)

  await server.heard('addUserActivityLog', 1)
  await page.getByText('登录成功').waitFor({ state: 'detached' }) // nothing waits for the record to be stored
  await page.reload()
  await server.heard('addUserActivityLog', 2) // only sent for who is signed in
})

test('one tap signs in with the number of the SIM card', async (t) => {
  const { page } = await openLogin(t)
  await page.getByRole('checkbox').tap()
  await press(page, '手机号一键登录')
  await press(page, '本机号码登录')
  await isHome(page)
  await see(page, '临禾区') // a region of the account's platform
})

test('a QQ account without a phone binds one first', async (t) => {
  const app = await openLogin(t)
  const { page, server } = app
  await page.getByRole('checkbox').tap()
  await press(page, 'QQ登录')
  await press(page, '拒绝')
  await see(page, '已取消授权')
  await press(page, 'QQ登录')
  await press(page, '允许')
  await page.getByTestId('BindPhone').getByPlaceholder('手机号').waitFor() // the login below has one, too
  // With the phone still to be bound nobody is signed in yet, so no activity may be recorded.
  assert.deepEqual(await server.heard('addUserActivityLog'), [])
  await fillIn(app, '13900001234')
  await press(page, '确认绑定')
  await isHome(page)
})

test('a waiting account is led to the contact of its platform', async (t) => {
  const app = await openLogin(t)
  const { page, server } = app
  await page.getByRole('checkbox').tap()
  await fillIn(app, WAITING_PHONE)
  await press(page, '登录')
  await press(page, '确认')
  await page.waitForURL(/ContactPlatform/)
  const [{ headers }] = await server.heard('getContactPlatformInfo', 1)
  // The contact is asked for with the platform of the account but without a token, since a waiting
  // account isn't signed in.
  assert.deepEqual([headers.platformid, headers.usertoken], [String(platform.id), ''])
  for (const left of ['ContactPlatform', 'HomeLogin']) {
    await page.goBack()
    await page.getByTestId(left).waitFor({ state: 'detached' })
  }
  await see(page, '临禾区') // a region of that platform
})

test('a guest who opens what is theirs signs in, and sees it', async (t) => {
  const app = await openApp(t)
  await app.page.goto(`${app.server.url}/#/SmMyRelase`)
  await app.page.getByRole('checkbox').tap()
  await fillIn(app, buyer.phone)
  await press(app.page, '登录')
  await see(app.page, '想收一架儿童望远镜')
})

test('a login that runs out keeps the form for the same user, and another begins at the home', async (t) => {
  const app = await openApp(t, { user: 'buyer' })
  const { page, server } = app
  // Installed before the page loads, so that the app's timers follow it and `fastForward` can move
  // them.
  await page.clock.install()
  await page.goto(server.url)
  await server.heard('getComponentInfo', 1)
  await openScreen(page, 'Feedback')
  const text = page.getByPlaceholder('输入意见……')
  await text.fill('希望增加夜间模式')
  // The first turn signs the same user in again, and the second begins by checking that the text
  // survived it. The courier's login in the second turn is the one that must clear the form.
  for (const phone of [buyer.phone, sampleUser('courier').phone]) {
    assert.equal(await text.inputValue(), '希望增加夜间模式')
    await server.next({ path: 'system/addUserFeedback', code: 50008, msg: '登录已过期' })
    await page.clock.fastForward(2000) // past the guard against quick presses
    await press(page, '确定')
    await see(page, '登录已过期')
    // The login lies over the form while the address stays that of the form.
    assert.match(page.url(), /#\/Feedback$/) // where a reload begins
    await page.getByRole('checkbox').tap()
    await fillIn(app, phone)
    await press(page, '登录')
    await isHome(page)
  }
  await text.waitFor({ state: 'detached' })
  const told: { name: string; alias?: string }[] = await (await fetch(`${server.url}/phone/reports`)).json()
  // Signing in as another has to take the former user's alias off the phone; the report holds the
  // id as text.
  assert.ok(told.some(({ name, alias }) => name === 'deleteAlias' && alias === String(buyer.id))) // gets no messages here
})

test('a tester who cancels the choice of a server stores nothing', async (t) => {
  const { page } = await openWidget(t, 'ApiEnvironmentDialog')
  const row = (name: string) => page.getByRole('radio', { name, exact: true })
  await press(page, '打开')
  await row('预上线地址').tap()
  await press(page, '取消')
  await press(page, '打开')
  // Opened again, the dialog must show the old choice in both its text and its radio button, not
  // the row tapped before 取消.
  await see(page, '当前域名：正式地址')
  assert.ok(await row('线上地址').isChecked())
})
