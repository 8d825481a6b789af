import { act, render, screen } from '@testing-library/react-native'
import { says, toast } from '../platform/overlays'
import { ToastHost } from './ToastHost'

test('a toast that a page repeats gives way to the one before, for as long as that has', () => {
  jest.useFakeTimers()
  render(<ToastHost />)
  act(() => toast('请先入驻'))
  act(() => toast('没有权限'))
  act(() => void says('没有权限'))
  screen.getByText('请先入驻')
  act(() => toast('没有权限'))
  screen.getByText('请先入驻')
  act(() => jest.runAllTimers())
  expect(screen.queryByText('请先入驻')).toBeNull()
})
