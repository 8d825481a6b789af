import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser } from '../server/region/users'
import { openApp, signIn } from './app'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
const tap = (page: Page, name: string) => button(page, name).tap()
const agree = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).tap()

async function openJob(t: TestContext, job_id: number, type: number) {
  const app = await openApp(t, { user: 'jobSeeker' })
  await app.page.goto(`${app.server.url}/#/AdvertiseJobDetail?job_id=${job_id}&type=${type}`)
  return app
}

test('a guest opens a shared job, signs in and delivers the résumé, which the job keeps', async (t) => {
  const near = { permissions: ['geolocation'], geolocation: { latitude: 30.2, longitude: 119.9 } }
  const { page, server } = await openApp(t, near)
  await page.goto(
    `${server.url}/#/Views/MoxAdvertise/Page/AdvertiseJobDetail/AdvertiseJobDetail?job_id=2003&type=1&log_id=71&share_log_id=72`,
  )
  await page.getByText('工作地点').waitFor() // told with its distance only, which is known later than the job
  await tap(page, '投递简历')

  await signIn(page, server, sampleUser('jobSeeker').phone)

  await tap(page, '投递简历')
  await agree(page, '投递简历')
  await page.getByText('投递成功').waitFor()
  const [{ fields }] = await server.heard('addDeliveryResume', 1)
  assert.deepEqual(fields, { resume_id: '4001', job_id: '2003', log_id: '71', share_log_id: '72' })
  await button(page, '已投简历').waitFor()
  await page.reload()
  await button(page, '已投简历').waitFor()
})

test('a first chat delivers the résumé, once, and opens meanwhile', async (t) => {
  const { page, server } = await openJob(t, 2003, 1)
  await server.next({ path: 'employment/addDeliveryResume', delay: 600_000 })
  for (let time = 0; time < 2; time++) {
    await tap(page, '在线聊聊')
    await agree(page, '立即投递')
    await agree(page, '投递简历')
    await page.getByText('禾味食品蒋经理').waitFor()
    await page.goBack()
  }
  await button(page, '投递简历').waitFor()
  assert.equal((await server.heard('addDeliveryResume')).length, 1)
})

test("when the day's résumés are used up, the job says so and stays open for another day", async (t) => {
  const { page, server } = await openJob(t, 2003, 1)
  await server.control('deliveriesLeft', { left: 0 })
  await tap(page, '投递简历')
  await agree(page, '投递简历')
  await page.getByText('今日投递简历已达上限').waitFor()
  await agree(page, '稍后联系')
  await button(page, '投递简历').waitFor()
})

test('who has only a résumé for quick jobs can call about one', async (t) => {
  const { page, server } = await openJob(t, 2045, 4)
  await server.control('resumes', { are: 'onlyGig' })
  const session = await page.context().newCDPSession(page)
  await session.send('Page.enable')
  const dialled = new Promise<string>((resolve) =>
    session.once('Page.frameRequestedNavigation', ({ url }) => resolve(url)),
  )
  await tap(page, '电话聊聊')
  assert.match(await dialled, /^tel:\d/)
})
