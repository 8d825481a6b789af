/*
 * Invites talents to interviews from the employer's chat and checks when that costs something.
 * `invite` fills in and confirms the form; a payment follows or not, depending on what was paid
 * before and on the free invitations left. The seeker's phone on the same server shows that the
 * card arrives and opens the interview. The closing counts sum up the whole run, so a step added
 * above changes them.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { button, goOnline, openApp, openScreen } from './app'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().tap()

/** A page's first invitation gets the first of what is offered; the next ones keep it. */
async function invite(page: Page, { isFirst = false, remarks = '' }) {
  await press(page, '邀面试')
  if (isFirst) {
    await page.getByText('选择职位').tap()
    await page.getByRole('radio').first().waitFor()
    await press(page, '确定')
    await page.getByText('选择时间').tap()
    await press(page, '确定') // the day
    await press(page, '确定') // the hour
  }
  // An empty remark also clears one left from before.
  await page.getByRole('textbox', { name: '备注' }).fill(remarks)
  await page.clock.runFor(2100) // the button's guard
  await press(page, '确定')
}

test('an invitation from the chat costs what is due, and its card leads the talent to the interview', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  const { page: seeker } = await openApp(t, { user: 'jobSeeker', server })
  await page.clock.install()
  await Promise.all([goOnline(page, server.url), goOnline(seeker, server.url)])
  // Leaves out hidden cards, so those of a chat lying below the current screen are not counted.
  const cards = page.getByTestId('message-out').filter({ visible: true, hasText: '邀请面试' })
  await openScreen(seeker, 'ChatPages', { fromType: 3, id: 2001, customData: {} })
  await openScreen(page, 'ChatPages', { fromType: 6, id: 4001, customData: {} })

  await invite(page, { isFirst: true })
  await press(page, '立即支付')
  // Backing out of the payment must leave no card; the next invitation starts over with the
  // choices kept.
  await press(page, '取消')
  await invite(page, {})
  await press(page, '立即支付')
  assert.equal(await cards.count(), 0)
  await press(page, '支付')
  await seeker.getByTestId('message-in').getByText('米粉车间普工').tap()
  await seeker.waitForURL(/AdvertiseInterview/)
  await seeker.getByText('米粉车间普工').last().waitFor()

  await invite(page, { remarks: '请带身份证' }) // whoever was paid for is invited again for nothing
  // The second card is due without another payment screen.
  await cards.nth(1).waitFor()

  await server.control('employer', { is_vip: 1, free_invites: 1 })
  await openScreen(page, 'AdvertiseTalentDetail', { resume_id: 4009, type: 1 })
  await button(page, '邀请面试').waitFor()
  await openScreen(page, 'ChatPages', { fromType: 6, id: 4009, customData: {} })
  await invite(page, { isFirst: true })
  await cards.first().waitFor()
  await page.goBack()
  await button(page, '已邀面试').waitFor()
  // Four invitations were confirmed. Two went to payment, one cancelled and one paid; one was a
  // repeat, and one used the free quota. That makes two purchases, one free use and three
  // invitations added.
  const times = { addInviteOtherAudition: 3, buyOnlineInviteNum: 2, freeOnlineInviteNum: 1 }
  for (const [path, count] of Object.entries(times)) assert.equal((await server.heard(path)).length, count, path)
})
