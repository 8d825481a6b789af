import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { PriceField } from './PriceField'

test.each([
  ['.5', '0.5', '0.5'],
  ['.', '0.', '0'],
  ['5.', '5.', '5'],
  ['5.0', '5.0', '5.0'],
  ['12.345', '12.34', '12.34'],
  ['1..2.3', '1.23', '1.23'],
  ['007', '7', '7'],
  ['3*4元', '34', '34'],
  ['1,5', '1.5', '1.5'],
  ['1。5', '1.5', '1.5'],
])('%s, typed key by key, reads %s and goes out as %s', (keys, shown, sent) => {
  const heard = jest.fn()
  function Form() {
    const [price, setPrice] = useState('')
    heard(price)
    return <PriceField testID="price" value={price} onChangeText={setPrice} />
  }
  render(<Form />)
  const text = () => screen.getByTestId('price').props.value
  for (const key of keys) fireEvent.changeText(screen.getByTestId('price'), text() + key)
  expect([text(), heard.mock.lastCall]).toEqual([shown, [sent]])
})
