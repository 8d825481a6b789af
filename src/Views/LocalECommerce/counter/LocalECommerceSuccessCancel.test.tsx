/*
 * Renders the write-off page over a mocked transport, first with a refused code and then with an
 * accepted one, and counts requests and events.
 */
import { render, screen } from '@testing-library/react-native'
import { StrictMode } from 'react'
import { setTransport } from '@/api/client/operation'
import { AppEvents, onEvent } from '@/utils/AppEvents'
import SuccessCancel from './LocalECommerceSuccessCancel'

test('a code is sent once, also when React renders twice, and the orders hear of a service that was accepted', async () => {
  const request = jest.fn()
  setTransport({ request, system: 'android' })
  const heard = jest.fn()
  const end = onEvent(AppEvents.UPDATE_HOME_ORDER, heard)
  const show = async (status: number, title: string) => {
    // One answer is queued for each showing, so the two requests counted at the end mean one
    // apiece, although StrictMode runs effects twice.
    request.mockResolvedValueOnce({ code: 200, data: { status } })
    render(<SuccessCancel goods_code="123" type={7} />, { wrapper: StrictMode })
    await screen.findAllByText(title)
    // Without this the next showing would share the screen with this one.
    screen.unmount()
  }
  await show(2, '核销失败')
  expect(heard).not.toHaveBeenCalled()
  await show(1, '核销成功')
  expect(heard).toHaveBeenCalledTimes(1)
  expect(request).toHaveBeenCalledTimes(2)
  end()
})
