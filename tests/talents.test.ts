/*
 * Plays an employer who looks for talents: held up by the registration, filtering the lists,
 * buying a contact and paying for an interview invitation. The tests work the page by its visible
 * names and set the state behind it with `server.control`. The requests the server has heard then
 * show what was sent and how often, which matters most where money is involved.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen } from './app'

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()
const open = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).tap()

test('an employer in review is sent to the registration until approved', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  // Both requests fail once, so that the page and the bottom bar each have to recover by the one
  // retry.
  for (const path of ['employment/getUserIdentity', 'employment/v1/getJobUserIdentity'])
    await server.next({ path, code: 2000, msg: '系统维护中' })
  await page.goto(`${server.url}/#/AdvertiseFindTalent`)
  await page.getByText('系统维护中').waitFor()
  await server.control('employer', { examine_status: 1 })
  await page.getByText('点此重试').tap()
  await page.getByText('我的', { exact: true }).waitFor() // the bottom bar, which had failed too

  // The first round leaves the status at 1, so the question comes up again on the way back and the
  // second round can answer it. The second sets 2, after which the list must appear with no dialog
  // above it.
  for (const examine_status of [1, 2]) {
    await tap(page, '是')
    await page.waitForURL(/AdvertiseEntryOptions/)
    await server.control('employer', { examine_status })
    await page.goBack()
  }
  await page.getByText('霍小亮').waitFor()
  assert.equal(await page.getByRole('dialog').count(), 0)
})

test('talents are filtered by what their tab shows, and by that again behind the other tab', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  await page.goto(`${server.url}/#/AdvertiseFindTalent`)
  async function choose(heading: string, option: string) {
    await tap(page, heading)
    await page.getByText(option, { exact: true }).last().tap()
    await tap(page, '确定')
  }
  /** The conditions of the list's latest request, the one of this number; 0 stands for "不限". */
  async function sent(number: number) {
    // Drops paging and area, lifts the conditions inside `more` to the top level and removes
    // whatever is zero, empty or not a number. An `education_id` of "5" beside a `sex` of "0"
    // leaves the education alone.
    const { page: _, limit, area, more, ...fields } = (await server.heard('getPersonnelList', number)).at(-1)!.fields
    return Object.fromEntries(Object.entries({ ...fields, ...(more as object) }).filter(([, value]) => Number(value)))
  }

  await choose('经验', '应届')
  await choose('更多', '本科')
  // The list's first load is request 1, and each confirmed filter adds one, which makes this the
  // third. The other tab brings 4 to 6 in the same way, and the return brings 7.
  assert.deepEqual(await sent(3), { resume_type: '1', experience_id: '1', education_id: '5' })
  await open(page, '兼职')
  await choose('职位', '保洁')
  await choose('更多', '男')
  assert.deepEqual(await sent(6), { resume_type: '4', part_time_type_id: '40', sex: '1' })
  await open(page, '全职')
  // The sex was chosen behind the other tab but applies here too, as this tab also offers it. The
  // education was kept all along, though request 6 left it out.
  assert.deepEqual(await sent(7), { resume_type: '1', experience_id: '1', education_id: '5', sex: '1' })
})

test('a contact is bought once, whichever list the talent is called from', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  await page.goto(server.url)
  const session = await page.context().newCDPSession(page)
  await session.send('Page.enable')
  // Has to be called before the tap that dials, because a listener added later misses the event.
  // The number is read from the navigation the page asks for, as a `tel:` address loads no
  // document to wait for.
  const dialled = () =>
    new Promise<string>((resolve) => session.once('Page.frameRequestedNavigation', ({ url }) => resolve(url)))
  async function contact(route: string, tab: string) {
    await openScreen(page, route)
    await open(page, tab)
    const card = page.getByRole('link').filter({ visible: true, hasText: '廖欣悦' })
    await card.getByRole('button', { name: '联系TA' }).tap()
  }

  async function buy(answer: '取消' | '支付') {
    await contact('AdvertiseFindTalent', '兼职')
    await tap(page, '立即支付')
    await tap(page, answer)
  }

  await buy('取消')
  // With the notice of the payment 600 seconds late, the call from the second list cannot count on
  // the server knowing of the purchase.
  await server.control('lateNotice', { seconds: 600 })
  const call = dialled()
  await buy('支付')
  assert.equal(await call, 'tel:13800007135')
  const nextCall = dialled()
  await contact('AdvertisePartTime', '找人才')
  assert.equal(await nextCall, 'tel:13800007135')
  // The cancelled and the paid attempt make one request each. The call from the other list must
  // not add a third.
  assert.equal((await server.heard('buyLookResumeNum')).length, 2)
})

test('an invitation whose payment was broken off is paid for later, with what was chosen', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  // Puts the page's timers under the test's control, so that `send` can get past the button's
  // guard without a real wait.
  await page.clock.install()
  await server.control('lateNotice', { seconds: 600 })
  await page.goto(`${server.url}/#/AdvertiseTalentDetail?resume_id=4001&type=1`)
  // Takes the last such button in the document, as more than one may be there while a picker or
  // dialog is open.
  const sure = () => page.getByRole('button', { name: '确定', exact: true }).last().tap()
  async function send() {
    await page.clock.runFor(2100) // the button's guard
    await sure()
  }

  await tap(page, '邀请面试')
  await send()
  await page.getByRole('status').getByText('请选择面试职位').waitFor()
  await page.getByRole('button', { name: '选择职位' }).tap()
  await sure()
  await page.getByRole('button', { name: '选择时间' }).tap()
  await sure() // the day
  await sure() // the hour
  await send()
  await tap(page, '立即支付')
  await tap(page, '取消')
  await tap(page, '邀请面试')
  await send()
  await tap(page, '立即支付')
  await tap(page, '支付')
  await page.getByText('面试邀请成功').waitFor()
  await page.getByText('已邀面试').waitFor()
  await page.getByRole('button', { name: '返回' }).tap()
  await openScreen(page, 'AdvertiseTalentDetail', { resume_id: 4001, type: 1 })
  await page.getByText('已邀面试').waitFor() // though the server has yet to hear of the payment

  // Skips the request whose payment was cancelled and looks at the one that was paid. That there
  // are no others also proves that the press without a job sent nothing. The second request must
  // carry the chosen time although nothing was picked again; its pattern asks for two spaces
  // between day and hour.
  const [, { fields }, ...others] = await server.heard('addInviteOtherAudition')
  assert.match(fields.interview_time as string, /^\d{4}-\d\d-\d\d {2}\d\d:\d\d$/)
  assert.equal(others.length, 0)
})
