/*
 * Checks that points are credited and paid out properly when answers come late or not at all. The
 * test server holds back, drops or loses single answers, and the balance on the screen and the
 * requests heard show what was really done.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openServer } from './app'

test('a text that was read pays, also when the report takes longer than the reading', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'BenefitsIntegral')
  await page.getByText('5000', { exact: true }).waitFor()
  // The report is kept back until the text's screen is gone, so the credit must reach the points
  // page without it: 5000 and 30 make 5030.
  const letGo = await server.hold('common/doTheTask')
  await page.getByRole('button', { name: '去完成' }).first().tap()
  await page.frameLocator('iframe').getByText('攒够了去兑换中心').waitFor()
  await page.goBack()
  await page.getByTestId('Webview').waitFor({ state: 'detached' })
  await letGo()
  await page.getByText('5030', { exact: true }).waitFor()
  await page.getByText('读一读积分能换什么 1/1').waitFor()
  await page.getByText('+30').waitFor()
})

test('points are withdrawn once WeChat is bound; when the answer is lost, the amount tells what was done', async (t) => {
  const server = await openServer(t)
  await server.next({ path: 'welfare/withdrawMoneyDetail', drop: true }) // nobody withdraws an amount that isn't shown
  const { page, press, see, choose, sent, pass } = await openPhone(t, 'buyer', 'BonusWithdrawal', {}, server)
  await choose('30 元')
  await press('立即领取')
  await press('是')
  await page.getByText('去绑定').first().tap()
  await press('允许')
  await see('绑定成功')
  await page.goBack()
  await page.getByTestId('SettingPage').waitFor({ state: 'detached' })

  // The withdrawal is carried out but its answer gets lost, so the app can't say more than that it
  // may have succeeded.
  await server.next({ path: 'welfare/integralWithdraw', lose: true })
  await press('立即领取')
  await see('刚才的操作可能已经成功')
  await press('确定')
  await see('20.00')
  await press('立即领取')
  await see('每天只能提现一次')
  const asked = (await sent('integralWithdraw')).map(({ money_id }) => money_id)
  // The first request asked for the chosen 30 yuan. Nothing was chosen before the second, which
  // therefore went out with another amount, and was refused for the day.
  assert.deepEqual(asked, ['3', '1'])

  await pass(24 * 60) // the app is still open on the next day, which counts as a visit, too
  // The page isn't really hidden and shown here, so the event by which it learns of its return is
  // sent by hand.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await sent('common/doTheTask', 2)
})
