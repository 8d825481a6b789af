import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { Overlay } from '@/components/dialogs/Overlay'
import { present } from '@/hooks/present'
import { alert, toast } from '@/platform/overlays'
import Root from './Root'

jest.mock('./App', () => ({ App: () => null }))

/** A record where a text was expected. */
const record = { name: '必填' } as never
const Broken = () => <Text>{record}</Text>
const page = <Text>页面</Text>

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

test('a dialog that throws closes, and opens again once it can be drawn', () => {
  function Screen({ title }: { title: string }) {
    const [isOpen, setIsOpen] = useState(false)
    return (
      <>
        <Text onPress={() => setIsOpen(true)}>打开</Text>
        <ConfirmDialog modalVisible={isOpen} title={title} clickCancel={() => setIsOpen(false)} />
      </>
    )
  }
  render(<Screen title={record} />, { wrapper: Root })
  fireEvent.press(screen.getByText('打开'))
  screen.getByText('出了点问题，请稍后再试')
  screen.rerender(<Screen title="删除吗？" />)
  fireEvent.press(screen.getByText('打开'))
  screen.getByText('删除吗？')
})

test.each([
  ['itself', <Broken key="itself" />],
  [
    'in its cover',
    <Overlay key="cover">
      <Broken />
    </Overlay>,
  ],
])('a question that throws %s ends unanswered', async (_, question) => {
  render(page, { wrapper: Root })
  const ended = jest.fn()
  await act(async () => void present(() => question, 'unanswered').then(ended))
  expect(ended).toHaveBeenCalledWith('unanswered')
  screen.getByText('页面')
})

test.each([
  ['a toast', toast],
  ['an alert', (text: string) => alert(text, '')],
])('%s that throws makes way for the next', (_, show) => {
  render(page, { wrapper: Root })
  act(() => show(record))
  screen.getByText('页面')
  act(() => show('下一条'))
  screen.getByText('下一条')
})

test('after any other error the app offers to begin anew', () => {
  render(<Broken />, { wrapper: Root })
  screen.rerender(page)
  fireEvent.press(screen.getByText('重新打开'))
  screen.getByText('页面')
})
