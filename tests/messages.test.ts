import assert from 'node:assert/strict'
import { once } from 'node:events'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { WebSocket } from 'ws'
import { loginOf, sampleUser } from '../server/region/users'
import { REFUSED, SOCKET_PATH, WELCOME } from '../src/platform/im/standIn'
import { openApp, openServer } from './app'

const bell = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Lets the page's sockets through. `welcome` waits for the next login, `cut` breaks the connection off. */
async function watchLine(page: Page) {
  const line = new EventTarget()
  await page.routeWebSocket(`**${SOCKET_PATH}`, (socket) => {
    line.addEventListener('cut', () => void socket.close(), { once: true })
    socket.connectToServer().onMessage((message) => {
      socket.send(message)
      if (message === WELCOME) line.dispatchEvent(new Event('welcome'))
    })
  })
  return { welcome: () => once(line, 'welcome'), cut: () => line.dispatchEvent(new Event('cut')) }
}

test('a message reaches the bell of its reader alone, also after a broken connection', async (t) => {
  const { page: buyer, server } = await openApp(t, { user: 'buyer' })
  const { page: owner } = await openApp(t, { user: 'shopOwner', server })
  await server.control('read', { user: 'buyer' })
  await server.control('read', { user: 'shopOwner' })
  const [line, ownersLine] = [await watchLine(buyer), await watchLine(owner)]
  await Promise.all([line.welcome(), ownersLine.welcome(), buyer.goto(server.url), owner.goto(server.url)])
  await bell(buyer, '消息').waitFor()

  await Promise.all([line.welcome(), line.cut()])
  await server.control('message', { from: 'shopOwner', to: 'buyer', text: '货到了' })
  await bell(buyer, '消息，有未读').waitFor()
  await bell(owner, '消息').waitFor()

  await server.control('message', { from: 'buyer', to: 'shopOwner', text: '就来' })
  await bell(owner, '消息，有未读').waitFor()

  await owner.reload()
  await owner.getByText('共有1个人给你发来了1条消息，要去看看么？').waitFor()
})

test('the message service lets nobody in without their own signature', async (t) => {
  const { url } = await openServer(t)
  const userSig = loginOf(sampleUser('buyer')).tx_im_user_sign
  const userId = String(sampleUser('shopOwner').id)
  for (const login of [JSON.stringify({ userId, userSig }), JSON.stringify({ userId }), 'null', '{']) {
    const socket = new WebSocket(url.replace('http', 'ws') + SOCKET_PATH)
    await once(socket, 'open')
    socket.send(login)
    const [end] = await Promise.race([once(socket, 'close'), once(socket, 'message')])
    assert.equal(end, REFUSED, login)
  }
})
