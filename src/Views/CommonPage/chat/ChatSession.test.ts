/*
 * Runs `ChatSession`, with `Conversation` and `Storage` behind it, against a small server in
 * memory. The transport picks a handler by the last part of the URL, taking a queued one from
 * `next` before the standing one in `server`. `kept` holds the messages the server has, `posted`
 * what was sent to it. `open` fills storage and server, then the tests compare the ids that are
 * shown with those that are stored. The user is '1' throughout, the peer '2'.
 */
import { RequestError } from '@/api/client/send'
import { setTransport } from '@/api/client/operation'
import { overlays } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { ChatMsgType } from '@/utils/ChatMsgType'
import { Storage } from '@/utils/Storage'
import { ChatSession } from './ChatSession'
import { idOf, type ChatMessage } from './message'

type Fields = { last_id: number; first_id: number; content: { content: unknown; extend: object } }
type Handler = (fields: Fields) => object | Promise<object>

/**
 * Both ends are included: `range(4, 6)` is [4, 5, 6]. `range(1, 0)` is empty, which `open([], 0)`
 * relies on.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index)
/**
 * Resolves in a later timer task, after the promise callbacks that are already queued.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))
const noAnswer = () => Promise.reject(new RequestError(0, ''))

/**
 * By default a message from the peer to the user.
 */
const body = (msg_id: number, content: unknown = '你好', user_id = '2', to_user_id = '1') => ({
  msg_id,
  content,
  extend: { user_id, to_user_id },
})
/**
 * Takes the same arguments as `body`, but wraps the result as a live message: the content is JSON
 * text, and the sender decides on the flow.
 */
const live = (...told: Parameters<typeof body>): ChatMessage => ({
  flow: told[2] === '1' ? 'out' : 'in',
  content: JSON.stringify(body(...told)),
})

let kept: ReturnType<typeof body>[]
let posted: Fields['content'][]
let next: Record<string, Handler[]>
let session: ChatSession

const listed = (bodies: typeof kept) => ({
  code: 200,
  list: bodies.map((content) => ({ content, is_login_user: content.extend.user_id === '1' ? 1 : 2 })),
})
const server: Record<string, Handler> = {
  // With `last_id` 0 it gives the newest ten, newest first, otherwise everything after that id.
  // `Conversation` sorts by id, so the order doesn't matter to it.
  getUserLastMessageInfo: ({ last_id }) =>
    listed(last_id ? kept.filter(({ msg_id }) => msg_id > last_id) : kept.slice(-10).reverse()),
  getUserBeforeMessageInfo: ({ first_id }) => listed(kept.filter(({ msg_id }) => msg_id < first_id).reverse()),
  // The new id is the count plus one, which holds because `open` numbers from 1 without gaps.
  // Nothing is delivered live: a sent message turns up only when the session next asks for newer
  // ones.
  sendMessage({ content }) {
    posted.push(content)
    kept.push(body(kept.length + 1, content.content, '1', '2'))
    return { code: 200 }
  },
}

/**
 * Storage has to be written before the session is built, since a new `Conversation` starts to read
 * it in its constructor.
 */
async function open(stored: number[], atServer: number, screen = NavigationService.topScreen()) {
  kept = range(1, atServer).map((id) => body(id))
  await Storage.saveId(
    '1',
    '2',
    stored.map((id) => live(id)),
  )
  const sender = { user_id: '1', to_user_id: '2', fromType: 7 }
  session = new ChatSession({ sender, bind_id: 9 }, screen)
  return session.conversation
}
const shown = () => session.conversation.history.msgList.map(idOf)
/**
 * Rejects when nothing is stored, which is how the test of a deleted conversation tells that it
 * stayed deleted.
 */
const stored = async () => (await Storage.loadId<ChatMessage[]>('1', '2')).map(idOf)

beforeEach(() => {
  posted = []
  next = {}
  overlays.toast = jest.fn()
  AppStore.dispatch(AppActions.setUserInfo({ user_id: 1, user_token: 'tok' }))
  const request = jest.fn().mockImplementation(async ({ url, data }) => {
    const name = url.split('/').at(-1)
    // A queued handler serves one request, then the standing one takes over. Operations that
    // neither knows get a bare 200, so the check for sensitive words passes by default.
    return (next[name]?.shift() ?? server[name])?.(data) ?? { code: 200 }
  })
  setTransport({ system: 'ios', request })
})
// Lets go of the conversation, which would otherwise stay in the shared map and be handed to the
// next test with its messages.
afterEach(() => session.leave())

test('pages back through the stored messages, then through those of the server', async () => {
  const conversation = await open(range(4, 28), 28)
  await session.catchUp()
  // 25 messages are stored. Ten show at first, from 19; two steps through storage reach 9 and 4,
  // and the server adds 1 to 3. Only the fourth step, which finds nothing before 1, sets
  // `dataFlag`.
  for (const first of [19, 9, 4, 1]) {
    expect(shown()).toEqual(range(first, 28))
    expect(conversation.history.dataFlag).toBe(false)
    await conversation.loadOlder()
  }
  expect(conversation.history.dataFlag).toBe(true)
  expect(await stored()).toEqual(range(1, 28))
})

test('live messages wait for the newer ones; doubles, garbage and other chats stay out', async () => {
  const conversation = await open([1], 3)
  // Not awaited on purpose: while the request runs, live messages are held back. Message 3 arrives
  // both live and from the server and must show once.
  const caughtUp = session.catchUp()
  const others = [live(5, '', '3', '1'), live(6, '', '1', '3'), { flow: 'in', content: '7' } as const]
  for (const message of [live(4), live(3), ...others]) conversation.receive(message)
  expect(shown()).toEqual([])
  await caughtUp
  expect([shown(), await stored()]).toEqual([range(1, 4), range(1, 4)])
})

test('a live message behind a hole shows, but is stored only once the hole is filled', async () => {
  const conversation = await open([1], 3)
  // Two failures are needed: one for the `catchUp` below and one for the request that `receive`
  // starts by itself after a failure.
  next.getUserLastMessageInfo = [noAnswer, noAnswer]
  await session.catchUp()
  conversation.receive(live(3))
  await settled()
  expect([shown(), await stored()]).toEqual([[1, 3], [1]])
  await session.catchUp()
  expect([shown(), await stored()]).toEqual([range(1, 3), range(1, 3)])
})

// The first read follows `catchUp`. Message 2 arrives while the page is covered, so leaving marks
// it read only if `look` ran with the screen on top again.
test.each([
  ['under another screen', false, 1],
  ['once the user is back', true, 2],
])('closed %s, a chat has read what came meanwhile: %p', async (_, isBack, reads) => {
  const screen = { ...NavigationService.topScreen(), isOnTop: () => true }
  const read = jest.fn(() => ({ code: 200 }))
  next.editMessageReadStatus = [read, read]
  const conversation = await open([1], 1, screen)
  await session.catchUp()
  screen.isOnTop = () => false
  conversation.receive(live(2))
  screen.isOnTop = () => isBack
  session.look()
  await session.leave()
  expect(read).toHaveBeenCalledTimes(reads)
})

test('an answer after the page has closed does not bring a deleted conversation back', async () => {
  const conversation = await open([1], 2)
  const caughtUp = session.catchUp()
  await Promise.all([session.leave(), Storage.remove('1', '2'), caughtUp])
  await expect(stored()).rejects.toThrow()
  expect(await open([], 0)).not.toBe(conversation)
})

test('messages go out in their order, equal ones too, and a picture leaves its size', async () => {
  await open([], 0)
  // Only the first check is slow. Without the line per peer the card, which isn't checked at all,
  // would overtake the picture.
  next.filterSensitiveWords = [() => settled().then(() => ({ code: 200 }))]
  await Promise.all([
    session.sendMsg(ChatMsgType.picture, { url: 'a.jpg', width: 4, height: 3 }),
    session.sendMsg(ChatMsgType.card, { id: 1 }),
    session.sendMsg(ChatMsgType.text, '好的'),
    session.sendMsg(ChatMsgType.text, '好的'),
  ])
  expect(posted.map(({ content }) => content)).toEqual(['a.jpg', { id: 1 }, '好的', '好的'])
  // The size is kept on the session's sender, so the texts after the picture carry it too.
  expect(posted[3].extend).toMatchObject({ to_user_id: '2', msgType: 1, show_type: 7, width: 4, height: 3 })
})

const NETWORK = '网络不给力请稍后再试'
/**
 * The server takes the message, but its answer is lost.
 */
const lose: Handler = async (fields) => (await server.sendMessage(fields)) && noAnswer()
const sensitive = () => ({ code: 200, data: { result: 1 } })

// The first text is already on the server, still unseen here. When the second is dropped, catching
// up finds one copy, which ticks off the first, so the second counts as failed. When only its
// answer is lost, two copies turn up and both are ticked off.
test.each<[string, typeof next, string, string | undefined]>([
  ['sensitive', { filterSensitiveWords: [sensitive] }, 'sensitive', '抱歉！您发送有敏感内容，请重新发送！'],
  ['unchecked', { filterSensitiveWords: [noAnswer] }, 'failed', NETWORK],
  ['refused', { sendMessage: [() => ({ code: 500, msg: '已被禁言' })] }, 'failed', '已被禁言'],
  ['dropped on its way', { sendMessage: [noAnswer] }, 'failed', NETWORK],
  ['taken without an answer', { sendMessage: [lose] }, 'sent', undefined],
])('a text that is %s, after an equal one that has not come back yet', async (_, faults, outcome, told) => {
  await open([1], 1)
  await session.catchUp()
  await session.sendMsg(ChatMsgType.text, '好的')
  // Set only now, so that the faults hit the second text and not the first.
  next = faults
  expect(await session.sendMsg(ChatMsgType.text, '好的')).toBe(outcome)
  expect(posted).toHaveLength(outcome === 'sent' ? 2 : 1)
  expect(jest.mocked(overlays.toast).mock.calls[0]?.[0]).toBe(told)
})

test('what still waits is not sent in the name of the next user', async () => {
  await open([], 0)
  const sent = session.sendMsg(ChatMsgType.text, '好的')
  // Sending starts in a later microtask, so the login changes before the message is posted. The
  // session still belongs to user '1' and refuses to post for user '3'.
  AppStore.dispatch(AppActions.setUserInfo({ user_id: 3, user_token: 'other' }))
  expect([await sent, posted]).toEqual(['failed', []])
})
