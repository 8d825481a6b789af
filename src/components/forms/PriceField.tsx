import { useState, type ComponentProps } from 'react'
import { checkPrice } from '@/utils/ScreenUtils'
import { TextField } from './TextField'

interface Props extends Omit<ComponentProps<typeof TextField>, 'onChange'> {
  value: string
  /** Gets a number, or the empty text. */
  onChangeText(price: string): void
}

/** Some keyboards have a comma or "。" for the point. Before three digits a comma groups them, in what is pasted. */
const withPoint = (text: string) => text.replace(/[,，](?=\d{3}(?!\d))/g, '').replace(/[,，。]/g, '.')

// `checkPrice` makes 0 of a text that begins with a point, and so 5 of a .5 that is typed.
const cleaned = (text: string) => checkPrice(withPoint(text).replaceAll('*', '').replace(/^\./, '0.'))

/** Without what may stand there only until more is typed, as the point of "5.". */
const numberIn = (text: string) => text.replace(/^0+(?=\d)|\.$/g, '')

/** A field for a sum, or another number with up to two decimals. */
export function PriceField({ value, onChangeText, ...props }: Props) {
  const [typed, setTyped] = useState('')
  const change = (text: string) => {
    const price = cleaned(text)
    setTyped(price)
    onChangeText(numberIn(price))
  }
  return (
    <TextField inputMode="decimal" {...props} value={numberIn(typed) === value ? typed : value} onChangeText={change} />
  )
}
