import { act, renderHook } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { useWaits } from '@/hooks/present'
import { ModuleType } from '@/utils/numberings'
import { notePaid } from './paidOrders'
import type { PaymentSheet } from './PaymentSheet'
import { useOrderPayment } from './useOrderPayment'

test('a sheet that was left open takes nothing for what was paid meanwhile', async () => {
  const { result: payOrder } = renderHook(() => useOrderPayment())
  const { result: waits } = renderHook(() => useWaits())
  const due = { line: ModuleType.shops, order_id: 7 }
  const order = jest.fn()
  let end: Promise<string>
  act(() => void (end = payOrder.current({ ...due, amount: 5, order })))
  notePaid(due, 1)
  const sheet = waits.current[0].question as ReactElement<Parameters<typeof PaymentSheet>[0]>
  await act(async () => sheet.props.payNow(1))
  expect([await end!, order.mock.calls.length]).toEqual(['paid', 0])
})
