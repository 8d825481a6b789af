import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { sampleUser } from '../server/region/users'
import { openApp } from './app'

async function openSettings(t: TestContext) {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/SettingPage`)
  await page.getByText(`ID: ${sampleUser('buyer').id}`).waitFor()
  const press = async (name: string | RegExp) => {
    await page.clock.fastForward(2100) // past the guard against double presses
    await page.getByRole('button', { name, exact: true }).tap()
  }
  /** Whether the app would still be signed in at its next start. */
  const isSignedIn = async () => {
    const before = (await server.heard('getComponentInfo')).length
    await page.reload()
    return (await server.heard('getComponentInfo', before + 1)).at(-1)?.headers.usertoken !== ''
  }
  return { page, server, press, isSignedIn }
}

test('a refused logout keeps the login and the question; an expired login is cleared', async (t) => {
  const { page, server, press, isSignedIn } = await openSettings(t)
  await page.evaluate(() => {
    navigator.setAppBadge = async (count) => void Object.assign(window, { badge: count })
  })
  await server.next({ path: 'Login/loginOut', code: 2000, msg: '系统维护中' })
  await press('退出登录')
  await press('确定')
  await page.getByText('系统维护中').waitFor()
  await server.next({ path: 'Login/loginOut', code: 50008, msg: '登录已过期' })
  await press('确定')
  await page.getByPlaceholder('请输入验证码').waitFor()
  assert.equal(await page.evaluate('badge'), 0) // what is unread is nothing to the next user
  assert.equal(await isSignedIn(), false)
})

test('a deleted account is logged out, though its token is dead by then', async (t) => {
  const { page, server, press, isSignedIn } = await openSettings(t)
  await server.control('update', { version: '0.0.1' })
  await press(/检查更新/)
  await press('注销账号')
  await press('确定')
  await server.heard('Login/loginOut', 1)
  await page.getByPlaceholder('请输入验证码').waitFor()
  await page.clock.setFixedTime(Date.now()) // the second press has to come soon
  for (let presses = 0; presses < 2; presses++) await page.keyboard.press('Escape')
  await page.getByRole('button', { name: '重新打开' }).waitFor()
  assert.equal(new URL(page.url()).hash, '') // it begins anew at the home
  assert.equal(await isSignedIn(), false)
})

test('WeChat is bound, and bound again as another kind of request', async (t) => {
  const { server, press } = await openSettings(t)
  for (const row of [/绑定微信\s*去绑定/, /绑定微信\s*重新绑定/]) {
    await press(row)
    await press('允许')
  }
  const types = (await server.heard('addUserBindWechat', 2)).map(({ fields }) => fields.type)
  assert.deepEqual(types, ['1', '2'])
})

test('a changed number shows in the settings at once', async (t) => {
  const { page, server, press } = await openSettings(t)
  const prove = async (phone: string, count: number) => {
    await press('获取验证码')
    await server.heard('sendPhoneSms', count)
    await page.getByRole('textbox', { name: '验证码' }).fill(await server.smsCode(phone))
    await press('确定')
  }
  await press(/更换手机号/)
  await prove(sampleUser('buyer').phone, 1)
  await page.getByRole('textbox', { name: '请输入新手机号' }).fill('19900007777')
  await prove('19900007777', 2)
  await page.getByText('原手机号：').waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: /更换手机号\s*19900007777/ }).waitFor()
})
