/*
 * Checks which face the recruitment home shows: jobs to guests and seekers, people to employers.
 * The tests change the identity on the server, behind the app's back, and have the home loaded
 * again by a pull or by a return to it. One job and one person serve as the marks of the two
 * faces.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser } from '../server/region/users'
import { openApp, openScreen, pull, signIn } from './app'

const job = (page: Page) => page.getByRole('link', { name: '栖云专线货车司机' })
const talent = (page: Page) => page.getByRole('link', { name: '向晓蓉' })
const tab = (page: Page, name: string, selected?: boolean) => page.getByRole('tab', { name, exact: true, selected })

test('guests see the jobs, also while the banners are missing', async (t) => {
  const { page, server } = await openApp(t)
  await server.next({ path: 'common/getBannerList', drop: true })
  await page.goto(`${server.url}/#/AdvertiseIndex`)
  await job(page).waitFor()
  await page.getByRole('link', { name: '找工作' }).waitFor()
  assert.deepEqual(await server.heard('getUserIdentity'), []) // that would lead to the login
})

// The refusal must end in the text of an empty list and not in endless waiting. The second tap on
// the same tab searches anew, now with a position.
test('jobs nearby are asked for once the search for the position has ended, found or not', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await page.goto(`${server.url}/#/AdvertiseIndex`)
  await tab(page, '附近职位').tap()
  await page.getByRole('button', { name: '否' }).tap()
  await page.getByText('数据努力更新中').waitFor()

  await server.control('position', { place: '望湖区 湖心花园' })
  await tab(page, '附近职位').tap()
  await page.getByRole('link', { name: '前台接待' }).waitFor()
})

test('an employer who acts as a seeker is offered to switch, and the open home follows', async (t) => {
  const { page, server } = await openApp(t)
  // Changes only what the server knows. The open home learns of it when it is next loaded.
  const actAs = (current_identity: number) => server.control('employer', { current_identity })
  const pullHome = () => pull(page, page.getByRole('link', { name: '找工作' }))
  await server.control('position', { place: '望湖区 湖心花园' })
  await actAs(1)

  await page.goto(`${server.url}/#/HomeLogin`)
  await signIn(page, server, sampleUser('employer').phone)

  await openScreen(page, 'AdvertiseIndex')
  // Agreeing to the switch makes the server's identity that of an employer again, so people take
  // the place of jobs.
  await page.getByRole('button', { name: '确定' }).tap()
  await talent(page).waitFor()
  await tab(page, '发布职位').waitFor()
  // The count doesn't wait, so it comes after the employers' tab has appeared; earlier it could be
  // 0 because nothing was drawn.
  assert.equal(await tab(page, '附近职位').count(), 0)

  await actAs(1)
  await pullHome()
  await tab(page, '附近职位').tap()
  await page.getByRole('link', { name: '前台接待' }).waitFor()
  await actAs(2)
  await pullHome()
  await talent(page).waitFor()

  await server.control('employer', { examine_status: 1 })
  // The résumé stays away for a minute, so the entrance for firms must show without it.
  await server.next({ path: 'employment/v1/getUserFullTimeResume', delay: 60_000 })
  await tab(page, '我的').tap()
  await page.getByRole('link', { name: '企业入驻' }).waitFor()
  await page.goBack()
  // Under the new standing the home has gone back to the seekers' face without a pull.
  await tab(page, '附近职位').waitFor()
})
