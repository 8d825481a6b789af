import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, pull } from './app'

test('the help centre loads page by page and opens its articles under their own titles', async (t) => {
  const { page, server } = await openApp(t)
  await server.next({ path: 'system/getHelpCenterList', code: 500 })
  await page.goto(`${server.url}/#/HelpCenter`)
  const retry = page.getByRole('button', { name: '加载失败，点此重试' })
  await retry.waitFor()
  await server.next({ path: 'system/getHelpCenterList' })
  await server.next({ path: 'system/getHelpCenterList', drop: true })
  await pull(page, retry)
  await page.getByText('怎样注册和登录？').waitFor()
  await retry.tap()
  await page.getByText('我是有底线的~').waitFor()
  const asked = await server.heard('getHelpCenterList')
  assert.deepEqual(
    asked.map(({ fields }) => fields),
    [1, 1, 2, 2].map((size) => ({ size: `${size}`, limit: '10' })),
  )

  const title = page.getByRole('heading', { name: '余额怎样提现？' })
  await server.next({ path: 'system/getHelpContentInfo', status: 500 })
  await page.getByRole('link', { name: '余额怎样提现？' }).press('Enter')
  await retry.tap()
  await title.waitFor()
  await page.frameLocator('iframe').getByText('单次不低于 10 元').waitFor()
  await page.evaluate(() => (location.hash = '#/AboutUs'))
  await page.getByRole('heading', { name: '关于我们' }).waitFor()
  await page.getByRole('button', { name: '返回' }).tap()
  await title.waitFor()
  await page.evaluate(() => (location.hash = '#/AboutInfo?id=1&type=2'))
  await page.getByRole('heading', { name: '怎样注册和登录？' }).waitFor()
})

test('feedback stays in its form until the platform has taken it', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/Feedback`)
  const sure = page.getByRole('button', { name: '确定' })
  await sure.tap()
  await page.getByText('请输入您的意见').waitFor()

  const field = page.getByPlaceholder('输入意见……')
  await field.fill('好'.repeat(201))
  await page.getByText('200/200').waitFor()
  await sure.tap()
  await page.getByText('手速过快，休息下再试').waitFor()
  await page.clock.fastForward(2000)
  await sure.tap()
  await page.getByText('提交成功，感谢您的反馈').waitFor()
  await field.waitFor({ state: 'detached' })
  const sent = await server.heard('addUserFeedback')
  assert.deepEqual([sent.length, sent[1].fields], [2, { feedback_content: '好'.repeat(200), feedback_pic: '' }])
})

test('a form that is left while it is sent closes no other screen', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/HelpCenter`)
  const article = page.getByRole('link', { name: '怎样注册和登录？' })
  await article.waitFor()
  await page.evaluate(() => (location.hash = '#/Feedback'))
  await page.getByPlaceholder('输入意见……').fill('好')
  await server.next({ path: 'system/addUserFeedback', delay: 1000 })
  await page.getByRole('button', { name: '确定' }).tap()
  await page.getByRole('button', { name: '返回' }).tap()
  await page.getByText('提交成功，感谢您的反馈').waitFor()
  await server.next({ path: 'system/getHelpContentInfo', code: 2002, msg: '该文章已下架', delay: 1000 })
  await article.tap()
  await page.getByRole('button', { name: '返回' }).tap()
  await page.getByText('该文章已下架').waitFor()
  await article.tap()
  await page.getByRole('heading', { name: '怎样注册和登录？' }).waitFor()
})

test('a title that can’t be drawn leaves the way back', async (t) => {
  const { page, server, errors } = await openApp(t)
  await server.next({ path: 'system/getHelpContentInfo', code: 200, data: { title: { zh: '标题' } } })
  await page.goto(`${server.url}/#/HelpCenter`)
  await page.getByRole('link', { name: '怎样注册和登录？' }).tap()
  for (let tries = 0; tries < 100 && !errors.length; tries++) await page.waitForTimeout(50)
  assert.ok(errors.length)
  await page.getByRole('button', { name: '返回' }).tap()
  await page.getByRole('link', { name: '余额怎样提现？' }).waitFor()
  errors.length = 0
})

test('the platform can be called, and its address copied', async (t) => {
  const { page, server } = await openApp(t, { permissions: ['clipboard-read', 'clipboard-write'] })
  await server.next({ path: 'employment/getContactPlatformInfo', code: 200, data: { email: 'a@b.example' } })
  await page.goto(`${server.url}/#/ContactPlatform`)
  await page.getByRole('button', { name: '复制电子邮箱' }).tap()
  await page.getByText('复制成功').waitFor()
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'a@b.example')
  await page.getByRole('button', { name: '拨打' }).tap()
  await page.getByText('未设置联系方式').waitFor()
})
