import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp } from './app'

const buttons = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })

test('one résumé is the default, also when that one is deleted', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await page.goto(`${server.url}/#/AdvertiseMyResume`)
  const isDefault = buttons(page, '默认简历')
  const others = buttons(page, '设为默认简历')

  await others.last().tap()
  await page.getByText('设置成功').waitFor()
  assert.deepEqual([await isDefault.count(), await others.count()], [1, 2])
  await buttons(page, '删除').last().tap()
  await page.getByText('录数据、做表格').waitFor({ state: 'detached' })
  await isDefault.waitFor()
  assert.equal(await others.count(), 1)
})

test('who puts a résumé on the shelf for a job is led back, and reaches the employer', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await server.control('resumes', { are: 'offShelf' })
  await page.goto(`${server.url}/#/AdvertiseJobDetail?job_id=2045&type=4`)

  await buttons(page, '在线聊聊').tap()
  await buttons(page, '确定').tap()
  await buttons(page, '上架').first().tap()
  await page.getByText('是否返回职位详情？').waitFor()
  await buttons(page, '确定').tap()
  await buttons(page, '在线聊聊').tap()
  await buttons(page, '发送简历').waitFor()
})
