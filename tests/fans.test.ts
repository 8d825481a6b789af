import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen } from './app'

test('a fan is removed, but stays while the server refuses', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/MyFans`)
  const cards = page.getByRole('article')
  const remove = cards.first().getByRole('button', { name: '移除' })
  await remove.waitFor()
  const before = await cards.allInnerTexts()

  await server.control('next', { path: 'ovaniGroup/delMyFans', code: 2000, msg: '系统维护中' })
  await remove.tap()
  await page.getByText('系统维护中').waitFor()
  assert.deepEqual(await cards.allInnerTexts(), before)

  await remove.tap()
  await page.getByText('移除成功').waitFor()
  assert.deepEqual(await cards.allInnerTexts(), before.slice(1))
})

test('whoever is unfollowed leaves the list, from their card or from their page', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/MyAttention`)
  const cards = page.getByRole('article')
  await cards.first().waitFor()
  const before = await cards.allInnerTexts()

  await cards.first().getByRole('button', { name: '取消关注' }).tap()
  await cards.nth(before.length - 1).waitFor({ state: 'detached' })

  await cards.first().tap()
  await page.getByRole('button', { name: '已关注' }).tap()
  await page.getByRole('button', { name: '加关注' }).waitFor()
  await openScreen(page, 'MyAttention')
  await page.getByRole('button', { name: '加关注' }).waitFor({ state: 'detached' })
  await cards.nth(before.length - 2).waitFor({ state: 'detached' })
  assert.deepEqual(await cards.allInnerTexts(), before.slice(2))
})
