import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen } from './app'

const KINDS = [
  ['ovaniGroup/addReportDiscuss', { discuss_id: '9', reason_id: '7', reason_text: '骗人' }],
  ['employment/addReportJob', { job_id: '9', reason: '7', reason_text: '骗人' }],
  ['employment/addReportResume', { resume_id: '9', reason: '7', reason_text: '骗人' }],
  ['shop/addReportLive', { live_id: '9', reason_id: '7', reason_text: '骗人' }],
  ['house/addReportHouse', { house_id: '9', house_type: '4', reason_id: '7', reason: '骗人' }],
] as const

test('each kind of report goes out under its own names, and only a post closes with its form', async (t) => {
  const { page, server, press, choose } = await openPhone(t, 'buyer', 'HomeIndex')
  for (const [i, [path, fields]] of KINDS.entries()) {
    await openScreen(page, 'HelpCenter')
    await openScreen(page, 'ArticleDetail', { discuss_id: 3001 })
    await openScreen(page, 'Report', { id: 9, type: i + 1, house_type: 4 })
    await choose('其他')
    await page.getByPlaceholder('请填写原因：').fill('骗人')
    await server.next({ path, code: 200 })
    await press('提交')
    await page.getByTestId('Report').waitFor({ state: 'detached' })
    await page.waitForURL(i ? /ArticleDetail/ : /HelpCenter/)
    assert.deepEqual((await server.heard(path, 1))[0].fields, fields)
  }
})

test('a report needs its reason, outlives a refusal, and sends its text with "其他" only', async (t) => {
  const path = 'ovaniGroup/addReportDiscuss'
  const { page, server, press, choose } = await openPhone(t, 'buyer', 'Report', { id: 3002, type: 1 })
  await choose('虚假信息')
  await choose('虚假信息')
  await press('提交')
  await page.getByText('请选择举报原因').waitFor()
  await choose('其他')
  await press('提交')
  await page.getByText('请填写其他理由').waitFor()

  await page.getByPlaceholder('请填写原因：').fill('骗人')
  await choose('垃圾广告')
  await server.next({ path, code: 2000, msg: '系统维护中' })
  await press('提交')
  await page.getByText('系统维护中').waitFor()
  await press('提交')
  await page.getByText('举报成功').waitFor()
  assert.deepEqual((await server.heard(path))[1].fields, { discuss_id: '3002', reason_id: '1', reason_text: '' })
})
