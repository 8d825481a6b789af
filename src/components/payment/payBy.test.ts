import { AppState, NativeModules, type AppStateStatus } from 'react-native'
import type { Answer } from '../../api/client/operation'
import { overlays } from '../../platform/overlays'
import { payBy } from './payBy'

jest.mock('../../platform/system', () => ({ ...jest.requireActual('../../platform/system'), system: 'android' }))

const native = jest.fn()
NativeModules.Wxpay = { pay: native }
NativeModules.Alipay = { pay: native, setScheme() {} }
const toast = jest.spyOn(overlays, 'toast')

const answers = (data: unknown) => async () => ({ code: 200, data }) as Answer
const prepared = { timeStamp: 17, body: 'text' }

beforeEach(() => jest.clearAllMocks())

test.each([
  ['no charge', 1, { is_charge: '2' }, true, []],
  ['nothing due', 1, { is_pay: 2 }, true, []],
  ['the balance', 3, null, true, []],
  ['a line without Alipay', 2, prepared, false, ['抱歉！支付宝支付请等待后续开发！']],
  ['an answer without an order', 1, null, false, ['网络不给力请稍后再试']],
])('%s opens no payment app', async (_, type, data, isPaid, toasts) => {
  expect(await payBy(type, { order: answers(data) })).toBe(isPaid)
  expect(native).not.toHaveBeenCalled()
  expect(toast.mock.calls.map(([text]) => text)).toEqual(toasts)
})

test.each([
  [1, { errCode: 0 }, true, []],
  [1, { errCode: -2 }, false, []],
  [1, new Error(), false, []],
  [2, { resultStatus: '9000' }, true, ['订单支付成功']],
  [2, { resultStatus: '6001' }, false, ['取消支付']],
  [2, new Error(), false, []],
])('method %d that ends with %j', async (type, end, isPaid, toasts) => {
  native.mockImplementation(() => (end instanceof Error ? Promise.reject(end) : Promise.resolve(end)))
  expect(await payBy(type, { order: answers(prepared), alipay: true })).toBe(isPaid)
  expect(native).toHaveBeenCalledWith(type === 1 ? { ...prepared, timeStamp: '17' } : 'text')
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
  expect(ended).toHaveBeenCalledWith(false)
})
