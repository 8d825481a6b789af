import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen } from './app'

test('a fan is removed, but stays while the server refuses', async (t) => {
  const { page, server, see } = await openPhone(t, 'buyer', 'MyFans')
  const fan = page.getByRole('article').filter({ hasText: '老段钓鱼' })
  const remove = fan.getByRole('button', { name: '移除' })

  await server.next({ path: 'ovaniGroup/delMyFans', code: 2000, msg: '系统维护中' })
  await remove.tap()
  await see('系统维护中')

  await remove.tap()
  await see('移除成功')
  await fan.waitFor({ state: 'detached' })
})

test('whoever is unfollowed leaves the list, from their card or from their page', async (t) => {
  const { page, press } = await openPhone(t, 'buyer', 'MyAttention')
  const card = (name: string) => page.getByRole('article').filter({ has: page.getByText(name, { exact: true }) })

  await card('阿庆').getByRole('button', { name: '取消关注' }).tap()
  await card('阿庆').waitFor({ state: 'detached' })

  await card('严阿姨').tap()
  await press('已关注')
  await page.getByRole('button', { name: '加关注' }).waitFor()
  await openScreen(page, 'MyAttention')
  await card('雪梅老师').waitFor()
  await card('严阿姨').waitFor({ state: 'detached' })
  assert.equal(await card('阿庆').count(), 0)
})
