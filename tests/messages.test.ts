/*
 * Drives the real app in browser pages, next to a raw socket client, against a test server to
 * check how chat messages arrive, who may log in and when a conversation is deleted. Events come
 * in through `server.control`, and what they lead to is read from the page by role and text.
 * Sockets are watched from the test's side, because a message sent before a phone has logged in
 * would test something else. Stored values are reached through IndexedDB in the page, so deletion
 * is checked beyond what is drawn.
 */
import assert from 'node:assert/strict'
import { once } from 'node:events'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { WebSocket } from 'ws'
import { loginOf, sampleUser } from '../server/region/users'
import { REFUSED, SOCKET_PATH, WELCOME } from '@/platform/im/standIn'
import { becomes, openApp, openServer, paramsOf } from './app'

const bell = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Lets the page's sockets through. `welcome` waits for the next login, `cut` breaks the connection off. */
async function watchLine(page: Page) {
  // Carries signals between the route handler, which runs anew for each connection the page opens,
  // and the test, which holds no socket itself.
  const line = new EventTarget()
  await page.routeWebSocket(`**${SOCKET_PATH}`, (socket) => {
    // Each new socket registers its own listener, and `once` drops it after the first cut, so a
    // later cut concerns only sockets opened since.
    line.addEventListener('cut', () => void socket.close(), { once: true })
    // A handler on the server's side switches off Playwright's own forwarding in that direction,
    // so without `send` the page would hear nothing. What the page sends still goes through by
    // itself.
    socket.connectToServer().onMessage((message) => {
      socket.send(message)
      if (message === WELCOME) line.dispatchEvent(new Event('welcome'))
    })
  })
  // `once` listens from the moment it is called and knows nothing of earlier welcomes, so
  // `welcome()` has to be called before whatever causes the login.
  return { welcome: () => once(line, 'welcome'), cut: () => line.dispatchEvent(new Event('cut')) }
}

test('a message reaches the bell of its reader alone, also after a broken connection', async (t) => {
  const { page: buyer, server } = await openApp(t, { user: 'buyer' })
  const { page: owner } = await openApp(t, { user: 'shopOwner', server })
  await server.control('read', { user: 'buyer' })
  await server.control('read', { user: 'shopOwner' })
  // Routes catch only sockets opened after them, which is why both lines are watched before either
  // page loads.
  const [line, ownersLine] = [await watchLine(buyer), await watchLine(owner)]
  await Promise.all([line.welcome(), ownersLine.welcome(), buyer.goto(server.url), owner.goto(server.url)])
  await server.heard('getMessageNoticeInfo', 2) // later each phone would open with a reminder, which covers its bell
  await bell(buyer, '消息').waitFor()

  // The wait starts before the cut, so it can only be met by the login of the connection that
  // replaces the broken one.
  await Promise.all([line.welcome(), line.cut()])
  await server.control('message', { from: 'shopOwner', to: 'buyer', text: '货到了' })
  await bell(buyer, '消息，有未读').waitFor()
  // The name is matched exactly, so this fails if the sender's own bell shows '消息，有未读'.
  await bell(owner, '消息').waitFor()

  await server.control('message', { from: 'buyer', to: 'shopOwner', text: '就来' })
  await bell(owner, '消息，有未读').waitFor()

  await owner.reload()
  await owner.getByText('共有1个人给你发来了1条消息，要去看看么？').waitFor()
})

test('the message service lets nobody in without their own signature', async (t) => {
  const { url } = await openServer(t)
  // A genuine signature, but the buyer's: joined to the shop owner's id it must not open the
  // owner's line.
  const userSig = loginOf(sampleUser('buyer')).tx_im_user_sign
  const userId = String(sampleUser('shopOwner').id)
  // Someone else's signature, no signature, JSON that holds no object, and text that is no JSON at
  // all.
  for (const login of [JSON.stringify({ userId, userSig }), JSON.stringify({ userId }), 'null', '{']) {
    const socket = new WebSocket(url.replace('http', 'ws') + SOCKET_PATH)
    await once(socket, 'open')
    socket.send(login)
    // Whichever comes first decides: a close yields its code, a message its content, so an answer
    // of any kind fails the comparison instead of leaving the test hanging.
    const [end] = await Promise.race([once(socket, 'close'), once(socket, 'message')])
    assert.equal(end, REFUSED, login)
  }
})

/** Runs a step on the app's stored values, and gives its result. */
const inStorage = (page: Page, step: string) =>
  page.evaluate(`new Promise((resolve) => {
    indexedDB.open('ovani').onsuccess = ({ target }) => {
      const request = target.result.transaction('values', 'readwrite').objectStore('values').${step}
      request.onsuccess = () => resolve(request.result)
    }
  })`)

test('a conversation and its history go only once the server agrees', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const [buyer, owner] = [sampleUser('buyer'), sampleUser('shopOwner')]
  async function receive(text: string) {
    await server.control('message', { from: 'shopOwner', to: 'buyer', text })
    await server.control('read', { user: 'buyer' }) // or a prompt covers the start
  }
  await receive('货到了')
  await page.goto(`${server.url}/#/HomeMsg`)
  const conversation = page.getByRole('link').filter({ hasText: '货到了' })
  await conversation.waitFor()
  // Stringified twice: the inner call makes the key, such as ["1","2"] for ids 1 and 2, and the
  // outer one quotes it as a literal for the source text that `inStorage` builds.
  const history = JSON.stringify(JSON.stringify([String(buyer.id), String(owner.id)]))
  // Puts an empty history under the key, so that the counts below can tell a kept entry from a
  // deleted one.
  await inStorage(page, `put('[]', ${history})`)

  async function remove() {
    await conversation.hover() // waits until the row is closed and at rest
    await page.mouse.down()
    // Drags from the row's middle, where `hover` left the pointer, to the left edge, which
    // uncovers the delete button. The steps give the page moves to follow instead of one jump.
    await page.mouse.move(20, (await conversation.boundingBox())!.y + 30, { steps: 8 })
    await page.mouse.up()
    await page.getByRole('button', { name: '删除' }).first().click()
  }

  await server.next({ path: 'message/delUserFriend', code: 2000, msg: '系统维护中' })
  await remove()
  await page.getByText('系统维护中').waitFor()
  // The refusal has been shown by now, and the history must still be there.
  assert.equal(await inStorage(page, `count(${history})`), 1)

  await remove()
  await conversation.waitFor({ state: 'detached' })
  // Polled, since the stored entry may go a little later than the row.
  await becomes(() => inStorage(page, `count(${history})`), 0)

  // The peer has the last word, and still names the chat.
  await receive('还要吗')
  await page.reload()
  await page.getByRole('link').filter({ hasText: '还要吗' }).click()
  const { customData } = (await paramsOf(page, 'ChatPages')) as { customData: Record<string, string> }
  assert.deepEqual([customData.to_user_id, customData.to_user_name], [String(owner.id), owner.nickname])
})
