import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp } from './app'

const RUNNING = '云杉街道家门口招聘会'
const COSTS_SEEKERS_TOO = '青澜制造业技工专场'
const COSTS_COMPANIES = '湖滨步行街周末招工日'
const PAY = '立即支付'

const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true })
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
const openFair = (page: Page, name: string) => page.getByRole('link', { name }).filter({ visible: true }).tap()

/** Joins a fair from its poster. */
async function join(page: Page, button: string) {
  await press(page, button)
  if (button !== PAY) return
  await page.getByText('付款详情').waitFor()
  await press(page, PAY)
  await press(page, '支付')
}

/** Leaves the fair, which has taken the place of its poster, for the list. */
async function leave(page: Page) {
  await page.waitForURL(/AdvertiseJobFairDetail/)
  await page.goBack()
  await page.waitForURL(/AdvertiseJobFair$/)
}

test('a seeker pays for a fair once, though the server hears of it late', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await server.control('lateNotice', { seconds: 600 })
  await page.goto(`${server.url}/#/AdvertiseJobFair`)
  await openFair(page, COSTS_SEEKERS_TOO)
  await join(page, PAY)
  await leave(page)
  await openFair(page, COSTS_SEEKERS_TOO)
  await shown(page, '预定中').last().waitFor()
  assert.equal(await shown(page, '参加招聘会').count(), 0)
  const [{ fields }, ...others] = await server.heard('buyJobFairNum', 1)
  assert.deepEqual(
    [fields, others],
    [{ job_fair_id: '4502', pay_type: '1', source: '2', user_type: '2', resume_id: '4001' }, []],
  )
})

const AS_COMPANY = { pay_type: '1', user_type: '1' }
for (const [way, standing, fair, button, path, fields] of [
  ['for free', {}, RUNNING, '立即参加', 'buyJobFairNum', { job_fair_id: '4501', source: '1', ...AS_COMPANY }],
  [
    'by an entry of its account',
    { is_vip: 1, fair_entries: 1 },
    COSTS_COMPANIES,
    '立即参加',
    'addCompanySettledFair',
    { job_fair_id: '4504', type: '1' },
  ],
  ['by paying', {}, COSTS_COMPANIES, PAY, 'buyJobFairNum', { job_fair_id: '4504', source: '2', ...AS_COMPANY }],
] as const)
  test(`a company joins a fair ${way}, once it is approved`, async (t) => {
    const { page, server } = await openApp(t, { user: 'employer' })
    await page.clock.install()
    await server.control('employer', { ...standing, examine_status: 1 })
    await page.goto(`${server.url}/#/AdvertiseJobFair`)
    await openFair(page, fair)
    await press(page, button)
    await page.getByText('抱歉，您企业入驻审核还未通过审核，待通过审核再报名！').waitFor()
    await server.control('employer', { examine_status: 2 })
    await page.clock.fastForward(2000) // the press guard
    await join(page, button)
    await leave(page)
    assert.deepEqual(
      (await server.heard(path)).map((request) => request.fields),
      [fields],
    )
  })

test('a shared fair is open to guests, and a seeker joins it there with a résumé', async (t) => {
  const { page, server } = await openApp(t)
  const link = `${server.url}/#/AdvertiseJobFairDetail?jobFair_id=4504&jobFair_status=2&resume_id=4099`
  await page.goto(link)
  await page.getByRole('link', { name: '望湖湖畔宾馆有限公司' }).waitFor()
  await press(page, '参加招聘会')
  await page.getByTestId('HomeLogin').waitFor()

  const seeker = await openApp(t, { user: 'jobSeeker', server })
  await seeker.page.goto(link)
  await press(seeker.page, '参加招聘会')
  await shown(seeker.page, '会计助理').tap()
  await shown(seeker.page, '周末收银').tap()
  await press(seeker.page, '确定')
  await seeker.page.getByText('投递成功').waitFor()
  await shown(seeker.page, '参加招聘会').waitFor({ state: 'detached' })
  assert.deepEqual((await server.heard('addUserSettledFair'))[0].fields, { job_fair_id: '4504', resume_id: '4002' })
})
