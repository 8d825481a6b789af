import assert from 'node:assert/strict'
import { test } from 'node:test'
import { leaveMark, openApp, openScreen } from './app'

test('a résumé leads to its gap, and an emptied self-evaluation is published as nothing, whatever was saved meanwhile', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).tap()
  await page.clock.install()
  await page.goto(`${server.url}/#/AdvertiseAddResumeTwo?resume_id=4001&type=1`)
  const evaluation = page.getByPlaceholder('请填写评价内容......')
  assert.match(await evaluation.inputValue(), /细心/)

  await page.getByRole('button', { name: '删除' }).nth(1).tap() // the only job
  await page.getByRole('dialog').getByRole('button', { name: '确认' }).tap()
  await page.getByText('简历信息完善度：90%').waitFor()
  await evaluation.fill('')
  await tap('去完善')
  const heading = page.getByRole('heading', { name: '工作经历' })
  await page.waitForFunction((it) => it!.getBoundingClientRect().top < 120, await heading.elementHandle())

  await tap('添加职业技能')
  await page.getByPlaceholder('请填写职业技能').fill('Excel')
  await page.getByPlaceholder('请填写掌握时间').fill('两年')
  await tap('保存')
  await page.getByText('Excel').waitFor()

  await page.clock.fastForward(2000) // the press guard
  await tap('发布')
  const [{ fields }] = await server.heard('addJobSeleEvaluate', 1)
  assert.deepEqual(fields, { resume_id: '4001', self_evaluate: '', is_talent_pool: '1' })
})

test('who goes back while an entry is being saved sees it come', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).tap()
  await page.goto(`${server.url}/#/AdvertiseAddResumeTwo?resume_id=4001&type=1`)
  await tap('添加职业技能')
  await page.getByPlaceholder('请填写职业技能').fill('Excel')
  await page.getByPlaceholder('请填写掌握时间').fill('两年')
  const letGo = await server.hold('employment/addVocationSkills')
  await tap('保存')
  await leaveMark(page)
  await page.goBack()
  await letGo()
  await page.getByText('Excel').waitFor()
})

test('a list that comes late, to an expired login, leaves what was typed', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await page.goto(server.url)
  const letGo = await server.hold('employment/getReportDutyTimeList', { code: 50014 })
  await openScreen(page, 'AdvertiseJobIntension', { resume_id: 4001, type: 1 })
  const job = page.getByRole('textbox', { name: '求职岗位' })
  await job.fill('会计')
  await letGo(page)
  await page.getByText('到岗时间').tap()
  await page.getByRole('button', { name: '取消' }).tap()
  assert.equal(await job.inputValue(), '会计')
})
