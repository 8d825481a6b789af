import test from 'node:test'
import { loginOf, sampleUser } from '../server/region/users'
import { openApp, openPhone, openScreen, openServer, signIn } from './app'

test('an invitation is accepted, one refused by the back key, and a link leads on', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/HomeLogin`)
  await signIn(page, server, '19900008247')
  await openScreen(page, 'SystemMsg')
  const message = (title: string) => page.getByRole('button', { name: title })

  await message('店铺邀请').tap()
  await page.getByText('邹婷婷邀请您成为半盏茶饮中的员工，是否接受？').waitFor()
  await page.getByRole('button', { name: '接受', exact: true }).tap()
  await page.getByText('店铺邀请（已接受）').waitFor()

  await message('掌柜邀请').tap()
  await page.getByText('戴红霞邀请您成为红霞姐的掌柜团队中的一员，是否接受？').waitFor()
  await page.goBack()
  await page.getByText('掌柜邀请（已拒绝）').waitFor()

  await message('这一周，大家都在聊什么').tap()
  await page.waitForURL(/GroupIndex/)
  await openScreen(page, 'HomeUser')
  await page.getByRole('link', { name: '店铺管理' }).waitFor()
})

test('what the platform has not opened says so at once, by a notice as by an old link', async (t) => {
  const server = await openServer(t)
  const user = { ...loginOf(sampleUser('buyer'), server.url), present_platform_id: 5 }
  const { page } = await openPhone(t, user, 'SystemMsg', { modular_type: 2 }, server)
  await page.getByRole('button', { name: '您的闲置有人收藏' }).tap()
  await page.getByText('当前平台未开通此功能').waitFor()
  await page.getByRole('button', { name: '是' }).tap()
  await openScreen(page, 'SmHome')
  await page.getByRole('button', { name: '返回首页' }).tap()
  await page.getByTestId('SmHome').waitFor({ state: 'detached' })
})
