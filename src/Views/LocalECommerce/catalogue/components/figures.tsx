import type { ComponentProps } from 'react'
import { PriceField } from '@/components/forms/PriceField'
import { TextField } from '@/components/forms/TextField'
import type { Priced } from '../specifications'

type FieldProps = ComponentProps<typeof PriceField>

const CountField = ({ onChangeText, ...field }: FieldProps) => (
  <TextField inputMode="numeric" {...field} onChangeText={(text) => onChangeText(text.replace(/\D/g, ''))} />
)

const PRICE = { Field: PriceField, placeholder: '请输入价格（￥）' }

const FIGURES = [
  { ...PRICE, name: 'supply_price', title: '供货价：' },
  { ...PRICE, name: 'goods_price', title: '售出价：' },
  { ...PRICE, name: 'market_price', title: '市场价：' },
  { Field: CountField, placeholder: '请输入库存数', name: 'goods_stock', title: '库　存：' },
] as const

/** The prices and the stock of one specification, each under its title. */
export const figuresOf = (priced: Priced, change: (figure: Partial<Priced>) => void) =>
  FIGURES.map(({ Field, name, title, placeholder }) => ({
    title,
    field: (
      <Field
        placeholder={placeholder}
        selectTextOnFocus
        value={String(priced[name])}
        onChangeText={(figure) => change({ [name]: figure })}
      />
    ),
  }))
