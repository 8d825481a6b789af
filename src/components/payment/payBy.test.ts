import { AppState, NativeModules, type AppStateStatus } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { overlays } from '@/platform/overlays'
import { payBy } from './payBy'

jest.mock('@/platform/system', () => ({ ...jest.requireActual('@/platform/system'), system: 'android' }))

const native = jest.fn()
NativeModules.Wxpay = { pay: native }
NativeModules.Alipay = { pay: native, setScheme() {} }
const toast = jest.spyOn(overlays, 'toast')

const answers = (data: unknown) => async () => ({ code: 200, data }) as Answer
const UNKNOWN = '未收到支付结果，请先查看是否已支付，以免重复支付'
const prepared = { timeStamp: 17, body: 'text' }

beforeEach(() => jest.clearAllMocks())

test.each([
  ['no charge', 1, { is_charge: '2' }, 'paid', []],
  ['nothing due', 1, { is_pay: 2 }, 'paid', []],
  ['the balance', 3, null, 'paid', []],
  ['a line without Alipay', 2, prepared, 'refused', ['抱歉！支付宝支付请等待后续开发！']],
  ['an answer without an order', 1, null, 'refused', ['网络不给力请稍后再试']],
])('%s opens no payment app', async (_, type, data, end, toasts) => {
  expect(await payBy(type, { order: answers(data) })).toBe(end)
  expect(native).not.toHaveBeenCalled()
  expect(toast.mock.calls.map(([text]) => text)).toEqual(toasts)
})

test.each([
  [1, { errCode: 0 }, 'paid', []],
  [1, { errCode: -2 }, 'failed', []],
  [1, new Error(), 'refused', [UNKNOWN]],
  [2, { resultStatus: '9000' }, 'paid', ['订单支付成功']],
  [2, { resultStatus: '6001' }, 'failed', ['取消支付']],
  [2, new Error(), 'refused', [UNKNOWN]],
])('method %d that ends with %j', async (type, result, end, toasts) => {
  native.mockImplementation(() => (result instanceof Error ? Promise.reject(result) : Promise.resolve(result)))
  expect(await payBy(type, { order: answers(prepared), alipay: true })).toBe(end)
  expect(native).toHaveBeenCalledWith(type === 1 ? { ...prepared, timeStamp: '17' } : 'text')
  expect(toast.mock.calls.map(([text]) => text)).toEqual(toasts)
})

test.each([1, 2])('a build without the module of method %d says so, and nothing was paid', async (type) => {
  const modules = (['Wxpay', 'Alipay'] as const).map((name) => jest.replaceProperty(NativeModules, name, null))
  const alert = jest.spyOn(overlays, 'alert')
  expect(await payBy(type, { order: answers(prepared), alipay: true })).toBe('failed')
  expect([alert.mock.calls.length, toast.mock.calls.length]).toEqual([1, 0])
  modules.forEach((module) => module.restore())
})

test.each([
  [null, 0],
  [{ is_charge: 2 }, 0],
  [prepared, 1],
])('what a page offers for nothing and the server answers with %j opens %d payment apps', async (data, opened) => {
  native.mockResolvedValue({ errCode: 0 })
  expect(await payBy(1, { amount: '0.00', order: answers(data) })).toBe('paid')
  expect(native).toHaveBeenCalledTimes(opened)
})

const lost = async () => ({ code: 'lost' }) as Answer

test.each([
  ['the balance', 3, lost, true, 'paid', []],
  ['the balance', 3, lost, false, 'refused', ['网络不给力请稍后再试']],
  ['WeChat', 1, answers(prepared), true, 'paid', []],
  ['WeChat', 1, answers(prepared), false, 'refused', [UNKNOWN]],
])('an answer of %s is lost, and the server is asked (%#)', async (_, type, order, isPaid, end, toasts) => {
  native.mockRejectedValue(new Error())
  expect(await payBy(type, { order, askPaid: async () => isPaid })).toBe(end)
  expect(toast.mock.calls.map(([text]) => text)).toEqual(toasts)
})

test('who comes back from WeChat without its answer is not kept waiting, however long they were there', async () => {
  jest.useFakeTimers()
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  const become = (state: AppStateStatus) => listen.mock.calls.forEach(([, listener]) => listener(state))
  native.mockReturnValue(new Promise(() => {}))
  const ended = jest.fn()
  void payBy(1, { order: answers(prepared) }).then(ended)
  await jest.advanceTimersByTimeAsync(0)
  become('active')
  become('background')
  await jest.advanceTimersByTimeAsync(600_000)
  expect(ended).not.toHaveBeenCalled()
  become('active')
  await jest.advanceTimersByTimeAsync(5000)
  expect(ended).toHaveBeenCalledWith('refused')
})
