import { SortHeader } from '@/components/bars/SortHeader'
import { t } from '@/i18n'
import { int, type Id } from '@/utils/values'

/** The codes that the bar hands over. Not every list sends them as they are. */
export const WelfareOrder = { usual: 0, priceDown: 1, priceUp: 2, sales: 3, heat: 4 } as const

interface Props {
  /** The code that was handed over last, or nothing yet. */
  status: Id
  SearchSelectTo(code: number): void
}

/** The headings by which goods for points, or those of a coupon, are sorted. */
export function WelfareSortBar({ status, SearchSelectTo }: Props) {
  const { usual, priceDown, priceUp, sales, heat } = WelfareOrder
  const order = int(status || usual)
  const arrow = [priceUp, priceDown].findIndex((one) => one === order) + 1
  const headings = [
    { name: t('acquiesce'), code: usual },
    { name: t('price'), code: order === priceUp ? priceDown : priceUp, isSelect: arrow > 0, sort: arrow },
    { name: t('salesVolume'), code: sales },
    { name: t('heat'), code: heat },
  ]
  return (
    <SortHeader
      list={headings.map((heading) => ({ isSelect: heading.code === order, ...heading }))}
      handleClickTab={(position) => SearchSelectTo(headings[position].code)}
    />
  )
}
