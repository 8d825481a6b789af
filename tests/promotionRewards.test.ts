/*
 * Follows the income page of a promotion, for recommended jobs and for invited people. In the
 * first test two apps share one server: what the job seeker does through the link must change the
 * shopkeeper's page. The second checks the reminders and the order in which the list is asked for.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp } from './app'

test('a recommended job counts once somebody sends a résumé through the link', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopkeeper' })
  await page.goto(`${server.url}/#/PromontionDetail?activity_id=4602&activity_type=2`)
  const income = page.getByTestId('PromontionDetail')
  await income.getByText('可获得总次数：99/100').waitFor()
  await page.getByRole('button', { name: '继续推荐' }).tap()
  await page.getByRole('button', { name: '推荐职位' }).first().tap()
  await page.getByRole('button', { name: '微信', exact: true }).tap()
  const card = await page.getByRole('alertdialog').innerText()
  assert.match(card, /临禾木榫家具正在招聘/)

  // Takes the same server, as the résumé must arrive where the shopkeeper's page gets its numbers.
  const seeker = await openApp(t, { user: 'jobSeeker', server })
  // The card is plain text with the link in it, which runs from "http" to the next white space.
  await seeker.page.goto(card.match(/http\S+/)![0])
  await seeker.page.getByRole('button', { name: '投递简历' }).tap()
  await seeker.page.getByRole('dialog').getByRole('button', { name: '投递简历' }).tap()
  await seeker.page.getByText('投递成功').waitFor()

  await page.getByRole('button', { name: '关闭' }).tap()
  await page.goBack()
  await income.getByText('欣悦想上岸').waitFor()
  await income.getByText('可获得总次数：98/100').waitFor()
})

test('whoever has been invited is sorted, and reminded once', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopkeeper' })
  await page.goto(`${server.url}/#/PromontionDetail?activity_id=4601&activity_type=1`)
  const remind = page.getByRole('button', { name: '提醒Ta完善' })
  // count() doesn't wait, and would give 0 while the list still loads.
  const open = await remind
    .first()
    .waitFor()
    .then(() => remind.count())
  await server.next({ path: '/api/job/v1/activity/remind', code: 2000, msg: '今天不能再提醒了' })
  await remind.first().tap()
  await page.getByText('今天不能再提醒了').waitFor()
  await server.next({ path: '/api/job/v1/activity/remind', lose: true }) // the row still learns of it
  await remind.first().tap()
  await page.getByText('已提醒').waitFor()
  // Exactly one row has changed: the refused reminder left its button in place, and the lost one
  // took it away.
  assert.equal(await remind.count(), open - 1)

  for (const name of ['时间', '时间', '时间', '收益', '收益', '全部类型']) {
    // Each answer is awaited before the next tap, so the requests stand in the order of the taps.
    const answered = page.waitForResponse(/incomeList/)
    await page.getByRole('tab', { name, exact: true }).tap()
    await answered
  }
  const sent = (await server.heard('incomeList')).map(({ fields }) => fields.order)
  // A repeated tap turns the order round: three on the time give 1, 2, 1, and two on the income 3,
  // 4. Only the last six count, as the page had loaded its list before.
  assert.deepEqual(sent.slice(-6), ['1', '2', '1', '3', '4', ''])
})
