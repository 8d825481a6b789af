import { createRef } from 'react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SearchInputBar, type SearchInputBarRef } from './SearchInputBar'

test('what the field shows is what is searched: typed, given by the owner, or given again', () => {
  const bar = createRef<SearchInputBarRef>()
  const search = jest.fn()
  const draw = (value?: string) => (
    <SearchInputBar ref={bar} value={value} handleClick={() => {}} handleSearch={search} />
  )
  render(draw())
  const field = () => screen.getByPlaceholderText('请输入搜索内容')
  const submitted = () => {
    fireEvent(field(), 'submitEditing')
    expect(search).toHaveBeenLastCalledWith(field().props.value)
    return field().props.value
  }

  fireEvent.changeText(field(), '车')
  expect(submitted()).toBe('车')
  screen.rerender(draw('自行车'))
  expect(submitted()).toBe('自行车')
  fireEvent.changeText(field(), '自行车 48V')
  screen.rerender(draw('自行车'))
  expect(submitted()).toBe('自行车 48V')
  act(() => bar.current?.setText('自行车'))
  expect(submitted()).toBe('自行车')
})

test('the end of the bar offers the search while typing and then the layout, where there is a choice', () => {
  const change = jest.fn()
  const draw = (supportRow: boolean) => (
    <SearchInputBar supportRow={supportRow} handleClick={() => {}} handleChangeLayout={change} />
  )
  render(draw(true))
  fireEvent(screen.getByPlaceholderText('请输入搜索内容'), 'focus')
  expect(screen.queryByLabelText('双列显示')).toBeNull()
  fireEvent.press(screen.getByText('搜索'))
  fireEvent(screen.getByPlaceholderText('请输入搜索内容'), 'blur')
  expect(screen.queryByText('搜索')).toBeNull()
  fireEvent.press(screen.getByLabelText('双列显示'))
  fireEvent.press(screen.getByLabelText('单列显示'))
  expect(change.mock.calls).toEqual([['row'], ['column']])
  screen.rerender(draw(false))
  expect(screen.queryByLabelText('双列显示')).toBeNull()
})
