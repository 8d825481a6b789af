import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen } from './app'

test('a text that was read pays, also when the report takes longer than the reading', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/BenefitsIntegral`)
  await page.getByText('5000', { exact: true }).waitFor()
  await server.next({ path: 'common/doTheTask', delay: 1500 })
  await page.getByRole('button', { name: '去完成' }).first().tap()
  await page.frameLocator('iframe').getByText('攒够了去兑换中心').waitFor()
  await page.goBack()
  await page.getByTestId('Webview').waitFor({ state: 'detached' })
  await page.getByText('5030', { exact: true }).waitFor()
  await page.getByText('读一读积分能换什么 1/1').waitFor()
  await page.getByText('+30').waitFor()
})

test('points are withdrawn once WeChat is bound; when the answer is lost, the amount tells what was done', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(server.url)
  await server.next({ path: 'welfare/withdrawMoneyDetail', drop: true }) // nobody withdraws an amount that isn't shown
  await openScreen(page, 'BonusWithdrawal')
  const withdraw = page.getByRole('button', { name: '立即领取' })
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  await page.getByRole('radio', { name: '30 元' }).tap()
  await withdraw.tap()
  await tap('是')
  await page.getByText('去绑定').first().tap()
  await tap('允许')
  await page.getByText('绑定成功').waitFor()
  await page.goBack()
  await page.getByTestId('SettingPage').waitFor({ state: 'detached' })

  await page.clock.fastForward(2000)
  await server.next({ path: 'welfare/integralWithdraw', lose: true })
  await withdraw.tap()
  await page.getByText('刚才的操作可能已经成功').waitFor()
  await tap('确定')
  await page.getByText('20.00').waitFor()
  await page.clock.fastForward(2000)
  await withdraw.tap()
  await page.getByText('每天只能提现一次').waitFor()
  const asked = (await server.heard('integralWithdraw')).map(({ fields }) => fields.money_id)
  assert.deepEqual(asked, ['3', '1'])
})
