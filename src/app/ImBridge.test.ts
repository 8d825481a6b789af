/*
 * Drives the bridge with a message service whose functions are replaced by ones that write to a
 * log, where the app's events land too. Each check compares what a single deed added. The bridge,
 * the store and `isIn` live on from test to test.
 */
import { im } from '@/platform/im'
import type { ImMessage } from '@/platform/im/types'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent, onEvent } from '@/utils/AppEvents'
import { startImBridge } from './ImBridge'

jest.mock('@/utils/Storage', () => ({ Storage: { save() {} } }))

const log: string[] = []
let isIn = false
let deliver: (message: ImMessage) => void
let connect: () => void

const signIn = (user_id: number) =>
  AppStore.dispatch(AppActions.setUserInfo({ user_id, tx_im_user_sign: `sign${user_id}` }))

/** What the service was told and the app has heard. */
async function after(deed: () => unknown) {
  deed()
  // Logins wait in a promise chain and then 100 ms on a timer; this lets both finish before the
  // log is read and emptied.
  await jest.runAllTimersAsync()
  return log.splice(0)
}

beforeAll(() => {
  jest.useFakeTimers()
  im.loginStatus = async () => (isIn ? 'loggedIn' : 'loggedOut')
  im.onMessage = (take) => void (deliver = take)
  im.onConnected = (tell) => void (connect = tell)
  im.imSDKRequestLoginData = async ({ userId, userSig }) => {
    await new Promise((done) => setTimeout(done, 100))
    isIn = true
    log.push(`in ${userId} ${userSig}`)
  }
  im.imSDKlogout = async () => {
    isIn = false
    log.push('out')
  }
  for (const name of ['ON_MSG', 'ON_SESSIONS', 'IMSDK_IS_NOT_LOGIN', 'IM_CONNECTED', 'UPDATE_MSG'] as const)
    onEvent<unknown>(AppEvents[name], () => log.push(name))
  startImBridge()
  // The second start must change nothing: doubled listeners would log IMSDK_IS_NOT_LOGIN twice
  // below.
  startImBridge()
})

test('the service follows the login', async () => {
  const ask = () => emitEvent(AppEvents.IMSDK_IS_LOGIN, '1')
  // Without a signature the login step stops before it reaches the service.
  expect(await after(() => AppStore.dispatch(AppActions.setUserInfo({ present_platform_id: 3 })))).toEqual([])
  expect(await after(ask)).toEqual(['IMSDK_IS_NOT_LOGIN'])
  expect(await after(() => signIn(1))).toEqual(['in 1 sign1'])
  expect(await after(ask)).toEqual([])
  // The service is already logged in as user 1, so the repeated step returns early.
  expect(await after(() => emitEvent(AppEvents.USER_LOGIN_SUCCESS))).toEqual([])
  // After an expired login another user comes without a logout.
  expect(await after(() => [signIn(2), emitEvent(AppEvents.USER_LOGIN_SUCCESS)])).toEqual(['out', 'in 2 sign2'])
  expect(await after(() => emitEvent(AppEvents.USER_LOGOUT_SUCCESS))).toEqual(['out'])
})

test('each connection has the unread messages counted anew', async () => {
  await after(() => signIn(3))
  // No connection has been noted for user 3 yet, hence UPDATE_MSG; the next one finds the same
  // identity, hence ON_SESSIONS.
  expect(await after(connect)).toEqual(['IM_CONNECTED', 'UPDATE_MSG'])
  expect(await after(connect)).toEqual(['IM_CONNECTED', 'ON_SESSIONS'])
})

test.each([
  ['{"extend":{"user_id":"8"}}', ['ON_MSG', 'ON_SESSIONS']],
  ['{"extend":{"user_id":"7"}}', ['ON_MSG']],
  ['{"content":"你好"}', ['ON_MSG']],
  ['no JSON', ['ON_MSG']],
])('user 7 gets %s', async (content, events) => {
  // From the second row on this login is already known and starts nothing. Only id 8 differs from
  // 7, and its ON_SESSIONS follows ON_MSG because it waits for a timer.
  await after(() => signIn(7))
  expect(await after(() => deliver({ content, flow: 'in' }))).toEqual(events)
})
