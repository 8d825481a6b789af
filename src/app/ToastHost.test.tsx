import { act, render, screen } from '@testing-library/react-native'
import { says, toast } from '@/platform/overlays'
import { ToastHost } from './ToastHost'

beforeEach(() => jest.useFakeTimers())

test('a toast that comes just as the last one ends is shown', () => {
  render(<ToastHost />)
  act(() => toast('已提交'))
  act(() => {
    toast('登录已过期')
    jest.runAllTimers()
  })
  screen.getByText('登录已过期')
})

test('a toast that a page repeats gives way to the one before, for as long as that has', () => {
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
