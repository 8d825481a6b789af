import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextField } from './TextField'

jest.mock('@/platform/system', () => ({ ...jest.requireActual('@/platform/system'), system: 'ios' }))

test('on an iPhone a word that is still being composed may be longer than its field takes', async () => {
  const taken: string[] = []
  function Name() {
    const [name, setName] = useState('')
    const take = (text: string) => {
      taken.push(text)
      setName(text)
    }
    return <TextField testID="name" value={name} maxLength={4} onChangeText={take} />
  }
  render(<Name />)
  const field = screen.getByTestId('name')
  const type = (text: string) => {
    fireEvent(field, 'change', { nativeEvent: { text } })
    fireEvent.changeText(field, text)
  }
  for (const text of ['zhang', 'zhang san', '张三', '张三李四王五']) {
    type(text)
    expect(field.props.value).toBe(text)
  }
  fireEvent(field, 'blur')
  expect(field.props.value).toBe('张三李四')
  type('张三李😀')
  expect(taken).toEqual(['zhan', 'zhan', '张三', '张三李四', '张三李'])
})
