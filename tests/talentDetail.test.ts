/*
 * Checks the detail pages of talents, jobs and companies as they are opened by link. Guests see a
 * toolbar and sections that depend on the `type` in the address, a refusal replaces the toolbar
 * until a retry, and a share puts its log number into the link. The last test stacks company, job
 * and company again, to see that a follow made on top also shows at the bottom.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp } from './app'

const LASTING = ['收藏', '电话聊聊', '在线聊聊', '邀请面试']
/**
 * Each row holds the query, the toolbar's buttons in their exact order, and whether the work
 * history is visible. The last row has no `type` and expects what type 1 shows, with the share
 * button in front.
 */
const KINDS = [
  ['resume_id=4001&type=1', LASTING, true],
  ['resume_id=4008&type=2', LASTING, false],
  ['resume_id=4006&type=4', ['分享', '收藏', '在线聊聊', '电话聊聊'], false],
  ['resume_id=4001', ['分享', ...LASTING], true],
] as const

test('a link to a talent shows guests what its kind has, and a refusal under the way back', async (t) => {
  const { page, server } = await openApp(t)
  for (const [query, buttons, hasCareer] of KINDS) {
    await page.goto(`${server.url}/#/AdvertiseTalentDetail?${query}`)
    // The addresses of the rounds differ only behind the `#`, which does not load the document
    // anew. The reload makes each kind start as if its link had just been opened.
    await page.reload()
    await page.getByText('求职意向').waitFor()
    assert.deepEqual(await page.getByRole('toolbar').getByRole('button').allTextContents(), buttons)
    assert.equal(await page.getByText('工作经历').isVisible(), hasCareer)
  }
  // The refusal is used up by one request, so the retry below gets the regular answer and the
  // toolbar comes back.
  await server.next({ path: 'employment/v1/getResumeDetails', code: 2000, msg: '简历已下架' })
  await page.reload()
  await page.getByText('简历已下架').first().waitFor()
  await page.getByRole('button', { name: '返回' }).waitFor()
  assert.equal(await page.getByRole('toolbar').count(), 0)
  await page.getByText('点此重试').tap()
  await page.getByRole('toolbar').getByText('收藏').tap()
  await page.getByTestId('HomeLogin').waitFor()
})

test("a talent's link names its share, for which nothing else waits", async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  await page.goto(`${server.url}/#/AdvertiseTalentDetail?resume_id=4006&type=4`)
  const press = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  // Holds the next answer of this path back for a minute. The favourite pressed next has to report
  // its success without waiting for it.
  await server.next({ path: 'welfare/addShareLog', delay: 60_000 })
  await press('收藏')
  await page.getByText('收藏成功').waitFor()
  await press('分享')
  await press('复制口令')
  const [{ fields }] = await server.heard('createToken', 1)
  assert.match(String(fields.share_url), /AdvertiseTalentDetail\?resume_id=4006&type=4&log_id=\d+&/)
})

test('a company that is followed by way of its job is followed on the page below, too', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await page.goto(`${server.url}/#/AdvertiseCompanyDetail?company_id=501&jumpFrom=1`)
  await page.getByRole('link').filter({ hasText: '食品品控员' }).tap()
  await page.waitForURL(/AdvertiseJobDetail/)
  await page.getByRole('link').filter({ visible: true, hasText: '民营企业' }).tap()
  await page.waitForURL(/AdvertiseCompanyDetail/)
  await page.getByRole('button', { name: '加关注' }).filter({ visible: true }).tap()
  // A locator searches anew at each use. The same one therefore finds the button on the upper
  // company page now and, after two steps back, the one on the first company page.
  const followed = page.getByRole('button', { name: '取消关注' }).filter({ visible: true })
  await followed.waitFor()
  await page.goBack()
  // The second step back must start from the job page, so the first has to have arrived.
  await page.waitForURL(/AdvertiseJobDetail/)
  await page.goBack()
  await followed.waitFor()
})
