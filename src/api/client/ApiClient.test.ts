import { AppConfig } from '@/config/AppConfig'
import { overlays } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { askFor, forgetAsker, type Asker } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { CommonApi } from '../CommonApi'
import { HomeApi } from '../HomeApi'
import { answerAhead, answerOf, carryOperations, inPassing, quietly, request, tellFailure } from './ApiClient'
import type { Answer } from './operation'
import { Cancelled, RequestError, sendAhead } from './send'
import { sign } from './signature'

jest.mock('./signature', () => ({ sign: jest.fn(jest.requireActual('./signature').sign) }))

carryOperations()
const url = `${AppConfig.BASE_URL}/api/phone/ovaniService/common/getUserInfo`
const toasts: string[] = []
const moves: object[] = []
let open: string[] = []
/** Each test has screens of its own: whether one has shown something yet outlives it. */
let turn = 0
const keyOf = (name: string) => `${name} ${turn}`
const sent = jest.fn<Promise<Response>, [string, RequestInit]>()
const answers = (body: unknown, status = 200) =>
  sent.mockImplementationOnce(async () => new Response(JSON.stringify(body), { status }))

/** A server that answers only when the test says so, and a transport that can be aborted as the real one. */
function answersLater(body: object = { code: 200 }) {
  let answer = () => {}
  sent.mockImplementationOnce(
    (_, { signal }) =>
      new Promise((resolve, reject) => {
        answer = () => resolve(new Response(JSON.stringify(body)))
        if (signal?.aborted) reject(new Error('aborted'))
        signal?.addEventListener('abort', () => reject(new Error('aborted')))
      }),
  )
  return () => answer()
}

beforeEach(() => {
  toasts.length = moves.length = 0
  forgetAsker()
  open = ['HomeIndex', 'AboutInfo']
  turn++
  sent.mockReset()
  globalThis.fetch = sent as typeof fetch
  overlays.toast = (text) => toasts.push(text)
  NavigationService.setTopLevelNavigator({
    dispatch: ({ type, payload }) => moves.push({ type, ...payload }),
    getRootState: () => ({ routes: open.map((name) => ({ name, key: keyOf(name) })) }) as never,
  })
  AppStore.dispatch(AppActions.setReadStorageStatus(false))
  AppStore.dispatch(AppActions.setLoginErrCount(0))
  AppStore.dispatch(AppActions.setUserInfo({ user_token: 'tok' }))
})

test('the signature is the one that the server expects', () => {
  const text =
    'nonce=0.5&timestamp=1700000000000&url=/api/phone/ovaniService/common/getUserAuthenticationInfo' +
    '&appkey=Abcdefghijklmnopqrstuvwx.1&userid=7&usersource=1&usertoken=tok&platformid=3'
  expect(sign(text)).toBe(
    'sbqsLH6yrpuOT6+bxs4s7oWfpH0HIig/oOoKbImjEi5O7xsdJezevnK57yEHRvFZ6mNGSnXFEcKAyflHXEe/s1pbTeitHuaS/v477dR7QTCE' +
      '2kCkjgQcs4NKfahaS1mtUH1S16fN/mU/bZ4zfGUz58uWchGo8EmZRD9imp2eCeWuVD8DXaAQXKydgx+gilayHs8VMdvZfeg+YCZAldJq' +
      'YRlBePfgagaVLXgVeSJvJO1t7jVv/9wCd+LDX8hmu+p1',
  )
})

test('fields go out as a form', async () => {
  answers({ code: 200 })
  const data = {
    name: '云杉 & 1',
    cut: '😀😀'.slice(0, 3),
    ids: [1, { a: 2 }],
    none: undefined,
    empty: null,
    off: false,
    list: [],
  }
  await request({ url, method: 'post', data })
  const [address, { method, body }] = sent.mock.calls[0]
  expect(address).toMatch(/getUserInfo\?_timestamp=\d{13}&PREv1$/)
  expect([method, decodeURIComponent(String(body))]).toEqual([
    'POST',
    'name=云杉 & 1&cut=😀&ids[0]=1&ids[1][a]=2&empty=&off=false',
  ])
  expect(body).toContain('name=%E4%BA%91%E6%9D%89%20%26%201&cut=%F0%9F%98%80&ids%5B0%5D=1')
})

test.each([
  ['nobody', null, ['', ''], 'userid=&usersource=1&usertoken=&platformid='],
  ['a guest', { present_platform_id: 3 }, ['', '3'], 'userid=undefined&usersource=1&usertoken=undefined&platformid=3'],
  [
    'a user without a platform',
    { user_id: 7, user_token: 'tok' },
    ['tok', '0'],
    'userid=7&usersource=1&usertoken=tok&platformid=0',
  ],
])('the headers and the signed text of %s', async (_, user, headers, signed) => {
  AppStore.dispatch(AppActions.setUserInfo(user))
  answers({ code: 200 })
  await request({ url, method: 'post' })
  expect(sent.mock.calls[0][1].headers).toMatchObject({ usertoken: headers[0], platformid: headers[1] })
  expect(jest.mocked(sign)).toHaveBeenLastCalledWith(expect.stringMatching(`appkey=.{26}&${signed}$`))
})

test.each(['https://map.example/v3/place?key=1', `${AppConfig.BASE_URL}0/api/x?a=1`])(
  'another server (%s) learns nothing of the user',
  async (outside) => {
    AppStore.dispatch(AppActions.setUserInfo({ user_token: 'secret' }))
    answers({ status: 1 })
    expect(await request({ url: outside })).toEqual({ status: 1 })
    const [address, { headers, body }] = sent.mock.calls[0]
    expect(address).toMatch(/=1&_timestamp=\d+&PREv1$/)
    expect([Object.keys(headers ?? {}), body]).toEqual([['Content-Type'], null])
  },
)

const login = {
  type: 'PUSH',
  name: 'HomeLogin',
  params: { source_page_title_login: '接口拦截登录：common/getUserInfo' },
}
test.each([
  [50008, ['gone'], [login], 1],
  [5002, ['gone'], [login], 1],
  ['5002', [], [], 0],
  [2000, ['gone'], [], 0],
  ['2000', [], [], 0],
  [2001, ['gone'], [{ type: 'POP' }], 0],
  ['2003', ['gone'], [{ type: 'POP' }], 0],
  [2002, ['gone'], [{ type: 'POP' }], 0],
  ['1300', [], [{ type: 'NAVIGATE', name: 'EditUserInfo' }], 0],
  [1301, ['gone'], [{ type: 'NAVIGATE', name: 'SelectPlatform' }], 0],
  [404, [], [], 0],
])('code %p', async (code, toasted, moved, errorCount) => {
  answers({ code, msg: 'gone' })
  expect(await request({ url, method: 'post' })).toEqual({ code, msg: 'gone' })
  expect(toasts).toEqual(toasted)
  expect(moves).toMatchObject(moved)
  expect(moves).toHaveLength(moved.length)
  expect(AppStore.getState().LoginReducer.loginErrCount).toBe(errorCount)
})

const ask = () => request({ url })
test.each([
  ['takes the place of a screen that can show nothing', 'AboutInfo', ask, [{ type: 'REPLACE', name: 'HomeLogin' }]],
  ['waits until such a screen is in view', 'HomeIndex', ask, []],
  ['leaves a screen that can do without the answer', 'AboutInfo', () => quietly(ask), []],
])('the login %s', async (_, name, load, moved) => {
  answers({ code: 5002 })
  await askFor({ ...NavigationService.screen(keyOf(name)), loads: 'unbidden' }, load)
  expect(moves).toMatchObject(moved)
})

test('the login that runs out under a form opens above it, also when a sheet there is what asks', async () => {
  const form: Asker = { ...NavigationService.screen(keyOf('AboutInfo')), loads: 'unbidden' }
  answers({ code: 200 })
  await askFor(form, ask)
  answers({ code: 5002 })
  await askFor(form, ask)
  expect(moves).toMatchObject([{ type: 'PUSH', name: 'HomeLogin' }])
})

test('nobody is led to the login for what is asked in passing', async () => {
  answers({ code: 5002 })
  await inPassing(ask)
  expect(moves).toEqual([])
})

test('a burst of expired answers opens the login once, until a login succeeds', async () => {
  for (let i = 0; i < 3; i++) {
    answers({ code: 5002 })
    await request({ url, method: 'post' })
  }
  expect(moves).toHaveLength(1)
  answers({ code: 200 })
  await request({ url: `${AppConfig.BASE_URL}/api/phone/ovaniService/Login/login`, method: 'post' })
  expect(AppStore.getState().LoginReducer.loginErrCount).toBe(0)
})

test('what fails rejects with what the server said and nothing of what was sent', async () => {
  AppStore.dispatch(AppActions.setUserInfo({ user_token: 'secret' }))
  answers({ why: 'broken' }, 500)
  const failed = await request({ url, method: 'post', data: { code: 'secret' } }).catch((error: unknown) => error)
  expect(failed).toBeInstanceOf(RequestError)
  expect({ ...(failed as object) }).toEqual({ name: 'RequestError', status: 500, path: url, body: { why: 'broken' } })
  sent.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  await expect(request({ url })).rejects.toMatchObject({ status: 0 })
  sent.mockResolvedValueOnce(new Response('{"code":200,"da', { headers: { 'Content-Type': 'application/json' } }))
  await expect(request({ url })).rejects.toMatchObject({ status: 0 })
  sent.mockResolvedValueOnce(new Response('plain'))
  expect(await request({ url })).toBe('plain')
})

test('without an answer, only what may not be sent twice may have been done', async () => {
  const alerts = (overlays.alert = jest.fn())
  sent.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  sent.mockResolvedValueOnce(new Response('<b>Fatal error</b>'))
  sent.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  for (const send of [CommonApi.addUserFeedback, CommonApi.addUserFeedback, HomeApi.editUserCarNumber])
    tellFailure(await answerOf<Answer>(send()))
  expect([alerts.mock.calls.length, toasts]).toEqual([2, ['网络不给力请稍后再试']])
})

test('a newer equal request takes the older one back and serves both, with a record each', async () => {
  const data = { a: 1 }
  const late = [1, 2, 3].map((nth) => answersLater({ nth }))
  answers({ nth: 4 })
  const asked = Promise.all([
    request({ url, method: 'post', data }),
    request({ url, method: 'post', data: { a: 2 } }),
    request({ url, method: 'POST', data }),
    request({ url, method: 'post', data }),
  ])
  late.forEach((answer) => answer())
  const all = await asked
  expect(all).toEqual([4, 2, 4, 4].map((nth) => ({ nth })))
  expect(all[0]).not.toBe(all[3])
})

test('what may not be sent twice is not sent again while it is out, but for another user', async () => {
  const ask = () => request({ url, method: 'post', isOnce: true })
  const late = [1, 2].map((nth) => answersLater({ code: 200, nth }))
  const asked = [ask(), ask()]
  AppStore.dispatch(AppActions.setUserInfo({ user_token: 'another' }))
  asked.push(ask())
  late.forEach((answer) => answer())
  expect(await Promise.all(asked)).toEqual([1, 1, 2].map((nth) => ({ code: 200, nth })))
})

test.each([
  ['of a former login', () => AppStore.dispatch(AppActions.setUserInfo({ user_token: 'new' }))],
  ['while the login screen is open', () => open.push('HomeLogin', 'NoticeIssue')],
])('the expiry %s is not heeded', async (_, meanwhile) => {
  const answer = answersLater({ code: 5002 })
  const asked = request({ url, method: 'post' })
  meanwhile()
  answer()
  await asked
  expect(moves).toEqual([])
})

test('a request that never ends fails after a minute', async () => {
  jest.useFakeTimers()
  answersLater()
  const asked = request({ url, method: 'post' })
  jest.advanceTimersByTime(60_000)
  jest.useRealTimers()
  await expect(asked).rejects.toBeInstanceOf(RequestError)
})

test('what was sent ahead is asked for once: a good answer is at hand, any other is met by the first to ask', async () => {
  const address = AppConfig.BASE_URL + HomeApi.getComponentInfo.path
  for (const [body, atHand] of [
    [
      { code: 200, data: [] },
      { code: 200, data: [] },
    ],
    [{ code: 2000, msg: '维护中' }, undefined],
  ]) {
    answers(body)
    await sendAhead(address, {})
    expect(answerAhead(HomeApi.getComponentInfo)).toEqual(atHand)
    if (!atHand) expect(await HomeApi.getComponentInfo()).toEqual(body)
  }
  expect([sent.mock.calls.length, toasts]).toEqual([2, ['维护中']])
  answers({ code: 200 })
  await HomeApi.getComponentInfo()
  expect(sent).toHaveBeenCalledTimes(3)
})

test('nothing goes out before the stored login is read', async () => {
  AppStore.dispatch(AppActions.setReadStorageStatus(true))
  await expect(request({ url, method: 'post' })).rejects.toBeInstanceOf(Cancelled)
  expect(sent).not.toHaveBeenCalled()
})
