/*
 * Checks chats between real pages that share one server: order, losses, doubles, refused texts and
 * the list of conversations. `openChat` opens a chat with a peer, `say` sends through the field,
 * and `shows` waits until the whole chat reads as given, so an extra or misplaced text fails as
 * surely as a lost one. Pages go online before messages are exchanged. Connection faults and
 * answers are steered from the server, and the tests then compare what both sides see.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser, type Role } from '../server/region/users'
import { becomes, goOnline, openApp, openScreen, openServer } from './app'

const SEND = 'message/sendMessage'

const field = (page: Page) => page.getByRole('textbox', { name: '消息', exact: true })

async function openChat(page: Page, user: Role, peer: Role) {
  const { id, nickname } = sampleUser(peer)
  // Written from the side of `user`: the ids go in as strings, and the name is the peer's.
  const customData = { user_id: String(sampleUser(user).id), to_user_id: String(id), user_name: nickname }
  await openScreen(page, 'ChatPages', { fromType: 0, customData })
  await field(page).waitFor()
}

async function say(page: Page, text: string) {
  await field(page).fill(text)
  await field(page).press('Enter')
}

/** The texts of a chat, the oldest first: "in 你好", "out 好的". */
const textsOf = (page: Page) =>
  page
    .getByTestId('said')
    .evaluateAll((all) =>
      all.map((one) => `${one.closest('[data-testid=message-out]') ? 'out' : 'in'} ${one.textContent}`).reverse(),
    )

const shows = (page: Page, ...texts: string[]) => becomes(() => textsOf(page), texts)

test('two write to each other: nothing is lost, doubled or shown in another chat', async (t) => {
  const server = await openServer(t)
  async function phone(user: Role, peer: Role) {
    const { page } = await openApp(t, { user, server })
    await goOnline(page, server.url)
    await openChat(page, user, peer)
    return page
  }
  // `staff` and `second` are two phones of the same user with different peers, so a text shown in
  // the wrong chat would be noticed.
  const [staff, owner, second] = await Promise.all([
    phone('shopStaff', 'shopOwner'),
    phone('shopOwner', 'shopStaff'),
    phone('shopStaff', 'estateAgent'),
  ])
  // Each asks as it starts and as its chat opens. What is unread as it starts brings a prompt over the chat.
  await server.heard('getMessageNoticeInfo', 6)

  await say(staff, '在吗')
  await shows(owner, 'in 在吗')
  // All three texts are entered while sending is held. They must arrive in the order typed, and
  // the two equal ones must both survive.
  const letGo = await server.hold(SEND)
  for (const text of ['稍等', '好的', '好的']) await say(owner, text)
  await letGo()
  await shows(staff, 'out 在吗', 'in 稍等', 'in 好的', 'in 好的')

  // The owner can still send while away, but receives nothing.
  await server.control('connection', { user: 'shopOwner', away: true })
  await say(owner, '面呢')
  await shows(owner, 'in 在吗', 'out 稍等', 'out 好的', 'out 好的', 'out 面呢')
  await say(staff, '面到了')
  await staff.getByText('面到了').waitFor()
  await shows(owner, 'in 在吗', 'out 稍等', 'out 好的', 'out 好的', 'out 面呢')
  await server.control('connection', { user: 'shopOwner', away: false })
  await say(staff, '放门口')
  // The text missed while away comes in along with the next one, and before it.
  await shows(owner, 'in 在吗', 'out 稍等', 'out 好的', 'out 好的', 'out 面呢', 'in 面到了', 'in 放门口')

  await say(second, '有房吗')
  await shows(second, 'out 有房吗')
  await say(owner, '收到')
  // 有房吗 went to the estate agent from the same account and must not turn up here.
  await shows(staff, 'out 在吗', 'in 稍等', 'in 好的', 'in 好的', 'in 面呢', 'out 面到了', 'out 放门口', 'in 收到')
})

test('a text that did not arrive returns to the field, unless it is sensitive', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopStaff' })
  await goOnline(page, server.url)
  await openChat(page, 'shopStaff', 'shopOwner')
  await say(page, '在吗')
  await shows(page, 'out 在吗')

  await server.next({ path: SEND, code: 500, msg: '您已被禁言' })
  await Promise.all([page.getByText('您已被禁言').waitFor(), say(page, '被拒')])
  await becomes(() => field(page).inputValue(), '被拒')

  await server.next({ path: SEND, drop: true })
  await say(page, '断了')
  await becomes(() => field(page).inputValue(), '断了')

  // The request gets through and its answer is lost, so the text stays in the chat instead of
  // returning to the field.
  await server.next({ path: SEND, lose: true })
  await say(page, '没有回音')
  await Promise.all([page.getByText('抱歉！您发送有敏感内容，请重新发送！').waitFor(), say(page, '刷单吗')])
  // A sensitive text is dropped: the field stays empty, and the last check finds no trace of it.
  assert.equal(await field(page).inputValue(), '')
  await say(page, '再见')
  await shows(page, 'out 在吗', 'out 没有回音', 'out 再见')
})

test('what was read leaves the list and the bell, and a deleted conversation begins anew', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const receive = (text: string) => server.control('message', { from: 'shopOwner', to: 'buyer', text })
  const row = (text: string) => page.getByRole('link').filter({ hasText: text })
  const back = () => page.getByRole('button', { name: '返回' }).last().click()
  // Clears what was unread at the start, so the badge can be compared with the number sent here.
  await server.control('read', { user: 'buyer' })
  const isTold = page.waitForResponse(/getMessageNoticeInfo/) // or a prompt covers the start
  await Promise.all([isTold, goOnline(page, server.url)])
  await page.getByRole('button', { name: '消息', exact: true }).click()

  await receive('货到了')
  await receive('来取吧')
  await row('来取吧').getByText('2', { exact: true }).waitFor()
  await row('来取吧').click()
  // Looks at the last two, as the chat may hold older messages.
  await becomes(async () => (await textsOf(page)).slice(-2), ['in 货到了', 'in 来取吧'])
  await receive('六点关门')
  await page.getByTestId('message-in').getByText('六点关门').waitFor()
  await back()
  await row('六点关门').waitFor()
  // A message that arrived while the chat was open counts as read, so its row has no number.
  await becomes(() => row('六点关门').getByText(/^\d+$/).count(), 0)

  await row('六点关门').hover() // waits until the row is at rest
  await page.mouse.down()
  // Drags the row to the left to bring out its delete button. The move is made in steps, as a
  // finger would, and stays within the row's height.
  await page.mouse.move(20, (await row('六点关门').boundingBox())!.y + 30, { steps: 8 })
  await page.mouse.up()
  await page.getByRole('button', { name: '删除' }).first().click()
  await row('六点关门').waitFor({ state: 'detached' })

  await receive('还要吗')
  await row('还要吗').click()
  // Exactly one text: the history from before the deletion must not come back.
  await shows(page, 'in 还要吗')
  await back()
  // Waits for the chat to go, or the next `back` could hit its button instead of the list's.
  await field(page).waitFor({ state: 'detached' })
  await back()
  await page.getByRole('button', { name: '消息', exact: true }).waitFor()
})
