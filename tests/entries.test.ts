import assert from 'node:assert/strict'
import { test } from 'node:test'
import { becomes, openApp, openPhone, openScreen, paramsOf } from './app'

test('a shop pays its entry fee once, for the time that it has chosen, and waits until it is approved', async (t) => {
  const { page, server, press, sent } = await openPhone(t, 'courier', 'Auditing', { type: '2' })
  await page.getByText('请先缴纳入驻费！').waitFor()
  await press('确认')
  await page.getByText('年度入驻/365天').tap()
  await press('是')
  await page.getByText('¥599', { exact: true }).waitFor()
  await press('立即支付')
  await press('取消')
  await page.getByText('请先缴纳入驻费！').waitFor()

  await server.control('lateNotice', { seconds: 600 })
  await press('确认')
  await press('是')
  await press('立即支付')
  await press('支付')
  await page.getByText('等待审核中,请耐心哦！').waitFor()
  const fees = (await sent('shop/shopPayEntryFee')).map(({ entry_fee_id }) => entry_fee_id)
  assert.deepEqual(fees, ['2', '1'])

  await server.control('reviewEntry', { user: 'courier', line: 'shops', answer: 'approved' })
  await page.reload()
  await page.getByText('恭喜您！审核已通过').waitFor()
  await press('确认')
  await page.getByTestId('Auditing').waitFor({ state: 'detached' })
})

test('a platform without packages takes no fee, and says so only when that is known', async (t) => {
  const { page, server } = await openApp(t, { user: 'courier' })
  await page.goto(server.url)
  await server.control('reviewEntry', { user: 'courier', line: 'shops', answer: 'approved' }) // the fee is still to be paid
  await server.control('entryPackages', { offered: false })
  await server.next({ path: 'shop/getEntryDaysFeeList', drop: true })
  await openScreen(page, 'Auditing', { type: 2 })
  await page.getByRole('button', { name: '确认' }).tap()
  const none = page.getByText('当前系统尚未设置入驻费，请联系工作人员。')
  const accept = page.getByRole('button', { name: '是', exact: true })
  const again = page.getByText('点此重试')
  await again.waitFor()
  assert.ok(await accept.isDisabled())
  await again.tap()
  await accept.tap()
  await none.waitFor()
  await accept.waitFor()
})

test('a notification of a judged shop leads back to what its user was writing', async (t) => {
  const { page, server, press, screens } = await openPhone(t, 'expert', 'Feedback')
  const text = page.getByTestId('Feedback').getByRole('textbox')
  await text.fill('地图打不开')
  await openScreen(page, 'HelpCenter')
  await server.control('push', { jump_id: 141 })
  await page.getByText('重新提交资料').waitFor()
  await press('返回')
  await becomes(screens, 'HomeIndex,Feedback')
  assert.equal(await text.inputValue(), '地图打不开')
})

test('who was refused corrects the application, and sees how that was judged', async (t) => {
  const { page, server } = await openApp(t, { user: 'expert' })
  await page.goto(server.url)
  const correct = async (type: number) => {
    await openScreen(page, 'Auditing', { type })
    await page.getByText('未通过原因：').waitFor()
    await page.getByRole('button', { name: '重新提交资料' }).tap()
  }
  await correct(2)
  assert.deepEqual(await paramsOf(page, 'StoreEntry'), { editType: 1 })
  await correct(3)
  await page.getByTestId('ReachHomeStoryEntry').waitFor()
  await correct(1)
  await page.getByTestId('MinBus').waitFor()
  await server.control('reviewVehicle', { user: 'expert', answer: 'waiting' })
  await page.goBack()
  await page.getByText('等待审核中,请耐心哦！').waitFor()
})
