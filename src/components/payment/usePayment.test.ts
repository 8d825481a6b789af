/*
 * Checks two ways `pay` can end before it orders anything: a sum that isn't known yet, and a
 * second call while the first still waits for its method.
 */
import { renderHook } from '@testing-library/react-native'
import { overlays } from '@/platform/overlays'
import { usePayment } from './usePayment'

test.each([undefined, '', '--'])('nothing is paid while the sum is %j', async (amount) => {
  const toast = jest.spyOn(overlays, 'toast').mockClear()
  const order = jest.fn()
  const { result: pay } = renderHook(() => usePayment())
  expect(await pay.current({ amount, order })).toBe('refused')
  expect([order.mock.calls.length, toast.mock.calls.length]).toEqual([0, 1])
})

test('two rows pressed at once ask for one payment', async () => {
  const pay = () => renderHook(() => usePayment()).result.current({ amount: 5, order: jest.fn() })
  // Not awaited, as nobody answers its sheet; by then it has already entered the screen's key in
  // `asking`.
  void pay()
  expect(await pay()).toBe('closed')
})
