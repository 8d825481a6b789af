/*
 * Follows a job seeker and an employer through the chat: résumés, jobs and places sent from the
 * buttons around the field. The first test uses two phones on one server and checks that what one
 * sends reaches the other; the next two use the seeker's phone alone. Besides the cards on screen,
 * the tests count the requests for messages and deliveries, since a repeated greeting or delivery
 * would show there first.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser } from '../server/region/users'
import { goOnline, openApp, openScreen, openServer } from './app'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
/**
 * Takes the last visible match, which is on the screen opened latest.
 */
const tap = (page: Page, name: string) => button(page, name).last().tap()
const agree = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).tap()
const message = (page: Page, flow: 'in' | 'out', text: string) =>
  page.getByTestId(`message-${flow}`).filter({ hasText: text })

test('a seeker writes about a job and delivers the résumé, once; the employer answers with job and place', async (t) => {
  const server = await openServer(t)
  const open = async (user: 'jobSeeker' | 'employer') => {
    const { page } = await openApp(t, { user, server })
    await goOnline(page, server.url)
    return page
  }
  const [seeker, employer] = await Promise.all([open('jobSeeker'), open('employer')])
  // Both phones have asked for unread messages by then, so no prompt can cover the chat later.
  await server.heard('getMessageNoticeInfo', 2)

  await openScreen(seeker, 'AdvertiseJobDetail', { job_id: 2003, type: 1 })
  await tap(seeker, '在线聊聊')
  await agree(seeker, '立即投递')
  await agree(seeker, '投递简历')
  await message(seeker, 'out', '已投递').waitFor()
  const sent = await server.heard('sendMessage')
  // The whole list is compared, so it fixes the kinds, their order and that there are just three.
  assert.deepEqual(
    sent.map(({ fields }) => fields.msg_type),
    ['3', '1', '3'],
  )
  assert.equal((await server.heard('addDeliveryResume')).length, 1)

  const { id, nickname } = sampleUser('jobSeeker')
  const customData = { user_id: String(sampleUser('employer').id), to_user_id: String(id), user_name: nickname }
  await openScreen(employer, 'ChatPages', { fromType: 0, customData })
  await message(employer, 'in', '食品品控员').waitFor()
  await tap(employer, '发位置')
  await message(employer, 'out', '青澜大道').waitFor()
  await tap(employer, '更多功能')
  await tap(employer, '发送职位')
  await employer.getByRole('button', { name: /冷藏车司机/ }).tap()
  await message(seeker, 'in', '青澜大道').waitFor()
  await message(seeker, 'in', '冷藏车司机').waitFor()

  // They know each other now: nobody is greeted again.
  await seeker.goBack()
  await tap(seeker, '在线聊聊')
  await message(seeker, 'in', '冷藏车司机').waitFor()
  // Three from the seeker and two from the employer (the place and the job): coming back to the
  // chat added none.
  assert.equal((await server.heard('sendMessage')).length, 5)
})

test('a résumé that is too short is completed on the way, and a used-up quota sends no card', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  // Must be set before the chat opens the résumé check, or the first press would send it at once.
  await server.control('resumes', { are: 'incomplete' })
  await goOnline(page, server.url)
  await server.heard('getMessageNoticeInfo', 1) // or the firm's answer brings a prompt over the chat
  const customData = { job_id: 2016, job_name: '剪辑', position_type: 1 }
  await openScreen(page, 'ChatPages', { fromType: 3, id: 2016, customData, infoShow: true })

  await tap(page, '发送简历')
  await agree(page, '立即完善')
  await page.getByTestId('AdvertiseAddResumeTwo').waitFor()
  // Changed while the résumé screen is open, so the prompt on return shows that the chat has
  // looked again.
  await server.control('resumes', { are: 'complete' })
  await page.goBack()
  await page.getByText('已完善简历，是否发送？').waitFor()
  await agree(page, '发送')
  await message(page, 'out', '已发送').waitFor()

  // With nothing left the press must end in the notice; the one message counted below is the
  // résumé sent earlier.
  await server.control('deliveriesLeft', { left: 0 })
  await tap(page, '投递简历')
  await page.getByText(/今日投递简历已达上限/).waitFor()
  await agree(page, '稍后联系')
  assert.equal((await server.heard('sendMessage')).length, 1)
})

test('a firm asks for the résumé, and gets one answer', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await goOnline(page, server.url)
  await server.heard('getMessageNoticeInfo', 1)
  await openScreen(page, 'ChatPages', { fromType: 3, id: 2016, customData: { job_id: 2016 } })
  const field = page.getByRole('textbox', { name: '消息', exact: true })
  for (const text of ['您好', '还招人吗']) {
    await field.fill(text)
    await field.press('Enter')
  }
  // The locator is looked up afresh at every use, so the last line checks the same button in its
  // new, disabled state.
  const agreement = message(page, 'in', '我想要一份您的简历').getByRole('button', { name: '同意' })
  await agreement.tap()
  await message(page, 'out', '已发送').waitFor()
  // Waits for the button to become disabled, which is what rules out a second answer.
  await agreement.and(page.locator(':disabled')).waitFor()
})
